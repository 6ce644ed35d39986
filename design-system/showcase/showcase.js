// The developers' page: every element that has a file of examples, in its states. "#lx-badge" shows one element alone.
globalThis.lxOtherElements?.();
const files = await (await fetch('examples.json')).json();
const examples = await Promise.all(
  files.map(async (file) => ({ tag: file.split('/').at(-1).replace('.examples.js', ''), groups: (await import(`./src/${file}`)).default })),
);
examples.sort((a, b) => a.tag.localeCompare(b.tag, 'fr', { numeric: true }));

const make = (name, attributes = {}, ...children) => {
  const element = Object.assign(document.createElement(name), attributes);
  element.append(...children);
  return element;
};

/** One state: the members of the element, and beside them `style`, `html` (slotted content) and `after`, called with the element. */
function example(tag, { style = {}, html = '', after, ...members }) {
  const element = document.createElement(tag);
  element.innerHTML = html;
  for (const [name, value] of Object.entries(style)) element.style.setProperty(name, value);
  Object.assign(element, members);
  if (after) customElements.whenDefined(tag).then(() => after(element));
  return element;
}

function show() {
  const only = location.hash.slice(1);
  document.querySelector('nav').replaceChildren(
    make('a', { href: location.pathname + '#' }, 'Tous'),
    ...examples.map(({ tag }) => {
      const link = make('a', { href: `${location.pathname}#${tag}` }, tag);
      if (tag === only) link.setAttribute('aria-current', 'page');
      return link;
    }),
  );
  document
    .querySelector('main')
    .replaceChildren(
      ...examples
        .filter(({ tag }) => !only || tag === only)
        .flatMap(({ tag, groups }) => [
          make('h1', {}, tag),
          ...groups.flatMap(({ title, ground = '', props }) => [
            make('h2', {}, title),
            make('div', { className: `states ${ground}` }, ...props.map((state) => example(tag, state))),
          ]),
        ]),
    );
}

addEventListener('hashchange', show);
show();
