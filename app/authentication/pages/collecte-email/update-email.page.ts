import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslateService } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { EMAIL_PATTERN } from 'app/core/app-constants';
import { confirmationOf } from 'app/design-system/confirmation-of';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { errorMessages } from 'app/design-system/error-messages';
import { isOpenedWithBack } from 'app/shell/opened-with-back';
import { SharedModule } from 'app/shell/shared.module';
import { UpdateEmail, UpdateEmailSuccess } from '../../state/authentication.actions';
import { ContactUpdateComponent } from '../../widgets/contact-update/contact-update.component';

const VOLUNTARY = {
  title: 'settings.edit.email.title',
  email: 'settings.edit.email.value.label',
  emailConfirmation: 'settings.edit.email.confirmation.label',
  confirmationFocus: 'email.update.focus',
  submitTracking: 'email.update.validate',
};

const COLLECTION = {
  title: 'updateEmail.page.title',
  email: 'updateEmail.input.email.label',
  emailConfirmation: 'updateEmail.input.emailConfirmation.label',
  confirmationFocus: 'emailCollect.focus.confirmEmail',
  submitTracking: 'emailCollect.nextStep',
};

/** Asks for the customer's e-mail address. */
@Component({
  selector: 'ecl-update-email-page',
  imports: [ContactUpdateComponent, DesignSystemModule, ReactiveFormsModule, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './update-email.page.html',
})
export class UpdateEmailPage {
  private readonly store = inject(Store);
  private readonly translate = inject(TranslateService);

  protected readonly isVoluntaryUpdate = isOpenedWithBack();
  protected readonly texts = this.isVoluntaryUpdate ? VOLUNTARY : COLLECTION;
  protected readonly success = UpdateEmailSuccess;

  private readonly email = new FormControl('', { nonNullable: true, validators: [Validators.required, Validators.pattern(EMAIL_PATTERN)] });
  protected readonly emailFormGroup = new FormGroup({
    email: this.email,
    emailConfirmation: confirmationOf(this.email, 'mismatch'),
    optin: new FormControl(false, { nonNullable: true }),
  });

  protected readonly emailErrors = errorMessages(this.translate, {
    required: 'updateEmail.input.email.error.required',
    pattern: 'updateEmail.input.email.error.format',
  });
  protected readonly emailConfirmationErrors = errorMessages(this.translate, {
    mismatch: 'updateEmail.input.emailConfirmation.error.mismatch',
  });
  protected readonly optinText = [{ text: this.translate.instant('updateEmail.checkbox.optin.label') as string }];

  protected sendEmail(): void {
    const { email, optin } = this.emailFormGroup.getRawValue();
    this.store.dispatch(new UpdateEmail(this.isVoluntaryUpdate ? { email } : { email, optin }));
  }
}
