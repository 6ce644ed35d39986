// Makes the icon fonts of the design system from open icons. assets/fonts/lx-icons.woff2 has those that glyphs.json names: the characters
// follow each other from U+E900 in the order of the table; a layered glyph takes one for each of its parts.
// Run it after a change: npm install --no-save canvaskit-wasm@0.39 svg2ttf@6 wawoff2@2 && node tools/icons/font/build.js
import { readFileSync, writeFileSync } from 'node:fs';
import canvasKit from 'canvaskit-wasm';
import svg2ttf from 'svg2ttf';
import woff2 from 'wawoff2';

const ROOT = new URL('../../../', import.meta.url);
const UNIT = 50; // of the font, for each of the 24 units of an icon
const EM = 24 * UNIT;
const { Path, StrokeCap, StrokeJoin } = await canvasKit();

/**
 * Glyphs of the open icon font that are heavier than our other icons: lx-arrows.woff2, a file small enough
 * for the start, has them in our weight. The width is that of the glyph replaced, in units of the icon.
 */
const REDRAWN = [
  [0xf14d, 'circle-x', 20],
  [0xf14e, 'circle-x', 20],
  [0xf2bf, 'circle-x', 20],
  [0xf3cf, 'chevron-left', 9],
  [0xf3d0, 'chevron-down', 16],
  [0xf3d1, 'chevron-right', 9],
  [0xf3d8, 'chevron-up', 16],
];
/** How far icons reach below the line, as in that font: while it is not there, its line is taken from this one. */
const BELOW = 3;

/** An icon as one outline: a font knows areas only, so strokes become the areas that they cover. */
function outline(icon, right = 0) {
  const isFilled = icon.startsWith('filled/');
  const svg = readFileSync(new URL(`node_modules/@tabler/icons/icons/${isFilled ? icon : `outline/${icon}`}.svg`, ROOT), 'utf8');
  const shapes = [...svg.matchAll(/<path d="([^"]+)"/g)].map(([, shape]) => shape).join('');
  const path = Path.MakeFromSVGString(shapes).transform(UNIT, 0, right * UNIT, 0, -UNIT, EM - BELOW * UNIT, 0, 0, 1);
  if (!isFilled) path.stroke({ width: 1.5 * UNIT, cap: StrokeCap.Round, join: StrokeJoin.Round });
  return path.toSVGString();
}

/** Each glyph has its character, an icon, and the width that it takes where that isn't the whole of it. */
async function write(name, glyphs) {
  const shapes = glyphs.map(
    ([code, icon, width = 24]) => `<glyph unicode="&#${code};" horiz-adv-x="${width * UNIT}" d="${outline(icon, (width - 24) / 2)}"/>`,
  );
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${name}" horiz-adv-x="${EM}">
  <font-face font-family="${name}" units-per-em="${EM}" ascent="${EM - BELOW * UNIT}" descent="${-BELOW * UNIT}"/><missing-glyph/>${shapes.join('')}
</font></defs></svg>`;
  const { buffer } = svg2ttf(font, { ts: 0 });
  writeFileSync(new URL(`assets/fonts/${name}.woff2`, ROOT), await woff2.compress(buffer));
}

const icons = Object.values(JSON.parse(readFileSync(new URL('glyphs.json', import.meta.url), 'utf8'))).flat();
await write(
  'lx-icons',
  icons.map((icon, i) => [0xe900 + i, icon]),
);
await write('lx-arrows', REDRAWN);
