/*
 * Compares the encoder with fixed results, both for the bare codewords and for the finished grid
 * of modules, and checks how it picks a size and rejects a text.
 */
import { codewordsOf, dataMatrix } from './data-matrix';

describe('a DataMatrix', () => {
  it('encodes the example of the standard, with its error correction', () => {
    // The pairs 12, 34 and 56 each get 130 added, giving 142, 164 and 186. They fill the smallest
    // symbol without padding; the other five numbers are the error correction.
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

  it('has several regions if the text is long', () => {
    const rows = dataMatrix('DE SAINT-ANDRÉ-LA-ROCHE;MARIE-HÉLÈNE;14031985;31122027');
    // One number for each row of modules, as drawn by another encoder.
    expect(rows.map((row) => parseInt(row.map(Number).join(''), 2))).toEqual([
      0xaaaaaaaa, 0xa52dab29, 0x8620c540, 0xe0bb84c5, 0x941cdede, 0xcb4bea25, 0xd168969e, 0xaf0f8b2b, 0xe044cf30, 0x8aa9bc15, 0xd726f0d4,
      0xe4b1b4a9, 0x960c938e, 0xd2bdf8cb, 0xc1a6fb12, 0xffffffff, 0xaaaaaaaa, 0x86419cbb, 0x9e10e7e2, 0xb04bad95, 0x8a988b0c, 0xe53198c5,
      0xfa1ac9de, 0xd471f02d, 0xbbdca8ce, 0xf5c3efdb, 0x8958d930, 0xdb6dd019, 0x9cfae038, 0xec3ded73, 0xdd16d456, 0xffffffff,
    ]);
  });

  it('grows with the text, and throws if the text is too long or has an unknown character', () => {
    // Each É takes two codewords, so the texts need 40, 120 and 500, and the next capacities are
    // 44, 144 and 576.
    expect([20, 60, 250].map((length) => dataMatrix('É'.repeat(length)).length)).toEqual([26, 44, 88]);
    expect(() => dataMatrix('€')).toThrow();
    // Letters don't share codewords, so 900 are needed, but the largest symbol holds 816.
    expect(() => dataMatrix('A'.repeat(900))).toThrow();
  });
});
