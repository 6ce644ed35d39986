/** Returns a postal address in the format of the customer's record. */
export const address = (street: string, codePostal: string, ville: string) => ({
  complementAdresse1: null as string | null,
  complementAdresse2: null as string | null,
  adresseData: street,
  lieuDitBp: null as string | null,
  codePostal,
  ville,
  pays: 'FR',
  npai: false,
  stopCourrier: false,
});
