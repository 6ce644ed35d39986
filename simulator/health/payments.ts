/*
 * Supplies the health reimbursements of a contract, from recordings if there are any and otherwise
 * invented by `made`. `paymentsOf` makes that choice, and both the search by period and the
 * details start from its list. Invented payments aren't stored: they are computed again at each
 * call from the contract number, the recipients and today's date. The list and the details
 * therefore agree within a day, but dates and identifiers move on with the calendar.
 */
import { plain } from '../customers/contracts.ts';
import { Refusal } from '../http/answer.ts';
import { isRecorded, recording, type Subject } from '../recorded/recorded.ts';
import { recipientsOf } from './recipients.ts';

export interface Payment {
  /**
   * For invented payments: the date as YYMMDD, the last two characters of the plain contract
   * number, then 10 plus the position. The first payment, dated 15 March 2025, of a contract
   * ending in 42 is "2503154210". Starting at 10 keeps the last part at two digits for all 36.
   */
  identifiant: string;
  montant: number;
  /** DDMMYYYY */
  dateCreation: string;
  /**
   * The exact words matter, because `paymentsAsked` compares them to select a recipient.
   */
  typeDestinataireRemboursement: 'Assuré' | 'Tiers';
}

export interface PaymentDetails {
  /**
   * One entry for each treatment; an invented payment has one or two.
   */
  frais: {
    personne: { nom: string | null; prenom: string };
    dateSoins: string;
    libelleActe: string;
    nbActes: number;
    montantFraisReels: number;
    montantSecuSociale: number;
    montantAutresOrganismes: number;
    montantPrestationsReglees: number;
  }[];
  /**
   * Equals the `montant` of the payment when the details are invented.
   */
  montantTotal: number;
}

/** Treatments with their cost and the parts paid by the social security, this insurer and another insurer. */
const CARE: [string, number, number, number, number?][] = [
  ['CONSULTATION GÉNÉRALISTE', 30, 21, 9],
  ['PHARMACIE', 18.6, 12.09, 6.51],
  ['CONSULTATION SPÉCIALISTE', 58, 19.25, 30.25],
  ['KINÉSITHÉRAPIE', 97.8, 58.68, 39.12],
  ['ANALYSES MÉDICALES', 42.3, 25.38, 16.92],
  ['SOINS DENTAIRES', 86.4, 60.48, 25.92],
  ['VERRES ET MONTURE', 489, 0.09, 289.91, 100],
  ['RADIOLOGIE', 64.25, 44.98, 19.27],
];

/**
 * `setDate` accepts zero and negative days and goes back into earlier months: 4 days before 3
 * March 2025 is day -1, which is 27 February. The two-digit options keep the result at eight
 * characters, as `instant` and `dayIn` need.
 */
function day(daysAgo: number): string {
  const date = new Date();
  date.setDate(date.getDate() - daysAgo);
  return date.toLocaleDateString('fr-FR', { day: '2-digit', month: '2-digit', year: 'numeric' }).replaceAll('/', '');
}

/**
 * Puts the year first, so that comparing strings compares dates: "05032025" becomes "20250305".
 * Compared as DDMMYYYY, the day would count before the year.
 */
const instant = (date: string): string => date.replace(/^(..)(..)(....)$/, '$3$2$1');

/**
 * Returns invented payments with their details: three in two months for two years, or until the contract ended. Every fourth payment is for
 * two treatments.
 */
