/*
 * Creates two required controls and describes a form field around each of them. Both parts of the
 * result share the same control objects, so what is typed in a field can be read and validated
 * through controls.
 */
import { FormControl, Validators } from '@angular/forms';
import { EMAIL_PATTERN, PHONE_NUMBER_PATTERN } from 'app/core/area-constants';
import { formatPhoneNumber } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';

/**
 * With nonNullable, a reset restores the starting value instead of null. An empty text fails only
 * the required check, because Angular's pattern validator accepts empty values; the keys required
 * and pattern below match these two errors.
 */
const needed = (value: string | undefined, pattern: string) =>
  new FormControl(value ?? '', { nonNullable: true, validators: [Validators.required, Validators.pattern(pattern)] });

/** Returns the form controls for the customer's e-mail address and phone number, and their fields for `ecl-form-fields`. */
export function contactFields({ email, phone }: { email?: string; phone?: string } = {}) {
  const translate = translator();
  // The phone number is formatted before it becomes the control's starting value, so the pattern
  // is checked against the formatted text.
  const controls = { email: needed(email, EMAIL_PATTERN), phone: needed(formatPhoneNumber(phone), PHONE_NUMBER_PATTERN) };
  const fields: FormField[] = [
    {
      control: controls.email,
      kind: 'email',
      label: 'claims.infos.email.label',
      mark: '*',
      placeholder: '',
      errors: errorMessages(translate, {
        required: 'updateEmail.input.email.error.required',
        pattern: 'updateEmail.input.email.error.format',
      }),
      tracking: 'infos.focus.email',
    },
    {
      control: controls.phone,
      kind: 'phone',
      label: 'claims.infos.phone.label',
      mark: '*',
      placeholder: '',
      errors: errorMessages(translate, {
        required: 'updateInfos.input.phone.error.required',
        pattern: 'claims.updateMobile.error.pattern',
      }),
      tracking: 'infos.focus.phone',
    },
  ];
  return { controls, fields };
}
