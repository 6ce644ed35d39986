import { Component } from '@angular/core';
import { TwoFactorAuthenticationComponent } from 'app/authentication/widgets/two-factor-authentication.component';

/** Step where the customer confirms the new account with a code. */
@Component({
  selector: 'ecl-iban-validation-step',
  imports: [TwoFactorAuthenticationComponent],
  template: `<ecl-two-factor-authentication />`,
})
export class IbanValidationPage {}
