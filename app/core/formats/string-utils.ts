import { Observable, filter } from 'rxjs';

/** Writes the first letter of each word in upper case and the rest in lower case. */
export const capitalize = (text: string): string => text.trim().split(' ').map(capitalizeFirstWord).join(' ');

export function capitalizeFirstWord<T extends string | undefined | null>(text: T): T {
  return (text ? text[0].toUpperCase() + text.slice(1).toLowerCase() : text) as T;
}

/** "getWZTransactions" becomes "get-w-z-transactions". */
export const hyphenate = (text: string): string => text.replace(/[A-Z]/g, (letter, at) => (at > 0 ? '-' : '') + letter.toLowerCase());

/** Formats ten digits in pairs. Any other text only loses the spaces around it. */
export function formatPhoneNumber<T extends string | undefined | null>(text: T): T {
  const trimmed = text?.trim();
  return (/^\d{10}$/.test(trimmed ?? '') ? trimmed!.match(/../g)!.join(' ') : (trimmed ?? text)) as T;
}

/**
 * Converts a stored phone number to what customers type in France: ten digits, without "+33", "0033" or "+262", also if the leading zero is
 * missing. Returns "" for anything else, as forms refuse it: a foreign number, one that begins with 08, two numbers in one text, or only
 * zeros.
 */
export function phoneAtHome(text: string | undefined | null): string {
  const [, number] = /^(?:(?:\+|00)?(?:33|262|59[046])0?|0)?([1-79]\d{8})$/.exec((text ?? '').replace(/[^\d+]/g, '')) ?? [];
  return number ? `0${number}` : '';
}

/** Returns a link that calls the number, which may contain spaces. */
export const phoneLink = (phone: string): string => `tel:${phone.replace(/\s/g, '')}`;

/** Formats a French IBAN in groups of four and a last group of seven. Any other text only loses the spaces around it. */
export function formatIban<T extends string | undefined | null>(text: T): T {
  const trimmed = text?.trim();
  return (/^\w{27}$/.test(trimmed ?? '') ? trimmed!.replace(/(.{4})(?=.{7})/g, '$1 ') : (trimmed ?? text)) as T;
}

/** Formats the first 15 consecutive digits in the groups of a social security number. Any other text stays unchanged. */
export const formatSocialSecurityNumber = (text: string): string =>
  text.replace(/(\d)(\d\d)(\d\d)(\d\d)(\d{3})(\d{3})(\d\d)/, '$1 $2 $3 $4 $5 $6 $7');

/** Copies a value through JSON: dates become texts; functions and `undefined` members are dropped. */
export const jsonDeepCopy = <T>(value: T): T => JSON.parse(JSON.stringify(value)) as T;

export const getValueNormalized = (text: string | undefined | null): string =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toUpperCase();

export const withoutCommas = (address: string): string => address.replace(/\s*,\s*/g, ' ');

/**
 * Writes an address as the postal reference does: in capitals, with "OE" for "œ", and without accents, commas and apostrophes (also the
 * curved one that phones type).
 */
export const getAddressNormalized = (text: string | undefined | null): string =>
  withoutCommas(getValueNormalized(text)).replace(/['’]/g, ' ').replaceAll('Œ', 'OE');

/**
 * Returns the choice that equals the text, else one that differs only in upper and lower case: back ends don't always write a choice as in
 * their own list.
 */
export const findChoice = (choices: readonly string[], text: string): string | undefined =>
  choices.find((choice) => choice === text) ?? choices.find((choice) => choice.toLowerCase() === text.toLowerCase());

export interface AddressSuggestion {
  street: string;
  postalCode: string;
  city: string;
}

/** Returns the entries of a dropdown. They have no keys, so that a typed text can't be taken for a key. */
export const getDropDownFormattedAddressList = (suggestions: AddressSuggestion[]): { titleUp: string }[] =>
  suggestions.map(({ street, postalCode, city }) => ({ titleUp: `${street} ${postalCode} ${city}` }));

export interface PostalAddress {
  adresseData?: string;
  lieuDitBp?: string;
  codePostal?: string;
  ville?: string;
}

export function getSingleLineAddress(address: PostalAddress | undefined | null): string {
  if (!address) return '';
  const { adresseData, lieuDitBp, codePostal, ville } = address;
  return [[adresseData, lieuDitBp, codePostal].filter(Boolean).join(', '), ville].filter(Boolean).join(' ');
}

export const getLastChildFromRouteUrl = (address: string): string => address.slice(address.lastIndexOf('/') + 1);

export const isZipCode = (text: string): boolean => /^\d{5}(-\d{4})?$/.test(text);

/** Whether the text has 14 digits that pass the Luhn check. 14 zeros aren't valid. */
export function isSiretValid(text: string): boolean {
  if (!/^\d{14}$/.test(text)) return false;
  const total = Array.from(text, Number)
    .map((digit, at) => (at % 2 === 0 ? digit * 2 - (digit > 4 ? 9 : 0) : digit))
    .reduce((sum, digit) => sum + digit, 0);
  return total > 0 && total % 10 === 0;
}

export const inputIsNotNullOrUndefined = <T>(value: T | null | undefined): value is T => value !== null && value !== undefined;

export const isNotNullOrUndefined =
  <T>() =>
  (source: Observable<T | null | undefined>): Observable<T> =>
    source.pipe(filter(inputIsNotNullOrUndefined));
