import { make } from './make.js';

/** Fills a page with one element and all that can be changed of it, or with a first state of each of its elements. */
export async function fillPage(page, title, elements, only) {
  const isOne = elements.includes(only);
  const about = await Promise.all((isOne ? [only] : elements).map(load));
  document.title = isOne ? only : title;
  page.replaceChildren(...(isOne ? whole(about[0]) : [make('h1', {}, title), ...about.flatMap(glance)]));
}

const whole = ({ docs, groups }) => [
  make('h1', {}, docs.tag),
  make('p', {}, docs.docs),
  workshop(docs, groups),
  make('h2', {}, 'États'),
  ...groups.flatMap((group) => [make('h3', {}, group.title), states(docs.tag, group)]),
];

const glance = ({ docs, groups: [{ props, ...group }] }) => [
  make('h2', {}, make('a', { href: `${location.pathname}#${docs.tag}` }, docs.tag)),
  make('p', {}, docs.docs),
  states(docs.tag, { ...group, props: props.slice(0, 1) }),
];

const states = (tag, { ground = '', props }) =>
  make('div', { className: `states ${ground}` }, ...props.map((state) => example(tag, state)));

async function load(tag) {
  const docs = await (await fetch(`docs/${tag}.json`)).json();
  const { default: groups } = await import(`./${docs.filePath.replace('.tsx', '.examples.js')}`);
  return { docs, groups };
}

/** One state: the members of the element, and beside them `style`, `html` (slotted content) and `after`, called with the element. */
function example(tag, { style = {}, html = '', after, ...members }) {
  const element = document.createElement(tag);
  element.innerHTML = html;
  for (const [name, value] of Object.entries(style)) element.style.setProperty(name, value);
  Object.assign(element, members);
  if (after) customElements.whenDefined(tag).then(() => after(element));
  return element;
}

const STYLES = 'Variables de style';

/** An element to try: a state to begin with, and every property, event, method and style variable. */
function workshop(docs, groups) {
  const states = groups.flatMap(({ title, ground, props }) =>
    props.map((state, position) => ({ state, ground, name: props.length > 1 ? `${title} (${position + 1})` : title })),
  );
  const stage = make('div', { className: 'states' });
  const tables = make('div', {});
  const choice = make('select', {}, ...states.map(({ name }, position) => make('option', { value: position }, name)));

  const begin = async () => {
    const { state, ground = 'sheet' } = states[choice.value];
    const element = example(docs.tag, state);
    stage.className = `states ${ground}`;
    stage.replaceChildren(element);
    await customElements.whenDefined(docs.tag);
    // Only now it has its defaults.
    await element.componentOnReady();
    tables.replaceChildren(
      section('Propriétés', docs.props, (property) => propertyRow(element, property)),
      eventsOf(element, docs.events),
      section('Méthodes', docs.methods, (method) => methodRow(element, method)),
      section(STYLES, docs.styles, (name) => styleRow(element, name)),
    );
  };
  choice.addEventListener('change', begin);
  begin();
  return make('div', { className: 'workshop' }, make('label', {}, 'Commencer par ', choice), stage, tables);
}

function section(title, entries, row) {
  if (!entries.length) return '';
  return make(
    'details',
    { open: title !== STYLES },
    make('summary', {}, `${title} (${entries.length})`),
    make('table', {}, ...entries.map(row)),
  );
}

const row = (name, about, ...control) =>
  make('tr', {}, make('th', { scope: 'row' }, name), make('td', {}, ...about), make('td', {}, ...control));

function propertyRow(element, { name, attr, type, docs, default: initial }) {
  const about = [
    docs,
    make(
      'small',
      {},
      [type.replace(' | undefined', ''), attr && `attribut ${attr}`, initial && `défaut ${initial}`].filter(Boolean).join(' · '),
    ),
  ];
  return row(name, about, control(element, name, type));
}

/** A field that fits the type and sets the property as it changes. */
function control(element, name, type) {
  const options = type.match(/^("[^"]*"( \| )?)+(undefined)?$/) && type.match(/"[^"]*"/g).map((text) => text.slice(1, -1));
  const kind = options ? 'select' : /^(string|number|boolean)( \| undefined)?$/.exec(type)?.[1];
  const set = (value) => (element[name] = value);
  const given = { ariaLabel: name };
  const value = element[name];
  switch (kind) {
    case 'boolean':
      return make('input', { ...given, type: 'checkbox', checked: !!value, onchange: ({ target }) => set(target.checked) });
    case 'number':
      return make('input', {
        ...given,
        type: 'number',
        step: 'any',
        value: value ?? '',
        oninput: ({ target }) => set(target.value ? +target.value : undefined),
      });
    case 'string':
      return make('input', { ...given, value: value ?? '', oninput: ({ target }) => set(target.value) });
    case 'select': {
      const select = make('select', given, ...['', ...options].map((option) => make('option', { value: option }, option)));
      select.value = value ?? '';
      select.onchange = () => set(select.value || undefined);
      return select;
    }
    default:
      return make('textarea', { ...given, value: JSON.stringify(value, null, 1) ?? '', onchange: ({ target }) => setJson(target, set) });
  }
}

function setJson(field, set) {
  try {
    set(field.value ? JSON.parse(field.value) : undefined);
    field.setCustomValidity('');
  } catch (error) {
    field.setCustomValidity(error.message);
    field.reportValidity();
  }
}

/** The events, and under them what the element has sent, the newest first. */
function eventsOf(element, events) {
  const sent = make('ol', { className: 'sent' });
  for (const { event } of events) {
    element.addEventListener(event, ({ detail }) => sent.prepend(make('li', {}, `${event} `, make('code', {}, shortly(detail)))));
  }
  const list = section('Événements', events, ({ event, docs }) => row(event, [docs]));
  if (list) list.append(sent);
  return list;
}

function shortly(detail) {
  if (detail instanceof Event) return `${detail.constructor.name} "${detail.type}"`;
  try {
    return String(JSON.stringify(detail)).slice(0, 200);
  } catch {
    return String(detail);
  }
}

function methodRow(element, { name, docs, signature }) {
  const answer = make('code', {});
  const call = () =>
    element[name]().then(
      (value) => (answer.textContent = shortly(value)),
      (error) => (answer.textContent = error.message),
    );
  return row(name, [docs, make('small', {}, signature)], make('button', { type: 'button', onclick: call }, 'Appeler'), answer);
}

const styleRow = (element, name) =>
  row(
    name,
    [],
    make('input', {
      ariaLabel: name,
      value: element.style.getPropertyValue(name),
      oninput: ({ target }) => element.style.setProperty(name, target.value),
    }),
  );
