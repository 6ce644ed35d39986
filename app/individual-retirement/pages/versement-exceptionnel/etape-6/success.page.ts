/*
 * Reports the step and the confirmation when the page is created, then shows a static result
 * block. Its button leads back to the contract through the step's facade.
 */
import { Component, inject } from '@angular/core';
import { MarketingCloudService } from 'app/core/notifications/marketing-cloud.service';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { depositStep } from '../deposit-step';

/** Confirms that the deposit has been recorded, and tells what follows. */
@Component({
  selector: 'ecl-exceptional-deposit-step6',
  imports: [ResultBlockComponent],
  template: `
    <ecl-result-block
      class="sheet"
      picture="green-rocket.svg"
      heading="individual.retirement.exceptional.deposit.step5.message.title"
      [texts]="['individual.retirement.exceptional.deposit.step5.message']"
      buttonText="individual.retirement.exceptional.deposit.step5.button"
      buttonTracking="exceptional-deposit.step6.goToContract"
      (buttonClicked)="step.facade.navigateToCurrentContractExceptionalDeposit(step.contractNumber)"
    />
  `,
})
export class ExceptionalDepositStep6Page {
  /**
   * Protected rather than private, because the template calls the facade and reads the contract
   * number.
   */
  protected readonly step = depositStep('etape_6_demande_prise_en_compte');

  /**
   * Runs once per created page, so opening the page again sends the event again.
   */
  constructor() {
    inject(MarketingCloudService).trackEvent('Vu_Confirmation_Versement_Exceptionel');
  }
}
