import { CalendarDate } from 'app/core/formats/calendar-date';
import type { Reimbursement, ReimbursementCare } from '../api/health-records';
import { ReimbursementRecipientType } from './health-codes';

export interface ReimbursementFilter {
  toInsured: boolean;
  toProfessionals: boolean;
  /** Both dates belong to the period. */
  period?: { begin: CalendarDate; end: CalendarDate };
}

const dayOf = ({ dateCreation }: Reimbursement) => Number(CalendarDate.read(dateCreation) ?? 0);

/** Compares two payments to sort them by date, the newest first. Payments of one day keep their order. */
export const newestFirst = (one: Reimbursement, other: Reimbursement): number => dayOf(other) - dayOf(one);

/** Returns the payments that match the filter, the newest first. */
export function filteredReimbursements(
  payments: readonly Reimbursement[],
  { toInsured, toProfessionals, period }: ReimbursementFilter,
): Reimbursement[] {
  const types: string[] = [
    ...(toInsured ? [ReimbursementRecipientType.ASSURE] : []),
    ...(toProfessionals ? [ReimbursementRecipientType.TIERS] : []),
  ];
  return payments
    .filter(({ typeDestinataireRemboursement }) => types.includes(typeDestinataireRemboursement))
    .filter((payment) => {
      const day = CalendarDate.read(payment.dateCreation);
      return !period || (!!day && day >= period.begin && day <= period.end);
    })
    .sort(newestFirst);
}

export const hasPaymentToInsured = (payments: readonly Reimbursement[]): boolean =>
  payments.some(({ typeDestinataireRemboursement }) => typeDestinataireRemboursement === ReimbursementRecipientType.ASSURE);

/** Returns the amount that is left for the insured to pay, to the cent. Negative if more was paid than the care has cost. */
export function remainingAmount({
  montantFraisReels = 0,
  montantSecuSociale = 0,
  montantPrestationsReglees = 0,
  montantAutresOrganismes = 0,
}: ReimbursementCare): number {
  const rest = montantFraisReels - montantSecuSociale - montantPrestationsReglees - montantAutresOrganismes;
  // `|| 0` turns -0 into 0.
  return Math.round((rest + Number.EPSILON) * 100) / 100 || 0;
}

export const wholePercentage = (total: number, part: number): number => (total === 0 ? 0 : Math.round((100 * part) / total));

/** Returns the name of the treated person, such as "Camille Aubertin", as values for a translated text. */
export const beneficiaryNames = ({ personne }: ReimbursementCare): { firstname: string; lastname: string } => ({
  firstname: titleCase(personne?.prenom),
  lastname: titleCase(personne?.nom),
});

const titleCase = (name: string | null | undefined) => (name ?? '').toLowerCase().replace(/(^|[\s'’-])\S/g, (start) => start.toUpperCase());
