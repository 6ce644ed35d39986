/*
 * Offers a phone call as the way to declare a claim. Whether the customer belongs to the employee
 * network decides both the wording and the number: the flag selects the translation keys and is
 * passed to assistancePhone on a click. If no number is found, the button opens the contact page
 * instead. The page needs no current declaration, as it works from the customer's data alone.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { assistancePhone } from 'app/claims/rules/assistance-phone';
import { translator } from 'app/core/i18n/translator';
import { OutsideService } from 'app/core/platform/outside.service';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Page for declaring a claim by phone. No other page links to it, but external links and bookmarks do. */
@Component({
  selector: 'ecl-claim-declaration-page',
  imports: [ContactRowComponent, SCREEN_IMPORTS, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-screen width="form" header="app.side.menu.claims.button" heading="claims.declaration.title" [hasBack]="true">
      <ecl-section>
        <ecl-contact-row heading="claims.declaration.assistance.title" icon="g12-phone" [texts]="texts()" />
      </ecl-section>
      <lx-primary-button
        [eclAction]="'claims.declaration.button' + network()"
        tracking="claims.declare.intermediaries"
        (buttonClicked)="call()"
      />
    </ecl-screen>
  `,
})
export class ClaimDeclarationPage {
  private readonly outside = inject(OutsideService);
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * A signal, so that the wording adapts if the customer's data arrive after the page is shown.
   */
  private readonly isFromEmployeeNetwork = this.store.selectSignal(CustomerInfoSelectors.isFromEmployeeNetwork);
  /** Suffix of the translation keys, which depends on the customer's sales network. */
  protected readonly network = computed(() => (this.isFromEmployeeNetwork() ? '.employee' : ''));
  /**
   * The first text is the same for everyone, the second depends on the network. For the employee
   * network the keys end in 'text1' and 'text2.employee', otherwise in 'text1' and 'text2'. The
   * button's key takes the same suffix, so each of these keys needs both variants in the
   * translations.
   */
  protected readonly texts = computed(() =>
    ['text1', `text2${this.network()}`].map((key) => buildListItemWithUrl(this.text(`claims.declaration.assistance.${key}`), '', false)),
  );

  /**
   * Looks up the number at the moment of the click, so data loaded since the page opened are taken
   * into account. Contracts that aren't there yet count as an empty list.
   */
  protected call(): void {
    const phone = assistancePhone({
      isFromEmployeeNetwork: this.isFromEmployeeNetwork(),
      intermediaries: this.store.selectSnapshot(CustomerInfoSelectors.intermediaries),
      customer: this.store.selectSnapshot(CustomerInfoState.customerInfo),
      contracts: this.store.selectSnapshot(CustomerInfoState.contracts) ?? [],
    });
    // The tel: address hands the call over to the device. An empty result must not get that far,
    // as it would open a link without a number.
    if (phone) this.outside.open(`tel:${phone}`);
    else this.store.dispatch(new NavigateContactPage(true));
  }
}