function made(subject: Subject): (Payment & { details: PaymentDetails })[] {
  const [{ clientReferent }, { numero, dateResiliation }] = subject;
  const { ayantDroits } = recipientsOf(subject);
  const nom = clientReferent.infosGeneralesClient.nom!.toUpperCase();
  // Each contract starts at a different place in the list of treatments.
  const start = Number(plain(numero).replace(/\D/g, '')) % CARE.length;
  // Payments are 20 days apart, from 4 to 704 days ago, newest first. The filter at the end keeps
  // those up to and including the day the contract ended.
  return Array.from({ length: 36 }, (_, index) => {
    // Takes the recipients in turn, so the list must have at least one.
    const { prenom } = ayantDroits[index % ayantDroits.length];
    const dateCreation = day(4 + 20 * index);
    // The remainder is 0 for positions 0, 4, 8 and so on, which gives those payments two
    // treatments, neighbours in `CARE`.
    const frais = Array.from({ length: index % 4 ? 1 : 2 }, (_, act) => {
      const [libelleActe, montantFraisReels, montantSecuSociale, montantPrestationsReglees, montantAutresOrganismes = 0] =
        CARE[(start + index + act) % CARE.length];
      return {
        personne: { nom, prenom },
        dateSoins: day(10 + 20 * index),
        libelleActe,
        nbActes: 1,
        montantFraisReels,
        montantSecuSociale,
        montantAutresOrganismes,
        montantPrestationsReglees,
      };
    });
    // Rounding removes the floating-point residue of the sum. General practitioner and pharmacy, 9
    // and 6.51, give 15.51.
    const montant = Number(frais.reduce((sum, { montantPrestationsReglees }) => sum + montantPrestationsReglees, 0).toFixed(2));
    return {
      identifiant: `${instant(dateCreation).slice(2)}${plain(numero).slice(-2)}${10 + index}`,
      montant,
      dateCreation,
      typeDestinataireRemboursement: index % 3 === 2 ? ('Tiers' as const) : ('Assuré' as const),
      details: {
        frais,
        montantTotal: montant,
        paiement: { typePaiement: 'VIREMENT', datePaiement: dateCreation, numeroCompte: '********007', designationCompte: null },
      },
    };
  }).filter(({ dateCreation }) => !dateResiliation || instant(dateCreation) <= instant(String(dateResiliation)));
}

/**
 * Returns `undefined` rather than an empty list without a recording, so that `??` in `paymentsOf`
 * invents payments only then. A recorded empty list stays empty.
 */
const recordedPayments = ([, { numero }]: Subject): Payment[] | undefined => {
  const name = `health/insured-reimbursements/${plain(numero)}`;
  return isRecorded(name) ? (recording(name) as { reglements: Payment[] }).reglements : undefined;
};

export const paymentsOf = (subject: Subject): Payment[] =>
  recordedPayments(subject) ?? made(subject).map(({ details: _, ...payment }) => payment);

/**
 * Returns the payments of a period to either the insured person or health professionals. `demande` has the period and the recipient as
 * JSON.
 */
export function paymentsAsked(subject: Subject, demande: string): Payment[] {
  // `demande` must contain both dates as DDMMYYYY. Any recipient other than "TIERS" is treated as
  // the insured person.
  const { typeDestinataire, dateDebutPeriode, dateFinPeriode } = JSON.parse(demande) as Record<string, string>;
  // Both ends belong to the period, so equal dates select a single day.
  const [start, end] = [instant(dateDebutPeriode), instant(dateFinPeriode)];
  return paymentsOf(subject).filter(
    ({ dateCreation, typeDestinataireRemboursement }) =>
      typeDestinataireRemboursement === (typeDestinataire === 'TIERS' ? 'Tiers' : 'Assuré') &&
      start <= instant(dateCreation) &&
      instant(dateCreation) <= end,
  );
}

export function paymentDetails(subject: Subject, id: string): PaymentDetails {
  // Checks the identifier against this contract's payments first, because the recording below is
  // found by identifier alone and could belong to another contract.
  if (!paymentsOf(subject).some(({ identifiant }) => identifiant === id)) throw new Refusal(404, { message: `There is no payment ${id}` });
  const recorded = `health/reimbursement-details/${id}`;
  // A recorded payment needs recorded details too, since `made` knows only the identifiers it
  // invents itself.
  return isRecorded(recorded)
    ? (recording(recorded) as PaymentDetails)
    : made(subject).find(({ identifiant }) => identifiant === id)!.details;
}
