import { globSync, readFileSync } from 'node:fs';
import { isEvent } from './events.js';

// This rule checks the keys of texts. A key without a text would be shown to the customer as it is.
const texts = new Map(
  globSync(`${import.meta.dirname}/../../assets/i18n/*.json`).flatMap((file) => Object.entries(JSON.parse(readFileSync(file, 'utf8')))),
);

const firstWord = (key) => key.split('.', 1)[0];
const families = new Set(Array.from(texts.keys(), firstWord));

/** Returns the text of a key. A key may lead into a value that is an object. */
function textOf(key) {
  if (texts.has(key)) return texts.get(key);
  const [holder] = [...texts.keys()].filter((other) => key.startsWith(`${other}.`) && typeof texts.get(other) === 'object');
  return (
    holder &&
    key
      .slice(holder.length + 1)
      .split('.')
      .reduce((value, member) => value?.[member], texts.get(holder))
  );
}

/** Strings with these endings aren't keys of texts: they name the source of a reported failure. */
const SOURCE = /\.(state|component)$/;

/** Members and attributes that always hold a text. */
const HOLDER = /^(title|heading|header|label|text|placeholder|eclAction|message)$/;

/**
 * Returns whether a text is missing. Parts of longer keys don't count, as the code adds the rest, nor do strings that don't look like a
 * key.
 */
const isMissing = (key, holder) =>
  /^[a-z][\w-]*(\.[\w-]+)+$/i.test(key) &&
  !SOURCE.test(key) &&
  !isEvent(key) &&
  (families.has(firstWord(key)) || HOLDER.test(holder)) &&
  textOf(key) === undefined &&
  ![...texts.keys()].some((other) => other.startsWith(key) || `${other}.`.includes(`.${key}.`));

const placeholders = (text) => (typeof text === 'string' ? Array.from(text.matchAll(/{{\s*(\w+)\s*}}/g), ([, name]) => name) : []);

/** Returns the strings that an expression in a template may result in. */
function literals(expression) {
  if (!expression) return [];
  const { value, trueExp, falseExp, expression: inner } = expression;
  if (typeof value === 'string') return [value];
  return [trueExp, falseExp, inner].flatMap(literals);
}

export const knownTexts = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const reportMissing = (key, loc) => context.report({ loc, message: `No table in assets/i18n has the text "${key}".` });
    const check = (key, loc, holder) => isMissing(key, holder) && reportMissing(key, loc);
    const start = ({ start: { line, col } }) => ({ line: line + 1, column: col });
    return {
      Literal({ value, loc, parent }) {
        const isTracked =
          ['sendTrackEvent', 'otherRequest'].includes((parent.callee?.property ?? parent.callee)?.name) || /^track/.test(parent.key?.name);
        if (typeof value === 'string' && !isTracked) check(value, loc, parent.key?.name);
      },
      TextAttribute: ({ name, value, sourceSpan }) => !/track/i.test(name) && check(value, start(sourceSpan), name),
      BindingPipe(pipe) {
        if (pipe.name !== 'translate') return;
        const loc = context.sourceCode.getLocFromIndex(pipe.sourceSpan?.start ?? 0);
        const given = pipe.args[0]?.keys?.map(({ key }) => key) ?? [];
        for (const key of literals(pipe.exp)) {
          if (textOf(key) === undefined) reportMissing(key, loc);
          for (const name of placeholders(textOf(key)).filter((name) => !given.includes(name))) {
            context.report({ loc, message: `The text "${key}" needs a value for "${name}".` });
          }
        }
      },
    };
  },
};
