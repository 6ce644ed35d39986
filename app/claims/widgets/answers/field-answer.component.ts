import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { FormFieldComponent } from 'app/shell/blocks/form-fields/form-field.component';
import { AnswerControl } from './asked-question';

/** A question that one field of a form answers, which its kind describes. */
@Component({
  selector: 'ecl-field-answer',
  imports: [FormFieldComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `<ecl-form-field [field]="field()" (lxBlur)="asked().leave()" />`,
})
export class FieldAnswerComponent extends AnswerControl {}
