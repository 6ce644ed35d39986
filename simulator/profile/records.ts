/*
 * Turns a customer record into the profile's contact details. `contactInformation` includes the
 * address from `postalAddress`, which splits the street line and renames the other fields.
 */
import type { Customer } from '../customers/customers.ts';

export interface PostalAddress {
  numeroRue?: string | null;
  nomRue: string;
  codePostal: string;
  localite: string;
  pays: string;
  ligne3: string | null;
  complementIdentite: string | null;
  ligne5: string | null;
}

export function postalAddress({ clientReferent: { adresse } }: Customer): PostalAddress {
  // '12 rue Haute' gives '12 ' and 'rue Haute', and the space is trimmed later. The digits must be
  // followed by a space: '12B rue Haute' stays whole in `nomRue`, with null as the number.
  const [, numeroRue = null, nomRue] = /^(\d+ )?(.*)$/.exec(adresse.adresseData)!;
  return {
    numeroRue: numeroRue && numeroRue.trim(),
    nomRue: nomRue,
    codePostal: adresse.codePostal,
    localite: adresse.ville,
    pays: adresse.pays,
    ligne3: adresse.complementAdresse2,
    complementIdentite: adresse.complementAdresse1,
    ligne5: adresse.lieuDitBp,
  };
}

export function contactInformation(customer: Customer) {
  const { infosGeneralesClient: general, contactPerso: contact } = customer.clientReferent;
  return {
    profil: general.profil,
    reseau: general.reseau?.libelle,
    adressePostale: postalAddress(customer),
    email: contact.mail,
    telephoneMobile: contact.telPortable,
    // Customers of a broker can't change their mobile number online: the broker does that.
    isEligibleModificationMobile: general.reseau?.libelle !== 'COURTIER',
    telephoneFixe: contact.telFixe,
    contacts: customer.consentements,
    statutGestion: customer.statutGestion,
  };
}
