/*
 * Closes the change of the bank account by listing the contracts it covers and those that still
 * need a separate request. The lists come from what the IBAN state recorded when the request was
 * sent. If that record is gone, the bank details are loaded and only the non-eligible contracts
 * are worked out from them. Each list is left out when empty, and the link to the online requests
 * appears only along with the non-eligible contracts. The button leaves the end of the path to the
 * state.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { Store } from '@ngxs/store';
import { ONLINE_REQUEST_ROUTE } from 'app/core/app-constants';
import { MarketingCloudService } from 'app/core/notifications/marketing-cloud.service';
import { start } from 'app/core/state/start';
import { bankDetails } from 'app/customer/state/customer-info.selectors';
import { CustomerInfoStateGetBankDetails } from 'app/customer/state/customer-profile.actions';
import { affectedContracts } from 'app/settings/rules/affected-contracts';
import { ValidateIbanConfirmationStep } from 'app/settings/state/iban.actions';
import { IbanState } from 'app/settings/state/iban.state';
import { AffectedContractsComponent } from 'app/settings/widgets/affected-contracts/affected-contracts.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Last step: confirms that the request was sent and tells what happens next. */
@Component({
  selector: 'ecl-iban-confirmation-step',
  imports: [AffectedContractsComponent, RouterLink, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    .rocket {
      justify-self: center;
      width: 8.8rem;
      height: 8.8rem;

      + h1 {
        text-align: center;
      }
    }
  `,
  template: `
    <div class="sheet">
      <img class="rocket" src="assets/img/green-rocket.svg" alt="" />
      <h1>{{ 'iban.path.step4.name' | translate }}</h1>
      @if (contracts().eligibleContracts.length) {
        <ecl-affected-contracts heading="iban.confirmation.page.iban.prelevement" [contracts]="contracts().eligibleContracts" />
      }
      <p>{{ 'iban.confirmation.page.iban.validation' | translate }}</p>
      @if (contracts().nonEligibleContracts.length) {
        <ecl-affected-contracts
          heading="iban.confirmation.page.iban.ineligible"
          icon="warning"
          [contracts]="contracts().nonEligibleContracts"
        />
        <p>
          {{ 'iban.confirmation.page.modification' | translate }}
          <a [routerLink]="requestsPage">{{ 'iban.confirmation.page.link' | translate }}</a>
        </p>
      }
      <lx-primary-button eclAction="iban.confirmation.button.label" tracking="iban.contracts.submit.button" (buttonClicked)="end()" />
    </div>
  `,
})
export class IbanConfirmationStep {
  private readonly store = inject(Store);

  /**
   * A snapshot, so the lists stay as they are even if the state drops the record while the page is
   * still visible.
   */
  private readonly sentFor = this.store.selectSnapshot(IbanState.sentFor);
  private readonly bankDetails = this.store.selectSignal(bankDetails);
  /** After a reload, the contracts of the request are no longer known. Those that need a form can still be listed. */
  protected readonly contracts = computed(() => this.sentFor ?? { ...affectedContracts(this.bankDetails() ?? {}), eligibleContracts: [] });
  /**
   * The leading slash makes the link absolute, so it doesn't depend on the step's own route.
   */
  protected readonly requestsPage = ['/', ONLINE_REQUEST_ROUTE];

  constructor() {
    // Needed only without a record: with one, the computed lists never read the bank details.
    // Until the details arrive, the rule gets an empty object.
    if (!this.sentFor) start(this.store, new CustomerInfoStateGetBankDetails());
    inject(MarketingCloudService).trackEvent('Vu_Confirmation_Changement_Iban');
  }

  /**
   * Only dispatches; what is cleared and where the customer goes next is up to the action's
   * handler.
   */
  protected end(): void {
    this.store.dispatch(new ValidateIbanConfirmationStep());
  }
}
