/*
 * Tests the formatters, readers, validators and input masks for French numbers. The last test
 * joins several of them: a text goes into each mask, and the number converted from the field's
 * value must be the one that the field shows after losing the focus.
 */
import { FormControl } from '@angular/forms';
import { createMask } from 'imask';
import {
  amountMask,
  euro,
  maxValue,
  minValue,
  numberMask,
  parseAmount,
  percent2,
  plainNumber,
  shortEuro,
  shortNumber,
  shownNumber,
  typedNumber,
  typedWhole,
  wholeAmount,
  wholeNumberMask,
} from './amounts';

describe('amounts', () => {
  it.each([
    [euro(1698.42), '1\u202f698,42\u00a0€'],
    [shortEuro(500), '500\u00a0€'],
    [shortNumber(1234.5), '1\u202f234,5'],
    [percent2(44.8), '44,80\u00a0%'],
    [String(plainNumber(100 * 1.13)), '113'],
    [String(plainNumber(21584.90909)), '21584.90909'],
  ])('are formatted as %s', (is, shouldBe) => expect(is).toBe(shouldBe));

  // `toFixed` rounds the binary value: 0.125 is exact and goes up to 0.13, while 16.665 is stored
  // slightly lower and gives 16.66.
  it.each([
    ['1 234,5', 1234.5],
    ['1\u202f234,56\u00a0€', 1234.56],
    [1234.5, 1234.5],
    [0.125, 0.13],
    [16.665, 16.66],
    ['', 0],
    [undefined, 0],
  ])('reads %j as %d', (value, amount) => expect(parseAmount(value)).toBe(amount));

  // Both limits are valid amounts. An empty text reads as NaN, for which neither comparison is
  // true, so there is no error.
  it.each([
    ['100', null],
    ['99,99', { min: { min: 100, actualValue: 99.99 } }],
    ['99 999', null],
    ['100 000', { max: { max: 99999, actualValue: 100000 } }],
    ['', null],
  ])('checks "%s" as an amount between 100 and 99 999', (text, errors) => {
    expect(new FormControl(text, [minValue(100), maxValue(99999)]).errors).toEqual(errors);
  });

  it.each([
    [{}, '1500.5', '1 500,5'],
    [{}, '-12,345', '12,34'],
    [{}, '350000,5', '350 000,5'],
    [{ max: 100 }, '101', '10'],
  ])('with %j, typing %s shows %s', (settings, typed, shown) => {
    const mask = createMask(amountMask(settings));
    // Adds one key at a time, so that the mask also has to accept the states in between, such as
    // "1500." before its decimal.
    for (const key of typed) mask.append(key, { input: true, raw: true });
    expect(mask.value).toBe(shown);
  });

  // After the typed text come the results of the number, whole number and whole amount masks.
  // "85,000" shows the difference: a comma begins decimals in the first, but separates thousands
  // in fields without decimals.
  it.each([
    ['85.000', '85000', '85000', '85 000'],
    ['1.000.000', '1000000', '1000000', '1 000 000'],
    ['1.250,50', '1250,50', '1250', '1 250'],
    ['1 234,56.', '1234,56', '1234', '1 234'],
    ['1250.5', '1250,5', '1250', '1 250'],
    ['12,5', '12,5', '12', '12'],
    ['85.00', '85,00', '85', '85'],
    ['85,000', '85,000', '85000', '85 000'],
    ['0.125', '0,125', '0', '0'],
    ['12 500 km', '12500', '12500', '12 500'],
    ['1\u202f250,50\u00a0€', '1250,50', '1250', '1 250'],
    ['06.12.34.56.78', '0612345678', '0612345678'],
    ['-1', '-1', '-1'],
    ['+5', '+5', '5'],
    ['-', '', ''],
    ['+', '', ''],
  ])(
    'turns a typed or pasted %j into the number that the field then shows',
    (typed: string, number: string, whole: string, amount?: string) => {
      const fields = [numberMask, wholeNumberMask, { ...amountMask(), ...wholeAmount }]
        .slice(0, amount ? 3 : 2)
        .map((mask) => createMask(mask));
      const held = fields.map((mask) => {
        // Inserts the text in one go, as pasting does. Characters that the mask refuses, such as
        // the spaces and "km", are left out.
        mask.splice(0, 0, typed, undefined, { input: true, raw: true });
        const { value } = mask;
        mask.doCommit();
        return value;
      });
      expect(fields.map(({ value }) => value)).toEqual([number, whole, amount].slice(0, fields.length));
      // `held` has the values from before the commit, which a form may still contain. Converting
      // "1.250,50" from there must give the "1250,50" and "1250" that the fields show afterwards.
      expect([shownNumber(typedNumber(held[0])), typedWhole(held[1])]).toEqual([number, whole]);
    },
  );
});
