import { type ContractInShort, plain } from '../customers/contracts.ts';
import { type Customer, socialSecurityNumber } from '../customers/customers.ts';
import { employers } from '../customers/employers.ts';

/** Returns all values that identify a contract and its customer in an answer, always in the same order. */
function marksOf(customer: Customer, { numero, dateEffet, cotisation = 0 }: ContractInShort): (string | number)[] {
  const { prenom, nom, dateNaissance, civiliteCient } = customer.clientReferent.infosGeneralesClient;
  const { adresseData, codePostal, ville } = customer.adresseAssuree;
  const employer = numero.split('/');
  const dates = [dateEffet, dateNaissance ?? '01011970'].flatMap((date) => {
    const [, day, month, year] = /^(..)(..)(....)$/.exec(date)!;
    return [date, `${day}/${month}/${year}`, `${year}-${month}-${day}`, `${month}${day}`];
  });
  const name = [civiliteCient === '01' ? 'M' : 'MME', prenom, nom].filter(Boolean).join(' ').toUpperCase();
  return [
    numero,
    employer.slice(0, -1).join('/') || numero,
    employers[employer[1]] ?? '',
    ...dates,
    cotisation,
    socialSecurityNumber(customer),
    name,
    `${nom} ${prenom ?? ''}`.trim().toUpperCase(),
    nom!,
    nom!.toUpperCase(),
    prenom ?? '',
    prenom?.toUpperCase() ?? '',
    adresseData,
    codePostal,
    ville,
    `${codePostal} ${ville}`,
  ];
}

/** Converts an answer recorded about one customer's contract into the same answer about another contract. */
export function asTheirs(answer: unknown, [customer, contract]: [Customer, ContractInShort], theirs: [Customer, ContractInShort]): unknown {
  const [number, companyNumber, ...marks] = marksOf(customer, contract);
  const recorded = [plain(`${number}`), plain(`${companyNumber}`), ...marks];
  // If two values of the recorded contract are the same, the first one counts.
  const replacements = new Map(
    marksOf(...theirs)
      .map((mark, index) => [recorded[index], mark] as const)
      .reverse(),
  );
  return JSON.parse(JSON.stringify(answer), (_, value) => (value && replacements.get(value)) ?? value);
}
