/*
 * Ends a refused deposit and offers two ways on: back to the contract or to the contact page.
 * Creating the page also sends its page view, through `depositStep`, which supplies the facade and
 * the contract number for the way back.
 */
import { Component, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { depositStep } from '../deposit-step';

/** Tells the customer that the deposit was refused and that nothing will be debited. */
@Component({
  selector: 'ecl-exceptional-deposit-error-page',
  imports: [ResultBlockComponent, SCREEN_IMPORTS],
  styleUrl: './error.page.scss',
  template: `
    <ecl-result-block
      class="sheet"
      heading="individual.retirement.exceptional.deposit.error.message.title"
      [texts]="['individual.retirement.exceptional.deposit.error.message']"
      buttonText="individual.retirement.exceptional.deposit.error.button"
      buttonTracking="exceptional-deposit.error.goToContract"
      (buttonClicked)="step.facade.navigateToCurrentContractExceptionalDeposit(step.contractNumber)"
    >
      <p>
        {{ 'individual.retirement.exceptional.deposit.init.text.contact.link' | translate }}
        <button type="button" trackEventClick="exceptional-deposit.error.goToIntermediary" (click)="goToContact()">
          {{ 'individual.retirement.exceptional.deposit.text.contact.link' | translate }}
        </button>
      </p>
    </ecl-result-block>
  `,
})
export class ExceptionalDepositErrorPage {
  private readonly store = inject(Store);
  /**
   * `depositStep` calls `inject`, so it must run in a field initializer or a constructor, not in a
   * click handler. The contract number comes from the URL and not from the stored deposit.
   */
  protected readonly step = depositStep('etape_6_erreur_survenue');

  protected goToContact(): void {
    // NGXS runs the action without a subscription to the result.
    this.store.dispatch(new NavigateContactPage(true));
  }
}
