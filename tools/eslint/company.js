import { readDetails, withoutEntry } from '../company.js';

const details = readDetails();

/**
 * Requires an entry in tools/company.json for every phone number and for made-up URLs, e-mail addresses and numbers, so that they can be
 * replaced. Otherwise, customers would be given phone numbers that don't exist.
 */
export const companyDetails = {
  meta: { type: 'problem', schema: [] },
  create: ({ sourceCode, report }) => ({
    Program() {
      for (const { index, value } of withoutEntry(sourceCode.text, details)) {
        report({ loc: sourceCode.getLocFromIndex(index), message: `"${value.trim()}" needs an entry in tools/company.json.` });
      }
    },
  }),
};

/** A parser for files without code, so that rules can read their text. */
export const plainText = {
  parseForESLint: (text) => ({
    ast: {
      type: 'Program',
      body: [],
      tokens: [],
      comments: [],
      range: [0, text.length],
      loc: { start: { line: 1, column: 0 }, end: { line: text.split('\n').length, column: 0 } },
    },
  }),
};
