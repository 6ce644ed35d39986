/*
 * Checks that shares are ranked, that the five largest keep their own slot and that the rest are
 * added up in one.
 */
import { buildDistribution } from './share-chart';

describe('the chart of shares', () => {
  const distributionOf = (...percents: number[]) =>
    buildDistribution(
      percents.map((percent, at) => ({ name: `Fonds ${at + 1}`, percent })),
      ({ percent }) => percent,
      ({ name }) => name,
      'Autres',
    );

  it('names the five largest shares and adds up the others', () => {
    // Fonds 4 and 6 tie at 20 and keep their given order. The rest is 0.1 + 0.2, which must give
    // 0.3 without a floating-point remainder.
    const { slots, entries } = distributionOf(10.1, 0.1, 30, 20, 19.6, 20, 0.2);
    const shown = slots.map(({ label, percent }) => `${label}: ${percent}`);
    expect(shown).toEqual(['Fonds 3: 30', 'Fonds 4: 20', 'Fonds 6: 20', 'Fonds 5: 19.6', 'Fonds 1: 10.1', 'Autres: 0.3']);
    // The entries behind the common slot stay separate and sorted, but share its colour.
    expect(entries.map(({ entry }) => entry.name).slice(5)).toEqual(['Fonds 7', 'Fonds 2']);
    expect(entries[5].color).toBe(entries[6].color);
  });

  it('shows even a single other share as "Autres"', () => {
    expect(distributionOf(20, 20, 20, 20, 10, 10).slots.at(-1)).toMatchObject({ label: 'Autres', percent: 10 });
    expect(distributionOf(100).slots).toHaveLength(1);
  });
});
