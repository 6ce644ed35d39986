// Other pages of the insurer are built with the elements. `design-system/catalogue.json` lists what these pages rely on: nothing in the
// list may disappear from the elements, and everything new must be added to the list.
import { deepEqual } from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { test } from 'node:test';
import { pages } from '../design-system/showcase/pages.js';

interface Entry {
  /** The default value of each property, by the property's name. */
  members: Record<string, unknown>;
  events?: string[];
  methods?: string[];
  /** Names of the style variables, without the element's tag at their start. A variable that starts otherwise has its full name. */
  styles?: string[];
}

interface Docs {
  tag: string;
  props: { name: string; attr?: string; default?: string }[];
  events: { event: string }[];
  methods: { name: string }[];
}

const read = (path: string) => readFileSync(new URL(`../${path}`, import.meta.url), 'utf8');
const catalogue: Record<string, Entry> = JSON.parse(read('design-system/catalogue.json'));
const built = new Map((JSON.parse(read('dist/elements.json')).components as Docs[]).map((docs) => [docs.tag, docs]));
const styles = new Set(globSync('dist/lx/*.{js,css}').flatMap((path) => read(path).match(/--lx[\w-]+/g) ?? []));

/** Reads a default value from the source. Returns `undefined` if it is more than a plain value. */
function valueOf(source = 'null'): unknown {
  try {
    return JSON.parse(source.replace(/^'(.*)'$/, (_, text) => JSON.stringify(text)));
  } catch {
    return undefined;
  }
}

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && !value.length);

function missingOf([tag, entry]: [string, Entry]): string[] {
  const docs = built.get(tag);
  if (!docs) return [tag];
  const props = new Map(docs.props.map((prop) => [prop.name, prop]));
  return [
    ...Object.entries(entry.members).flatMap(([name, wanted]) => {
      const prop = props.get(name);
      if (!prop) return [`${tag}.${name}`];
      const value = valueOf(prop.default);
      const isSame = value === undefined || JSON.stringify(value) === JSON.stringify(wanted) || (isEmpty(value) && isEmpty(wanted));
      return isSame ? [] : [`${tag}.${name} = ${JSON.stringify(wanted)}`];
    }),
    ...(entry.events ?? []).filter((name) => !docs.events.some(({ event }) => event === name)).map((name) => `${tag} event ${name}`),
    ...(entry.methods ?? []).filter((name) => !docs.methods.some((method) => method.name === name)).map((name) => `${tag}.${name}()`),
    ...(entry.styles ?? []).map((name) => (name.startsWith('--') ? name : `--${tag}-${name}`)).filter((name) => !styles.has(name)),
  ];
}

test('the library has every element of the catalogue, with its members, defaults, events, methods and style variables', () => {
  deepEqual(Object.entries(catalogue).flatMap(missingOf), []);
});

test('the catalogue has every member, event and method of the library', () => {
  const others = [...built].flatMap(([tag, { props, events, methods }]) => {
    const { members = {}, events: toldEvents = [], methods: toldMethods = [] } = catalogue[tag] ?? {};
    return [
      ...props.filter(({ name }) => !(name in members)).map(({ name }) => `${tag}.${name}`),
      ...events.filter(({ event }) => !toldEvents.includes(event)).map(({ event }) => `${tag} event ${event}`),
      ...methods.filter(({ name }) => !toldMethods.includes(name)).map(({ name }) => `${tag}.${name}()`),
    ];
  });
  deepEqual(others, []);
});

test('attributes are named after their property', () => {
  const kebab = (name: string) => name.replace(/[A-Z\d]/g, (letter) => `-${letter.toLowerCase()}`);
  const others = [...built.values()].flatMap(({ tag, props }) =>
    props
      .filter(({ name, attr }) => attr && attr !== kebab(name) && tag.startsWith('lx-'))
      .map(({ name, attr }) => `${tag}.${name}: ${attr}`),
  );
  deepEqual(
    others.filter((other) => !/Title: title$/.test(other)),
    ['lx-timer.updateInterval: countdowneach'],
  );
});

test('the catalogue and the showcase have every element of the library', () => {
  const frame = ['lx-app', 'test-page', 'markdown-reader'];
  const tags = [...built.keys()].sort();
  deepEqual(Object.keys(catalogue).sort(), tags);
  deepEqual([...pages.flatMap(({ elements }) => elements), ...frame].sort(), tags);
});
