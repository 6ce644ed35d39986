import { FormControl, ValidatorFn } from '@angular/forms';

/** A second typing of another field: it has the error of this name while the two differ. */
export function confirmationOf(field: FormControl<string>, error: string, validators: ValidatorFn[] = []): FormControl<string> {
  const isSame: ValidatorFn = ({ value }) => (value === field.value ? null : { [error]: true });
  const confirmation = new FormControl('', { nonNullable: true, validators: [...validators, isSame] });
  field.valueChanges.subscribe(() => confirmation.updateValueAndValidity());
  return confirmation;
}
