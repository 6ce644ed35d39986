import { FormControl } from '@angular/forms';
import { createMask } from 'imask';
import {
  amountMask,
  euro,
  maxValue,
  minValue,
  parseAmount,
  percent2,
  plainNumber,
  shortEuro,
  shortNumber,
  wholeNumber,
  withoutThousandsPoint,
} from './amounts';

describe('amounts', () => {
  it.each([
    [euro(1698.42), '1\u202f698,42\u00a0€'],
    [shortEuro(500), '500\u00a0€'],
    [shortNumber(1234.5), '1\u202f234,5'],
    [percent2(44.8), '44,80\u00a0%'],
    [String(plainNumber(100 * 1.13)), '113'],
    [String(plainNumber(21584.90909)), '21584.90909'],
  ])('%s', (is, shouldBe) => expect(is).toBe(shouldBe));

  it.each([
    ['1 234,5', 1234.5],
    ['1\u202f234,56\u00a0€', 1234.56],
    [1234.5, 1234.5],
    [0.125, 0.13],
    [16.665, 16.66],
    ['', 0],
    [undefined, 0],
  ])('%j is %d', (value, amount) => expect(parseAmount(value)).toBe(amount));

  it.each([
    ['100', null],
    ['99,99', { min: { min: 100, actualValue: 99.99 } }],
    ['99 999', null],
    ['100 000', { max: { max: 99999, actualValue: 100000 } }],
    ['', null],
  ])('"%s" between 100 and 99 999', (text, errors) => {
    expect(new FormControl(text, [minValue(100), maxValue(99999)]).errors).toEqual(errors);
  });

  it.each([
    [{}, '1500.5', '1 500,5'],
    [{}, '-12,345', '12,34'],
    [{}, '350000,5', '350 000,5'],
    [{ max: 100 }, '101', '10'],
  ])('with %j, typing %s shows %s', (settings, typed, shown) => {
    const mask = createMask(amountMask(settings));
    for (const key of typed) mask.append(key, { input: true, raw: true });
    expect(mask.value).toBe(shown);
  });

  it.each([
    ['1.250,50', '1250,50'],
    ['12.5', '12.5'],
    ['12.50,5', '12.505'],
  ])('where a point is a decimal one, typing %s shows %s', (typed, shown) => {
    const mask = createMask({ mask: /^\d*[.,]?\d*$/, prepareChar: withoutThousandsPoint });
    for (const key of typed) mask.append(key, { input: true, raw: true });
    expect(mask.value).toBe(shown);
  });

  it('a whole number loses its decimals once the field is left', () => {
    const mask = createMask({ ...amountMask(), ...wholeNumber });
    for (const key of '350000,50') mask.append(key, { input: true, raw: true });
    mask.doCommit();
    expect(mask.value).toBe('350 000');
  });
});
