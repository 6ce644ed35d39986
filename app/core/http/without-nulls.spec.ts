/*
 * Checks that `withoutNulls` drops nulls at any depth, but keeps 0, empty texts and answers that
 * are neither records nor lists.
 */
import { withoutNulls } from './without-nulls';

// The clone loses the `NULLS` key, so only named members are compared.
it.each([
  ['null members at any depth', { a: null, b: { c: null, d: [{ e: null, f: 0 }] } }, { b: { d: [{ f: 0 }] } }],
  ['null entries of a list', { lines: [null, { a: 1 }], texts: ['', null] }, { lines: [{ a: 1 }], texts: [''] }],
])('leaves out %s', (_, answer, read) => expect(structuredClone(withoutNulls(answer))).toEqual(read));

it.each([[null], ['null'], [false], [new Blob(['null'])]])('keeps %o', (answer) => {
  expect(withoutNulls(answer)).toEqual(answer);
});
