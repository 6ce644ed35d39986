import { inForm } from './in-form';

const form = { name: 'text', lines: [{ share: 'number' }], isOpen: 'flag' } as const;

it.each([
  ['numbers that came as texts', { lines: [{ share: '60' }, { share: '39,5' }] }, { lines: [{ share: 60 }, { share: 39.5 }] }],
  ['texts that came as numbers', { name: 12, lines: [] }, { name: '12', lines: [] }],
  ['what is unknown', { name: null, lines: [null, { share: null, more: 1 }] }, { name: null, lines: [{ share: null, more: 1 }] }],
  ['a record in place of a list', { lines: { share: 1 } }, {}],
  ['what can not be read', { name: {}, lines: [{ share: 'much' }, 7], isOpen: 'false' }, { lines: [{}], isOpen: false }],
])('reads %s', (_, answer, read) => {
  expect(inForm(form)(answer)).toEqual({ isOpen: false, ...read });
});

it.each([null, [{ name: 'a' }], 'maintenance'])('fails where the answer is %j', (answer) => {
  expect(() => inForm(form)(answer)).toThrow();
});
