import { globSync, readFileSync } from 'node:fs';
import ts from 'typescript';
import { hasKey, keysOf } from './keys.js';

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
  'health.versement-exceptionnel.cancel.popin.clic.on.close',
  'health.versement-exceptionnel.cancel.popin.clic.on.confirm',
  '.',
];
const events = [...tables.flat(), ...UNTOLD];

/** Attributes, inputs and members that hold the key of an event. */
const HOLDER = /^(\w*tracking(Close|Code)?|(ecl)?TrackEvent\w+|trackId\w*|accordionTrackId\w+)$/i;

/** Returns whether an event has this key. The beginning of a key is enough, as the code may add the rest. */
export const isEvent = (key) => !key || hasKey(events, key, '^', key.endsWith('.') ? '' : '($|\\.)');

export const knownEvents = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const check = (node, loc) => {
      for (const key of keysOf(node, context.sourceCode.parserServices)) {
        if (!isEvent(key)) context.report({ loc, message: `No table in app/core/tracking/events has the key "${key}".` });
      }
    };
    const start = ({ start: { line, col } }) => ({ line: line + 1, column: col });
    return {
      'CallExpression[callee.property.name="sendTrackEvent"]': ({ arguments: [key], loc }) => check(key, loc),
      Property: ({ key, value, loc }) => HOLDER.test(key.name) && check(value, loc),
      TextAttribute: ({ name, value, sourceSpan }) => HOLDER.test(name) && check({ type: 'Literal', value }, start(sourceSpan)),
      BoundAttribute: ({ name, value, sourceSpan }) => HOLDER.test(name) && check(value, start(sourceSpan)),
    };
  },
};
