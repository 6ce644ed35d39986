import { Component } from '@angular/core';
import { UpdateProfileDataFormWithDropdownComponent } from '../../widgets/profile-choice/update-profile-data-form-with-dropdown.component';

/** Changes the income bracket of the customer's household. */
@Component({
  selector: 'ecl-update-home-income-page',
  imports: [UpdateProfileDataFormWithDropdownComponent],
  template: `<ecl-update-profile-data-form-with-dropdown data="homeIncome" />`,
})
export class UpdateHomeIncomePage {}
