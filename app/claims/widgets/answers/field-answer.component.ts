import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { FormFieldComponent } from 'app/shell/blocks/form-fields/form-field.component';
import { AnswerControl } from './asked-question';

/** Shows the form field that the question's type describes. */
@Component({
  selector: 'ecl-field-answer',
  imports: [FormFieldComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `<ecl-form-field [field]="field()" (lxBlur)="asked().leave()" />`,
})
export class FieldAnswerComponent extends AnswerControl {}
