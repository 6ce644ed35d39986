/*
 * Pins both ratings at their borders: "abcdef1" fails on length alone, while "abcdefgé" is good
 * because "é" counts as a symbol.
 */
import { isNewPasswordGood, isNewPasswordStrong } from './password-validation-helper';

it.each([
  ['abcdefgh', false, false],
  ['abcdefg1', true, false],
  ['Abcdefg1', true, true],
  ['abcdef1!', true, true],
  ['abcdef1', false, false],
  ['abcdefgé', true, false],
])('rates the password %s', (password, isGood, isStrong) => {
  expect([isNewPasswordGood(password), isNewPasswordStrong(password)]).toEqual([isGood, isStrong]);
});
