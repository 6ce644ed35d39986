import { FormControl, Validators } from '@angular/forms';
import type { Translator } from 'app/core/i18n/translator';
import { confirmationOf } from 'app/design-system/confirmation-of';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormField } from './form-field';

/** Length of a phone number, with the spaces between the pairs of digits. */
const MASKED_LENGTH = 14;

type Row = Pick<FormField, 'label' | 'placeholder' | 'tracking'>;

/** Returns the rows for a phone number that is typed twice. The keys of their messages begin with `errors`. */
export function phoneTwice(translate: Translator, errors: string, pattern: RegExp, number: Row, confirmation: Row): FormField[] {
  const rules = [Validators.required, Validators.pattern(pattern), Validators.minLength(MASKED_LENGTH)];
  const control = new FormControl('', { nonNullable: true, validators: rules });
  const common = { pattern: `${errors}.format`, minLength: `${errors}.length` };
  return [
    { ...number, control, kind: 'phone', errors: errorMessages(translate, { required: `${errors}.new.empty`, ...common }) },
    {
      ...confirmation,
      control: confirmationOf(control, 'notMatch', rules),
      kind: 'phone',
      errors: errorMessages(translate, { notMatch: `${errors}.match`, required: `${errors}.confirm.empty`, ...common }),
      confirmsForm: true,
    },
  ];
}
