import { dayOf } from '../../shared/dates';

export type BoxKind = 'day' | 'month' | 'year' | 'hour' | 'minute';

/** For each kind of two digits: the least digit that can only stand alone, the highest number, and what stands for a higher one and for 0. */
const RULES = {
  day: { alone: 4, highest: 31, above: '31', zero: '01' },
  month: { alone: 2, highest: 12, above: '12', zero: '01' },
  hour: { alone: 3, highest: 23, above: '00', zero: '00' },
  minute: { alone: 10, highest: 59, above: '59', zero: '00' },
};

/** The text of a box, brought within its limits while it is typed and once more when it `isLeft`. */
export function correctBox(kind: BoxKind, typed: string, isLeft: boolean, [firstYear, lastYear]: number[]): string {
  const digits = typed.replace(/\D/g, '');
  if (!digits) return '';
  if (kind === 'year') {
    return isLeft || digits.length === 4 ? String(Math.min(lastYear, Math.max(firstYear, Number(digits)))) : digits;
  }
  const { alone, highest, above, zero } = RULES[kind];
  const text = digits.length === 1 && (isLeft || Number(digits) >= alone) ? `0${digits}` : digits;
  if (text === '00') return zero;
  return Number(text) > highest ? above : text;
}

/** The date's day, no later than the last one of its month. A 29 February waits for its year. */
export function correctDay([day, month, year]: string[]): string {
  if (month.length < 2) return day;
  const last = dayOf(year.length === 4 ? Number(year) : 2000, Number(month) + 1, 0).getDate();
  return Number(day) > last ? String(last) : day;
}

/** A date as it is written by hand, from "12052023" or "2023-05-12"; any other text as it is. */
export const writtenOut = (text: string): string =>
  text
    .trim()
    .replace(/^(\d\d)(\d\d)(\d{4})$/, '$1/$2/$3')
    .replace(/^(\d{4})-(\d\d)-(\d\d).*/, '$3/$2/$1');
