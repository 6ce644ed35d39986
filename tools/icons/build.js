// Makes every picture of assets/img/ from the table icons.json. A row names an open icon and its tone, a drawing of the folder drawn/,
// or another row whose picture it shares.
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

const HERE = dirname(fileURLToPath(import.meta.url));
const ROOT = resolve(HERE, '../..');
const ICONS = join(ROOT, 'node_modules/@tabler/icons/icons');
const TARGET = join(ROOT, 'assets/img');

const TONES = { brand: '#c5281c', white: '#ffffff', grey: '#6f7072', ink: '#181716', success: '#26713a', warning: '#8a5200' };
const ARCH = 'M0 44a44 44 0 0 1 88 0v32a12 12 0 0 1-12 12H12A12 12 0 0 1 0 76z';

const table = JSON.parse(readFileSync(join(HERE, 'icons.json'), 'utf8'));
const missing = new Set();

const read = (file) => {
  if (existsSync(file)) return readFileSync(file);
  missing.add(file);
  return '';
};

/** An icon of the package as a nested or whole drawing: its own colour, size and stroke instead of the package's. */
function icon(name, colour, frame, stroke) {
  const file = join(ICONS, name.includes('/') ? `${name}.svg` : `outline/${name}.svg`);
  const shapes = String(read(file)).replace(/^[^>]*>|<path stroke="none"[^>]*>|<\/svg>|\n\s*/g, '');
  const paint = name.startsWith('filled/')
    ? `fill="${colour}"`
    : `fill="none" stroke="${colour}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${frame} viewBox="0 0 24 24" ${paint}>${shapes.replaceAll('currentColor', colour)}</svg>`;
}

function picture(name) {
  const row = table[name];
  if (typeof row === 'string') return picture(row);
  if (row.draw) return read(join(HERE, 'drawn', name));
  const colour = TONES[row.tone];
  if (!row.picture) return icon(row.icon, colour, 'width="32" height="32"', 1.5);
  const ground = row.tone === 'success' ? '#deefdf' : '#fbefec';
  const inside = icon(row.icon, colour, 'x="22" y="22" width="44" height="44"', 1.25);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="88" height="88"><path fill="${ground}" d="${ARCH}"/>${inside}</svg>`;
}

const pictures = Object.keys(table).map((name) => [join(TARGET, name), Buffer.from(picture(name))]);
if (missing.size) {
  console.error(`\nPictures named in tools/icons/icons.json are missing:\n${[...missing].join('\n')}\n`);
  process.exit(1);
}

// Only what changed is written, so that a running build is not woken.
for (const [file, content] of pictures) {
  if (existsSync(file) && readFileSync(file).equals(content)) continue;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}
const wanted = new Set(pictures.map(([file]) => file));
for (const entry of readdirSync(TARGET, { recursive: true, withFileTypes: true })) {
  const file = join(entry.parentPath ?? entry.path, entry.name);
  if (entry.isFile() && !wanted.has(file)) rmSync(file);
}
