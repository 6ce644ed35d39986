import { copyButton } from './copy.js';
import { make, prose } from './make.js';

/** Returns the content of the start page: the colours and icons that pages can use, read from the files that define them. */
export async function startPage() {
  const [tokens, { pictures, glyphs }] = await Promise.all([
    fetch('src/global/tokens.css').then((answer) => answer.text()),
    fetch('icons.json').then((answer) => answer.json()),
  ]);
  const colours = Array.from(tokens.matchAll(/^ +(--color-[\w-]+): (.*?);(?: \/\* (.*) \*\/)?$/gm), colour);
  // A row that is only a text names another row with the same picture.
  const icons = Object.entries(pictures).filter(([path, row]) => typeof row === 'object' && /^icons.*svg$/.test(path));
  return [
    make('h1', {}, 'Éléments'),
    make('p', {}, 'Chaque élément avec ses états, ses propriétés et ses événements. Une propriété changée se voit aussitôt.'),
    make('h2', {}, 'Couleurs'),
    make('p', {}, 'Un clic sur une couleur ou une icône copie son nom.'),
    make('ul', { className: 'colours' }, ...colours),
    make('h2', {}, 'Icônes'),
    make('p', {}, 'La description de chaque propriété dit comment écrire son icône :'),
    make('table', {}, ...WRITINGS.map(([described, written]) => row(described, written))),
    make('h3', {}, 'Images'),
    make('ul', { className: 'icons' }, ...icons.map(picture)),
    make('h3', {}, 'Police d’icônes'),
    make('ul', { className: 'icons' }, ...glyphs.map(glyph)),
  ];
}

/** What the description of a property says, and how the icon is then written. */
const WRITINGS = [
  ['« Name of the icon », « Name of the picture »', '`g12-phone`'],
  ['« File name »', '`g12-phone.svg`'],
  ['« URL »', '`assets/img/icons/g12-phone.svg`'],
  ['« icon font »', '`ios-call`, un nom de la police d’icônes'],
];

const row = (described, written) => make('tr', {}, make('th', { scope: 'row' }, described), make('td', {}, ...prose(written)));

/** Creates an entry with a name that a click copies. */
const entry = (name, drawn, ...about) =>
  make(
    'li',
    {},
    copyButton(() => name, drawn, make('span', {}, name), ...about),
  );

function colour([, name, value, use = '']) {
  const swatch = make('i', {});
  swatch.style.background = `var(${name})`;
  return entry(name, swatch, make('small', {}, value), make('small', {}, use));
}

function picture([path, { tone }]) {
  const drawn = make('img', { src: `assets/img/${path}`, alt: '', loading: 'lazy', className: tone === 'white' ? 'night' : '' });
  return entry(path.slice('icons/'.length, -'.svg'.length), drawn);
}

function glyph(classes) {
  const name = classes.replace(/^icon |^ion-(?=ios|md)/, '');
  return entry(name, make('lx-ionicon', { name }));
}
