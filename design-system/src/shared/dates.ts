// A day is a date at its first moment on the device. Days are counted by the calendar, never in hours: some days have 23 or 25 of them.

const two = (number: number) => String(number).padStart(2, '0');

/** The months count from 1. A day or month past the end runs on into the following month or year. */
export function dayOf(year: number, month: number, day: number): Date {
  const date = new Date(2000, 0, 1);
  date.setFullYear(year, month - 1, day);
  return date;
}

export const today = (): Date => addDays(new Date(), 0);

export const addDays = (day: Date, days: number): Date => dayOf(day.getFullYear(), day.getMonth() + 1, day.getDate() + days);

/** The same day of another month, or the last one of a month that is too short. */
export function addMonths(day: Date, months: number): Date {
  const month = day.getMonth() + 1 + months;
  return dayOf(day.getFullYear(), month, Math.min(day.getDate(), dayOf(day.getFullYear(), month + 1, 0).getDate()));
}

export const isSameDay = (one: Date | undefined, other: Date | undefined): boolean => !!one && !!other && +one === +other;

export const isSameMonth = (one: Date, other: Date): boolean =>
  one.getMonth() === other.getMonth() && one.getFullYear() === other.getFullYear();

/** "DD/MM/YYYY" */
export const dayText = (day: Date): string =>
  [two(day.getDate()), two(day.getMonth() + 1), String(day.getFullYear()).padStart(4, '0')].join('/');

/** Reads "DD/MM/YYYY", also with fewer digits or other signs between them; what is missing at its end is that of today. */
export function readDay(text: string | null | undefined): Date | undefined {
  const parts = text?.match(/\d+/g)?.map(Number);
  if (!parts) return undefined;
  const now = new Date();
  const [day, month = now.getMonth() + 1, year = now.getFullYear()] = parts;
  const date = dayOf(year, month, day);
  return date.getDate() === day && date.getMonth() === month - 1 && year > 999 ? date : undefined;
}

/** Reads "DD/MM/YYYY" by the places of its digits. */
export function dayAt(text: string | null | undefined): Date | undefined {
  const [day, month, year] = [text?.slice(0, 2), text?.slice(3, 5), text?.slice(6, 10)].map(Number);
  return day && month && year ? dayOf(year, month, day) : undefined;
}

/** The days that a month's calendar shows in whole weeks. `countOf` tells how many, given those up to the end of the month. */
export function monthGrid(month: Date, isMondayFirst: boolean, countOf: (filled: number) => number = () => 42): Date[] {
  const [year, number] = [month.getFullYear(), month.getMonth() + 1];
  const leading = (dayOf(year, number, 1).getDay() + (isMondayFirst ? 6 : 0)) % 7;
  const count = countOf(leading + dayOf(year, number + 1, 0).getDate());
  return Array.from({ length: count }, (_, at) => dayOf(year, number, at - leading + 1));
}

/** The same for the big calendars: six weeks, or seven for a short month that fills five of them from a Monday on. */
export const sixWeeks = (month: Date, isMondayFirst: boolean): Date[] =>
  monthGrid(month, isMondayFirst, (filled) => (filled === 29 && isMondayFirst ? 49 : 42));

/** The days of the week that a day lies in. */
export function weekOf(day: Date, isMondayFirst: boolean): Date[] {
  const start = addDays(day, -((day.getDay() + (isMondayFirst ? 6 : 0)) % 7));
  return Array.from({ length: 7 }, (_, at) => addDays(start, at));
}

/** The language that a page names; the browser's own when that is none, such as "fr_FR". */
export function languageOf(locale: string | null | undefined): string | undefined {
  try {
    return Intl.getCanonicalLocales(locale || undefined)[0];
  } catch {
    return undefined;
  }
}

/** Writes days in a language. */
export const dayFormat = (locale: string | null | undefined, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(languageOf(locale), options).format;

/** The names of the week's days in a language. */
export const weekDays = (locale: string, isMondayFirst: boolean): string[] =>
  Array.from({ length: 7 }, (_, at) => dayFormat(locale, { weekday: 'long' })(dayOf(2023, 1, at + (isMondayFirst ? 2 : 1))));

/** The half hours of a day: "00:00" to "23:30". */
export const HALF_HOURS = Array.from({ length: 48 }, (_, at) => `${two(Math.floor(at / 2))}:${at % 2 ? '30' : '00'}`);

/** The minutes of the day at "HH:mm", also with fewer digits; a text that is no time gives none (`NaN`). */
export function minutesOf(time: string | null | undefined): number {
  const [, hour, minute = 0] = time?.match(/^(\d{1,2})(?:\D+(\d{1,2}))?/) ?? [];
  return Number(hour) < 24 && Number(minute) < 60 ? Number(hour) * 60 + Number(minute) : NaN;
}

/** The minutes of the day on the device's clock. */
export const minutesNow = (): number => new Date().getHours() * 60 + new Date().getMinutes();

/** The half hour that these minutes of the day lie in. */
export const halfHourOf = (minutes: number): string | undefined => HALF_HOURS[Math.floor(minutes / 30)];

/** "HH:mm" */
export const timeText = (minutes: number): string => `${two(Math.floor(minutes / 60))}:${two(minutes % 60)}`;
