/*
 * Builds the description of a percentage input for the form-fields block. The caller owns the
 * control and its validators; the amount is only displayed, so it must be passed anew whenever the
 * percentage changes.
 */
import type { FormControl } from '@angular/forms';
import { amountMask, shortNumber } from 'app/core/formats/amounts';
import type { Translator } from 'app/core/i18n/translator';
import { errorMessages } from 'app/design-system/error-messages';
import { PERCENTAGE_MAX } from 'app/individual-retirement/rules/deposit-codes';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';

/**
 * What differs between callers; mask, unit, placeholder and error messages are the same for all of
 * them.
 */
type Row = Pick<FormField, 'label' | 'tracking' | 'trackParams'>;

/** Returns the field for a percentage, which also shows the amount in euros. */
export const percentageField = (translate: Translator, control: FormControl<string>, amount: number, row: Row): FormField => ({
  ...row,
  control,
  kind: 'amount',
  input: { mask: amountMask({ max: PERCENTAGE_MAX }), unit: '%' },
  placeholder: shortNumber(PERCENTAGE_MAX),
  instruction: translate('individual.retirement.step2.currency', { value: shortNumber(amount) }),
  errors: errorMessages(translate, { min: 'individual.retirement.step2.error.min', max: 'individual.retirement.step2.error.max' }),
});
