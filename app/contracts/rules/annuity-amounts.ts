import { euro } from 'app/core/formats/amounts';
import type { AnnuityDetail } from '../api/retirement-records';
import { AnnuityPeriodicity, AnnuityPeriodicityCode } from './annuity-codes';

const PERIODICITIES: Partial<Record<string, string>> = {
  [AnnuityPeriodicityCode.ANNUAL]: AnnuityPeriodicity.ANNUAL,
  [AnnuityPeriodicityCode.BIANNUAL]: AnnuityPeriodicity.BIANNUAL,
  [AnnuityPeriodicityCode.QUARTERLY]: AnnuityPeriodicity.QUARTERLY,
  [AnnuityPeriodicityCode.MONTHLY]: AnnuityPeriodicity.MONTHLY,
};

/** End of the translation key, name of the amount in the text, and number of payments in a year. */
const PARTS: Partial<Record<string, [key: string, amount: string, payments: number]>> = {
  [AnnuityPeriodicity.BIANNUAL]: ['biannual', 'amountBiAnnual', 2],
  [AnnuityPeriodicity.QUARTERLY]: ['quaterly', 'amountQuaterly', 4],
  [AnnuityPeriodicity.MONTHLY]: ['monthly', 'amountMonthly', 12],
};

/** Returns whether the payments wait for a document or have been stopped. */
export const isSuspendedAnnuity = (detail: AnnuityDetail | undefined): boolean =>
  !!detail && (detail.indGestion !== '0' || detail.codeStatutReglement === '04');

/** Returns the label of the periodicity. If the back end sends reduced data, converts the code that they contain instead. */
export const periodicityOf = ({ libelleCodeFractionnement: label = '', reduitRente }: AnnuityDetail): string =>
  reduitRente ? (PERIODICITIES[label] ?? AnnuityPeriodicity.SINGLE_TERM) : label;

/** Returns a text such as "492,04 €/an soit 123,01 €/trimestre", or undefined without an amount. */
export function revaluedAmount(
  detail: AnnuityDetail,
  translate: (key: string, values: Record<string, string>) => string,
): string | undefined {
  const { montantRevalorisation: yearly } = detail;
  if (!yearly) return undefined;
  const text = (key: string, name: string, amount: number) =>
    translate(`contract.annuity.amount.revalued.${key}`, { [name]: euro(amount) });
  const periodicity = periodicityOf(detail);
  if (periodicity === AnnuityPeriodicity.SINGLE_TERM) return text('singleTerm', 'amount', yearly);
  const [key, name, payments] = PARTS[periodicity] ?? [];
  const annual = text('annual', 'amount', yearly);
  return key && name && payments ? `${annual} ${text(key, name, yearly / payments)}` : annual;
}
