/*
 * Tests the rules for retirement contracts: when a contract counts as running, and which lines,
 * funds and debit details are derived from its records. Records are built by `general()`, lines
 * are reduced to plain arrays by `shown()`, and `texts` replaces the translator, so that a
 * translated value appears as its key followed by its parameters.
 */
import type { Contract } from 'app/customer/api/customer-records';
import { isRunningRetirement } from './contract-helper';
import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';
import type { RetirementGeneralContractDetails, RetirementPensionProjection } from '../api/retirement-records';
import { debit, pensionLines, retirementFundShares, retirementSavingsLines, retirementTermsLines } from './retirement-contract';

/**
 * The defaults describe a running contract, so each case passes only the details that differ.
 */
const general = (details: object = {}) =>
  ({ numeroContrat: '1', role: 'A', reduitContrat: false, ...details }) as RetirementGeneralContractDetails;
const texts = { translate: (key: string, values?: object) => [key, ...Object.values(values ?? {})].join(' '), explain: vi.fn() };

/**
 * Lines without any value are dropped, as the functions return them too. The value of `beside` is
 * added whenever there is one, even if undefined. Every kind of white space becomes a plain space,
 * because French number formats use non-breaking ones.
 */
const shown = (lines: InfoLine[]) =>
  lines
    .filter(({ value, beside }) => value || beside?.value)
    .map(({ label, value, beside }) => [label.split('.').at(-1), value, ...(beside ? [beside.value] : [])])
    .map((line) => line.map((text) => text?.replace(/\s/g, ' ')));

describe('a retirement contract', () => {
  it.each([
    ['runs', true, {}, true],
    ['has ended', false, {}, false],
    ['is reduced', true, { reduitContrat: true }, false],
    ['allows no actions', true, { role: 'S' }, false],
  ])('that %s is recognised as running or not', (_, actif, details, expected) => {
    expect(isRunningRetirement({ actif } as Contract, general(details))).toBe(expected);
  });

  it('leaves out values that are missing or 0', () => {
    // The amount 0 hides its line, but the rate is the text "0", which is truthy and therefore
    // shown.
    const savings = { numeroContrat: '1', montantEpargneAdate: 30014.03, supportUC: 0, supportEuro: 30014.03 };
    expect(shown(retirementSavingsLines(general({ tauxSortieRente: '0', conjoint: { nom: 'Roy' } }), savings, texts))).toEqual([
      ['savingsAmountToDate', '30 014,03 €'],
      ['euroSupport', '30 014,03 €'],
      ['exitRate', 'contract.retirement.exitRate.value 0'],
      ['partner', 'Roy'],
    ]);
  });

  it.each([
    ['Sans engagement de sortie en rente', true],
    ['Avec engagement de sortie en rente', true],
    ['Sortie en capital', false],
  ])('explains the exit rate of "%s": %s', (optionSortie, expected) => {
    const lines = retirementSavingsLines(general({ optionSortie, tauxSortieRente: '50' }), undefined, texts);
    expect(!!lines.find(({ label }) => label.endsWith('exitRate'))?.explain).toBe(expected);
  });

  // A pension at 65 alone means that it is already acquired; with another age present, it stays a
  // projection.
  it.each<[string, Partial<RetirementPensionProjection>, boolean, unknown[][]]>([
    [
      'at three ages',
      { rente62: 1, rente65: 2, rente67: 3 },
      true,
      [
        ['62YearsOld', '1,00 €'],
        ['65YearsOld', '2,00 €'],
        ['67YearsOld', '3,00 €'],
      ],
    ],
    [
      'without the first age',
      { rente65: 2, rente67: 3 },
      true,
      [
        ['65YearsOld', '2,00 €'],
        ['67YearsOld', '3,00 €'],
      ],
    ],
    ['as already acquired', { rente65: 1700 }, true, [['acquiredToDate', '1 700,00 €']]],
    ['of a company contract only until it is acquired', { rente65: 1700 }, false, []],
  ])('shows the pension %s', (_, projection, isIndividual, lines) => {
    const record = { numeroContrat: '1', ...projection };
    expect(shown(pensionLines(record, isIndividual))).toEqual(lines);
  });

  it.each([
    ['a person', { prenom: 'Camille', nom: 'AUBERTIN', raisonSociale: 'ATELIER' }, 'Camille AUBERTIN'],
    ['a company', { prenom: null, nom: null, raisonSociale: 'ATELIER' }, 'ATELIER'],
  ])('was signed by %s', (_, souscripteur, name) => {
    expect(shown(retirementTermsLines(general({ souscripteur }), texts).persons)).toEqual([['subscriber', name]]);
  });

  it.each([
    ['Prélèvement', '05/01/2027', 'contract.retirement.date.nextPayment 05/01/2027'],
    ['Prélèvement', null, ''],
    ['Chèque', '05/01/2027', undefined],
  ])('is paid by %s, next on %s', (modePaiement, dateProchainPrelevement, next) => {
    const given = general({ modePaiement, dateProchainPrelevement });
    // The payment mode is the last line. It is empty for a direct debit, whose mode comes from
    // `debit()` instead.
    const { value } = retirementTermsLines(given, texts).payments.at(-1)!;
    // An undefined `next` stands for no direct debit at all, whereas '' is a direct debit without
    // a known date.
    expect([value, debit(given, texts.translate)?.next]).toEqual([next === undefined ? modePaiement : undefined, next]);
  });

  it('shows the units and gains of a fund', () => {
    const support = { nomSupport: 'Monde', pourcentageSupport: 80, nombrePart: 0.2, tendancePourcentage: 2 };
    // 0.2 units become "0,20", as at least two decimals are shown. The undefined after it is the
    // missing value of a unit, which stays attached as `beside`.
    const [{ percent, lines }] = retirementFundShares({ numeroContrat: '1', listeSupportsUC: [support] });
    expect([percent, shown(lines)]).toEqual([
      80,
      [
        ['stockAmount', '0,20', undefined],
        ['gainPercentAmount', '2,00 %'],
      ],
    ]);
  });
});
