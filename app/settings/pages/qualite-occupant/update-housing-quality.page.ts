import { Component } from '@angular/core';
import { UpdateProfileDataFormWithDropdownComponent } from '../../widgets/profile-choice/update-profile-data-form-with-dropdown.component';

/** Changes whether the customer owns or rents their home. */
@Component({
  selector: 'ecl-update-housing-quality-page',
  imports: [UpdateProfileDataFormWithDropdownComponent],
  template: `<ecl-update-profile-data-form-with-dropdown data="housingQuality" />`,
})
export class UpdateHousingQualityPage {}
