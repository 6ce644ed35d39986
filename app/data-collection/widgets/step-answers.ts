import { inject, signal } from '@angular/core';
import type { FormControl, FormGroup } from '@angular/forms';
import { Store } from '@ngxs/store';
import type { LcbftDataCollectionForm, LcbftFormName } from 'app/data-collection/rules/collection-form';
import { UpdateLcbftForm } from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';

/** A code of the file that its list no longer offers shows as no answer: the customer chooses anew, and nothing unseen is sent. */
export function forgetUnknown(control: FormControl<string | null>, choices: readonly { value: string }[]): void {
  if (control.value && !choices.some(({ value }) => value === control.value)) control.setValue(null);
}

type ModelOf<Name extends LcbftFormName> = NonNullable<LcbftDataCollectionForm[Name]>['model'];

/**
 * Fills a step's form with the answers given so far and keeps them from then on, at each change: they are there whichever way the
 * customer leaves the step. The form's rules come first, so that they follow the answers.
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
