/*
 * Checks how `inForm` repairs or rejects imperfect answers, and how `asItCame` puts back the nulls
 * that it removed.
 */
import { asItCame, inForm } from './in-form';

const form = { name: 'text', mail: 'line', rate: 'value', isOpen: 'flag', lines: [{ 'id!': 'text', share: 'number' }] } as const;

// `structuredClone` drops symbol keys, so the strict comparison doesn't see the names that
// `inForm` keeps under `NULLS`.
it.each([
  ['numbers sent as texts', { lines: [{ id: 'a', share: '1 039,5' }] }, { lines: [{ id: 'a', share: 1039.5 }] }],
  ['texts sent as numbers', { name: 12, rate: 12, lines: [{ id: 7 }] }, { name: '12', rate: 12, lines: [{ id: '7' }] }],
  ['a line, without the spaces around it', { name: ' a ', mail: ' a@b.example ' }, { name: ' a ', mail: 'a@b.example' }],
  ['a text sent as a flag', { name: false }, { name: 'false' }],
  ['flags sent as texts', { isOpen: 'false' }, { isOpen: false }],
  ['null as missing', { name: null, isOpen: null, lines: [null, { id: 'a', share: null, more: 1 }] }, { lines: [{ id: 'a', more: 1 }] }],
  ['unreadable values as missing', { name: {}, rate: [], lines: [{ id: 'a', share: 'much' }] }, { lines: [{ id: 'a' }] }],
  ['no record without its required members', { lines: [{ share: 1 }, 7, { id: 'a' }] }, { lines: [{ id: 'a' }] }],
  ['no record in place of a list', { lines: { id: 'a' } }, {}],
])('reads %s', (_, answer, read) => expect(structuredClone(inForm(form)(answer))).toStrictEqual(read));

it('sends members that came as null back as null, unless they have changed', () => {
  // Object rest copies symbol keys too, so `rest` still carries the names that came as null.
  const { lines, ...rest } = inForm(form)({ name: null, isOpen: null, lines: [{ id: 'a', share: null }], more: null });
  const changed = asItCame({ ...rest, lines, isOpen: true });
  // `isOpen` came as null but has a new value, which wins. `more` isn't in the form, so its null
  // was never removed.
  expect(changed).toStrictEqual({ name: null, isOpen: true, lines: [{ id: 'a', share: null }], more: null });
});

// An empty list would do, but a null one counts as missing.
it.each([null, [{ name: 'a' }], 'maintenance', { lines: null }])('fails if the answer is %j', (answer) => {
  expect(() => inForm({ 'lines!': ['text'] })(answer)).toThrow();
});
