/*
 * Turns a customer's record into the claims of an identity token, or gives `undefined` for an
 * unknown account, which the provider then treats as not found.
 */
import { customerOf } from '../customers/accounts.ts';

/** Returns the customer's data for the identity token. */
export function claimsOf(account: string) {
  const customer = customerOf(account);
  if (!customer) return undefined;
  const { infosGeneralesClient: general, contactPerso: contact } = customer.clientReferent;
  // `login` is the part after the account's first dot: "ab12.jean" gives "jean". Without a dot,
  // `indexOf` gives -1 and the whole account is kept.
  return {
    sub: account,
    given_name: general.prenom,
    family_name: general.nom,
    email: contact.mail,
    login: account.slice(account.indexOf('.') + 1),
    idRCE: general.idRce,
  };
}
