const DAY_MS = 86_400_000;

/** A month and a day alone belong to the current year. */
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
 * A day of the calendar, the same in every time zone. Days compare with `<` and `>`, and `+a === +b` tells the same day;
 * in a text, a day reads "DD/MM/YYYY".
 */
export class CalendarDate {
  private constructor(private readonly daysSince1970: number) {}

  /**
   * Reads "DDMMYYYY", "DD/MM/YYYY", "YYYY-MM-DD" and "MMDD"; nothing for another text or a day that doesn't exist.
   * A day that was sent as a number has lost its first zero, and one that was sent as a moment is its midnight, whatever the time zone.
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

  /** The day that it is on this device at the given moment. */
  static at(moment: Date): CalendarDate {
    return new CalendarDate(Date.UTC(moment.getFullYear(), moment.getMonth(), moment.getDate()) / DAY_MS);
  }

  static today(): CalendarDate {
    return CalendarDate.at(new Date());
  }

  /** A month too short for the day ends on its last one: 31 March less a month is 28 or 29 February. */
  plus({ years = 0, months = 0, days = 0 }): CalendarDate {
    const date = this.utc();
    const [year, month] = [date.getUTCFullYear() + years, date.getUTCMonth() + months];
    const lastOfMonth = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
    return new CalendarDate(Date.UTC(year, month, Math.min(date.getUTCDate(), lastOfMonth)) / DAY_MS + days);
  }

  /** Midnight of this day on the device, for the framework's date filter. */
  toDate(): Date {
    const date = this.utc();
    return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
  }

  /** Any text made of "dddd" (weekday), "DD", "MMMM" (name of the month), "MM" and "YYYY". */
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

/** A back end's day as customers read it: "DD/MM/YYYY", and "-" when there is none. */
export const shortDate = (text: string | number | null | undefined): string => CalendarDate.read(text)?.toString() ?? '-';

/** A yearly due date ("MMDD") as customers read it: "01 octobre"; "-" for what is no day. */
export function getCurrentYearDueDate(monthAndDay: string | number | null | undefined, language = 'fr'): string {
  const [, month = '', day] = /^(\d?\d)(\d\d)$/.exec(String(monthAndDay)) ?? [];
  // A leap year has every day.
  const date = CalendarDate.read(`2000-${month.padStart(2, '0')}-${day}`)?.toDate();
  return date?.toLocaleDateString(language, { day: '2-digit', month: 'long' }) ?? '-';
}
