/*
 * Small character tests that are combined into two ratings; strong builds on good, so a strong
 * password is always good too.
 */
import { PASSWORD_MIN_LENGTH } from 'app/core/area-constants';

/**
 * Null and undefined are measured as an empty password.
 */
export const doesNewPasswordValidateMinLength = (password: string | undefined | null): boolean =>
  (password ?? '').length >= PASSWORD_MIN_LENGTH;

/** Accented letters and spaces count as symbols, "_" doesn't. */
export const doesNewPasswordHasSymbol = (password: string): boolean => /\W/.test(password);
export const doesNewPasswordHasDigit = (password: string): boolean => /\d/.test(password);
export const doesNewPasswordHasLowerCase = (password: string): boolean => /[a-z]/.test(password);
export const doesNewPasswordHasUpperCase = (password: string): boolean => /[A-Z]/.test(password);
/**
 * Accented letters don't match: "é" alone is a symbol here, not a letter.
 */
export const doesNewPasswordHasLetter = (password: string): boolean => /[a-z]/i.test(password);

export const isNewPasswordGood = (password: string): boolean =>
  doesNewPasswordValidateMinLength(password) &&
  doesNewPasswordHasLetter(password) &&
  (doesNewPasswordHasDigit(password) || doesNewPasswordHasSymbol(password));

/**
 * Two ways lead here: mixed case, as in "Abcdefg1", or a digit with a symbol, as in "abcdef1!".
 * "abcdefg1" has neither and stays good.
 */
export const isNewPasswordStrong = (password: string): boolean =>
  isNewPasswordGood(password) &&
  ((doesNewPasswordHasLowerCase(password) && doesNewPasswordHasUpperCase(password)) ||
    (doesNewPasswordHasDigit(password) && doesNewPasswordHasSymbol(password)));
