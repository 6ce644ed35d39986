/*
 * Calls depositStep for its effect, without keeping the result, and leaves the code entry to the
 * two-factor component, to which it binds no inputs or outputs.
 */
import { Component } from '@angular/core';
import { TwoFactorAuthenticationComponent } from 'app/authentication/widgets/two-factor-authentication.component';
import { depositStep } from '../deposit-step';

/** Asks for the one-time code that confirms the deposit. */
@Component({
  selector: 'ecl-step-5-otp-step',
  imports: [TwoFactorAuthenticationComponent],
  template: `<ecl-two-factor-authentication />`,
})
export class ExceptionalDepositOtpStepPage {
  constructor() {
    depositStep('etape_5_securisation');
  }
}
