/*
 * Checks the rules of contract-helper on small contracts made by the builders contract, company
 * and employee. The clock stands at 22 December 2026, so the end dates in the tables are to be
 * read against that day. The expected results also depend on tables that the helper imports, such
 * as the forms and the order of families.
 */
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import * as ContractHelper from './contract-helper';

const contract = (familleProduit: string, rest: Partial<Contract> = {}): Contract => ({
  numero: '1',
  actif: true,
  systemeOrigine: '10',
  categorieFamille: { familleProduit },
  ...rest,
});
/** A group contract of the given type. */
const company = (contractType: string, rest: Partial<Contract> = {}) =>
  contract('sante-salarie', { systemeOrigine: '04', contractType, ...rest });

describe('contracts', () => {
  // Months count from 0, so 11 is December. With the real clock, "ends tomorrow" would soon be
  // wrong.
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 11, 22, 8) }));
  afterEach(() => vi.useRealTimers());

  const ended = { actif: false };
  // Leaves actif true, unlike ended: the two stand for the two ways in which a group contract can
  // be over.
  const pastEnd = { dateResiliation: '01012021' };
  const employee = (rest: Partial<Contract>) => contract('prevoyance-salarie', { systemeOrigine: '04', contractType: '3', ...rest });

  // The two-year limit falls on 22 December 2024: a health contract that ended on 22122025 is
  // inactive, one that ended on 01012021 is in neither list. The provident contract of type 9 has
  // no such limit. The end day itself already counts as ended, and an unreadable date keeps a
  // group contract from being active.
  it.each<[string, Contract, 'active' | 'inactive' | 'neither']>([
    ['a motor contract', contract('auto-moto', { dateResiliation: '01012020' }), 'active'],
    ['an ended motor contract', contract('auto-moto', ended), 'neither'],
    ['a health contract', company('13'), 'active'],
    ['a health contract that ends tomorrow', company('13', { dateResiliation: '23122026' }), 'active'],
    ['a health contract that ends today', company('13', { dateResiliation: '22122026' }), 'inactive'],
    ['a health contract with an unreadable end date', company('13', { dateResiliation: '99999999' }), 'inactive'],
    ['an inactive health contract whose end date is tomorrow', company('13', { ...ended, dateResiliation: '23122026' }), 'inactive'],
    ['a group contract of an unknown type', company('4'), 'neither'],
    ['a company provident contract that ended long ago', company('9', { ...ended, dateResiliation: '01012021' }), 'inactive'],
    ['a health contract that ended long ago', contract('sante', { ...ended, dateResiliation: '01012021' }), 'neither'],
    ['a health contract that ended a year ago', contract('sante', { ...ended, dateResiliation: '22122025' }), 'inactive'],
    ['a health contract that is active in spite of its end date', contract('sante', { dateResiliation: '22122025' }), 'active'],
    ['an ended savings contract', contract('epargne', ended), 'neither'],
    ['an ended retirement contract', contract('retraite-individuelle', ended), 'inactive'],
    ['a provident membership past its end', employee({ dateResiliation: '01012021' }), 'inactive'],
    ['an ended provident membership', employee(ended), 'inactive'],
  ])('%s: %s is %s', (_, given, list) => {
    // Asks both functions, so a contract that landed in both lists would fail, too.
    const lists = { active: ContractHelper.isActiveContract(given), inactive: ContractHelper.isInactiveContract(given) };
    expect(lists).toEqual({ active: list === 'active', inactive: list === 'inactive' });
  });

  // In "1 234,56 €" the space is dropped and the comma becomes a point before conversion. The
  // narrow and the non-breaking space count as white space as well.
  it.each([
    ['45,30 €', 45.3],
    ['1 234,56 €', 1234.56],
    ['1\u202f234\u00a0€', 1234],
    ['Prime : 12', 12],
    ['', 0],
  ])('read the premium "%s" as %d', (text, amount) => expect(ContractHelper.getContributionAmount(text)).toBe(amount));

  it('are sorted by family, then by date, those without a date last', () => {
    const contracts = [
      contract('retraite', { numero: 'r1', dateEffet: '01012020' }),
      contract('retraite-individuelle', { numero: 'i1', dateEffet: '01012021' }),
      contract('retraite', { numero: 'r2', dateEffet: '01012022' }),
      contract('auto-moto', { numero: 'a1' }),
      contract('auto-moto-pro', { numero: 'p1' }),
      contract('auto-moto', { numero: 'a2', dateEffet: '01012019' }),
      contract('auto-moto', { numero: 'a3' }),
      contract('auto-moto', { numero: 'a4', dateEffet: '31122021' }),
      contract('nouvelle-famille', { numero: 'n1' }),
      contract('sante', { numero: 's1' }),
    ];
    // Family outweighs date: r1 from 2020 stands before i1 from 2021. Within auto-moto, a4 from
    // 2021 precedes a2 from 2019; a1 and a3 have no date and keep their input order because the
    // sort is stable. The unknown family of n1 is placed like autres-contacts.
    const order = 's1 r2 r1 i1 a4 a2 a1 a3 p1 n1';
    // Sorting a frozen array in place would throw, so this also proves that a copy is sorted.
    expect(ContractHelper.sortContracts(Object.freeze(contracts)).map(({ numero }) => numero)).toEqual(order.split(' '));
  });

  const delegated = { enDelegationPrestation: true };

  // The text gives the numbers in the order returned, and the flag is isCollaborator. Type 2 is
  // preferred to type 1 unless its management is delegated. In the last row, the company's
  // contract b leads, x follows as it is no group contract, and the customer's single contract a
  // closes the list.
  it.each<[string, Contract[], string, boolean?]>([
    ['the optional cover first', [company('1', { numero: 'a' }), company('2', { numero: 'b' })], 'b'],
    [
      'one managed by the insurer before the optional cover',
      [company('1', { numero: 'a' }), company('2', { numero: 'b', ...delegated })],
      'a',
    ],
    [
      'the latest of two similar ones',
      [company('1', { numero: 'a', dateEffet: '01012020' }), company('1', { numero: 'b', dateEffet: '01012021' })],
      'b',
    ],
    ['the same one in any order', [company('1', { numero: 'b' }), company('1', { numero: 'a' })], 'a'],
    ['the staff scheme for staff', [company('2', { numero: 'a' }), company('1', { numero: 'AFGS1' })], 'AFGS1', true],
    ['an ended one if none is active', [company('1', { numero: 'a', ...ended })], 'a'],
    [
      'all active ones of a company',
      [company('7', { numero: 'a' }), company('7', { numero: 'b', ...ended }), company('7', { numero: 'c' })],
      'a c',
    ],
    ['other contracts, too', [contract('sante', { numero: 'x' }), company('1', { numero: 'a' }), company('7', { numero: 'b' })], 'b x a'],
  ])('for health are shown without duplicates: %s', (_, given, shown, isCollaborator = false) => {
    const contracts = ContractHelper.deleteDuplicateHealthContract(given, isCollaborator);
    expect(contracts.map(({ numero }) => numero).join(' ')).toBe(shown);
  });

  // The family protection-numerique is in none of the helper's lists and so shows the fallback to
  // the contact page.
  it.each([
    ['protection-juridique', 'demande-en-ligne/protection%20juridique/d%C3%A9claration%20de%20sinistre%20protection%20juridique', null],
    ['caravaning', 'sinistres/declaration-sinistre/bien/infos-assure', null],
    ['auto-moto-pro', 'sinistres/declaration-sinistre/bien', { famille: 'AUTO' }],
    ['habitation', 'sinistres/declaration-sinistre/bien', { famille: 'MRH' }],
    ['plaisance', 'sinistres/contact-indemnisation', null],
    ['protection-numerique', 'contact', { sujet: 'biens' }],
  ])('claims of the family %s are declared at %s', (family, url, queryParam) => {
    expect(ContractHelper.getClaimNavigationUrl(family)).toEqual({ url, queryParam });
  });

  const retirement = (csd: string) => contract('retraite-individuelle', { systemeOrigine: '02', codeCie: '60', csd });

  // The first three rows follow the order in which the helper tries its keys: family alone, family
  // with management, family with the product's suffix.
  it.each<[string, Contract, string | undefined]>([
    ['the family', contract('epargne'), 'forms.savings.name.civilStatus'],
    ['the management of the contract', contract('prevoyance-entreprise', delegated), 'forms.companyPrevoyance.name.invalidityDeclaration'],
    ['the product code, padded or not', retirement('467 '), 'forms.retirement.name.bankingInfo'],
    ['whether the family has any', contract('aviation'), undefined],
  ])('have forms that depend on %s', (_, given, first) => expect(ContractHelper.formsOfContract(given).management?.[0]).toBe(first));

  it('have other forms for some retirement products and for ended memberships', () => {
    const lastForm = (given: Contract) => ContractHelper.formsOfContract(given).management?.at(-1);
    expect(lastForm(retirement('428'))).toBe('forms.retirement.name.annuityOrCapitalEstimationPaymentPerPacte');
    expect(lastForm(retirement('429'))).toBe('forms.retirement.name.annuityContract');
    // A membership counts as terminated with actif false as well as with a past end date, hence
    // seven forms for both.
    const memberships = [employee({}), employee(ended), employee(pastEnd)];
    expect(memberships.map((given) => ContractHelper.formsOfAffiliation(given).management?.length)).toEqual([5, 7, 7]);
  });

  it('have a badge for their state', () => {
    const inReduction = contract('retraite-individuelle', { etatContrat: 'EN_REDUCTION_REDUIT' });
    // The reduced state gives orange only for an active retirement contract; a health contract
    // with the same state stays green. The last is gray although actif is true, because its end
    // date has passed.
    const badges = [
      inReduction,
      { ...inReduction, ...ended },
      contract('sante', { etatContrat: 'EN_REDUCTION_REDUIT' }),
      employee(pastEnd),
    ];
    expect(badges.map((given) => ContractHelper.getBadgeTitleAndColorForSummaryAndRetirement(given).color)).toEqual([
      'orange',
      'gray',
      'green',
      'gray',
    ]);
    const annuities: Annuity[] = [
      { idRente: '1', active: true, statutCode: '02' },
      { idRente: '2', active: false, statutCode: '02' },
    ];
    expect(annuities.map((annuity) => ContractHelper.getBadgeTitleAndColorForAnnuity(annuity).color)).toEqual(['orange', 'gray']);
  });

  // The helper's functions run while this table is built, before beforeEach sets the clock. That
  // works because these checks don't depend on today; one that does must be called inside the
  // test. The first day of 2018 is included, the day before isn't.
  it.each<[string, boolean, boolean]>([
    ['priips', ContractHelper.isEligibleDocumentsPriips(contract('epargne', { systemeOrigine: '12', dateEffet: '01012018' })), true],
    [
      'priips for a contract sold before 2018',
      ContractHelper.isEligibleDocumentsPriips(contract('epargne', { systemeOrigine: '12', dateEffet: '31122017' })),
      false,
    ],
    [
      'priips for a contract without a start date',
      ContractHelper.isEligibleDocumentsPriips(contract('epargne', { systemeOrigine: '12' })),
      false,
    ],
    ['goods', ContractHelper.isGoodsProDetailsEligible(contract('multirisques', { codeCie: '01', csd: ' 257M' })), true],
    [
      'goods of another back office',
      ContractHelper.isGoodsProDetailsEligible(contract('', { codeCie: '01', csd: '257M', systemeOrigine: '02' })),
      false,
    ],
    ['migrated home', ContractHelper.isIRDContractMigratedToFUE(contract('habitation', { csd: '259F ' })), true],
  ])('are checked for eligibility: %s', (_, is, shouldBe) => expect(is).toBe(shouldBe));
});
