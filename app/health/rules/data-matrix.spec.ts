import { codewordsOf, dataMatrix } from './data-matrix';

describe('a DataMatrix', () => {
  it('holds the text, and what mends it, as the example of the standard', () => {
    expect(codewordsOf('123456').codewords).toEqual([142, 164, 186, 114, 25, 5, 88, 102]);
    expect(dataMatrix('123456').map((row) => row.map((isDark) => (isDark ? '#' : '.')).join(''))).toEqual([
      '#.#.#.#.#.',
      '##..#.##.#',
      '##.....#..',
      '##...###.#',
      '##....#...',
      '#.....####',
      '###.##....',
      '####.##..#',
      '#..###.#..',
      '##########',
    ]);
  });

  it('grows with the text, and refuses what it cannot hold', () => {
    expect([20, 60, 250].map((length) => dataMatrix('É'.repeat(length)).length)).toEqual([26, 44, 88]);
    expect(() => dataMatrix('€')).toThrow();
    expect(() => dataMatrix('A'.repeat(900))).toThrow();
  });
});
