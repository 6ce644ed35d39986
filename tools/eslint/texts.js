import { globSync, readFileSync } from 'node:fs';
import { isEvent } from './events.js';
import { hasKey, keysOf } from './keys.js';

// This rule checks the keys of texts. A key without a text would be shown to the customer as it is.
const texts = new Map(
  globSync(`${import.meta.dirname}/../../assets/i18n/*.json`).flatMap((file) => entriesOf(JSON.parse(readFileSync(file, 'utf8')))),
);

/** Returns the texts of a table with their keys. A value that is an object also has an entry for each member. */
function entriesOf(table) {
  return Object.entries(table).flatMap(([key, value]) => [
    [key, value],
    ...(typeof value === 'object' ? entriesOf(value).map(([member, text]) => [`${key}.${member}`, text]) : []),
  ]);
}

const keys = [...texts.keys()];

const firstWord = (key) => key.split('.', 1)[0];
const families = new Set(keys.map(firstWord));

/** Strings with these endings aren't keys of texts: they name the source of a reported failure. */
const SOURCE = /\.(state|component)$/;

/** Members and attributes that always hold a text. */
const HOLDER = /^((sub)?title|heading|header|label|text|placeholder|eclAction|message|caption|required)$/;

/**
 * Returns whether a text is missing. Parts of longer keys don't count, as the code adds the rest, nor do strings that don't look like a
 * key.
 */
const isMissing = (key, holder) =>
  /^[a-z*][\w*-]*(\.[\w*-]+)+$/i.test(key) &&
  !SOURCE.test(key) &&
  !isEvent(key) &&
  (families.has(firstWord(key)) || HOLDER.test(holder)) &&
  !hasKey(keys, key, '(^|\\.)', '($|\\.)');

const placeholders = (text) => (typeof text === 'string' ? Array.from(text.matchAll(/{{\s*(\w+)\s*}}/g), ([, name]) => name) : []);

export const knownTexts = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const reportMissing = (key, loc) => context.report({ loc, message: `No table in assets/i18n has the text "${key}".` });
    const check = (key, loc, holder) => isMissing(key, holder) && reportMissing(key, loc);
    const start = ({ start: { line, col } }) => ({ line: line + 1, column: col });
    const checkCode = (node) => {
      const { callee, key: member } = node.parent;
      if (['sendTrackEvent', 'otherRequest'].includes((callee?.property ?? callee)?.name) || /^track/.test(member?.name)) return;
      for (const key of keysOf(node, context.sourceCode.parserServices)) check(key, node.loc, member?.name);
    };
    return {
      Literal: (node) => typeof node.value === 'string' && checkCode(node),
      'TemplateLiteral[quasis], BinaryExpression': checkCode,
      TextAttribute: ({ name, value, sourceSpan }) => !/track/i.test(name) && check(value, start(sourceSpan), name),
      BoundAttribute({ name, value, sourceSpan }) {
        if (!/track/i.test(name)) for (const key of keysOf(value)) check(key, start(sourceSpan), name);
      },
      BindingPipe(pipe) {
        if (pipe.name !== 'translate') return;
        const loc = context.sourceCode.getLocFromIndex(pipe.sourceSpan?.start ?? 0);
        const given = pipe.args[0]?.keys?.map(({ key }) => key) ?? [];
        for (const key of keysOf(pipe.exp)) {
          if (key && !hasKey(keys, key)) reportMissing(key, loc);
          for (const name of placeholders(texts.get(key)).filter((name) => !given.includes(name))) {
            context.report({ loc, message: `The text "${key}" needs a value for "${name}".` });
          }
        }
      },
    };
  },
};
