import { existsSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative, resolve, sep } from 'node:path';

const APP = resolve(import.meta.dirname, '../../app');

/**
 * The layers from top to bottom. A file may import from its own layer and from those below. The last pattern that matches a path gives the
 * file's layer.
 */
const LAYERS = [
  ['the start', /./],
  ['the pages, modals and routes', /\//],
  ['the widgets', /^[^/]+\/widgets\//],
  ['the shell', /^shell\//],
  ['the states', /^[^/]+\/(state|api)\//],
  ['rules and actions', /^[^/]+\/rules\/|\.actions\.ts$/],
  ['the core', /^(core|design-system)\//],
];
const [START, PAGES, , , STATES] = LAYERS.keys();

/** The areas of the app. A state may only import states of its own area and of the areas after it in this list. */
const AREAS = [
  'account-access',
  'data-collection',
  'services',
  'online-forms',
  'home',
  'claims',
  'individual-retirement',
  'settings',
  'health',
  'documents',
  'contracts',
  'customer',
  'authentication',
];

const placeOf = (file) => {
  const path = relative(APP, file).split(sep).join('/');
  const layer = LAYERS.findLastIndex(([, pattern]) => pattern.test(path));
  return { layer, name: LAYERS[layer][0], area: path.split('/')[0], isApi: /^[^/]+\/api\//.test(path) };
};

function targetOf(file, path) {
  if (typeof path !== 'string' || !/^(app\/|\.)/.test(path)) return undefined;
  const target = path.startsWith('.') ? resolve(dirname(file), path) : join(APP, path.slice('app/'.length));
  return target.startsWith(APP + sep) && existsSync(`${target}.ts`) ? `${target}.ts` : undefined;
}

/** For each file, the files that it imports directly. Types and lazy-loaded files don't count. */
const imports = new Map();
function importsOf(file) {
  const { mtimeMs } = statSync(file);
  if (imports.get(file)?.mtimeMs !== mtimeMs) {
    const found = readFileSync(file, 'utf8').matchAll(/^(?:import|export) (?!type )(?:[^;'"]*? from )?'([^']+)';/gm);
    imports.set(file, { mtimeMs, files: Array.from(found, ([, path]) => targetOf(file, path)).filter(Boolean) });
  }
  return imports.get(file).files;
}

/** Returns the chain of imports that leads from a file to `goal`, or `undefined` if there is none. */
function wayTo(goal, file, seen = new Set()) {
  if (file === goal) return [file];
  if (seen.has(file)) return undefined;
  seen.add(file);
  for (const next of importsOf(file)) {
    const way = wayTo(goal, next, seen);
    if (way) return [file, ...way];
  }
  return undefined;
}

function refusal(file, target) {
  const [from, to] = [placeOf(file), placeOf(target)];
  if (to.layer < from.layer)
    return `Imports go down: ${from.name} can't import ${to.name}. Dispatch an action, or load the code with later().`;
  if (from.layer !== START && from.area !== to.area) {
    if (to.layer === PAGES) return `Pages, modals and routes are private to "${to.area}". Dispatch an action, or load them with later().`;
    if (to.isApi) return `The API services of "${to.area}" are private to its states. For types, use "import type".`;
    if (from.layer === STATES && to.layer === STATES && AREAS.indexOf(to.area) < AREAS.indexOf(from.area)) {
      return `The states of "${to.area}" are above those of "${from.area}". Dispatch an action, or receive the data in one.`;
    }
  }
  const way = wayTo(file, target);
  return way && `Circular import: ${way.map((each) => relative(APP, each)).join(' -> ')}.`;
}

/** Imports must lead down the layers, and never in a circle: with a circular import, a class may be missing when the app starts. */
export const layers = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const check = (node) => {
      const isType = (node.importKind ?? node.exportKind) === 'type';
      const target = isType ? undefined : targetOf(context.filename, node.source?.value);
      const message = target && refusal(context.filename, target);
      if (message) context.report({ node: node.source, message });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};
