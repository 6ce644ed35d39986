/*
 * Checks how operations on retirement and savings contracts are prepared for display, then
 * filtered, and how each criterion of a filter becomes a removable tag. The expected texts come
 * from the small translator below. The filter tests share one list of movements and name the
 * expected ones by their position.
 */
import { NO_FILTER, Operation, OperationsFilter, filterOperations, filterTags, retirementOperation, savingsOperation } from './operations';

/**
 * Returns the last part of the key followed by the values, so a result such as 'info 9,84 €' shows
 * which values were passed on.
 */
const translate = (key: string, values: object = {}) => [key.split('.').at(-1), ...Object.values(values)].join(' ');

describe('operations of a contract', () => {
  // A net amount of 0 gives no details. An 'Arbitrage' shows no amount, only its fees, and a
  // 'Prorogation' shows neither.
  it.each([
    [{ typeOperation: 'Versement', montantBrut: 9278.25, montantNet: 9046.29 }, 9278.25, '+9 278,25 €', 'info 9 046,29 €'],
    [{ typeOperation: 'Rachat', montantBrut: -8000, montantNet: 0 }, -8000, '-8 000,00 €', undefined],
    [{ typeOperation: 'Versement', montantBrut: 0 }, 0, '0,00 €', undefined],
    [{ typeOperation: 'Versement' }, undefined, undefined, undefined],
    [{ typeOperation: 'Arbitrage', montantBrut: 500, montantNet: 490, frais: 9.84 }, undefined, undefined, 'info 9,84 €'],
    [{ typeOperation: 'Prorogation', montantBrut: 500, frais: 9.84 }, undefined, undefined, undefined],
  ])('show the amount that was moved: %o', (operation, amount, shown, more) => {
    const { amount: compared, shownAmount, more: details } = retirementOperation(operation, translate);
    // French number formats contain non-breaking spaces, which `\s` matches; they are replaced to
    // allow comparison with ordinary ones.
    expect([compared, shownAmount?.replace(/\s/g, ' '), details?.replace(/\s/g, ' ')]).toEqual([amount, shown, more]);
  });

  it('show the units of a fund only if their number and price are known', () => {
    const ventilations = [
      { nomFonds: 'AVENIR MONDE', montantNet: 7123.02, nombreDeParts: 21584.90909, valeurPart: 0.33 },
      { nomFonds: 'Euro', montantNet: 10 },
    ];
    const { funds } = retirementOperation({ ventilations }, translate);
    expect(funds.map(({ name, units }) => [name, units?.replace(/\s/g, ' ')])).toEqual([
      ['Avenir monde', 'info 21584.90909 0,33 €'],
      ['Euro', undefined],
    ]);
  });

  // The last movement has neither date nor amount, to show that it fails as soon as a date or an
  // amount is limited.
  const movements: Operation[] = [
    { dateEffet: '31122019', libelle: 'Versement', montantBrut: 100 },
    { dateEffet: '01012020', libelle: 'Frais', montantBrut: -5.5 },
    { dateEffet: '02012020', libelle: 'Versement', montantBrut: 250.01 },
    { libelle: 'Arbitrage' },
  ].map(savingsOperation);

  // Limits are inclusive. A minimum of '0' is a real limit and removes -5.5, while an empty text
  // is none.
  it.each<[string, Partial<OperationsFilter>, number[]]>([
    ['no filter', {}, [0, 1, 2, 3]],
    ['a single day', { begin: '31/12/2019', end: '31/12/2019' }, [0]],
    ['a first day without a last one', { begin: '01/01/2020' }, [1, 2]],
    ['a label', { labels: ['Versement'] }, [0, 2]],
    ['a minimum of 0', { minimum: '0' }, [0, 2]],
    ['no amount if both limits are empty', { minimum: '', maximum: '' }, [0, 1, 2, 3]],
    ['a maximum, exact to the cent', { maximum: '250' }, [0, 1]],
    ['several criteria at once', { labels: ['Versement'], begin: '01/01/2020', minimum: '250,01' }, [2]],
  ])('are filtered by %s', (_, filter, expected) => {
    const passed = filterOperations(movements, { ...NO_FILTER, ...filter });
    expect(passed).toEqual(expected.map((at) => movements[at]));
  });

  it('have a tag for each criterion of the filter, which removes only that criterion', () => {
    const filter = { begin: '01/01/2020', end: '31/12/2020', labels: ['Versement', 'Frais'], minimum: '0', maximum: '' };
    const tags = filterTags(filter, 'contract.savings.operations', translate);
    expect(tags.map(({ tag }) => tag)).toEqual(['beginDate 01/01/2020', 'endDate 31/12/2020', 'Versement', 'Frais', 'byAmountMin 0']);
    expect(tags[2].without).toEqual({ ...filter, labels: ['Frais'] });
    // Removing the minimum leaves the empty maximum as it was; that one has no tag of its own.
    expect(tags[4].without).toEqual({ ...filter, minimum: undefined });
  });
});
