import type { CustomerAddress } from '../api/customer-records';
import type { PostalAddress } from '../api/personal-data-records';

/** Converts a postal address to the form of the customer's record. */
export const customerAddressOf = (address: PostalAddress): CustomerAddress => ({
  complementAdresse1: address.complementIdentite,
  complementAdresse2: address.ligne3,
  adresseData: [address.numeroRue, address.nomRue].filter(Boolean).join(' '),
  lieuDitBp: address.ligne5,
  codePostal: address.codePostal,
  ville: address.localite,
  pays: address.pays,
});
