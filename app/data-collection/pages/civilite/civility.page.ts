/*
 * Turns the customer file from the store into two lists of labelled lines, one for the identity
 * and one for the main address. Titles and countries are stored as codes and are translated into
 * labels with the code lists. Both lists are computed, so they follow the store, and a missing
 * value becomes a dash instead of an empty line. There is no form here: the button just asks for
 * the next step.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { LcbftNomenclatureName } from 'app/data-collection/rules/data-collection-codes';
import { labelOf } from 'app/data-collection/rules/nomenclature-choices';
import { NavigateToLcbftStep2 } from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';
import { type InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/**
 * Common start of the translation keys that the class builds. The template spells out its own keys
 * in full, so a renamed key must be changed in both places.
 */
const TEXTS = 'lcbftDataCollection.civility.page.step1';

/**
 * Step that shows the customer's identity and main address. Neither can be changed here: a new address is entered in the profile after the
 * update.
 */
@Component({
  selector: 'ecl-civility-step',
  imports: [InfoLinesComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    .sheet {
      padding: 0;
      overflow: clip;
    }
  `,
  template: `
    <h1>{{ 'lcbftDataCollection.civility.page.step1.part1.identity' | translate }}</h1>
    <ecl-info-lines class="sheet" [lines]="identity()" />
    <h2>{{ 'lcbftDataCollection.civility.page.step1.part2.address' | translate }}</h2>
    <ecl-info-lines class="sheet" [lines]="home()" />
    <div class="sheet">
      <lx-list-item-4
        icon="f29-my-postbox-old-style"
        [padding]="true"
        [imgLeftBigActive]="true"
        [componentText]="'lcbftDataCollection.civility.page.step1.part3.moving.title' | translate"
        [subtitle]="true"
        [arrayText]="moving"
      />
    </div>
    <lx-primary-button
      eclAction="lcbftDataCollection.civility.page.submitButton"
      tracking="lcbftDataCollection.civilityForm.click.next.step"
      (buttonClicked)="goToNextStep()"
    />
  `,
})
export class LcbftDataCollectionCivilityStep {
  private readonly store = inject(Store);
  private readonly file = this.store.selectSignal(LcbftDataCollectionState.customerData);
  private readonly lists = this.store.selectSignal(LcbftDataCollectionState.nomenclatures);

  /**
   * The list item expects an array of texts, even for a single one. The text is translated once,
   * when the step is created.
   */
  protected readonly moving = [{ text: translator()(`${TEXTS}.part3.moving.text`) }];
  /**
   * The `{}` stands in while the file or its identity is missing, so that the three lines still
   * appear, with dashes for the names.
   */
  protected readonly identity = computed((): InfoLine[] => {
    const { civilite, nom, prenom } = this.file()?.identite ?? {};
    return [
      { label: `${TEXTS}.part1.label`, value: this.labelOf(LcbftNomenclatureName.CIVILITY, civilite?.code) },
      { label: `${TEXTS}.part1.lastName.label`, value: nom || '-' },
      { label: `${TEXTS}.part1.firstName.label`, value: prenom || '-' },
    ];
  });
  /**
   * Takes the first address whose types include the main one, so an address with the types
   * `['FISCALE', 'PRINCIPALE']` counts too. If the customer has nothing but a tax address, it
   * isn't shown in its place: street, postal code and town become dashes.
   */
  protected readonly home = computed((): InfoLine[] => {
    const { rue, codePostal, ville, pays } = this.file()?.adresses?.find(({ types }) => types?.includes('PRINCIPALE')) ?? {};
    return [
      { label: `${TEXTS}.part2.address.label`, value: rue || '-' },
      { label: `${TEXTS}.part2.postalCode.label`, value: codePostal || '-' },
      { label: `${TEXTS}.part2.common.label`, value: ville || '-' },
      { label: `${TEXTS}.part2.country.label`, value: this.labelOf(LcbftNomenclatureName.COUNTRY, pays?.code) },
    ];
  });

  protected goToNextStep(): void {
    this.store.dispatch(new NavigateToLcbftStep2());
  }

  /**
   * The default value covers a code that is undefined, and `||` covers an empty one. In both cases
   * the lookup is made with a dash.
   */
  private labelOf(list: LcbftNomenclatureName, code = '-'): string {
    return labelOf(this.lists(), list, code || '-');
  }
}
