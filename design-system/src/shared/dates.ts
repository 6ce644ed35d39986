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

/** The half hours of a day: "00:00" to "23:30". */
export const HALF_HOURS = Array.from({ length: 48 }, (_, at) => `${two(Math.floor(at / 2))}:${at % 2 ? '30' : '00'}`);

/** Reads the hour and the minute of "HH:mm" by the places of their digits. */
const partsAt = (time: string | null | undefined) => [parseInt(time?.slice(0, 2) ?? ''), parseInt(time?.slice(3, 5) ?? '') || 0];

/** The minutes of the day at "HH:mm". */
export function minutesAt(time: string): number {
  const [hour, minute] = partsAt(time);
  return hour * 60 + minute;
}

/** The half hour that "HH:mm" lies in; none outside the day. */
export function halfHourAt(time: string | null | undefined): string | undefined {
  const [hour, minute] = partsAt(time);
  return HALF_HOURS[hour * 2 + (minute < 30 ? 0 : 1)];
}

export const timeText = (hour: number, minute: number): string => `${two(hour)}:${two(minute)}`;

/** The device's time: "HH:mm". */
export function timeNow(): string {
  const now = new Date();
  return timeText(now.getHours(), now.getMinutes());
}
