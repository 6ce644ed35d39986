import type { ValidatorFn } from '@angular/forms';
import { CalendarDate } from './calendar-date';

type Unit = 'day' | 'days' | 'month' | 'months' | 'year' | 'years';

/** Days of the week as French calendars count them. */
export const WeekDay = { MONDAY: '0', TUESDAY: '1', WEDNESDAY: '2', THURSDAY: '3', FRIDAY: '4', SATURDAY: '5', SUNDAY: '6' } as const;

/** The day that a text tells in the given format ("DDMMYYYY"), at midnight UTC; an invalid date for another text. */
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

/** Whether the date lies after the moment that was so many units ago, or after its day. */
export function isMoreRecentThan(date: Date, amount: number, unit: Unit, granularity?: 'day'): boolean {
  const limitDay = CalendarDate.today().plus({ [unit.replace(/s?$/, 's')]: -amount });
  const day = CalendarDate.at(date);
  if (granularity === 'day' || +day !== +limitDay) return day > limitDay;
  const timeOf = (moment: Date) => +moment - +CalendarDate.at(moment).toDate();
  return timeOf(date) > timeOf(new Date());
}

/** A year that is still being typed is none. */
const WRITTEN_DATE = /^\d\d\/\d\d\/[12]\d{3}$/;

/** Whether a text is a complete "DD/MM/YYYY" date and its day exists. A date's field keeps what was typed: each form has this check. */
export const isExistingDate = (text: string): boolean => WRITTEN_DATE.test(text) && !!CalendarDate.read(text);

export const existingDateValidator: ValidatorFn = ({ value }) => (!value || isExistingDate(String(value)) ? null : { pattern: true });

const dayValidator =
  (isRefused: (day: CalendarDate, limit: CalendarDate) => boolean, limit: CalendarDate | Date | undefined, errorKey: string): ValidatorFn =>
  ({ value }) => {
    const day = CalendarDate.read(value as string);
    const limitDay = limit instanceof Date ? CalendarDate.at(limit) : limit;
    return day && limitDay && isRefused(day, limitDay) ? { [errorKey]: true } : null;
  };

/** Refuses a "DD/MM/YYYY" date earlier than the given day; whether the text is a date at all is another rule's matter. */
export const minDateValidator = (minDate: CalendarDate | Date | undefined, errorKey = 'dateLessThanMinDate'): ValidatorFn =>
  dayValidator((day, min) => day < min, minDate, errorKey);

/** Its twin: refuses a later date. */
export const dateNotAfterMaxDateValidator = (maxDate: CalendarDate | Date | undefined, errorKey = 'dateGreaterThanMaxDate'): ValidatorFn =>
  dayValidator((day, max) => day > max, maxDate, errorKey);

/** Refuses a date after the day on which it is checked: an app may stay open for days. */
export const notInFutureValidator =
  (errorKey?: string): ValidatorFn =>
  (control) =>
    dateNotAfterMaxDateValidator(CalendarDate.today(), errorKey)(control);
