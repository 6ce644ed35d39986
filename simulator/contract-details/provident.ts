export type List = 'dossiers' | 'reglements';

const LINES_A_PAGE = 10;
const GUARANTEES: Record<string, string> = { '1': 'Décès', '2': 'Incapacité', '3': 'Invalidité' };

export interface Line {
  numeroDossier?: string;
  numeroDeDossier?: string;
  nomPrenom: string;
  familleDeGarantie: string;
  dateDeReglement?: string;
  periodeReglementDateDebut?: string;
  periodeReglementDateFin?: string;
  /** Number of the payment's receipt, or "-" if it has none. */
  codeReglementDetail?: string;
  montantBrut?: string;
  nomPrenomDestinataire?: string;
}

/** Customers with an employee's contract see the claims of this employee as their own. */
const EMPLOYEE = 'LE GOFF INES';

/** Claims of a company's employees: name, guarantee, months since the event, and whether benefits are still paid. */
const CLAIMS: [string, string, number, boolean][] = [
  [EMPLOYEE, 'Incapacité', 4, true],
  ['MORVAN YANN', 'Incapacité', 7, true],
  ['TANGUY ANNE', 'Invalidité', 29, true],
  ['KERDILES PAUL', 'Incapacité', 3, true],
  [EMPLOYEE, 'Incapacité', 21, false],
  ['PRIGENT LOIC', 'Décès', 16, false],
  ['BERTHOU MARIE', 'Incapacité', 12, false],
  ['GUILLOU ERWAN', 'Incapacité', 18, false],
  ['MORVAN YANN', 'Incapacité', 26, false],
  ['SALAUN CLAIRE', 'Incapacité', 15, false],
  ['JAOUEN HERVE', 'Invalidité', 33, true],
  ['ABGRALL SOIZIC', 'Incapacité', 30, false],
  ['TANGUY ANNE', 'Incapacité', 32, false],
  ['CORRE MATHIEU', 'Incapacité', 9, false],
];

const dates = new Map<number, string>();

function daysAgo(days: number): string {
  const date = new Date();
  date.setDate(date.getDate() - days);
  if (!dates.has(days)) dates.set(days, date.toLocaleDateString('fr-FR', { day: '2-digit', month: '2-digit', year: 'numeric' }));
  return dates.get(days)!;
}

type Claim = (typeof CLAIMS)[number];

const filesOf = (claims: Claim[]) =>
  claims.map(([nomPrenom, familleDeGarantie, months, isOpen], index) => ({
    numeroDossier: `20260${11527 + 313 * index}`,
    nomPrenom,
    familleDeGarantie,
    dateDeSurvenanceDuSinistre: daysAgo(30 * months),
    situationDuDossier: isOpen ? 'EN COURS' : 'CLOS',
  }));

const amount = (euros: number): string => euros.toFixed(2).replace('.', ',');

/** Returns an employee's yearly gross salary, invented from the first letter of the name. */
const salaryOf = (name: string): number => 24_000 + 300 * (name.charCodeAt(0) % 26);

/**
 * Returns monthly payments, the first of them a month after the event: the latest 24 at most for an open claim, three for a closed one, and
 * a single one for a death. Every third one goes to the employer.
 */
