const DAY_MS = 86_400_000;

/** Accepted forms of a date. One without a year is in the current year. */
const WRITTEN_FORMS = [
  /^(?<day>\d\d)(?<month>\d\d)(?<year>\d{4})$/,
  /^(?<day>\d\d)\/(?<month>\d\d)\/(?<year>\d{4})$/,
  /^(?<year>\d{4})-(?<month>\d\d)-(?<day>\d\d)(?:T00:00.*)?$/,
  /^(?<month>\d\d)(?<day>\d\d)$/,
];

const frenchName = (options: Intl.DateTimeFormatOptions) => new Intl.DateTimeFormat('fr-FR', { ...options, timeZone: 'UTC' });
const weekdayName = frenchName({ weekday: 'long' });
const monthName = frenchName({ month: 'long' });

/**
 * A date without a time, the same in every time zone. Dates can be compared with `<` and `>`, and for equality with `+a === +b`; in a text,
 * a date becomes "DD/MM/YYYY".
 */
export class CalendarDate {
  private constructor(private readonly daysSince1970: number) {}

  /**
   * Reads "DDMMYYYY", "DD/MM/YYYY", "YYYY-MM-DD" and "MMDD". Returns `undefined` for any other text or a date that doesn't exist.
   * A date that was sent as a number gets its leading zero back. One with a time must be at midnight; its time zone is ignored.
   */
  static read(written: string | number | null | undefined): CalendarDate | undefined {
    const text = String(written ?? '').replace(/^(\d{3}|\d{7})$/, '0$1');
    const parts = WRITTEN_FORMS.map((form) => form.exec(text)?.groups).find(Boolean);
    if (!parts) return undefined;
    const [year, month, day] = [parts['year'] ?? new Date().getFullYear(), parts['month'], parts['day']].map(Number);
    const date = new Date(Date.UTC(year, month - 1, day));
    const exists = date.getUTCFullYear() === year && date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
    return exists ? new CalendarDate(date.getTime() / DAY_MS) : undefined;
  }

  /** Returns the date on this device at the given moment. */
  static at(moment: Date): CalendarDate {
    return new CalendarDate(Date.UTC(moment.getFullYear(), moment.getMonth(), moment.getDate()) / DAY_MS);
  }

  static today(): CalendarDate {
    return CalendarDate.at(new Date());
  }

  /**
   * Returns the date after the given period. If a month is too short for the day, takes its last one: 31 March minus a month is 28 or 29
   * February.
   */
  plus({ years = 0, months = 0, days = 0 }): CalendarDate {
    const date = this.utc();
    const [year, month] = [date.getUTCFullYear() + years, date.getUTCMonth() + months];
    const lastOfMonth = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
    return new CalendarDate(Date.UTC(year, month, Math.min(date.getUTCDate(), lastOfMonth)) / DAY_MS + days);
  }

  /** Returns midnight of this date on the device, for Angular's date pipe. */
  toDate(): Date {
    const date = this.utc();
    return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
  }

  /** Formats the date by a text that may contain "dddd" (weekday), "DD", "MMMM" (name of the month), "MM" and "YYYY". */
  format(form: string): string {
    const date = this.utc();
    const [year, month, day] = date.toISOString().slice(0, 10).split('-');
    const written: Record<string, () => string> = {
      dddd: () => weekdayName.format(date),
      DD: () => day,
      MMMM: () => monthName.format(date),
      MM: () => month,
      YYYY: () => year,
    };
    return form.replace(/dddd|DD|MMMM|MM|YYYY/g, (part) => written[part]());
  }

  toString(): string {
    return this.format('DD/MM/YYYY');
  }

  [Symbol.toPrimitive](wanted: string): string | number {
    return wanted === 'number' ? this.daysSince1970 : this.toString();
  }

  private utc(): Date {
    return new Date(this.daysSince1970 * DAY_MS);
  }
}

/** Formats a back end's date as "DD/MM/YYYY", or as "-" if there is none. */
export const shortDate = (text: string | number | null | undefined): string => CalendarDate.read(text)?.toString() ?? '-';

/** Formats a yearly due date ("MMDD") as "01 octobre", or as "-" if it isn't a date. */
export function getCurrentYearDueDate(monthAndDay: string | number | null | undefined, language = 'fr'): string {
  const [, month = '', day] = /^(\d?\d)(\d\d)$/.exec(String(monthAndDay)) ?? [];
  // 2000 is a leap year, so 29 February exists, too.
  const date = CalendarDate.read(`2000-${month.padStart(2, '0')}-${day}`)?.toDate();
  return date?.toLocaleDateString(language, { day: '2-digit', month: 'long' }) ?? '-';
}
