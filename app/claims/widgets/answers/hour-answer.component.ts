import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { TrackEventFocusDirective } from 'app/core/tracking/track-event.directives';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { AnswerControl } from './asked-question';

/** A time of the day. */
@Component({
  selector: 'ecl-hour-answer',
  imports: [DesignSystemModule, ReactiveFormsModule, TrackEventFocusDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <lx-input-date
      calendar-type="hour"
      locale="fr"
      right-icon="g73-clock"
      eclTrackEventFocus="claims.declare.focus"
      [trackParams]="trackParams()"
      [formControl]="asked().control"
      [reactiveWebForms]="asked().errors"
      [label]="words().libelle"
      [leftSecondaryText]="mark()"
      [datePlaceholders]="placeholders"
      [isDateHidden]="true"
      [hideCalendarButtons]="true"
      [confirmButton]="'claims.declaration.confirm.button' | translate"
      [cancelButton]="'claims.declaration.cancel.button' | translate"
      (update)="asked().control.setValue($any($event.detail))"
      (emitHour)="pick($event.detail.time)"
    />
  `,
})
export class HourAnswerComponent extends AnswerControl {
  protected readonly placeholders = { hour: 'hh', minute: 'mm' };

  /** A typed time waits for the next post, a picked one is complete. */
  protected pick(time: string): void {
    const asked = this.asked();
    asked.control.setValue(time);
    if (asked.isUnsent) void this.survey.post(asked);
  }
}
