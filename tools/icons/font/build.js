// Creates the icon fonts of the design system from the open icons of Tabler. assets/fonts/lx-icons.woff2 has the icons in glyphs.json:
// their characters start at U+E900, in the order of that file. A layered icon takes one character for each of its parts.
// Run this after a change: npm install --no-save canvaskit-wasm@0.39 svg2ttf@6 wawoff2@2 && node tools/icons/font/build.js
import { readFileSync, writeFileSync } from 'node:fs';
import canvasKit from 'canvaskit-wasm';
import svg2ttf from 'svg2ttf';
import woff2 from 'wawoff2';

const ROOT = new URL('../../../', import.meta.url);
const UNIT = 50; // units of the font for each of the 24 units of an icon
const EM = 24 * UNIT;
const { Path, StrokeCap, StrokeJoin } = await canvasKit();

/**
 * Characters of the font Ionicons whose lines are thicker than those of Tabler's icons. lx-arrows.woff2 replaces them with Tabler's. Each
 * entry has the character, the new icon, and the width of the replaced glyph in units of the icon.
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
/**
 * How far icons reach below the baseline. The value is the same as in Ionicons, because lx-arrows.woff2 sets the baseline until Ionicons
 * has loaded.
 */
const BELOW = 3;

/** Returns an icon as a single outline. Fonts only have filled areas, so strokes are converted to the areas that they cover. */
function outline(icon, right = 0) {
  const isFilled = icon.startsWith('filled/');
  const svg = readFileSync(new URL(`node_modules/@tabler/icons/icons/${isFilled ? icon : `outline/${icon}`}.svg`, ROOT), 'utf8');
  const shapes = [...svg.matchAll(/<path d="([^"]+)"/g)].map(([, shape]) => shape).join('');
  const path = Path.MakeFromSVGString(shapes).transform(UNIT, 0, right * UNIT, 0, -UNIT, EM - BELOW * UNIT, 0, 0, 1);
  if (!isFilled) path.stroke({ width: 1.5 * UNIT, cap: StrokeCap.Round, join: StrokeJoin.Round });
  return path.toSVGString();
}

/** Writes a font. Each glyph has its character, its icon, and its width if that isn't the icon's full width. */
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
