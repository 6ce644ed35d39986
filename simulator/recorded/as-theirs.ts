import { type ContractInShort, plain } from '../customers/contracts.ts';
import { type Customer, socialSecurityNumber } from '../customers/customers.ts';
import { employers } from '../customers/employers.ts';

/** Everything by which an answer about a contract knows it and its customer, always in this order. */
function marksOf(customer: Customer, { numero, dateEffet, cotisation = 0 }: ContractInShort): (string | number)[] {
  const { prenom, nom, dateNaissance, civiliteCient } = customer.clientReferent.infosGeneralesClient;
  const { adresseData, codePostal, ville } = customer.clientReferent.adresse;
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

/** An answer recorded about one customer's contract, turned into the same about another's. */
export function asTheirs(answer: unknown, [customer, contract]: [Customer, ContractInShort], theirs: [Customer, ContractInShort]): unknown {
  const [number, companyNumber, ...marks] = marksOf(customer, contract);
  const recorded = [plain(`${number}`), plain(`${companyNumber}`), ...marks];
  // Where two marks are the same, the first counts.
  const replacements = new Map(
    marksOf(...theirs)
      .map((mark, index) => [recorded[index], mark] as const)
      .reverse(),
  );
  return JSON.parse(JSON.stringify(answer), (_, value) => (value && replacements.get(value)) ?? value);
}
