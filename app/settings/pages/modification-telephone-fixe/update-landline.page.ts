/*
 * Changes the customer's landline number, which has to be typed twice. A shared helper builds both
 * fields with their controls, and the page gathers these controls in a form group that enables the
 * frame's button. Only the first number is sent, without its spaces. Opening the page also reports
 * a page view.
 */
import { Component, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { CustomerInfoStateUpdateLandlineSuccess, UpdateLandlinePageUpdateLandline } from 'app/customer/state/customer-profile.actions';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { phoneTwice } from 'app/shell/blocks/form-fields/phone-twice';
import { ProfileEditComponent } from 'app/shell/frames/profile-edit/profile-edit.component';

/** Excludes mobile numbers, which are changed on another page. */
const landlinePhonePattern = /^0[1-589]/;

/**
 * The fixed part of the page view; the full address is added when the page opens, as it is known
 * only then.
 */
const PAGE_VIEW = {
  page_name: 'mon_profil_modification_tel_fixe',
  page_cat1: 'mon_profil',
  page_cat2: 'modification_tel_fixe',
  page_uri: '/parametres/modification-telephone-fixe',
};

/** Changes the customer's landline number. */
@Component({
  selector: 'ecl-update-landline-page',
  imports: [FormFieldsComponent, ProfileEditComponent],
  template: `
    <ecl-profile-edit
      heading="settings.edit.landline.title"
      submitText="settings.edit.landline.validate"
      tracking="phoneCollect.landline.nextStep"
      backText="settings.edit.landline.back"
      backTracking="phoneCollect.landline.back"
      confirmation="settings.edit.landline.confirmation"
      trackLabel="modif_tel_fixe"
      contact="landline"
      [isRelayed]="true"
      [success]="success"
      [canSubmit]="formGroup.valid"
      (send)="updateLandline()"
    >
      <ecl-form-fields [fields]="fields" />
    </ecl-profile-edit>
  `,
})
export class UpdateLandlinePage {
  private readonly store = inject(Store);

  protected readonly success = CustomerInfoStateUpdateLandlineSuccess;
  /**
   * The pattern accepts 01 to 05, 08 and 09 as a start, so "01 23" passes and "06 12" doesn't. The
   * first field is the number and the second its repetition, an order the form group below relies
   * on.
   */
  protected readonly fields = phoneTwice(
    translator(),
    'settings.edit.landline.error',
    landlinePhonePattern,
    {
      label: 'settings.edit.landline.value.label',
      placeholder: 'settings.edit.landline.example',
      tracking: 'phoneCollect.landline.focus.phone',
    },
    {
      label: 'settings.edit.landline.confirmation.label',
      placeholder: 'settings.edit.landline.example',
      tracking: 'phoneCollect.landline.focus.confirmPhone',
    },
  );
  /**
   * Reuses the controls of the fields, so what is typed there counts here directly. It has to come
   * after the fields, as it reads them while the page is being created.
   */
  protected readonly formGroup = new FormGroup({ newLandline: this.fields[0].control, confirmLandline: this.fields[1].control });

  constructor() {
    // Runs once for each instance of the page, as inject works here in the constructor but not in
    // a later event handler.
    inject(TrackingService).sendTrackRouteForData({ ...PAGE_VIEW, page_url: window.location.href });
  }

  protected updateLandline(): void {
    // "01 23 45 67 89" is sent as "0123456789". Only ordinary spaces are removed; other separators
    // would remain.
    this.store.dispatch(new UpdateLandlinePageUpdateLandline(this.formGroup.getRawValue().newLandline.replaceAll(' ', '')));
  }
}