const paymentsOf = (claims: Claim[], employer: string) =>
  filesOf(claims)
    .flatMap((file, index) => {
      const [, , months, isOpen] = claims[index];
      const isDeath = file.familleDeGarantie === 'Décès';
      const last = isOpen ? 0 : isDeath ? months - 2 : months - 4;
      return Array.from({ length: Math.min(months - 1 - last, 24) }, (_, month) => ({
        file,
        isDeath,
        event: 30 * months,
        age: 30 * (last + month) + 2,
      }));
    })
    .sort((one, other) => one.age - other.age)
    .map(({ file, isDeath, event, age }, index) => {
      const isToEmployer = !isDeath && index % 3 === 0;
      // Benefits are told per month for a disability, and per day for a sick leave.
      const isMonthly = file.familleDeGarantie === 'Invalidité';
      const salary = salaryOf(file.nomPrenom);
      const regularSalary = salary / (isMonthly ? 12 : 365);
      const benefit = Math.round(30 * regularSalary) / 100;
      return {
        numeroDeDossier: file.numeroDossier,
        nomPrenom: file.nomPrenom,
        codeReglementDetail: isDeath ? '-' : `D${40210 + index}`,
        indicateurDeces: isDeath ? 1 : 0,
        indicateurVersementEntreprise: isToEmployer ? 1 : 0,
        dateDeReglement: daysAgo(age),
        familleDeGarantie: file.familleDeGarantie,
        periodeReglementDateDebut: daysAgo(age + 32),
        periodeReglementDateFin: daysAgo(age + 3),
        montantBrut: isDeath ? '42000,00' : amount(isMonthly ? benefit : 30 * benefit),
        montantNet: amount(salary),
        montantDeBase: amount(benefit),
        montantSS: amount(regularSalary / 2),
        montantTiers: '0,00',
        revalorisation: '0,00',
        nomPrenomDestinataire: isDeath ? 'PRIGENT MAEL' : isToEmployer ? employer : file.nomPrenom,
        modeDePaiement: 'Virement',
        dateDeSurvenance: file.dateDeSurvenanceDuSinistre,
        periodeReferenceDebut: daysAgo(event + 365),
        periodeReferenceFin: daysAgo(event + 1),
        codeReglement: 'Traité',
      };
    });

const instant = (date: string): string => date.split('/').reverse().join('');

const isWithin = (value: string, start: string, end = start): boolean => {
  const [first, last] = value.split('||') as [string, string];
  return instant(end) >= instant(first) && instant(start) <= instant(last);
};

const FILTERS: Record<string, (line: Line, value: string) => boolean> = {
  // The names in the list have no accents.
  N: ({ nomPrenom }, value) => {
    const names = value.normalize('NFD').replace(/\p{M}/gu, '').split('||');
    return names.every((name) => nomPrenom.includes(name));
  },
  D: ({ numeroDossier, numeroDeDossier }, value) => (numeroDossier ?? numeroDeDossier) === value,
  G: ({ familleDeGarantie }, value) => familleDeGarantie === GUARANTEES[value],
  R: ({ dateDeReglement }, value) => isWithin(value, dateDeReglement!),
  R1: (line, value) => isWithin(value, line.periodeReglementDateDebut!, line.periodeReglementDateFin),
};

/** Returns the claims of a large company: those of the small one repeated, with a number after each name. */
const manyClaims = (count: number): Claim[] =>
  Array.from({ length: count }, (_, index) => {
    const [name, ...claim] = CLAIMS[index % CLAIMS.length];
    return [`${name} ${Math.floor(index / CLAIMS.length) + 1}`, ...claim];
  });

const linesOf = (claims: Claim[], employer: string): Record<List, Line[]> => ({
  dossiers: filesOf(claims),
  reglements: paymentsOf(claims, employer),
});

const LARGE_COMPANY = 'TRANSPORTS LANNIER';
const company = linesOf(CLAIMS, 'MENUISERIE KERBRAT');
let largeCompany: Record<List, Line[]> | undefined;

/** Returns what a company sees of its employees' claims. */
export const companyLines = (list: List, employer: string): Line[] =>
  (employer === LARGE_COMPANY ? (largeCompany ??= linesOf(manyClaims(5000), LARGE_COMPANY)) : company)[list];

/** Returns what an employee sees: only their own claims. */
export const employeeLines = (list: List, name: string): Line[] =>
  company[list]
    .filter(({ nomPrenom }) => nomPrenom === EMPLOYEE)
    .map((line) => ({ ...line, nomPrenom: name, ...(list === 'reglements' && { nomPrenomDestinataire: name }) }));

/** Returns the requested page of the list, after applying the requested filter. */
export function page(list: List, lines: Line[], query: URLSearchParams) {
  const filter = FILTERS[query.get('typeDeFiltre') ?? ''];
  const found = filter ? lines.filter((line) => filter(line, query.get('valeurDuFiltre')!)) : lines;
  const start = (Number(query.get('numPage') ?? 1) - 1) * LINES_A_PAGE;
  return { [list]: found.slice(start, start + LINES_A_PAGE), numDernierePage: Math.max(1, Math.ceil(found.length / LINES_A_PAGE)) };
}
