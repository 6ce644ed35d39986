import { euro } from 'app/core/formats/amounts';
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { Translator } from 'app/core/i18n/translator';
import type { Contract } from 'app/customer/api/customer-records';
import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';
import type { Rv3100SavingsContractDetails, SavingsMovement, WzSavingsContractDetails, WzTransaction } from '../api/savings-records';
import { familyOf } from './contract-helper';
import type { FundShare } from './fund-shares';
import { ProductFamily } from './product-family';
import { sideBySide } from './side-by-side';

/** An amount. One back end sends a number, the other a French text. */
type Amount = string | number | null | undefined;

interface SavingsFund {
  libelle?: string;
  montant?: Amount;
  nbrPart?: Amount;
  valeurPart?: Amount;
  dateValeur?: string;
  prixRevient?: number | null;
  latence?: number | null;
  /** The gain as a fraction: 0.05 for 5 %. */
  tauxLatence?: number | null;
}

interface Person {
  nom?: string | null;
  prenom?: string | null;
}

/** A savings contract in a form that is the same for both back ends. Date texts are as received. */
export interface SavingsContract {
  reached?: number;
  invested?: number;
  redeemed?: number;
  termDate?: CalendarDate;
  insured?: Person & { dateNaissance?: string };
  coSubscriber?: Person;
  taxation?: string;
  /** Start date of the contract or of its taxation. */
  effective: { label: 'taxationEffectiveDate' | 'effectiveDate'; day?: string };
  mode?: string;
  duration?: string | number;
  pensionOption?: string;
  funds: SavingsFund[];
  movements?: SavingsMovement[];
  /** Whether part of the contributions pays for an insurance and isn't saved. */
  hasInsurance: boolean;
}

const INSURANCE_DISCLAIMER = 'message_contrat_prev_epargne';

export function wzSavingsContract({ contrat }: WzSavingsContractDetails, translate: Translator): SavingsContract {
  const { caracteristiques: terms, contractants, epargneAtteinte, optionPrevoyance } = contrat;
  const duration = Number(terms?.dureeAdhesion);
  return {
    reached: epargneAtteinte?.montantEpargneAtteinte,
    invested: contrat.versements?.totalInvesti,
    redeemed: contrat.rachats?.montantTotalRachete,
    termDate: duration ? CalendarDate.read(terms?.dateEffetAdhesion)?.plus({ years: duration }) : undefined,
    insured: contrat.assures?.assure ?? undefined,
    coSubscriber: contractants?.coContractant ?? undefined,
    taxation: terms?.fiscalite,
    effective: { label: 'taxationEffectiveDate', day: terms?.dateEffetFiscale },
    mode: terms?.modeGestion,
    duration: terms?.dureeAdhesionLibelle,
    pensionOption: optionPrevoyance?.libelleOptionPrevoyance || translate('contract.savings.item.pensionOption.default'),
    funds: epargneAtteinte?.repartition ?? [],
    movements: contrat.listeMouvements,
    hasInsurance: false,
  };
}

export function rv3100SavingsContract({
  assure,
  disclaimer,
  epargne,
  informationsGenerales: terms,
}: Rv3100SavingsContractDetails): SavingsContract {
  return {
    reached: epargne?.epargneAtteinte?.montantEpargneAtteinte,
    invested: epargne?.epargneCumul?.montantTotalVersementsNet,
    redeemed: epargne?.epargneCumul?.montantTotalRetraitsBrut,
    termDate: CalendarDate.read(terms?.dateTerme),
    insured: assure ?? undefined,
    taxation: terms?.fiscalite,
    effective: { label: 'effectiveDate', day: terms?.dateEffetAdhesion },
    duration: terms?.dureeAdhesion,
    funds: epargne?.repartitions ?? [],
    movements: epargne?.mouvements,
    hasInsurance: disclaimer === INSURANCE_DISCLAIMER,
  };
}

const euros = (amount: number | null | undefined): string | undefined => (amount ? euro(amount) : undefined);
const fullName = (person: Person | undefined): string | undefined =>
  person?.prenom && person.nom ? `${person.prenom} ${person.nom}` : undefined;

/** Returns the duration as a text: "1 an", "8 ans", "Vie entière". */
function durationText(duration: string | number | null | undefined, translate: Translator): string | undefined {
  if (!duration) return undefined;
  const years = Number(duration);
  if (Number.isNaN(years)) return String(duration);
  return translate(`contract.savings.item.adhesionDuration.year${years === 1 ? '' : 's'}`).replace('#', String(years));
}

