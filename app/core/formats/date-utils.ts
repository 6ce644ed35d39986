import type { ValidatorFn } from '@angular/forms';
import dayjs, { Dayjs, ManipulateType, OpUnitType } from 'dayjs';
import 'dayjs/locale/fr';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';
import weekday from 'dayjs/plugin/weekday';
import { CalendarDate } from './calendar-date';

dayjs.extend(utc);
dayjs.extend(customParseFormat);
dayjs.extend(weekday);
dayjs.locale('fr');

/** Days of the week as French calendars count them. */
export const WeekDay = { MONDAY: '0', TUESDAY: '1', WEDNESDAY: '2', THURSDAY: '3', FRIDAY: '4', SATURDAY: '5', SUNDAY: '6' } as const;

/** The text read in the given format ("DDMMYYYY") as a UTC time. */
export const parseDate = (text: string, format: string): Dayjs => dayjs.utc(text, format);

export const parseAndFormatDate = (text: string, inputFormat: string, outputFormat: string): string =>
  parseDate(text, inputFormat).format(outputFormat);

export function isWeekend({ date, isSaturdayIncluded = true }: { date: Dayjs | Date; isSaturdayIncluded?: boolean }): boolean {
  const day = String(dayjs(date).weekday());
  return day === WeekDay.SUNDAY || (isSaturdayIncluded && day === WeekDay.SATURDAY);
}

/** Whether the date lies after the moment that was so many units ago; compared by day, month and so on when asked. */
export const isMoreRecentThan = (date: Dayjs | Date, amount: number, unit: ManipulateType, granularity?: OpUnitType): boolean =>
  dayjs(date).isAfter(dayjs().subtract(amount, unit), granularity);

/** Nobody means a year of another century. */
const WRITTEN_DATE = /^\d\d\/\d\d\/(19|20)\d\d$/;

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
