import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { FormFieldComponent } from 'app/shell/blocks/form-fields/form-field.component';
import { AnswerControl } from './asked-question';

@Component({
  selector: 'ecl-hour-answer',
  imports: [FormFieldComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `<ecl-form-field [field]="field()" (emitHour)="pick($any($event).detail.time)" />`,
})
export class HourAnswerComponent extends AnswerControl {
  /** Sends a picked time at once. A typed time is sent with the next request. */
  protected pick(time: string): void {
    const asked = this.asked();
    asked.control.setValue(time);
    if (asked.isUnsent) void this.survey.post(asked);
  }
}
