export type BoxKind = 'day' | 'month' | 'year' | 'hour' | 'minute';

/** From this digit on, a day, month or hour has only one digit: no two-digit day begins with 4, for example. */
const ALONE: Partial<Record<BoxKind, number>> = { day: 4, month: 2, hour: 3 };

/**
 * Returns the digits in a box. A single digit gets a leading zero when the box loses the focus. In a day, month or hour, it gets the zero
 * at once if no second digit can follow. A year gets none. Values that don't exist, such as month 13, stay as they are.
 */
export function correctBox(kind: BoxKind, typed: string, isLeft: boolean): string {
  const digits = typed.replace(/\D/g, '');
  const isAlone = digits.length === 1 && kind !== 'year' && (isLeft || Number(digits) >= (ALONE[kind] ?? 10));
  return isAlone ? `0${digits}` : digits;
}

/** Converts "12052023" or "2023-05-12" to "12/05/2023". Of any other text, removes only the white space at its ends. */
export const writtenOut = (text: string): string =>
  text
    .trim()
    .replace(/^(\d\d)(\d\d)(\d{4})$/, '$1/$2/$3')
    .replace(/^(\d{4})-(\d\d)-(\d\d).*/, '$3/$2/$1');
