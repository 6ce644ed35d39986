// Creates every picture in assets/img/ from the table icons.json. A row names an icon of the package @tabler/icons and its colour (`tone`),
// or refers to a drawing in the folder drawn/, or names another row with the same picture.
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

const HERE = dirname(fileURLToPath(import.meta.url));
const ROOT = resolve(HERE, '../..');
const ICONS = join(ROOT, 'node_modules/@tabler/icons/icons');
const TARGET = join(ROOT, 'assets/img');

const TONES = { brand: '#c5281c', white: '#ffffff', grey: '#6f7072', ink: '#181716', success: '#26713a', warning: '#8a5200' };
const ARCH = 'M0 44a44 44 0 0 1 88 0v32a12 12 0 0 1-12 12H12A12 12 0 0 1 0 76z';

const table = JSON.parse(readFileSync(join(HERE, 'icons.json'), 'utf8'));

/** Returns an icon of the package, with our own colour, size and stroke width. */
function icon(name, colour, frame, stroke) {
  const isFilled = name.startsWith('filled/');
  const source = readFileSync(join(ICONS, isFilled ? `${name}.svg` : `outline/${name}.svg`), 'utf8');
  const shapes = source.replace(/^[^>]*>|<path stroke="none"[^>]*>|<\/svg>|\n\s*/g, '').replaceAll('currentColor', colour);
  const paint = isFilled
    ? `fill="${colour}"`
    : `fill="none" stroke="${colour}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${frame} viewBox="0 0 24 24" ${paint}>${shapes}</svg>`;
}

function picture(name) {
  const row = table[name];
  if (!row) throw new Error(`no row "${name}"`);
  if (typeof row === 'string') return picture(row);
  if (row.draw) return readFileSync(join(HERE, 'drawn', name));

  const colour = TONES[row.tone];
  if (!colour) throw new Error(`no tone "${row.tone}"`);
  if (!row.picture) return icon(row.icon, colour, 'width="32" height="32"', 1.5);

  const ground = row.tone === 'success' ? '#deefdf' : '#fbefec';
  const inside = icon(row.icon, colour, 'x="22" y="22" width="44" height="44"', 1.25);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="88" height="88" viewBox="0 0 88 88"><path fill="${ground}" d="${ARCH}"/>${inside}</svg>`;
}

const pictures = new Map();
const faults = [];
for (const name of Object.keys(table)) {
  try {
    pictures.set(join(TARGET, name), Buffer.from(picture(name)));
  } catch (fault) {
    faults.push(`${name}: ${fault.message}`);
  }
}
if (faults.length) {
  console.error(`\nSome pictures of tools/icons/icons.json can't be made:\n${faults.join('\n')}\n`);
  process.exit(1);
}

// Writes only pictures that have changed, so that a running build doesn't start again.
for (const [file, content] of pictures) {
  if (existsSync(file) && readFileSync(file).equals(content)) continue;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}
for (const name of readdirSync(TARGET, { recursive: true })) {
  const file = join(TARGET, name);
  if (!pictures.has(file) && statSync(file).isFile()) rmSync(file);
}
