import { FormControl, ValidatorFn } from '@angular/forms';

/** Returns the control for a field that repeats another one. It has the given error while the two differ. */
export function confirmationOf(field: FormControl<string>, error: string, validators: ValidatorFn[] = []): FormControl<string> {
  const isSame: ValidatorFn = ({ value }) => (value === field.value ? null : { [error]: true });
  const confirmation = new FormControl('', { nonNullable: true, validators: [...validators, isSame] });
  field.valueChanges.subscribe(() => confirmation.updateValueAndValidity());
  return confirmation;
}
