import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Actions, Store, ofActionSuccessful } from '@ngxs/store';
import { map, startWith } from 'rxjs';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { focusTitle } from 'app/shell/page-container/focus-title';
import { HIDDEN_BESIDE_LOGIN_DATA } from 'app/shell/page-layout/footer.actions';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { WayBackService } from 'app/shell/way-back.service';
import { PasswordStrength, newPasswordRules, newPasswordStrength } from '../../rules/new-password';
import { doesNewPasswordValidateMinLength, isNewPasswordGood } from '../../rules/password-validation-helper';
import { UpdatePassword, UserInfoReceived } from '../../state/authentication.actions';
import { AuthenticationState } from '../../state/authentication.state';
import { IdentityProviderService } from '../../state/session/identity-provider.service';
import { UpdatePasswordPageLogoutUser } from '../../state/user.actions';

/** Changes the password: because it is temporary or has expired, or because the customer wants to. */
@Component({
  selector: 'ecl-update-password',
  imports: [SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './update-password.page.html',
})
export class UpdatePasswordPage {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly wayBack = inject(WayBackService);

  /**
   * Only follows the answers of the back end: after a change, the state marks the password as no longer temporary or expired, and the form
   * would turn into another one until the next page opens.
   */
  private readonly userInfo = toSignal(
    inject(Actions).pipe(
      ofActionSuccessful(UserInfoReceived),
      startWith(undefined),
      map(() => this.store.selectSnapshot(AuthenticationState.userInfo)),
    ),
  );
  protected readonly isTemporary = computed(() => !!this.userInfo()?.isCodeConfidentielTemporaire);
  protected readonly isExpired = computed(() => !this.isTemporary() && !!this.userInfo()?.isCodeConfidentielExpire);
  protected readonly isVoluntaryUpdate = computed(() => !!this.userInfo() && !this.isTemporary() && !this.isExpired());

  protected readonly hiddenNavItemIds = HIDDEN_BESIDE_LOGIN_DATA;
  /** Tells the browser's password manager which stored login gets the new password. */
  protected readonly typedName = inject(IdentityProviderService).typedName;

  private readonly oldPassword = signal('');
  private readonly newPassword = signal('');
  protected readonly newPasswordValidationItems = computed(() =>
    newPasswordRules(this.newPassword()).map((rule) => this.inFrench(rule, 'message')),
  );
  /** The text stays empty until a new password is typed. */
  protected readonly passwordStrength = signal<PasswordStrength>({ text: '', strenght: 3 });
  /** Not computed: a refused submit disables the button until the next input, although the fields are valid. */
  protected readonly isFormValid = signal(false);

  constructor() {
    effect(() => {
      if (this.isExpired()) void this.explainExpiry();
    });
  }

  protected updateOldPassword({ detail }: CustomEvent<string>): void {
    this.oldPassword.set(detail);
    this.checkForm();
  }

  protected updateNewPassword({ detail }: CustomEvent<string>): void {
    this.newPassword.set(detail);
    this.passwordStrength.set(this.inFrench(newPasswordStrength(detail), 'text'));
    this.checkForm();
  }

  private checkForm(): void {
    this.isFormValid.set(this.oldPassword() !== '' && isNewPasswordGood(this.newPassword()));
  }

  protected updatePassword(): void {
    this.tracking.sendTrackEvent('password.update.validate');
    const oldPassword = this.oldPassword();
    const newPassword = this.newPassword();
    const error = [
      !oldPassword && 'old.password.error.empty',
      !newPassword && 'new.password.error.empty',
      !doesNewPasswordValidateMinLength(newPassword) && 'new.password.error.formatKo',
      oldPassword === newPassword && 'new.password.error.match',
    ].find((text) => text !== false);
    if (!error) {
      this.store.dispatch(new UpdatePassword({ oldPassword, newPassword }));
      return;
    }
    this.isFormValid.set(false);
    this.store.dispatch(new ShowStickyBox({ text: this.text(error) }));
  }

  /** Logs the customer out, then opens the page for a forgotten password. */
  protected goToLostPwdPath(): void {
    this.store.dispatch(new UpdatePasswordPageLogoutUser());
  }

  protected back(): void {
    this.wayBack.goBack();
  }

  private async explainExpiry(): Promise<void> {
    await this.modals.openText({
      title: 'updatePassword.expired.modal.title',
      paragraphs: ['updatePassword.expired.modal.description'],
      buttons: [{ text: 'updatePassword.expired.update', tracking: 'password.update.expired.modal' }],
    });
    // This modal opens without a tap, so there is no button to return the focus to.
    focusTitle(document.body);
  }

  private inFrench<T, K extends keyof T>(record: T, text: K): T {
    return { ...record, [text]: this.text(record[text] as string) };
  }
}
