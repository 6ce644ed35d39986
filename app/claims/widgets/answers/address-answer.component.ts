import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Store } from '@ngxs/store';
import { Subject, map, switchMap } from 'rxjs';
import { PlaceOfAddress, addressOf, findPlace, getFormattedAddresList } from 'app/claims/rules/claims-path';
import { GetBdgAutoData } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { getAddressNormalized } from 'app/core/formats/string-utils';
import { afterClick } from 'app/design-system/pointer';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldComponent } from 'app/shell/blocks/form-fields/form-field.component';
import { AnswerControl } from './asked-question';

const houseNumber = (address?: string | null) => /^\d*( (BIS|TER|QUATER)\b)?/.exec(getAddressNormalized(address).trim())![0];

/** Field for an address. Only a suggestion from the postal reference counts as an answer. */
@Component({
  selector: 'ecl-address-answer',
  imports: [FormFieldComponent],
  template: `<ecl-form-field [field]="search()" (focusin)="tellProblem()" />`,
})
export class AddressAnswerComponent extends AnswerControl {
  private readonly store = inject(Store);
  private readonly places = signal<PlaceOfAddress[]>([]);
  private readonly searches = new Subject<string>();

  protected readonly search = computed((): FormField => {
    const take = (text: string) => this.take(text);
    return { ...this.field(), search: { suggestions: getFormattedAddresList(this.places()), type: take, choose: take } };
  });

  constructor() {
    super();
    this.searches
      .pipe(
        switchMap((text) => {
          const former = this.found;
          // After a failed search, the state still holds the previous suggestions, which must not be shown.
          return this.store.dispatch(new GetBdgAutoData(text)).pipe(map(() => (this.found === former ? [] : this.found)));
        }),
        takeUntilDestroyed(),
      )
      .subscribe((places) => {
        this.places.set(places);
        // The text may already be one of the new suggestions. Its error then disappears, which moves the questions below.
        afterClick(() => this.take(this.asked().control.value as string));
      });
  }

  private get found() {
    return this.store.selectSnapshot(ClaimsState.getAddressList);
  }

  /** Shows the error of an unknown address while the field has the focus. Other errors appear only when the field loses it. */
  protected tellProblem(): void {
    const { control, problem } = this.asked();
    if (problem) control.markAsTouched();
    else control.markAsUntouched();
  }

  private take(text: string): void {
    const asked = this.asked();
    const place = findPlace(this.places(), text);
    // A chosen suggestion is reported twice, as typed text and as a choice.
    if (text === asked.control.value && !(place && asked.problem)) return;
    asked.answer(text, addressOf(place), text && !place ? 'address' : undefined);
    this.tellProblem();
    // The former suggestions stay until the new ones come, but none with another house number, as they are easily mistaken.
    this.places.update((places) => places.filter(({ ad3 }) => houseNumber(ad3) === houseNumber(text)));
    // An empty text finds nothing, and cancels a running search, whose suggestions would open over the chosen address.
    this.searches.next(place ? '' : text);
  }
}
