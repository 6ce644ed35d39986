/*
 * Checks the arithmetic of the split with worked numbers: amounts to the cent, the rest to 100 %,
 * a new share, and excluded funds. Small helpers build lines by name and percentage, so that the
 * tables stay readable.
 */
import type { DepositFundAllocation } from '../api/deposit-records';
import { currentSplit } from './current-split';
import { amountsOf, leftOf, newSplit, shareOf, summaryOf } from './deposit-split';

/**
 * The ISIN defaults to the name, which isn't on the list of excluded ISINs. No fund number is set.
 */
const line = (nomFonds: string, pourcentageRepartition: number, codeISINFonds = nomFonds): DepositFundAllocation => ({
  nomFonds,
  codeISINFonds,
  pourcentageRepartition,
});
const inEuros = (percentage: number) => line('euros', percentage);
/**
 * Uses an ISIN from the excluded real-estate list, so summaryOf marks the line as excluded.
 */
const property = (percentage: number) => line('property', percentage, 'FR0013473667');
const shares = (lines: DepositFundAllocation[]) =>
  lines.map(({ nomFonds, pourcentageRepartition }) => `${nomFonds} ${pourcentageRepartition}`);

describe('the split of a deposit', () => {
  // Rounding must not change the total. Half of 100.01 is 50.005, so one part gets 50.01 and the
  // other 50; three thirds of 1000 give the spare cent to the middle one.
  it.each([
    [1000, [50, 50], [500, 500]],
    [1000, [33.33, 66.67], [333.3, 666.7]],
    [1000, [100 / 3, 100 / 3, 100 / 3], [333.33, 333.34, 333.33]],
    [100.01, [50, 50], [50.01, 50]],
    [99999, [0.01, 99.99], [10, 99989]],
    [10000, [0.004, 9.996, 90], [0.4, 999.6, 9000]],
  ])('splits %d € by the percentages %j, to the cent', (amount, percentages, amounts) => {
    expect(amountsOf(amount, percentages)).toEqual(amounts);
  });

  // Shares that miss 100 % by 0.1 or less still use the whole 1000 €. A gap of 1 % isn't filled:
  // 60 and 39 give 600 and 390.
  it.each([
    // Columns: shares of the funds, share of the euro fund, shares that are sent, amounts.
    [[33.33, 33.33, 33.33], 0, [33.33, 33.33, 33.33], [333.33, 333.34, 333.33, 0]],
    [[16.66, 16.66, 16.66], 50, [16.66, 16.66, 16.66], [166.67, 166.66, 166.67, 500]],
    [[33.3, 33.3], 33.3, [33.3, 33.3], [333.5, 333.5, 333]],
    [[60, 39], 0, [60, 39], [600, 390, 0]],
    [[], 99.99, [], [1000]],
  ])('sends the shares %j beside %d % in the euro fund unchanged, and loses no cent', (held, euros, sent, amounts) => {
    // No line has the number 1, so currentSplit finds no euro line and returns a copy of the
    // lines.
    const lines = currentSplit(
      held.map((percentage) => line('a', percentage)),
      { numeroFonds: 1 },
    );
    const summary = summaryOf(1000, lines, [inEuros(euros)]);
    expect(summary.funds.map(({ pourcentageRepartition }) => pourcentageRepartition)).toEqual(sent);
    expect([...summary.funds, ...summary.euros].map(({ montantInvesti }) => montantInvesti)).toEqual(amounts);
  });

  it.each([
    [[33.33, 33.33, 33.33], 0.01],
    [[60, 50], -10],
    [[31.33, 23.16, 41.63, 3.73, 0.14, 0.01], 0],
    [[43.57, 28.25, 18.81, 8.1, 0.34, 0.58, 0.35], 0],
  ])('with the percentages %j has a rest of %d %%', (percentages, left) => {
    // Allows for floating-point noise in rests other than 0.
    expect(leftOf(percentages)).toBeCloseTo(left, 9);
    // The funds page compares the rest with exactly 0, so being close isn't enough for lists that
    // add up to 100.
    expect(leftOf(percentages) === 0).toBe(left === 0);
  });

  // The new share keeps the ratio of the old ones: 40 and 20 become 20 and 10 of 30. Lines left
  // with nothing disappear, except the property line, which stays with 0.
  it.each([
    [30, ['a 20', 'b 10', 'euros 70', 'property 0']],
    [100, ['a 66.6666666666667', 'b 33.3333333333333', 'property 0']],
    [0, ['euros 100', 'property 0']],
  ])('gives a new share of %d % to the funds, and the rest to the euro fund', (share, expected) => {
    expect(shares(newSplit(share, [line('a', 40), line('b', 20)], [property(10)], inEuros(0)))).toEqual(expected);
  });

  it('gives the share of excluded funds to the other funds, and loses no cent', () => {
    // The excluded 10 % is divided equally, not in proportion: each of the three funds gains 3.33
    // %, so 20 becomes 23.33 and 10 becomes 13.33.
    const { funds, euros } = summaryOf(1000, [line('a', 20), line('b', 20), line('c', 10), property(10)], [inEuros(40)]);
    expect(funds.map(({ montantInvesti, exclusion }) => [montantInvesti, exclusion])).toEqual([
      [233.33, false],
      [233.34, false],
      [133.33, false],
      [0, true],
    ]);
    // The euro fund keeps its 40 %, and the shares still add up to 100.
    expect([euros[0].montantInvesti, shareOf([...funds, ...euros])]).toEqual([400, 100]);
    // Together, the rounded shares make 100.02 %.
    const rounded = summaryOf(1000, [line('a', 14.29), property(42.86), property(14.29), property(14.29)], [inEuros(14.29)]);
    // The euro fund keeps 14.29 % of 1000, and the open fund gets the remaining 857.1 rather than
    // the 857.3 that its summed shares would give.
    expect([...rounded.funds, ...rounded.euros].map(({ montantInvesti }) => montantInvesti)).toEqual([857.1, 0, 0, 0, 142.9]);
  });

  it('does not give the share of excluded funds to the euro fund', () => {
    // No open fund can take the 40 %, so 400 € stay unassigned; the summary page refuses to send
    // such a split.
    const { funds, euros } = summaryOf(1000, [property(40)], [inEuros(60)]);
    expect([funds[0].montantInvesti, euros[0].montantInvesti]).toEqual([0, 600]);
  });
});
