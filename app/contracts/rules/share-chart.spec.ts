import { shareChart } from './share-chart';

describe('the chart of shares', () => {
  const chartOf = (...percents: number[]) =>
    shareChart(
      percents.map((percent, at) => ({ label: `Fonds ${at + 1}`, percent })),
      'Autres',
    );

  it('names the five largest shares and sums up the others', () => {
    const { slots, parts } = chartOf(10.1, 0.1, 30, 20, 19.6, 20, 0.2);
    expect(slots.map(({ label, percent }) => `${label}: ${percent}`)).toEqual([
      'Fonds 3: 30',
      'Fonds 4: 20',
      'Fonds 6: 20',
      'Fonds 5: 19.6',
      'Fonds 1: 10.1',
      'Autres: 0.3',
    ]);
    expect(parts.map(({ label }) => label).slice(5)).toEqual(['Fonds 7', 'Fonds 2']);
    expect(parts[5].color).toBe(parts[6].color);
  });

  it('sums up even a single one', () => {
    expect(chartOf(20, 20, 20, 20, 10, 10).slots.at(-1)).toMatchObject({ label: 'Autres', percent: 10 });
    expect(chartOf(100).slots).toHaveLength(1);
  });
});
