import { codeOf } from './code.js';
import { copyButton } from './copy.js';
import { make, prose } from './make.js';

/** Fills a page with one element and everything that can be changed in it, or with one example of each element of the page. */
export async function fillPage(page, title, elements, only) {
  const isOne = elements.includes(only);
  const about = await Promise.all((isOne ? [only] : elements).map(load));
  if (location.hash.slice(1) !== only) return;
  document.title = isOne ? only : title;
  if (isOne) fillWithOne(page, about[0]);
  else page.replaceChildren(heading(title), ...about.flatMap(glance));
}

/** Creates the heading of a page, which takes the focus when the hash of the URL changes. */
const heading = (title) => make('h1', { tabIndex: -1 }, title);

async function fillWithOne(page, { docs, groups }) {
  const { trial, ready } = workshop(docs, groups);
  page.replaceChildren(heading(docs.tag), make('p', {}, ...prose(docs.docs)), trial);
  // The states would jump down when the tables above them appear, so they come afterwards.
  await ready;
  if (!trial.isConnected) return;
  page.append(make('h2', {}, 'États'), ...groups.flatMap((group) => [make('h3', {}, group.title), states(docs.tag, group)]));
}

const glance = ({ docs, groups: [{ props, ...group }] }) => [
  make('h2', {}, make('a', { href: `${location.pathname}#${docs.tag}` }, docs.tag)),
  make('p', {}, ...prose(docs.docs)),
  states(docs.tag, { ...group, props: props.slice(0, 1) }),
];

const states = (tag, { ground = '', props }) =>
  make('div', { className: `states ${ground}` }, ...props.map((state) => example(tag, state)));

async function load(tag) {
  const docs = await (await fetch(`docs/${tag}.json`)).json();
  const { default: groups } = await import(`./${docs.filePath.replace('.tsx', '.examples.js')}`);
  return { docs, groups };
}

/**
 * Creates an element in one state. Beside the element's properties, a state can have `style`, slotted content in `html`, a method to `call`
 * with its parameters, and `after`, which is called with the element.
 */
function example(tag, { style = {}, html = '', call: [method, ...given] = [], after, ...members }) {
  const element = document.createElement(tag);
  element.innerHTML = html;
  for (const [name, value] of Object.entries(style)) element.style.setProperty(name, value);
  Object.assign(element, members);
  customElements.whenDefined(tag).then(() => {
    if (method) element[method](...given);
    after?.(element);
  });
  return element;
}

const STYLES = 'Variables de style';

/**
 * Returns an element to try out, with a choice of states, its code, and tables of its properties, events, methods and style variables.
 * `ready` resolves once all of this is there.
 */
function workshop(docs, groups) {
  const states = groups.flatMap(({ title, ground, props }) =>
    props.map((state, position) => ({ state, ground, name: props.length > 1 ? `${title} (${position + 1})` : title })),
  );
  const stage = make('div', { className: 'states' });
  const code = make('pre', { tabIndex: 0, ariaLabel: 'Code' });
  const sent = make('ol', { className: 'sent', ariaLabel: 'Événements envoyés', ariaLive: 'polite' });
  const tables = make('div', {});
  const choice = make('select', {}, ...states.map(({ name }, position) => make('option', { value: position }, name)));
  let writeCode;

  const begin = async () => {
    const { state, ground = '' } = states[choice.value];
    const element = example(docs.tag, state);
    sent.replaceChildren();
    for (const { event } of docs.events) element.addEventListener(event, ({ detail }) => note(sent, event, detail));
    stage.className = `states ${ground}`;
    stage.replaceChildren(element);
    await customElements.whenDefined(docs.tag);
    // The element has its default values only once it is ready.
    await element.componentOnReady();
    const initial = valuesOf(element, docs);
    writeCode = () => (code.textContent = codeOf(docs, stateOf(element, docs, state, initial)));
    writeCode();
    tables.replaceChildren(
      section('Propriétés', docs.props, (property) => propertyRow(element, property)),
      section('Événements', docs.events, eventRow),
      section('Méthodes', docs.methods, (method) => methodRow(element, method)),
      section(STYLES, docs.styles, (name) => styleRow(element, name)),
    );
  };
  // Updates the code and the fields in the tables after each use of the element, which changes some of its properties itself.
  const follow = () => {
    tables.querySelectorAll(':valid:not(:focus)').forEach((field) => field.follow?.());
    writeCode?.();
  };
  const copy = copyButton(() => code.textContent, 'Copier');
  const trial = make(
    'div',
    { className: 'workshop' },
    make('label', {}, 'Commencer par ', choice),
    make('div', {}, stage, make('div', { className: 'code' }, copy, code), sent),
    tables,
  );
  for (const type of ['click', 'input', 'change']) trial.addEventListener(type, () => setTimeout(follow, 100));
  choice.addEventListener('change', begin);
  return { trial, ready: begin() };
}

const valuesOf = (element, { props }) => Object.fromEntries(props.map(({ name }) => [name, element[name]]));