/** Returns the lines about the contract. The first one shows the savings; the notice about the insurance belongs below it. */
export function savingsLines(contract: Contract, savings: SavingsContract, translate: Translator): InfoLine[] {
  const isSavings = familyOf(contract) === ProductFamily.EPARGNE;
  const line = (name: string, value: string | null | undefined | false): InfoLine => ({
    label: `contract.savings.item.${name}`,
    value: value || undefined,
  });
  const effectiveDay = CalendarDate.read(savings.effective.day);
  return [
    { ...line('reachedAmount', euros(savings.reached)), isKey: true },
    line('deposit', euros(savings.invested)),
    line('redemptionAmount', isSavings && euros(savings.redeemed)),
    line('termDate', !isSavings && savings.termDate && String(savings.termDate)),
    line('insured', fullName(savings.insured)),
    line('insuredBirthDate', CalendarDate.read(savings.insured?.dateNaissance)?.toString()),
    line('coSubscriber', isSavings && fullName(savings.coSubscriber)),
    ...(effectiveDay ? [sideBySide(line('taxation', savings.taxation), line(savings.effective.label, String(effectiveDay)))] : []),
    line('mode', savings.mode),
    sideBySide(
      line(isSavings ? 'duration' : 'adhesionDuration', durationText(savings.duration, translate)),
      line('pensionOption', savings.pensionOption),
    ),
  ];
}

// Funds

/** Reads an amount such as "12 345,67" or 12345.67. Returns undefined for 0, "-" and anything else. */
export function readAmount(value: Amount): number | undefined {
  const text = String(value ?? '')
    .replace(/\s/g, '')
    .replace(',', '.');
  return Number(text) || undefined;
}

const threeDecimals = new Intl.NumberFormat('fr-FR', { minimumFractionDigits: 3, maximumFractionDigits: 3 });
const rate = new Intl.NumberFormat('fr-FR', { style: 'percent' });

/**
 * Returns the funds with their shares in the sum of all funds. The total savings of the contract can't be used, as they may be missing or
 * of another date.
 */
export function savingsFundShares({ funds }: SavingsContract): FundShare[] {
  const amounts = funds.map(({ montant }) => readAmount(montant) ?? 0);
  const total = amounts.reduce((sum, amount) => sum + amount, 0);
  return funds.map((fund, at) => {
    const amount = amounts[at];
    return {
      label: fund.libelle ?? '',
      percent: total > 0 ? (100 * amount) / total : undefined,
      lines: fundLines(fund, amount),
    };
  });
}

function fundLines(fund: SavingsFund, amount: number): InfoLine[] {
  const line = (name: string, value: string | null | undefined): InfoLine => ({
    label: `contract.savings.distribution.${name}`,
    value: value || undefined,
  });
  const [units, unitValue] = [fund.nbrPart, fund.valeurPart].map(readAmount);
  return [
    line('toDate', CalendarDate.read(fund.dateValeur)?.toString()),
    line('eurosAmount', euros(amount)),
    { ...line('stockAmount', units ? threeDecimals.format(units) : undefined), beside: line('stockValue', euros(unitValue)) },
    line('averageStockValue', euros(fund.prixRevient)),
    {
      ...line('gainEurosAmount', euros(fund.latence)),
      beside: line('gainPercentAmount', fund.tauxLatence ? rate.format(fund.tauxLatence) : undefined),
    },
  ];
}

// Actions on the site that manages the savings

/** An action on the site that manages the savings, and the parameters that open it there. */
export interface SavingsSiteAct {
  label: string;
  redirect: 'rechfonds' | 'transaction';
  transaction?: string;
  type?: 'CREATION' | 'MODIFICATION' | 'SUSPENSION';
}

const ALLOWED_TRANSACTIONS = ['ARBITR', 'RACHPAR', 'VERSLIBR', 'CHGGEST'];
const SCHEDULED_PAYMENTS = 'MEPVLP';
const PAPERLESS_LETTERS = 'DEMATCOU';

/**
 * Returns the actions on the savings site. `isPaperless` is undefined until the customer's choice is loaded: only the search for funds is
 * offered until then.
 */
export function savingsSiteActs(
  { contrat }: WzSavingsContractDetails,
  transactions: readonly WzTransaction[] = [],
  isPaperless: boolean | undefined,
): SavingsSiteAct[] {
  const label = (key: string) => `contract.savings.wz.actions.${key}`;
  const search: SavingsSiteAct = { label: label('funds'), redirect: 'rechfonds' };
  if (isPaperless === undefined) return [search];
  const paysRegularly = !!contrat.indicateurs?.existenceVersementProgramme && !contrat.infoVLP?.suspendu;
  const act = (transaction: string, label: string, type?: SavingsSiteAct['type']): SavingsSiteAct => ({
    label,
    redirect: 'transaction',
    transaction,
    type,
  });
  const acts = transactions.flatMap(({ code, libelle = '' }) => {
    if (ALLOWED_TRANSACTIONS.includes(code)) return [act(code, libelle)];
    if (code === PAPERLESS_LETTERS) return [act(code, label(`dematerialization.${isPaperless ? 'de' : ''}activation`))];
    if (code !== SCHEDULED_PAYMENTS) return [];
    return paysRegularly
      ? [act(code, label('scheduledPayment.edition'), 'MODIFICATION'), act(code, label('scheduledPayment.suspension'), 'SUSPENSION')]
      : [act(code, label('scheduledPayment.creation'), 'CREATION')];
  });
  return [search, ...acts];
}
