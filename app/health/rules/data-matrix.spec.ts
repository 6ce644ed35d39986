import { codewordsOf, dataMatrix } from './data-matrix';

describe('a DataMatrix', () => {
  it('encodes the example of the standard, with its error correction', () => {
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

  it('grows with the text, and throws if the text is too long or has an unknown character', () => {
    expect([20, 60, 250].map((length) => dataMatrix('É'.repeat(length)).length)).toEqual([26, 44, 88]);
    expect(() => dataMatrix('€')).toThrow();
    expect(() => dataMatrix('A'.repeat(900))).toThrow();
  });
});
