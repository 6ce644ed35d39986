import type { ValidatorFn } from '@angular/forms';
import { CalendarDate } from './calendar-date';

type Unit = 'day' | 'days' | 'month' | 'months' | 'year' | 'years';

/** Days of the week, beginning with Monday. */
export const WeekDay = { MONDAY: '0', TUESDAY: '1', WEDNESDAY: '2', THURSDAY: '3', FRIDAY: '4', SATURDAY: '5', SUNDAY: '6' } as const;

/**
 * Reads a text in a format such as "DDMMYYYY" as a date at midnight UTC. Returns an invalid date for a text that doesn't fit the format.
 */
export function parseDate(text: string, format: string): Date {
  const part = (name: string) => text.slice(format.indexOf(name), format.indexOf(name) + name.length);
  return new Date(['YYYY', 'MM', 'DD'].map(part).join('-'));
}

export function parseAndFormatDate(text: string, inputFormat: string, outputFormat: string): string {
  const date = parseDate(text, inputFormat);
  return isNaN(+date) ? String(date) : CalendarDate.read(date.toISOString().slice(0, 10))!.format(outputFormat);
}

export function isWeekend({ date, isSaturdayIncluded = true }: { date: Date; isSaturdayIncluded?: boolean }): boolean {
  const day = String((date.getDay() + 6) % 7);
  return day === WeekDay.SUNDAY || (isSaturdayIncluded && day === WeekDay.SATURDAY);
}

/** Returns whether less than `amount` units have passed since the date. With the granularity "day", the time of day doesn't count. */
export function isMoreRecentThan(date: Date, amount: number, unit: Unit, granularity?: 'day'): boolean {
  const limitDay = CalendarDate.today().plus({ [unit.replace(/s?$/, 's')]: -amount });
  const day = CalendarDate.at(date);
  if (granularity === 'day' || +day !== +limitDay) return day > limitDay;
  const timeOf = (moment: Date) => +moment - +CalendarDate.at(moment).toDate();
  return timeOf(date) > timeOf(new Date());
}

/** The year must begin with 1 or 2: one that is still being typed, such as 0202, isn't accepted. */
const WRITTEN_DATE = /^\d\d\/\d\d\/[12]\d{3}$/;

/** Whether a text is a complete "DD/MM/YYYY" date that exists. A date field keeps whatever is typed, so each form needs this check. */
export const isExistingDate = (text: string): boolean => WRITTEN_DATE.test(text) && !!CalendarDate.read(text);

export const existingDateValidator: ValidatorFn = ({ value }) => (!value || isExistingDate(String(value)) ? null : { pattern: true });

const dayValidator =
  (isRefused: (day: CalendarDate, limit: CalendarDate) => boolean, limit: CalendarDate | Date | undefined, errorKey: string): ValidatorFn =>
  ({ value }) => {
    const day = CalendarDate.read(value as string);
    const limitDay = limit instanceof Date ? CalendarDate.at(limit) : limit;
    return day && limitDay && isRefused(day, limitDay) ? { [errorKey]: true } : null;
  };

/** Refuses a "DD/MM/YYYY" date before the given one. Another validator checks whether the text is a date. */
export const minDateValidator = (minDate: CalendarDate | Date | undefined, errorKey = 'dateLessThanMinDate'): ValidatorFn =>
  dayValidator((day, min) => day < min, minDate, errorKey);

/** Refuses a "DD/MM/YYYY" date after the given one. Another validator checks whether the text is a date. */
export const dateNotAfterMaxDateValidator = (maxDate: CalendarDate | Date | undefined, errorKey = 'dateGreaterThanMaxDate'): ValidatorFn =>
  dayValidator((day, max) => day > max, maxDate, errorKey);

/** Refuses a date in the future. Determines the current date at each check, as the app may stay open for days. */
export const notInFutureValidator =
  (errorKey?: string): ValidatorFn =>
  (control) =>
    dateNotAfterMaxDateValidator(CalendarDate.today(), errorKey)(control);
