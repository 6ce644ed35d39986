import { inject, signal } from '@angular/core';
import type { FormControl, FormGroup } from '@angular/forms';
import { Store } from '@ngxs/store';
import type { LcbftDataCollectionForm, LcbftFormName } from 'app/data-collection/rules/collection-form';
import { UpdateLcbftForm } from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';

/** Clears an answer whose code is no longer in the list: it would be sent although the customer can't see it. */
export function forgetUnknown(control: FormControl<string | null>, choices: readonly { value: string }[]): void {
  if (control.value && !choices.some(({ value }) => value === control.value)) control.setValue(null);
}

type ModelOf<Name extends LcbftFormName> = NonNullable<LcbftDataCollectionForm[Name]>['model'];

/**
 * Fills a step's form with the answers so far and stores every change, so that nothing is lost however the customer leaves the step.
 * The form's rules must be added before, so that they react to these answers.
 */
export function stepAnswers<Name extends LcbftFormName>(name: Name, form: FormGroup) {
  const store = inject(Store);
  const slot = () => ({ model: form.getRawValue() as ModelOf<Name>, isValid: form.valid });
  const held = store.selectSnapshot(LcbftDataCollectionState.lcbftDataCollectionForm)[name];
  if (held) form.patchValue(held.model);

  const current = signal(slot());
  const keep = () => {
    current.set(slot());
    store.dispatch(new UpdateLcbftForm(name, current() as LcbftDataCollectionForm[Name]));
  };
  keep();
  form.valueChanges.subscribe(keep);
  return current.asReadonly();
}
