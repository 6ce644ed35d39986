import { addDays, dayFormat, dayOf, isSameDay, readDay, today } from './dates';

const two = (number: number) => String(number).padStart(2, '0');

const name = (options: Intl.DateTimeFormatOptions) => (date: Date, locale?: string) => dayFormat(locale || 'en', options)(date);

const TOKENS: Record<string, (date: Date, locale?: string) => string | number> = {
  YYYY: (date) => String(date.getFullYear()).padStart(4, '0'),
  YY: (date) => two(date.getFullYear() % 100),
  Y: (date) => date.getFullYear(),
  MMMM: name({ month: 'long' }),
  MMM: name({ month: 'short' }),
  MM: (date) => two(date.getMonth() + 1),
  M: (date) => date.getMonth() + 1,
  DD: (date) => two(date.getDate()),
  D: (date) => date.getDate(),
  dddd: name({ weekday: 'long' }),
  ddd: name({ weekday: 'short' }),
  dd: (date, locale) => name({ weekday: 'short' })(date, locale).slice(0, 2),
  HH: (date) => two(date.getHours()),
  H: (date) => date.getHours(),
  hh: (date) => two(date.getHours() % 12 || 12),
  h: (date) => date.getHours() % 12 || 12,
  mm: (date) => two(date.getMinutes()),
  ss: (date) => two(date.getSeconds()),
};

/** Formats a date by a pattern such as "DD/MM/YYYY" or "dd MMM HH:mm". */
export const writeDate = (date: Date, pattern: string, locale?: string): string =>
  pattern.replace(/YYYY|YY?|M{1,4}|DD?|d{2,4}|HH?|hh?|mm|ss/g, (token) => String(TOKENS[token](date, locale)));

/**
 * Reads a date by a pattern such as "MM/YYYY". If the pattern has no day or month, the first one is used. Returns `undefined` for a text
 * that doesn't fit the pattern, such as one with a word before a number.
 */
export function readDateBy(text: string, pattern: string): Date | undefined {
  const tokens = pattern.match(/YYYY|YY|MM?|DD?/g) ?? [];
  const signs = '[^\\p{L}\\d]*';
  const parts = tokens.map((token) => signs + (token === 'YYYY' ? '(\\d{4})' : '(\\d{1,2})'));
  const numbers = text.match(new RegExp('^' + parts.join(''), 'u'));
  if (!tokens.length || !numbers) return undefined;
  const partOf = (letter: string) => {
    const at = tokens.findIndex((token) => token.startsWith(letter));
    return at < 0 ? 1 : Number(numbers[at + 1]);
  };
  const year = partOf('Y');
  return dayOf(year < 100 ? 2000 + year : year, partOf('M'), partOf('D'));
}

/**
 * Formats that every browser reads the same way: "2026-12-24T10:00", "2026/12/24", "December 24, 2026" and "Thu, 24 Dec 2026 10:00:00 GMT".
 */
const READ_BY_BROWSERS =
  /^(\d{4}-\d{2}-\d{2}[T ]\d.*|\d{4}\/\d{1,2}\/\d{1,2}|(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]* \d{1,2}, \d{4}|[a-z]{3}, \d{1,2} [a-z]{3} \d{4}\b.*)$/i;

/**
 * Reads a date as back ends send it: milliseconds, "YYYY-MM-DD", "DD/MM/YYYY" or a text that every browser can read. Returns `undefined`
 * for others.
 */
export function readMoment(value: unknown): Date | undefined {
  if (value instanceof Date || typeof value === 'number') return valid(new Date(value));
  if (typeof value !== 'string') return undefined;
  const text = value.trim();
  if (/^\d{4}-\d{1,2}(-\d{1,2})?$/.test(text)) return readDateBy(text, 'YYYY-MM-DD'.slice(0, text.split('-').length * 3 + 1));
  if (READ_BY_BROWSERS.test(text)) return valid(new Date(text));
  return /^\d{1,2}\D\d{1,2}\D\d{4}$/.test(text) ? readDay(text) : undefined;
}

const valid = (date: Date) => (Number.isNaN(+date) ? undefined : date);

/** Returns whether a date is today or yesterday by the calendar, or `undefined` for any other day. */
export function relativeDay(moment: Date): 'today' | 'yesterday' | undefined {
  const day = addDays(moment, 0);
  return isSameDay(day, today()) ? 'today' : isSameDay(day, addDays(today(), -1)) ? 'yesterday' : undefined;
}

export interface DayWords {
  today: string;
  yesterday: string;
}

/** Returns the word for today or yesterday, or the date in the pattern's format. A text that isn't a date is returned as it is. */
export function dayText(date: string | undefined, words: DayWords | undefined, pattern: string, locale?: string): string {
  const moment = readMoment(date);
  if (!moment) return date ?? '';
  const day = relativeDay(moment);
  return (day && words?.[day]) || writeDate(moment, pattern, locale);
}
