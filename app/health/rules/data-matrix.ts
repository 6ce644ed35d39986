/**
 * Sizes of square symbols: modules per side, codewords for the text, codewords for the error correction, regions per side, error-correction
 * blocks.
 */
const SYMBOLS = [
  [10, 3, 5, 1, 1],
  [12, 5, 7, 1, 1],
  [14, 8, 10, 1, 1],
  [16, 12, 12, 1, 1],
  [18, 18, 14, 1, 1],
  [20, 22, 18, 1, 1],
  [22, 30, 20, 1, 1],
  [24, 36, 24, 1, 1],
  [26, 44, 28, 1, 1],
  [32, 62, 36, 2, 1],
  [36, 86, 42, 2, 1],
  [40, 114, 48, 2, 1],
  [44, 144, 56, 2, 1],
  [48, 174, 68, 2, 1],
  [52, 204, 84, 2, 2],
  [64, 280, 112, 4, 2],
  [72, 368, 144, 4, 4],
  [80, 456, 192, 4, 4],
  [88, 576, 224, 4, 4],
  [96, 696, 272, 4, 4],
  [104, 816, 336, 4, 6],
] as const;

const UPPER_SHIFT = 235;
const PAD = 129;

// Powers and logarithms in the finite field of 256 elements, which the error correction uses.
const EXP: number[] = [];
for (let power = 0, value = 1; power < 255; power++) {
  EXP.push(value);
  value *= 2;
  if (value > 255) value ^= 301;
}
const LOG = new Map(EXP.map((value, power) => [value, power]));
const multiply = (one: number, other: number): number => (one && other ? EXP[(LOG.get(one)! + LOG.get(other)!) % 255] : 0);

/** Returns the codewords of a text. Two digits share a codeword; an accented letter takes two. */
function encode(text: string): number[] {
  return (text.match(/\d\d|[^]/g) ?? []).flatMap((part) => {
    const code = part.charCodeAt(0);
    if (part.length === 2) return Number(part) + 130;
    if (code > 255) throw new Error(`A DataMatrix has no "${part}"`);
    return code < 128 ? code + 1 : [UPPER_SHIFT, code - 127];
  });
}

function pad(codewords: number[], length: number): number[] {
  const padded = [...codewords];
  if (padded.length < length) padded.push(PAD);
  while (padded.length < length) {
    const scrambled = PAD + ((149 * (padded.length + 1)) % 253) + 1;
    padded.push(scrambled > 254 ? scrambled - 254 : scrambled);
  }
  return padded;
}

/** Returns the Reed-Solomon codewords, with which a reader can correct errors in a scratched or badly lit code. */
function correction(data: readonly number[], length: number): number[] {
  let generator = [1];
  for (let root = 1; root <= length; root++) {
    generator = [...generator, 0].map((value, at) => value ^ multiply(generator[at - 1] ?? 0, EXP[root]));
  }
  let rest = new Array<number>(length).fill(0);
  for (const codeword of data) {
    const factor = codeword ^ rest[0];
    rest = [...rest.slice(1), 0].map((value, at) => value ^ multiply(generator[at + 1], factor));
  }
  return rest;
}

/** Returns the codewords of the text, followed by the error correction with its blocks interleaved, and the size of the symbol. */
export function codewordsOf(text: string): { codewords: number[]; side: number; regions: number } {
  const encoded = encode(text);
  const symbol = SYMBOLS.find(([, capacity]) => capacity >= encoded.length);
  if (!symbol) throw new Error('The text is too long for a DataMatrix');
  const [side, capacity, corrected, regions, blocks] = symbol;
  const data = pad(encoded, capacity);
  const corrections = Array.from({ length: blocks }, (_, block) =>
    correction(
      data.filter((_, at) => at % blocks === block),
      corrected / blocks,
    ),
  );
  return {
    codewords: [...data, ...Array.from({ length: corrected }, (_, at) => corrections[at % blocks][Math.floor(at / blocks)])],
    side,
    regions,
  };
}

type Place = readonly [row: number, column: number];

