// A day is a `Date` at the start of that day, in the device's time zone. Days are counted by the calendar, never in hours, as some days
// have 23 or 25 hours.

const two = (number: number) => String(number).padStart(2, '0');

/** Returns a day; the months count from 1. A day or month past the end runs on into the next month or year. */
export function dayOf(year: number, month: number, day: number): Date {
  const date = new Date(2000, 0, 1);
  date.setFullYear(year, month - 1, day);
  return date;
}

export const today = (): Date => addDays(new Date(), 0);

export const addDays = (day: Date, days: number): Date => dayOf(day.getFullYear(), day.getMonth() + 1, day.getDate() + days);

/** Returns the same day of another month, or the last day of a month that is too short. */
export function addMonths(day: Date, months: number): Date {
  const month = day.getMonth() + 1 + months;
  return dayOf(day.getFullYear(), month, Math.min(day.getDate(), dayOf(day.getFullYear(), month + 1, 0).getDate()));
}

export const isSameDay = (one: Date | undefined, other: Date | undefined): boolean => !!one && !!other && +one === +other;

export const isSameMonth = (one: Date, other: Date): boolean =>
  one.getMonth() === other.getMonth() && one.getFullYear() === other.getFullYear();

/** Formats a day as "DD/MM/YYYY". */
export const dayText = (day: Date): string =>
  [two(day.getDate()), two(day.getMonth() + 1), String(day.getFullYear()).padStart(4, '0')].join('/');

/**
 * Reads "DD/MM/YYYY", also with other separators or without leading zeros. A missing month or year is the current one. Returns `undefined`
 * for a date that doesn't exist, and for a year before 1000, which is only half typed.
 */
export function readDay(text: string | null | undefined): Date | undefined {
  const parts = text?.match(/\d+/g)?.map(Number);
  if (!parts) return undefined;
  const now = new Date();
  const [day, month = now.getMonth() + 1, year = now.getFullYear()] = parts;
  const date = dayOf(year, month, day);
  return date.getDate() === day && date.getMonth() === month - 1 && year > 999 ? date : undefined;
}

/** Reads "DD/MM/YYYY" by the positions of the digits, whatever the separators. */
export function dayAt(text: string | null | undefined): Date | undefined {
  const [day, month, year] = [text?.slice(0, 2), text?.slice(3, 5), text?.slice(6, 10)].map(Number);
  return day && month && year ? dayOf(year, month, day) : undefined;
}

/**
 * Returns the days for a month's calendar, from the start of the week in which the month begins. `countOf` returns how many days to show;
 * by default, there are 42. It gets the number of days from the start of that week to the end of the month.
 */
export function monthGrid(month: Date, isMondayFirst: boolean, countOf: (filled: number) => number = () => 42): Date[] {
  const [year, number] = [month.getFullYear(), month.getMonth() + 1];
  const leading = (dayOf(year, number, 1).getDay() + (isMondayFirst ? 6 : 0)) % 7;
  const count = countOf(leading + dayOf(year, number + 1, 0).getDate());
  return Array.from({ length: count }, (_, at) => dayOf(year, number, at - leading + 1));
}

/**
 * Returns the days that a month's calendar shows: six weeks, or seven if the weeks start on Monday and the fifth has only one day of the
 * month.
 */
export const sixWeeks = (month: Date, isMondayFirst: boolean): Date[] =>
  monthGrid(month, isMondayFirst, (filled) => (filled === 29 && isMondayFirst ? 49 : 42));

/** Returns the seven days of the week to which a day belongs. */
export function weekOf(day: Date, isMondayFirst: boolean): Date[] {
  const start = addDays(day, -((day.getDay() + (isMondayFirst ? 6 : 0)) % 7));
  return Array.from({ length: 7 }, (_, at) => addDays(start, at));
}

/** Returns a language for `Intl`, or `undefined` (the browser's language) if it is missing or invalid, such as "fr_FR". */
export function languageOf(locale: string | null | undefined): string | undefined {
  try {
    return Intl.getCanonicalLocales(locale || undefined)[0];
  } catch {
    return undefined;
  }
}

/** Returns a function that formats dates in a language. */
export const dayFormat = (locale: string | null | undefined, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(languageOf(locale), options).format;

/** Returns the names of the weekdays in a language. */
export const weekDays = (locale: string, isMondayFirst: boolean): string[] =>
  Array.from({ length: 7 }, (_, at) => dayFormat(locale, { weekday: 'long' })(dayOf(2023, 1, at + (isMondayFirst ? 2 : 1))));

/** The half hours of a day: "00:00" to "23:30". */
export const HALF_HOURS = Array.from({ length: 48 }, (_, at) => `${two(Math.floor(at / 2))}:${at % 2 ? '30' : '00'}`);

/** Converts "HH:mm", also with fewer digits, to minutes since midnight. Returns `NaN` for a text that isn't a time. */
export function minutesOf(time: string | null | undefined): number {
  const [, hour, minute = 0] = time?.match(/^(\d{1,2})(?:\D+(\d{1,2}))?/) ?? [];
  return Number(hour) < 24 && Number(minute) < 60 ? Number(hour) * 60 + Number(minute) : NaN;
}

/** Returns the time on the device's clock, in minutes since midnight. */
export const minutesNow = (): number => new Date().getHours() * 60 + new Date().getMinutes();

/** Returns the half hour to which a time belongs, such as "10:30". The time is in minutes since midnight. */
export const halfHourOf = (minutes: number): string | undefined => HALF_HOURS[Math.floor(minutes / 30)];

/** Formats minutes since midnight as "HH:mm". */
export const timeText = (minutes: number): string => `${two(Math.floor(minutes / 60))}:${two(minutes % 60)}`;
