import { Component } from '@angular/core';
import { UpdateProfileDataFormWithDropdownComponent } from '../../widgets/profile-choice/update-profile-data-form-with-dropdown.component';

/** Changes the customer's profession. */
@Component({
  selector: 'ecl-update-profession-page',
  imports: [UpdateProfileDataFormWithDropdownComponent],
  template: `<ecl-update-profile-data-form-with-dropdown data="profession" />`,
})
export class UpdateProfessionPage {}
