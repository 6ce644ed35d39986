import { Component } from '@angular/core';
import { TwoFactorAuthenticationComponent } from 'app/authentication/widgets/two-factor-authentication.component';

/** A code confirms the new account. */
@Component({
  selector: 'ecl-iban-validation-step',
  imports: [TwoFactorAuthenticationComponent],
  template: `<ecl-two-factor-authentication />`,
})
export class IbanValidationPage {}
