/*
 * Wraps the pages of a deposit in the shared funnel frame, to which it hands the title, the steps,
 * the texts for leaving and the tracking names. It keeps no deposit data itself.
 */
import { Component } from '@angular/core';
import { EXCEPTIONAL_DEPOSIT_ROUTE } from 'app/core/area-constants';
import { DEPOSIT_STEPS } from 'app/individual-retirement/rules/deposit-steps';
import { FunnelFrameComponent } from 'app/shell/frames/funnel-frame/funnel-frame.component';

/** Frame around the steps of an exceptional deposit on a retirement contract. */
@Component({
  selector: 'ecl-retirement-exceptional-deposit',
  imports: [FunnelFrameComponent],
  template: `
    <ecl-funnel-frame
      header="individual.retirement.exceptional_deposit.title"
      [hasCapitals]="false"
      [steps]="steps"
      [exit]="exit"
      [tracking]="tracking"
    />
  `,
})
export class RetirementExceptionalDepositPage {
  /**
   * Follows the order in which `DEPOSIT_STEPS` declares its entries, so moving one there changes
   * the list that the frame gets.
   */
  protected readonly steps = Object.values(DEPOSIT_STEPS);
  protected readonly exit = {
    title: 'health.request.cancel.title',
    message: 'health.request.cancel.message',
    stay: 'health.back.request.label',
    leave: 'health.cancel.request.label',
  };
  protected readonly tracking = {
    stay: `health.${EXCEPTIONAL_DEPOSIT_ROUTE}.cancel.popin.clic.on.close`,
    leave: `health.${EXCEPTIONAL_DEPOSIT_ROUTE}.cancel.popin.clic.on.confirm`,
  };
}