/** Positions of a codeword's eight modules, from the highest bit to the lowest, relative to the last module. */
const SHAPE: Place[] = [
  [-2, -2],
  [-2, -1],
  [-1, -2],
  [-1, -1],
  [-1, 0],
  [0, -2],
  [0, -1],
  [0, 0],
];

/** Module positions of the codewords that are split between corners. Negative numbers count from the end. */
const CORNERS: Place[][] = [
  [
    [-1, 0],
    [-1, 1],
    [-1, 2],
    [0, -2],
    [0, -1],
    [1, -1],
    [2, -1],
    [3, -1],
  ],
  [
    [-3, 0],
    [-2, 0],
    [-1, 0],
    [0, -4],
    [0, -3],
    [0, -2],
    [0, -1],
    [1, -1],
  ],
  [
    [-3, 0],
    [-2, 0],
    [-1, 0],
    [0, -2],
    [0, -1],
    [1, -1],
    [2, -1],
    [3, -1],
  ],
  [
    [-1, 0],
    [-1, -1],
    [0, -3],
    [0, -2],
    [0, -1],
    [1, -3],
    [1, -2],
    [1, -1],
  ],
];

/** Places the codewords along diagonals in a square of `size` modules per side, which is the symbol without its frames. */
function layOut(codewords: readonly number[], size: number): boolean[][] {
  const grid: (boolean | undefined)[][] = Array.from({ length: size }, () => new Array<undefined>(size).fill(undefined));
  let next = 0;
  const put = (places: readonly Place[]) => {
    const codeword = codewords[next++];
    places.forEach(([row, column], bit) => (grid[row][column] = !!(codeword & (128 >> bit))));
  };
  const putCorner = (corner: number) => put(CORNERS[corner].map(([row, column]) => [(row + size) % size, (column + size) % size]));
  /** Moves a position outside the square to the opposite side. */
  const wrap = ([row, column]: Place): Place => {
    const shift = 4 - ((size + 4) % 8);
    const [r, c] = row < 0 ? [row + size, column + shift] : [row, column];
    return c < 0 ? [r + shift, c + size] : [r, c];
  };
  const putShape = (row: number, column: number) => {
    const isInside = row >= 0 && row < size && column >= 0 && column < size;
    if (isInside && grid[row][column] === undefined) put(SHAPE.map(([down, right]) => wrap([row + down, column + right])));
  };

  let [row, column] = [4, 0];
  do {
    if (row === size && column === 0) putCorner(0);
    if (row === size - 2 && column === 0 && size % 4) putCorner(1);
    if (row === size - 2 && column === 0 && size % 8 === 4) putCorner(2);
    if (row === size + 4 && column === 2 && size % 8 === 0) putCorner(3);
    for (; row >= 0 && column < size; row -= 2, column += 2) putShape(row, column);
    [row, column] = [row + 1, column + 3];
    for (; row < size && column >= 0; row += 2, column -= 2) putShape(row, column);
    [row, column] = [row + 3, column + 1];
  } while (row < size || column < size);
  // In some sizes, no codeword covers the four modules of the last corner. Two of them must be dark.
  if (grid[size - 1][size - 1] === undefined) grid[size - 1][size - 1] = grid[size - 2][size - 2] = true;
  return grid.map((line) => line.map(Boolean));
}

/**
 * Returns the square DataMatrix symbol (ECC 200) of a text as rows of modules; dark ones are true. Includes the frames, but not the light
 * edge.
 */
export function dataMatrix(text: string): boolean[][] {
  const { codewords, side, regions } = codewordsOf(text);
  const framed = side / regions;
  const inner = framed - 2;
  const modules = layOut(codewords, inner * regions);
  return Array.from({ length: side }, (_, row) =>
    Array.from({ length: side }, (_, column) => {
      const [r, c] = [row % framed, column % framed];
      if (c === 0 || r === framed - 1) return true;
      if (r === 0) return c % 2 === 0;
      if (c === framed - 1) return r % 2 === 1;
      return modules[Math.floor(row / framed) * inner + r - 1][Math.floor(column / framed) * inner + c - 1];
    }),
  );
}
