/*
 * Builds the answer for a letter from the customer's name and current address, with a date that
 * defaults to today.
 */
import type { Customer } from '../customers/customers.ts';
import type { Answer } from '../http/answer.ts';
import { pageOf } from './pdf.ts';

/** A letter to the customer, as a PDF of one page. */
export function letter(
  { clientReferent }: Customer,
  title: string,
  lines: string[],
  date = new Date().toLocaleDateString('fr-FR'),
): Answer {
  const { prenom, nom } = clientReferent.infosGeneralesClient;
  const { adresseData, codePostal, ville } = clientReferent.adresse;
  // Leaves out a missing first or last name, so that no stray space remains.
  const recipient = [[prenom, nom].filter(Boolean).join(' '), adresseData, `${codePostal} ${ville}`];
  return { headers: { 'content-type': 'application/pdf' }, body: pageOf({ title, date, recipient, lines }) };
}
