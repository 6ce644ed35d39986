import { readDetails, withoutEntry } from '../company.js';

const details = readDetails();

/** What is made up must stand in the list that the operator fills in, or customers would one day call a number that nobody has. */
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

/** Lets rules read the text of a file that holds no code. */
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
