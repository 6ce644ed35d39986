/*
 * Connects a calendar field with the form group of a filter. The group's dates are copied into the
 * field once at the start; from then on, values flow the other way, as both events of the field
 * write its two dates to the group. The group validates them, and its message appears under the
 * field.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { INPUT_DATE_PLACEHOLDER } from 'app/core/area-constants';
import type { DateRange } from './date-range';

/** Asks for the two dates of a filter, which can be typed or chosen from a calendar, and shows one error message for both. */
@Component({
  selector: 'ecl-date-range',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    :host {
      display: block;
    }

    p {
      color: var(--color-accent-alert-error);

      &:not(:empty) {
        margin-top: 0.8rem;
      }
    }
  `,
  template: `
    <lx-input-date
      calendar-type="date"
      locale="fr"
      right-icon="g15-appointment-red"
      [isRangeDate]="true"
      [startLabel]="'app.datepicker.beginDate' | translate"
      [endLabel]="'app.datepicker.endDate' | translate"
      [confirmButton]="'app.datepicker.confirm' | translate"
      [cancelButton]="'app.datepicker.cancel' | translate"
      [datePlaceholders]="placeholders"
      [isMondayFirst]="true"
      [areDaysOfOtherMonthsSelectable]="true"
      [automaticScrollToCurrentYear]="true"
      [hideCalendarButtons]="true"
      [minDate]="range().min"
      [maxDate]="range().max"
      [inputValue]="begin"
      [secondDateValue]="end"
      (lxChange)="take($any($event).detail)"
      (update)="take($any($event).detail)"
    />
    <p aria-live="polite">{{ range().message ?? '' | translate }}</p>
  `,
})
export class DateRangeComponent implements OnInit {
  /**
   * Owned by the parent. If another group is passed later, the limits and the message follow it,
   * but the dates in the field don't.
   */
  readonly range = input.required<DateRange>();

  protected readonly placeholders = INPUT_DATE_PLACEHOLDER;
  /** Only the initial values, as the field itself holds what is typed. */
  protected begin = '';
  protected end = '';

  /**
   * A required input can't be read in the constructor yet, so the initial dates are taken here,
   * before the template is first drawn.
   */
  ngOnInit(): void {
    const { beginDate, endDate } = this.range().getRawValue();
    this.begin = beginDate;
    this.end = endDate;
  }

  /**
   * `setValue` throws if a key is missing, so both are given each time. If only the start
   * "05/03/2022" is known, the end becomes "", which is an error only if the group has a
   * `required` message.
   */
  protected take({ start, end }: { start?: string | null; end?: string | null }): void {
    this.range().setValue({ beginDate: start ?? '', endDate: end ?? '' });
  }
}
