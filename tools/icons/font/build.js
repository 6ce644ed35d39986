// Makes assets/fonts/lx-icons.woff2, the icon font of the design system, from the open icons that glyphs.json names. The characters follow
// each other from U+E900 in the order of the table; a layered glyph takes one for each of its parts.
// Run it after a change: npm install --no-save canvaskit-wasm@0.39 svg2ttf@6 wawoff2@2 && node tools/icons/font/build.js
import { readFileSync, writeFileSync } from 'node:fs';
import canvasKit from 'canvaskit-wasm';
import svg2ttf from 'svg2ttf';
import woff2 from 'wawoff2';

const ROOT = new URL('../../../', import.meta.url);
const UNIT = 50; // of the font, for each of the 24 units of an icon
const EM = 24 * UNIT;
const { Path, StrokeCap, StrokeJoin } = await canvasKit();

/** An icon as one outline: a font knows areas only, so strokes become the areas that they cover. */
function outline(icon) {
  const isFilled = icon.startsWith('filled/');
  const svg = readFileSync(new URL(`node_modules/@tabler/icons/icons/${isFilled ? icon : `outline/${icon}`}.svg`, ROOT), 'utf8');
  const shapes = [...svg.matchAll(/<path d="([^"]+)"/g)].map(([, shape]) => shape).join('');
  const path = Path.MakeFromSVGString(shapes).transform(UNIT, 0, 0, 0, -UNIT, EM, 0, 0, 1);
  if (!isFilled) path.stroke({ width: 1.5 * UNIT, cap: StrokeCap.Round, join: StrokeJoin.Round });
  return path.toSVGString();
}

const glyphs = Object.values(JSON.parse(readFileSync(new URL('glyphs.json', import.meta.url), 'utf8')))
  .flat()
  .map((icon, i) => `<glyph unicode="&#${0xe900 + i};" d="${outline(icon)}"/>`);
const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="lx-icons" horiz-adv-x="${EM}">
  <font-face font-family="lx-icons" units-per-em="${EM}" ascent="${EM}" descent="0"/><missing-glyph/>${glyphs.join('')}
</font></defs></svg>`;

const { buffer } = svg2ttf(font, { ts: 0 });
writeFileSync(new URL('assets/fonts/lx-icons.woff2', ROOT), await woff2.compress(buffer));
