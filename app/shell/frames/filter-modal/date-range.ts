import { FormControl, FormGroup, Validators } from '@angular/forms';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { dateNotAfterMaxDateValidator, existingDateValidator, minDateValidator } from 'app/core/formats/date-utils';

/** Translation keys. Without `required`, a date may be empty. */
export interface DateRangeMessages {
  required?: string;
  pattern: string;
  /** For a date before the first or after the last allowed one. */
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

/** The two dates of a filter, as "DD/MM/YYYY", with their validation. They are part of the modal's form; `ecl-date-range` shows them. */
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

  /** Translation key of the first error in either date. */
  get message(): string | undefined {
    const has = (error: string) => Object.values(this.controls).some((control) => control.hasError(error));
    const { outOfRange, pattern, required } = this.limits.messages;
    if (has('required')) return required;
    if (has('pattern')) return pattern;
    return has('dateLessThanMinDate') || has('dateGreaterThanMaxDate') ? outOfRange : undefined;
  }

  /** Both dates. An empty or invalid one is `undefined`. */
  get days(): { begin?: CalendarDate; end?: CalendarDate } {
    const { beginDate, endDate } = this.getRawValue();
    return { begin: CalendarDate.read(beginDate), end: CalendarDate.read(endDate) };
  }
}

/** Creates the form group: `range = dateRange({ min, max, begin, end, messages })`. */
export const dateRange = (limits: DateRangeLimits): DateRange => new DateRange(limits);
