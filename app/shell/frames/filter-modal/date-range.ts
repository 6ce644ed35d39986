import { FormControl, FormGroup, Validators } from '@angular/forms';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { dateNotAfterMaxDateValidator, existingDateValidator, minDateValidator } from 'app/core/formats/date-utils';

/** Translation keys. Without `required`, a date may be left open. */
export interface DateRangeMessages {
  required?: string;
  pattern: string;
  /** A day before the first or after the last one that can be asked for. */
  outOfRange: string;
}

export interface DateRangeLimits {
  min?: CalendarDate | Date;
  max?: CalendarDate | Date;
  begin?: CalendarDate | Date | null;
  end?: CalendarDate | Date | null;
  messages: DateRangeMessages;
}

const dayOf = (date: CalendarDate | Date | null | undefined): CalendarDate | undefined =>
  date instanceof Date ? CalendarDate.at(date) : (date ?? undefined);

/** Two dates of a filter, as "DD/MM/YYYY", with their checks: a part of the modal's form, which `ecl-date-range` shows. */
export class DateRange extends FormGroup<{ beginDate: FormControl<string>; endDate: FormControl<string> }> {
  readonly min: string;
  readonly max: string;

  constructor(private readonly limits: DateRangeLimits) {
    const { begin, end, max, messages, min } = limits;
    const validators = [
      ...(messages.required ? [Validators.required] : []),
      existingDateValidator,
      minDateValidator(dayOf(min)),
      dateNotAfterMaxDateValidator(dayOf(max)),
    ];
    const control = (date: CalendarDate | Date | null | undefined) =>
      new FormControl(dayOf(date)?.toString() ?? '', { nonNullable: true, validators });
    super({ beginDate: control(begin), endDate: control(end) });
    this.min = dayOf(min)?.toString() ?? '';
    this.max = dayOf(max)?.toString() ?? '';
  }

  /** Translation key of what is wrong with either date. */
  get message(): string | undefined {
    const has = (error: string) => Object.values(this.controls).some((control) => control.hasError(error));
    const { outOfRange, pattern, required } = this.limits.messages;
    if (has('required')) return required;
    if (has('pattern')) return pattern;
    return has('dateLessThanMinDate') || has('dateGreaterThanMaxDate') ? outOfRange : undefined;
  }

  /** Both days, none for one that is left open. */
  get days(): { begin?: CalendarDate; end?: CalendarDate } {
    const { beginDate, endDate } = this.getRawValue();
    return { begin: CalendarDate.read(beginDate), end: CalendarDate.read(endDate) };
  }
}

/** `range = dateRange({ min, max, begin, end, messages })` */
export const dateRange = (limits: DateRangeLimits): DateRange => new DateRange(limits);
