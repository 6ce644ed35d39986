import { existsSync, readFileSync } from 'node:fs';

// This rule checks the names of elements, properties and events in templates. Angular accepts any name on an unknown tag, so a misspelt one
// would fail silently.
const LET_THROUGH =
  /^(id|class|hidden|title|role|slot|style|tabindex|(aria|data)-.+|formControl(Name)?|ngModel|ngClass|ngStyle|routerLink|reactiveWebForms|lxShowOn|track\w+|accordion\w+|ecl\w+)$/;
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
        const isKnown = (name) => element.properties.has(name) || LET_THROUGH.test(name) || (isAction && OF_ACTION.test(name));
        for (const { name, keySpan, __originalType } of node.inputs) {
          if (__originalType === PROPERTY && !isKnown(name)) report(keySpan, `<${node.name}> has no property "${name}".`);
        }
        const attributes = [...element.properties.values()];
        for (const { name, value, keySpan } of node.attributes) {
          // A property may have another name as an attribute.
          const attribute = element.properties.get(name);
          if (attribute && attribute !== name) report(keySpan, `Write "${attribute}" in place of "${name}".`);
          // An attribute without a value may tell the surrounding component where the element belongs.
          if (value && !attributes.includes(name) && !isKnown(name)) report(keySpan, `<${node.name}> has no attribute "${name}".`);
        }
        for (const { name, keySpan } of node.outputs) {
          if (/[A-Z]/.test(name) && !element.events.has(name)) report(keySpan, `<${node.name}> sends no event "${name}".`);
        }
      },
    };
  },
};
