import { CUSTOM_ELEMENTS_SCHEMA, Component, input } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';

/** How the browser helps to fill a field. */
const KINDS = {
  text: { type: 'text', inputMode: 'text', autocomplete: 'off', mask: '' },
  email: { type: 'email', inputMode: 'email', autocomplete: 'email', mask: '' },
  /** Ten digits in pairs, with a blank between the pairs. */
  phone: { type: 'text', inputMode: 'numeric', autocomplete: 'tel-national', mask: '[00][ 00][ 00][ 00][ 00]' },
  /** A whole number from 0 to 99. */
  count: { type: 'text', inputMode: 'numeric', autocomplete: 'off', mask: { mask: Number, scale: 0, min: 0, max: 99 } },
};

export interface FormField {
  control: FormControl<string>;
  kind?: keyof typeof KINDS;
  /** Translation keys. */
  label: string;
  placeholder: string;
  errors: FormErrorsConfig;
  /** Analytics key. */
  focusTracking?: string;
  /** Follows the label, such as "*". */
  labelMark?: string;
  /** Shows a mark once the whole form is valid. */
  confirmsForm?: boolean;
}

/** The text fields of a form, one for each row of a table. */
@Component({
  selector: 'ecl-form-fields',
  imports: [DesignSystemModule, ReactiveFormsModule, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    :host {
      display: contents;
    }
  `,
  template: `
    @for (field of fields(); track field) {
      @let kind = kinds[field.kind ?? 'text'];
      <lx-input
        error-icon="input-error"
        [formControl]="field.control"
        [reactiveWebForms]="field.errors"
        [eclTrackEventFocus]="field.focusTracking"
        [type]="kind.type"
        [inputMode]="kind.inputMode"
        [autocomplete]="kind.autocomplete"
        [mask]="kind.mask"
        [maskActive]="kind.mask !== ''"
        [label]="field.label | translate"
        [leftSecondaryText]="field.labelMark"
        [placeholder]="field.placeholder | translate"
        [rightIcon]="field.confirmsForm && field.control.parent?.valid ? 'check-circle-g' : ''"
      />
    }
  `,
})
export class FormFieldsComponent {
  readonly fields = input.required<FormField[]>();

  protected readonly kinds = KINDS;
}
