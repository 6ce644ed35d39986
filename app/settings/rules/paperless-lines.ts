import { AnnuityDematChannel } from 'app/contracts/rules/annuity-codes';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import type { DematerializationStatus } from 'app/customer/api/personal-data-records';

type Groups = Partial<Record<string, Contract[]>>;

/** Lines of business in the order in which they are shown. */
const LINES = [
  { id: 'iard-demat', title: 'iard', field: 'dematIARD' },
  { id: 'health-demat', title: 'health', field: 'dematSante' },
  { id: 'prev-ret-annuity-demat', title: 'prevoyance.retirement', field: 'dematPrevoyanceRetraite' },
  { id: 'saving-demat', title: 'saving', field: 'dematFinancier' },
] as const;

export type PaperlessField = keyof DematerializationStatus['dematerialisation'];

/** A line of business. The customer chooses for the whole line whether documents come on paper or online. */
export interface PaperlessLine {
  id: string;
  /** Translation key. */
  title: string;
  field: PaperlessField;
  contracts: Contract[];
  annuities: Annuity[];
}

/**
 * Returns the lines in which the customer has a contract or an annuity. If another company manages the contracts (`isDelegated`) and the
 * customer has the line for provident insurance (cover for death, incapacity and disability) and retirement, returns only this line.
 * `active` and `inactive` hold the contracts by `dematFiliere`, the code of their line of business.
 */
export function paperlessLines(active: Groups, inactive: Groups, annuities: Annuity[], isDelegated: boolean): PaperlessLine[] {
  const annuitiesOf = (channel: AnnuityDematChannel) =>
    [true, false].flatMap((isActive) => annuities.filter((each) => each.dematFiliere === channel && each.active === isActive));
  const own: Record<PaperlessField, Pick<PaperlessLine, 'contracts' | 'annuities'>> = {
    dematIARD: { contracts: active['IARD'] ?? [], annuities: annuitiesOf(AnnuityDematChannel.IARD_DEMAT_ANNUITY) },
    dematSante: { contracts: active['SANTE'] ?? [], annuities: [] },
    dematPrevoyanceRetraite: {
      // Documents are still sent for ended contracts of these kinds.
      contracts: [active, inactive].flatMap(({ PREVOYANCE = [], RETRAITE = [] }) => [...PREVOYANCE, ...RETRAITE]),
      annuities: annuitiesOf(AnnuityDematChannel.RETIREMENT_DEMAT_ANNUITY),
    },
    dematFinancier: { contracts: active['EPARGNE'] ?? [], annuities: [] },
  };
  const lines = LINES.map(({ id, title, field }) => ({
    id,
    title: `settings.${title}.dematerialization.title`,
    field,
    ...own[field],
  })).filter(({ contracts, annuities }) => contracts.length + annuities.length > 0);
  const delegated = lines.filter(({ field }) => field === 'dematPrevoyanceRetraite');
  return isDelegated && delegated.length ? delegated : lines;
}
