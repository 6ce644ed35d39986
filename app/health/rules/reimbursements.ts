import { CalendarDate } from 'app/core/formats/calendar-date';
import type { Reimbursement, ReimbursementCare } from '../api/health-records';
import { ReimbursementRecipientType } from './health-codes';

export interface ReimbursementFilter {
  toInsured: boolean;
  toProfessionals: boolean;
  /** Both ends belong to the period. */
  period?: { begin: CalendarDate; end: CalendarDate };
}

const dayOf = ({ dateCreation }: Reimbursement) => Number(CalendarDate.read(dateCreation) ?? 0);

/** The order of payments; those of one day keep theirs. */
export const newestFirst = (one: Reimbursement, other: Reimbursement): number => dayOf(other) - dayOf(one);

/** What the customer wants to see, the newest first. */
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

/** What is left for the insured to pay, to the cent; less than nothing where more was paid than the care has cost. */
export function remainingAmount({
  montantFraisReels = 0,
  montantSecuSociale = 0,
  montantPrestationsReglees = 0,
  montantAutresOrganismes = 0,
}: ReimbursementCare): number {
  const rest = montantFraisReels - montantSecuSociale - montantPrestationsReglees - montantAutresOrganismes;
  // Never "-0".
  return Math.round((rest + Number.EPSILON) * 100) / 100 || 0;
}

export const wholePercentage = (total: number, part: number): number => (total === 0 ? 0 : Math.round((100 * part) / total));

/** Who was treated: "Camille Aubertin", as values of the text that tells it. */
export const beneficiaryNames = ({ personne }: ReimbursementCare): { firstname: string; lastname: string } => ({
  firstname: titleCase(personne?.prenom),
  lastname: titleCase(personne?.nom),
});

const titleCase = (name: string | null | undefined) => (name ?? '').toLowerCase().replace(/(^|[\s'’-])\S/g, (start) => start.toUpperCase());
