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

/** Returns monthly payments: the latest 24 at most for an open claim, three for a closed one, and a single one for a death. */
const paymentsOf = (claims: Claim[]) =>
  filesOf(claims)
    .flatMap((file, index) => {
      const [, , months, isOpen] = claims[index];
      const isDeath = file.familleDeGarantie === 'Décès';
      const last = isOpen ? 0 : isDeath ? months - 1 : months - 3;
      return Array.from({ length: Math.min(months - last, 24) }, (_, month) => ({ file, isDeath, age: 30 * (last + month) + 2 }));
    })
    .sort((one, other) => one.age - other.age)
    .map(({ file, isDeath, age }, index) => ({
      numeroDeDossier: file.numeroDossier,
      nomPrenom: file.nomPrenom,
      codeReglementDetail: isDeath ? '-' : `D${40210 + index}`,
      indicateurDeces: isDeath ? 1 : 0,
      indicateurVersementEntreprise: !isDeath && index % 3 === 0 ? 1 : 0,
      dateDeReglement: daysAgo(age),
      familleDeGarantie: file.familleDeGarantie,
      periodeReglementDateDebut: daysAgo(age + 32),
      periodeReglementDateFin: daysAgo(age + 3),
      montantBrut: isDeath ? '42000,00' : '671,40',
      montantNet: '27600,00',
      montantDeBase: '22,38',
      montantSS: '36,16',
      montantTiers: '0,00',
      revalorisation: '0,00',
      nomPrenomDestinataire: isDeath ? 'PRIGENT MAEL' : file.nomPrenom,
      modeDePaiement: 'Virement',
      dateDeSurvenance: file.dateDeSurvenanceDuSinistre,
      periodeReferenceDebut: daysAgo(age + 400),
      periodeReferenceFin: daysAgo(age + 35),
      codeReglement: 'Traité',
    }));

const instant = (date: string): string => date.split('/').reverse().join('');

const isWithin = (value: string, start: string, end = start): boolean => {
  const [first, last] = value.split('||') as [string, string];
  return instant(end) >= instant(first) && instant(start) <= instant(last);
};

const FILTERS: Record<string, (line: Line, value: string) => boolean> = {
  N: ({ nomPrenom }, value) => value.split('||').every((name) => nomPrenom.includes(name)),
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

const linesOf = (claims: Claim[]): Record<List, Line[]> => ({ dossiers: filesOf(claims), reglements: paymentsOf(claims) });

const company = linesOf(CLAIMS);
let largeCompany: Record<List, Line[]> | undefined;

/** Returns what a company sees of its employees' claims. */
export const companyLines = (list: List, employer: string): Line[] =>
  (employer === 'TRANSPORTS LANNIER' ? (largeCompany ??= linesOf(manyClaims(5000))) : company)[list];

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
