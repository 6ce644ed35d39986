import { globSync, readFileSync } from 'node:fs';
import ts from 'typescript';

// This rule checks the keys of analytics events. An event with an unknown key would be sent without category, action and label.
const files = globSync(`${import.meta.dirname}/../../app/core/tracking/events/*.ts`);
const tables = await Promise.all(
  files.map(async (file) => {
    const { events } = await import(`data:text/javascript,${encodeURIComponent(ts.transpile(readFileSync(file, 'utf8'), { module: 99 }))}`);
    return Object.values(events).flatMap((actions) => Object.values(actions).flatMap(Object.keys));
  }),
);
/**
 * Keys that are sent although the tables don't define yet what the analytics should receive for them. The code completes those that end
 * with a dot. The key "." also gets the name of a page in front.
 */
const UNTOLD = [
  'exceptional.deposit.uc.fund.info.modal.validate',
  'passwordChanging.forgotPassword',
  'contracts.health.act',
  'settings.edit.open.dropdown.',
  '.',
];
const events = new Set([...tables.flat(), ...UNTOLD]);

/** Attributes, inputs and members that hold the key of an event. */
const HOLDER = /^(\w*tracking(Close|Code)?|(ecl)?TrackEvent\w+|trackId\w*|accordionTrackId\w+)$/i;

/** Returns whether an event has this key. The beginning of a key is enough, as the code may add the rest. */
export const isEvent = (key) =>
  !key || events.has(key) || [...events].some((event) => event.startsWith(key.endsWith('.') ? key : `${key}.`));

/** Returns the keys that an expression in the code or in a template may result in. Of a composed key, it returns the beginning. */
function keysOf(node) {
  if (!node) return [];
  if (typeof node.value === 'string') return [{ key: node.value }];
  if (node.type === 'TemplateLiteral') return [{ key: node.quasis[0].value.cooked, isBeginning: node.expressions.length > 0 }];
  if (node.type === 'BinaryExpression' || node.operation === '+') return keysOf(node.left).map(({ key }) => ({ key, isBeginning: true }));
  return [node.consequent, node.alternate, node.trueExp, node.falseExp, node.ast].flatMap(keysOf);
}

export const knownEvents = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const check = (value, loc) => {
      for (const { key, isBeginning } of keysOf(value)) {
        if (isBeginning ? ![...events].some((event) => event.startsWith(key)) : !isEvent(key)) {
          context.report({ loc, message: `No table in app/core/tracking/events has the key "${key}".` });
        }
      }
    };
    const start = ({ start: { line, col } }) => ({ line: line + 1, column: col });
    return {
      'CallExpression[callee.property.name="sendTrackEvent"]': ({ arguments: [key], loc }) => check(key, loc),
      Property: ({ key, value, loc }) => HOLDER.test(key.name) && check(value, loc),
      TextAttribute: ({ name, value, sourceSpan }) => HOLDER.test(name) && check({ value }, start(sourceSpan)),
      BoundAttribute: ({ name, value, sourceSpan }) => HOLDER.test(name) && check(value, start(sourceSpan)),
    };
  },
};
