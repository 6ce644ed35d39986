/*
 * Lets a customer type a mobile number twice and sends it, without spaces, as an `UpdateMobile`
 * action. `isOpenedWithBack` decides at creation between the texts for a voluntary change and
 * those for a collection. The consent follows another rule: it depends on the customer data in the
 * store, so a voluntary change can include it as well. `phoneTwice` builds both fields with their
 * controls, and the form group is then made from those same controls.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { start } from 'app/core/state/start';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { phoneTwice } from 'app/shell/blocks/form-fields/phone-twice';
import { ProfileEditComponent } from 'app/shell/frames/profile-edit/profile-edit.component';
import { isOpenedWithBack } from 'app/shell/opened-with-back';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { UpdateMobile, UpdateMobileSuccess } from '../../state/authentication.actions';

/**
 * Tests only how the number starts: '0612345678' and '07 12' match, while '0123456789' and
 * '+33612345678' do not. It says nothing about the length.
 */
const mobilePhonePattern = /^0[67]/;

const VOLUNTARY = {
  title: 'settings.edit.mobile.title',
  newMobile: 'settings.edit.mobile.value.label',
  confirmMobile: 'settings.edit.mobile.confirmation.label',
  newFocus: 'phone.settings.focus.phone',
  confirmFocus: 'phone.settings.focus.confirmPhone',
  optinTracking: 'phone.settings.check.acceptReceivePhone',
  tracking: 'phone.settings.nextStep',
};

/**
 * Needs the same keys as `VOLUNTARY`, because the page reads its texts and tracking names from
 * either set in the same way.
 */
const COLLECTION = {
  title: 'updateMobile.title',
  newMobile: 'updateMobile.new.label',
  confirmMobile: 'updateMobile.confirm.label',
  newFocus: 'phoneCollect.focus.phone',
  confirmFocus: 'phoneCollect.focus.confirmPhone',
  optinTracking: 'phoneCollect.check.acceptReceivePhone',
  tracking: 'phoneCollect.nextStep',
};

/** Page view for the analytics: a change from the profile is counted apart from the request for a number after the login. */
const PROFILE_PAGE_VIEW = {
  page_name: 'mon_profil_modification_tel_mobile',
  page_cat1: 'mon_profil',
  page_cat2: 'modification_tel_mobile',
  page_uri: '/parametres/modification-telephone-mobile',
};

@Component({
  selector: 'ecl-update-mobile',
  imports: [DesignSystemModule, FormFieldsComponent, ProfileEditComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './update-mobile.page.html',
})
export class UpdateMobilePage {
  private readonly store = inject(Store);
  private readonly text = translator();
  private readonly customer = this.store.selectSignal(CustomerInfoState.customerInfo);

  protected readonly isVoluntaryUpdate = isOpenedWithBack();
  protected readonly texts = this.isVoluntaryUpdate ? VOLUNTARY : COLLECTION;
  protected readonly success = UpdateMobileSuccess;
  /** The consent to receive offers is only asked for if no mobile number is known yet. */
  protected readonly shouldShowOptin = computed(() => !this.customer().contactPerso?.telPortable);

  /**
   * The order of the last two arguments counts: `formGroup` takes the first field as the new
   * number and the second as its confirmation. `texts` and `text` must be set before this line
   * runs.
   */
  protected readonly fields = phoneTwice(
    this.text,
    'settings.edit.mobile.error',
    mobilePhonePattern,
    { label: this.texts.newMobile, placeholder: 'updateMobile.example', tracking: this.texts.newFocus },
    { label: this.texts.confirmMobile, placeholder: 'updateMobile.example', tracking: this.texts.confirmFocus },
  );
  protected readonly formGroup = new FormGroup({
    newMobile: this.fields[0].control,
    confirmMobile: this.fields[1].control,
    optin: new FormControl(false, { nonNullable: true }),
  });
  protected readonly optinText = [{ text: this.text('updateMobile.optin.title') }];

  constructor() {
    // `inject` may be called inside this condition because a constructor runs in an injection
    // context; moved to a later method, the call would throw.
    if (this.isVoluntaryUpdate) inject(TrackingService).sendTrackRouteForData({ ...PROFILE_PAGE_VIEW, page_url: window.location.href });
  }

  protected updateMobile(): void {
    const { newMobile, optin } = this.formGroup.getRawValue();
    // '06 12 34 56 78' is sent as '0612345678'. Only plain spaces are removed; other separators
    // would stay.
    const mobile = newMobile.replaceAll(' ', '');
    // The consent is left out once a number is known, so the update does not carry the unticked
    // `false` for a question that was not asked.
    start(this.store, new UpdateMobile(this.shouldShowOptin() ? { mobile, optin } : { mobile }));
  }
}
