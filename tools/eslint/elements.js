import { existsSync, readFileSync } from 'node:fs';

// This rule checks the names of elements, properties and events in templates. Angular accepts any name on an unknown tag, so a misspelt one
// would fail silently.
const LET_THROUGH =
  /^(id|class|hidden|title|formControl|ngModel|ngClass|ngStyle|routerLink|reactiveWebForms|lxShowOn|track\w+|accordion\w+|ecl\w+)$/;
/** Inputs of the directive `eclAction`, which only works on buttons. */
const OF_ACTION = /^(secondary|onBrand|tracking)$/;
const PROPERTY = 0;

const built = new URL('../../dist/elements.json', import.meta.url);
if (!existsSync(built)) throw new Error('Lint needs the built elements: run "npm run build:elements" first.');

const elements = new Map(
  JSON.parse(readFileSync(built, 'utf8')).components.map(({ tag, props, events }) => [
    tag,
    { properties: new Map(props.map(({ name, attr }) => [name, attr])), events: new Set(events.map(({ event }) => event)) },
  ]),
);

export const knownElements = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const report = ({ start }, message) => context.report({ loc: { line: start.line + 1, column: start.col }, message });
    return {
      'Element[name=/^lx-/]'(node) {
        const element = elements.get(node.name);
        if (!element) return report(node.startSourceSpan, `There is no element <${node.name}>.`);
        const isAction = [...node.attributes, ...node.inputs].some(({ name }) => name === 'eclAction');
        for (const { name, keySpan, __originalType } of node.inputs) {
          if (isAction && OF_ACTION.test(name)) continue;
          if (__originalType === PROPERTY && !LET_THROUGH.test(name) && !element.properties.has(name)) {
            report(keySpan, `<${node.name}> has no property "${name}".`);
          }
        }
        // A property may have another name as an attribute.
        for (const { name, keySpan } of node.attributes) {
          const attribute = element.properties.get(name);
          if (attribute && attribute !== name) report(keySpan, `Write "${attribute}" in place of "${name}".`);
        }
        for (const { name, keySpan } of node.outputs) {
          if (/[A-Z]/.test(name) && !element.events.has(name)) report(keySpan, `<${node.name}> sends no event "${name}".`);
        }
      },
    };
  },
};
