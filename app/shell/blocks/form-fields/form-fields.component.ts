import { Component, input } from '@angular/core';
import type { FormField } from './form-field';
import { FormFieldComponent } from './form-field.component';

/** The fields of a form, one for each row. If a row is replaced, its field stays as long as the control is the same. */
@Component({
  selector: 'ecl-form-fields',
  imports: [FormFieldComponent],
  styles: `
    :host {
      display: contents;
    }
  `,
  template: `
    @for (field of fields(); track field.control) {
      <ecl-form-field [field]="field" />
    }
  `,
})
export class FormFieldsComponent {
  readonly fields = input.required<readonly FormField[]>();
}
