export type BoxKind = 'day' | 'month' | 'year' | 'hour' | 'minute';

/** The least digit that can only stand alone, for the numbers of two digits. */
const ALONE: Partial<Record<BoxKind, number>> = { day: 4, month: 2, hour: 3 };

/** The digits of a box. One that can only stand alone, or was left alone, gets its zero; no number is put in the place of another. */
export function correctBox(kind: BoxKind, typed: string, isLeft: boolean): string {
  const digits = typed.replace(/\D/g, '');
  const isAlone = digits.length === 1 && kind !== 'year' && (isLeft || Number(digits) >= (ALONE[kind] ?? 10));
  return isAlone ? `0${digits}` : digits;
}

/** A date as it is written by hand, from "12052023" or "2023-05-12"; any other text as it is. */
export const writtenOut = (text: string): string =>
  text
    .trim()
    .replace(/^(\d\d)(\d\d)(\d{4})$/, '$1/$2/$3')
    .replace(/^(\d{4})-(\d\d)-(\d\d).*/, '$3/$2/$1');
