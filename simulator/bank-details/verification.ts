interface Bank {
  name: string;
  bic: string;
  hasDebits?: false;
}

/** Banks by their code; one of them allows no direct debits. */
const BANKS: Record<string, Bank> = {
  '99041': { name: 'Banque des Trois Rives, Lyon Part-Dieu', bic: 'TRRVFR2LXXX' },
  '99058': { name: 'Caisse du Val d’Ardière, Lyon', bic: 'CVARFR2LXXX' },
  '99063': { name: 'Crédit Solidaire des Monts, Lyon', bic: 'CSMOFR2LXXX' },
  '99077': { name: '', bic: '', hasDebits: false },
};

export const bankOf = (iban: string): Bank => BANKS[iban.slice(4, 9)] ?? { name: 'Banque d’Orsemont, Paris', bic: 'ORSMFR2LXXX' };

/**
 * Checks the IBAN's check digits: with the first four characters moved to the end and the letters converted to numbers, a division by 97
 * must leave 1.
 */
function hasRightKey(iban: string): boolean {
  const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (letter) => String(parseInt(letter, 36)));
  return [...digits].reduce((rest, digit) => (10 * rest + Number(digit)) % 97, 0) === 1;
}

/** Returns whether the IBAN can be used for direct debits, and its bank. */
export function verification(iban: string) {
  const [codeBanque, codeGuichet, numeroCompte, cleRib] = [iban.slice(4, 9), iban.slice(9, 14), iban.slice(14, 25), iban.slice(25)];
  const { name, bic, hasDebits = true } = bankOf(iban);
  const [codeRetour, libelleRetour] = (!hasRightKey(iban) && ['25', 'Clé IBAN incorrecte']) ||
    (!hasDebits && ['12', 'Cette banque ne permet pas les prélèvements']) || ['0', 'IBAN valide'];
  return {
    codeIban: iban,
    codeBic: codeRetour === '0' ? bic : '',
    domiciliation: codeRetour === '0' ? name : '',
    cleRib,
    codeBanque,
    codeGuichet,
    numeroCompte,
    retours: [{ codeRetour, libelleRetour, typeRetour: 'retourFonctionnel' }],
  };
}
