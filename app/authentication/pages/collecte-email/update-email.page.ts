/*
 * Lets a customer type an email address twice and sends it to the state as an `UpdateEmail`
 * action. The same form serves a change the customer asked for and the collection of an address;
 * `isOpenedWithBack` decides once, at creation, which of the two it is. That choice selects the
 * texts and tracking names, and later whether the consent goes along with the address.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Store } from '@ngxs/store';
import { EMAIL_PATTERN } from 'app/core/area-constants';
import { translator } from 'app/core/i18n/translator';
import { start } from 'app/core/state/start';
import { confirmationOf } from 'app/design-system/confirmation-of';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { ProfileEditComponent } from 'app/shell/frames/profile-edit/profile-edit.component';
import { isOpenedWithBack } from 'app/shell/opened-with-back';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { UpdateEmail, UpdateEmailSuccess } from '../../state/authentication.actions';

const VOLUNTARY = {
  title: 'settings.edit.email.title',
  email: 'settings.edit.email.value.label',
  emailConfirmation: 'settings.edit.email.confirmation.label',
  confirmationFocus: 'email.update.focus',
  tracking: 'email.update.validate',
};

/**
 * Must keep the same keys as `VOLUNTARY`: the page reads `texts.email` and the others without
 * asking which of the two sets it holds.
 */
const COLLECTION = {
  title: 'updateEmail.page.title',
  email: 'updateEmail.input.email.label',
  emailConfirmation: 'updateEmail.input.emailConfirmation.label',
  confirmationFocus: 'emailCollect.focus.confirmEmail',
  tracking: 'emailCollect.nextStep',
};

@Component({
  selector: 'ecl-update-email-page',
  imports: [DesignSystemModule, FormFieldsComponent, ProfileEditComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './update-email.page.html',
})
export class UpdateEmailPage {
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * Field order matters from here on: `texts` reads this value, and `fields` reads `texts`, `text`
   * and the form controls while the class is being built.
   */
  protected readonly isVoluntaryUpdate = isOpenedWithBack();
  protected readonly texts = this.isVoluntaryUpdate ? VOLUNTARY : COLLECTION;
  protected readonly success = UpdateEmailSuccess;

  /**
   * `Validators.pattern` accepts an empty value, so `required` is what rejects an untouched field.
   */
  private readonly email = new FormControl('', { nonNullable: true, validators: [Validators.required, Validators.pattern(EMAIL_PATTERN)] });
  protected readonly emailFormGroup = new FormGroup({
    email: this.email,
    emailConfirmation: confirmationOf(this.email, 'mismatch'),
    optin: new FormControl(false, { nonNullable: true }),
  });

  /**
   * The error keys must equal those the validators report: 'mismatch' here is the name given to
   * `confirmationOf` above. The controls are the ones in `emailFormGroup`, so typing in a field
   * changes the validity of the form.
   */
  protected readonly fields: FormField[] = [
    {
      control: this.email,
      kind: 'email',
      label: this.texts.email,
      placeholder: 'updateEmail.input.email.placeholder',
      errors: errorMessages(this.text, {
        required: 'updateEmail.input.email.error.required',
        pattern: 'updateEmail.input.email.error.format',
      }),
      tracking: 'emailCollect.focus.email',
    },
    {
      control: this.emailFormGroup.controls.emailConfirmation,
      kind: 'email',
      label: this.texts.emailConfirmation,
      placeholder: 'updateEmail.input.emailConfirmation.placeholder',
      errors: errorMessages(this.text, { mismatch: 'updateEmail.input.emailConfirmation.error.mismatch' }),
      tracking: this.texts.confirmationFocus,
      confirmsForm: true,
    },
  ];
  protected readonly optinText = [{ text: this.text('updateEmail.checkbox.optin.label') }];

  protected sendEmail(): void {
    const { email, optin } = this.emailFormGroup.getRawValue();
    // A voluntary change sends `{ email }` alone. A collection also sends `optin`, which is
    // `false` if the box was never ticked; adding it to both would make a mere change of address
    // carry that starting value.
    start(this.store, new UpdateEmail(this.isVoluntaryUpdate ? { email } : { email, optin }));
  }
}
