/*
 * Shows a date question as a calendar field. The field is bound to the question's form control,
 * and its update event writes the date to the same control. Leading texts, error state and
 * tracking details come from the asked question.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { TrackEventFocusDirective } from 'app/core/tracking/track-event.directives';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { AnswerControl } from './asked-question';

/** A day of the past. */
@Component({
  selector: 'ecl-date-answer',
  imports: [DesignSystemModule, ReactiveFormsModule, TrackEventFocusDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <lx-input-date
      calendar-type="date"
      locale="fr"
      right-icon="g15-appointment-red"
      eclTrackEventFocus="claims.declare.focus"
      [trackParams]="trackParams()"
      [formControl]="asked().control"
      [reactiveWebForms]="asked().errors"
      [label]="words().libelle"
      [leftSecondaryText]="mark()"
      [datePlaceholders]="placeholders"
      [maxDate]="today"
      [areDaysOfOtherMonthsSelectable]="true"
      [automaticScrollToCurrentYear]="true"
      [hideCalendarButtons]="true"
      [confirmButton]="'claims.declaration.confirm.button' | translate"
      [cancelButton]="'claims.declaration.cancel.button' | translate"
      (update)="asked().control.setValue($any($event.detail))"
    />
  `,
})
export class DateAnswerComponent extends AnswerControl {
  /**
   * Fixed French letters to match the field's locale, while the labels of the two buttons are
   * translated.
   */
  protected readonly placeholders = { day: 'jj', month: 'mm', year: 'aaaa' };
  /**
   * Latest day that the field is given, as text. It is read once, when the component is created.
   */
  protected readonly today = CalendarDate.today().toString();
}
