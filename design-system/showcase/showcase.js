// The showcase of the elements, for developers. `lx-app` shows the page for the URL; the hash chooses a single element on it.
import * as documentation from './documentation.js';
import { fillPage } from './element-page.js';
import { make } from './make.js';
import { pages } from './pages.js';
import { startPage } from './start-page.js';

/**
 * The path of the base address, which the page addresses and the navigation links are built on. A
 * path equal to it means the start page.
 */
const BASE = new URL(document.baseURI).pathname;

/** Opens the page of the element in the hash: "/elements/#lx-badge" leads to the page with the badge. */
function openChosen() {
  // An empty or unknown hash finds no page, so nothing happens. On an element page the comparison
  // with BASE stops the search. `replace` leaves no history entry, as going back to the old
  // address would only redirect again.
  const tag = location.hash.slice(1);
  const page = location.pathname === BASE && pages.find(({ elements }) => elements.includes(tag));
  if (page) location.replace(`${BASE}ui-showcase/${page.address}#${tag}`);
}
openChosen();
addEventListener('hashchange', openChosen);

for (const { page, title, elements } of pages) {
  customElements.define(
    page,
    class extends HTMLElement {
      connectedCallback() {
        const show = () => fillPage(this, title, elements, location.hash.slice(1));
        // Kept on the element so that disconnectedCallback removes the same function. The heading
        // takes the focus only after a change of the hash, not when the page first appears.
        this.showNext = () => show().then(() => this.querySelector('h1')?.focus());
        addEventListener('hashchange', this.showNext);
        show();
      }

      disconnectedCallback() {
        removeEventListener('hashchange', this.showNext);
      }
    },
  );
}

const navigation = document.querySelector('nav');
const search = document.querySelector('input[type=search]');

/** Returns a text without its accents and capital letters. */
const plain = (text) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/**
 * Rebuilds the whole list from the search text. "Éléments" is compared as "elements". A match in
 * the title or words of a page keeps all its elements; otherwise only tags that contain the text
 * stay, with hyphens for spaces: "list item" finds "lx-list-item-grey-title-1". An empty search
 * matches everything.
 */
function showNavigation() {
  const wanted = plain(search.value.trim());
  const groups = pages
    .map(({ address, title, words = '', elements }) => {
      const isWhole = plain(`${title}, ${words}`).includes(wanted);
      return { address, title, elements: elements.filter((tag) => isWhole || tag.includes(wanted.replaceAll(' ', '-'))) };
    })
    .filter(({ elements }) => elements.length);
  navigation.replaceChildren(
    ...groups.map(({ address, title, elements }) => {
      const path = `${BASE}ui-showcase/${address}`;
      const links = elements.map((tag) => make('li', {}, link(`${path}#${tag}`, tag)));
      return make(
        'details',
        { open: !!wanted || location.pathname === path },
        make('summary', {}, title),
        make('ul', {}, make('li', {}, link(path, 'Tous')), ...links),
      );
    }),
    ...(groups.length ? [] : [make('p', {}, 'Aucun élément de ce nom.')]),
  );
  // Leaves the height of one link above the current one.
  const current = navigation.querySelector('[aria-current]');
  if (current) navigation.scrollTop = current.offsetTop - navigation.offsetTop - current.offsetHeight;
}

function link(address, text) {
  const element = make('a', { href: address }, text);
  // The hash counts too: "Tous" is current only while no element is chosen.
  if (location.pathname + location.hash === address) element.setAttribute('aria-current', 'page');
  return element;
}

search.addEventListener('input', () => {
  showNavigation();
  // In a narrow window, the results are above the page.
  navigation.scrollIntoView({ block: 'nearest' });
});
addEventListener('hashchange', showNavigation);
showNavigation();

const main = document.querySelector('main');
if (location.pathname === BASE) {
  main.append(...(await startPage()));
} else {
  // Set before `lx-app` joins the page, so that it is there when the app starts.
  globalThis.lxDocumentation = documentation;

  main.append(document.createElement('lx-app'));
}
