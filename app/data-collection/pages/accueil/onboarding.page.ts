/*
 * Shows the introduction to the regulatory update and starts its first step. The greeting is
 * derived from the customer file and the code lists in the store, and changes to a text without a
 * name as long as either part of the name is missing. The button only dispatches an action, so the
 * page itself doesn't know the address of the next step.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { LcbftNomenclatureName } from 'app/data-collection/rules/data-collection-codes';
import { labelOf } from 'app/data-collection/rules/nomenclature-choices';
import { NavigateToLcbftStep1 } from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Explains why the customer must update the regulatory file before the savings contract opens. */
@Component({
  selector: 'ecl-onboarding-page',
  imports: [SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    img {
      justify-self: center;
      width: 28rem;
      max-width: 100%;
    }
  `,
  template: `
    <ecl-screen
      header="lcbftDataCollection.form.page.title"
      heading="lcbftDataCollection.form.page.title"
      width="form"
      [hasBack]="true"
      [hasCapitals]="true"
    >
      <div class="form-sheet">
        <img src="assets/img/Onboarding_contracts01.svg" alt="" />
        <p>
          @if (username(); as username) {
            <span [innerHTML]="'lcbftDataCollection.onboarding.page.text.part1.username' | translate: { username } | safeHtml"></span>
          } @else {
            {{ 'lcbftDataCollection.onboarding.page.without.username' | translate }}
          }
          <span [innerHTML]="'lcbftDataCollection.onboarding.page.text.part1' | translate | safeHtml"></span>
        </p>
        @for (text of texts; track text) {
          <p [innerHTML]="text | translate | safeHtml"></p>
        }
        <lx-primary-button
          eclAction="lcbftDataCollection.onboarding.page.button.start"
          tracking="lcbftDataCollection.onboarding.start.click"
          (buttonClicked)="start()"
        />
      </div>
    </ecl-screen>
  `,
})
export class LcbftDataCollectionOnboardingPage {
  private readonly store = inject(Store);
  /**
   * Read as signals and not once, because the route of this page has no resolver: the file may
   * reach the store after the page has opened, and the greeting then follows.
   */
  private readonly file = this.store.selectSignal(LcbftDataCollectionState.customerData);
  private readonly lists = this.store.selectSignal(LcbftDataCollectionState.nomenclatures);

  /**
   * Starts at 2 because the template puts part 1 in the same paragraph as the greeting.
   */
  protected readonly texts = [2, 3, 4, 5].map((part) => `lcbftDataCollection.onboarding.page.text.part${part}`);
  protected readonly username = computed(() => {
    const { civilite, nom } = this.file()?.identite ?? {};
    return civilite && nom && `${labelOf(this.lists(), LcbftNomenclatureName.CIVILITY, civilite.code)} ${nom}`;
  });

  protected start(): void {
    this.store.dispatch(new NavigateToLcbftStep1());
  }
}
