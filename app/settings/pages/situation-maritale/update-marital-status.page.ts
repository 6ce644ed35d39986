import { Component } from '@angular/core';
import { UpdateProfileDataFormWithDropdownComponent } from '../../widgets/profile-choice/update-profile-data-form-with-dropdown.component';

/** Changes the customer's marital status. */
@Component({
  selector: 'ecl-update-marital-status-page-component',
  imports: [UpdateProfileDataFormWithDropdownComponent],
  template: `<ecl-update-profile-data-form-with-dropdown data="maritalStatus" />`,
})
export class UpdateMaritalStatusPage {}
