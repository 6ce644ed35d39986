import { Observable, filter } from 'rxjs';

/** Each word with its first letter in upper case and the rest in lower case. */
export const capitalize = (text: string): string => text.trim().split(' ').map(capitalizeFirstWord).join(' ');

export function capitalizeFirstWord<T extends string | undefined | null>(text: T): T {
  return (text ? text[0].toUpperCase() + text.slice(1).toLowerCase() : text) as T;
}

/** "getWZTransactions" becomes "get-w-z-transactions". */
export const hyphenate = (text: string): string => text.replace(/[A-Z]/g, (letter, at) => (at > 0 ? '-' : '') + letter.toLowerCase());

/** Ten digits in pairs; any other text only loses the blanks around it. */
export function formatPhoneNumber<T extends string | undefined | null>(text: T): T {
  const trimmed = text?.trim();
  return (/^\d{10}$/.test(trimmed ?? '') ? trimmed!.match(/../g)!.join(' ') : (trimmed ?? text)) as T;
}

/**
 * A stored number as customers type it in France: ten digits, without "+33", "0033" or "+262", also where the first zero is lost. Forms take
 * no other, so none comes of a number from abroad, of two in one text, or of zeros alone.
 */
export function phoneAtHome(text: string | undefined | null): string {
  const [, number] = /^(?:(?:\+|00)?(?:33|262|59[046])0?|0)?([1-79]\d{8})$/.exec((text ?? '').replace(/[^\d+]/g, '')) ?? [];
  return number ? `0${number}` : '';
}

/** Calls a number, however it is written. */
export const phoneLink = (phone: string): string => `tel:${phone.replace(/\s/g, '')}`;

/** A French IBAN in groups of four and a last one of seven; any other text only loses the blanks around it. */
export function formatIban<T extends string | undefined | null>(text: T): T {
  const trimmed = text?.trim();
  return (/^\w{27}$/.test(trimmed ?? '') ? trimmed!.replace(/(.{4})(?=.{7})/g, '$1 ') : (trimmed ?? text)) as T;
}

/** The first 15 digits in a row in the groups that people know; anything else stays. */
export const formatSocialSecurityNumber = (text: string): string =>
  text.replace(/(\d)(\d\d)(\d\d)(\d\d)(\d{3})(\d{3})(\d\d)/, '$1 $2 $3 $4 $5 $6 $7');

/** A copy by way of JSON: dates become texts, functions and absent members are gone. */
export const jsonDeepCopy = <T>(value: T): T => JSON.parse(JSON.stringify(value)) as T;

export const getValueNormalized = (text: string | undefined | null): string =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toUpperCase();

export const withoutCommas = (address: string): string => address.replace(/\s*,\s*/g, ' ');

/** As the postal reference writes addresses: capitals without accents, commas, apostrophes (phones type the curved one) and "œ". */
export const getAddressNormalized = (text: string | undefined | null): string =>
  withoutCommas(getValueNormalized(text)).replace(/['’]/g, ' ').replaceAll('Œ', 'OE');

/** Returns the choice that a text names. Back ends may write it with other capitals than in their list. */
export const findChoice = (choices: readonly string[], text: string): string | undefined =>
  choices.find((choice) => choice === text) ?? choices.find((choice) => choice.toLowerCase() === text.toLowerCase());

export interface AddressSuggestion {
  street: string;
  postalCode: string;
  city: string;
}

/** Entries of a dropdown. They have no keys: what is typed there must not pass for one. */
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

/** Fourteen digits that pass the Luhn check; fourteen zeros don't count. */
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