/** Returns the state that an element has now. `initial` has its values at the start, when some elements replace what they were given. */
function stateOf(element, docs, { style, html, call, ...members }, initial) {
  const values = valuesOf(element, docs);
  for (const { name, attr } of docs.props) if (values[name] === initial[name]) values[name] = members[name in members ? name : attr];
  const styles = [...new Set([...Object.keys(style ?? {}), ...docs.styles])]
    .map((name) => [name, element.style.getPropertyValue(name)])
    .filter(([, value]) => value);
  const opens = docs.methods.some(({ name }) => name === 'create');
  return { values, html, call: call ?? (opens && ['create']), style: styles.map((each) => each.join(': ')).join('; ') };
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

/** Describes a member: its documentation, facts such as its type, and the declarations of the types that it uses. */
const about = ({ docs, records }, ...facts) => [
  ...prose(docs),
  make('small', {}, facts.filter(Boolean).join(' · ')),
  records ? make('details', {}, make('summary', {}, 'Champs'), make('pre', {}, records)) : '',
];

function propertyRow(element, property) {
  const { name, attr, type, default: initial } = property;
  const facts = about(property, type.replace(' | undefined', ''), attr && `attribut ${attr}`, initial && `défaut ${initial}`);
  return row(name, facts, control(element, name, type));
}

const eventRow = (event) => row(event.event, about(event, event.detail !== 'void' && `détail ${event.detail}`));

const kindsOf = (type) => type.split(' | ').filter((kind) => kind !== 'undefined' && kind !== 'null');

/**
 * Returns a field that fits the property's type and sets the property. `follow`, where the field has it, shows the element's current value.
 */
function control(element, name, type) {
  const kinds = kindsOf(type);
  const isChoice = kinds.every((kind) => /^"[^"]*"$/.test(kind));
  const kind = isChoice ? 'choice' : kinds.length === 1 ? kinds[0] : '';
  const set = (value) => (element[name] = value);
  const field = (tag, properties, show, ...children) => {
    const made = make(tag, { ariaLabel: name, ...properties }, ...children);
    made.follow = () => show(made, element[name]);
    made.follow();
    return made;
  };
  const showText = (made, value) => (made.value = value ?? '');
  switch (kind) {
    case 'boolean':
      return field('input', { type: 'checkbox', onchange: ({ target }) => set(target.checked) }, (made, value) => (made.checked = !!value));
    case 'number':
      return field(
        'input',
        { type: 'number', step: 'any', oninput: ({ target }) => set(target.value ? +target.value : undefined) },
        showText,
      );
    case 'string':
      return field('input', { oninput: ({ target }) => set(target.value) }, showText);
    case 'choice': {
      const options = ['', ...kinds.map((text) => text.slice(1, -1))].map((option) => make('option', { value: option }, option));
      return field('select', { onchange: ({ target }) => set(target.value || undefined) }, showText, ...options);
    }
    case 'HTMLElement':
      return make('input', {
        ariaLabel: name,
        placeholder: 'Sélecteur CSS',
        onchange: ({ target }) => read(target, (selector) => set((selector && document.querySelector(selector)) || undefined)),
      });
    default:
      return field(
        'textarea',
        { onchange: ({ target }) => read(target, (text) => set(valueOf(text, type))) },
        (made, value) => (made.value = typeof value === 'string' ? value : (JSON.stringify(value, null, 1) ?? '')),
      );
  }
}

/** Reads typed text as JSON. If the type is only `string`, the text stays as typed; so does text that isn't JSON, if the type allows it. */
function valueOf(text, type) {
  const kinds = kindsOf(type);
  if (!text) return undefined;
  if (kinds.join() === 'string') return text;
  try {
    return JSON.parse(text);
  } catch (error) {
    if (kinds.some((kind) => /^(string|unknown|".*")$/.test(kind))) return text;
    throw error;
  }
}

/** Passes the text of a field to `use`, and shows an error at the field if that fails. */
function read(field, use) {
  try {
    use(field.value);
    field.setCustomValidity('');
  } catch (error) {
    field.setCustomValidity(error.message);
    field.reportValidity();
  }
}

/** Adds an event at the top of the list, which keeps the newest 50. */
function note(sent, event, detail) {
  sent.prepend(make('li', {}, `${event} `, make('code', {}, shortly(detail))));
  if (sent.children.length > 50) sent.lastChild.remove();
}

const nameEvent = (value) => (value instanceof Event ? `${value.constructor.name} "${value.type}"` : value);

function shortly(detail) {
  if (detail instanceof Event) return nameEvent(detail);
  try {
    return String(JSON.stringify(detail, (_, value) => nameEvent(value))).slice(0, 200);
  } catch {
    return String(detail);
  }
}

function methodRow(element, method) {
  const { name, signature, parameters } = method;
  const answer = make('code', { ariaLive: 'polite' });
  const fields = parameters.map((parameter) => make('input', { ariaLabel: `${name}, ${parameter.name}`, placeholder: parameter.name }));
  const call = async () => {
    try {
      const given = fields.map(({ value }, position) => valueOf(value, parameters[position].type));
      answer.textContent = shortly(await element[name](...given));
    } catch (error) {
      answer.textContent = error.message;
    }
  };
  const button = make('button', { type: 'button', ariaLabel: `Appeler ${name}`, onclick: call }, 'Appeler');
  return row(name, about(method, signature), ...fields, button, answer);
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
