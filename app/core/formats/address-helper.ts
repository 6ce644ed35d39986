export interface CustomerAddress {
  complementIdentite?: string | null;
  numeroRue?: string | null;
  nomRue?: string | null;
  codePostal?: string | null;
  localite?: string | null;
}

/** Returns the address on one line, or "-" if there is none. */
export function getAddressDisplayValue(address: CustomerAddress | undefined | null): string {
  const { complementIdentite, numeroRue, nomRue, codePostal, localite } = address ?? {};
  const line = [complementIdentite, numeroRue, nomRue, codePostal, localite].map((part) => part ?? '').join(' ');
  return line.trim().replaceAll('  ', ' ') || '-';
}
