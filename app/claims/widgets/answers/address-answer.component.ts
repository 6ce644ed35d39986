import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { Subject, map, switchMap } from 'rxjs';
import { PlaceOfAddress, findPlace, getFormattedAddresList } from 'app/claims/rules/claims-path';
import { GetBdgAutoData } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { TrackEventFocusDirective } from 'app/core/tracking/track-event.directives';
import { AnswerControl } from './asked-question';

/** An address that the postal reference knows: only a suggestion can be given as the answer. */
@Component({
  selector: 'ecl-address-answer',
  imports: [TrackEventFocusDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './search-answer.scss',
  template: `
    <p class="label">{{ words().libelle }} {{ mark() }}</p>
    <lx-search-bar
      eclTrackEventFocus="claims.declare.focus"
      [trackParams]="trackParams()"
      [iconLeftActive]="true"
      [stopAutoCorrection]="true"
      [skipAutomaticFiltering]="true"
      [text]="'claims.address.search.placeholder' | translate"
      [productsName]="suggestions()"
      [ngModelVar]="text()"
      (textUpdate)="take($any($event.detail).value)"
      (filtersIn)="take($event.detail)"
      (clearSearch)="take('')"
    />
    <p class="error" aria-live="polite">{{ isUnknown() ? ('claims.address.error' | translate) : '' }}</p>
  `,
})
export class AddressAnswerComponent extends AnswerControl {
  private readonly store = inject(Store);
  private readonly places = signal<PlaceOfAddress[]>([]);
  private readonly searches = new Subject<string>();

  protected readonly text = computed(() => String(this.asked().value() ?? ''));
  protected readonly suggestions = computed(() => getFormattedAddresList(this.places()));
  protected readonly isUnknown = computed(() => this.asked().isUnknownPlace());

  constructor() {
    super();
    this.searches
      .pipe(
        switchMap((text) => {
          const former = this.found;
          // A search that has failed leaves the list of the one before.
          return this.store.dispatch(new GetBdgAutoData(text)).pipe(map(() => (this.found === former ? [] : this.found)));
        }),
        takeUntilDestroyed(),
      )
      .subscribe((places) => this.places.set(places));
  }

  private get found() {
    return this.store.selectSnapshot(ClaimsState.getAddressList);
  }

  protected take(text: string): void {
    const asked = this.asked();
    const place = findPlace(this.places(), text);
    // The choice of a suggestion is told twice.
    if (text === asked.control.value && !(place && this.isUnknown())) return;
    asked.locate(text, place);
    if (place || !text) return;
    this.places.set([]);
    this.searches.next(text);
  }
}
