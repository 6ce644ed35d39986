/*
 * Gets a user name and password from the form, or the password from the biometric service, and
 * hands them to the state in an `AuthenticateUser` action. Both ways meet in `authenticate`, which
 * first checks whether the app is outdated. The outcome does not come back to that method: the
 * page listens for the dispatched error actions instead. It also follows the stored user name,
 * which fills or empties the form, and the stored biometrics flag, which can open the prompt. The
 * password is cleared on leaving the page and on each dispatched `Navigate`.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, DestroyRef, ElementRef, OnInit, computed, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Router } from '@angular/router';
import { IonContent, ViewWillEnter, ViewWillLeave } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { Actions, Store, ofActionDispatched } from '@ngxs/store';
import {
  NavigateToActivationIdentificationPage,
  NavigateToLostIdIdentificationPage,
  NavigateToLostPwdIdentificationPage,
} from 'app/account-access/state/account-access-navigation.actions';
import { GREY_CONTENT_COLOR, LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { BiometricAuthService } from 'app/core/device/biometric-auth.service';
import { DeviceService } from 'app/core/device/device.service';
import { StatusBarService } from 'app/core/device/status-bar.service';
import { WindowService } from 'app/core/device/window.service';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { RemoteConfigService } from 'app/core/remote-config/remote-config.service';
import { TELEMETRY_ACTION_LOGIN_CONNECT } from 'app/core/telemetry/telemetry-names';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { errorMessages } from 'app/design-system/error-messages';
import { NavigateToConnectionProblems } from 'app/home/state/help-navigation.actions';
import { NavigationHeaderComponent } from 'app/shell/navigation-header/navigation-header.component';
import { PageLayoutComponent } from 'app/shell/page-layout/page-layout.component';
import { SharedModule } from 'app/shell/shared.module';
import { AuthenticationErrorCode } from '../../rules/authentication-codes';
import {
  AuthenticateUser,
  AuthenticationServiceError,
  AuthenticationStateError,
  GetClaimsInfo,
  LoginPageSetBiometricPageJustShown,
  ResetUserJustLoggedOut,
} from '../../state/authentication.actions';
import { AuthenticationState } from '../../state/authentication.state';
import { AfterLogoutService } from '../../state/session/after-logout.service';
import { wantedPage } from '../../state/session/wanted-page';
import { ChangeUser, GetLoginInformation } from '../../state/user.actions';
import { UserState } from '../../state/user.state';
import { BiometricLoginService } from './biometric-login.service';
import { MaintenanceCardComponent } from './maintenance-card.component';
import { OutdatedAppService } from './outdated-app.service';

const PAGE_VIEW = { page_name: 'connexion', page_cat1: 'connexion', form_type: 'non_fast', form_name: 'connexion', form_step: 1 };

/**
 * Delay of the version check that runs without a login attempt; `authenticate` does the same check
 * at once.
 */
const APP_CHECK_DELAY_MS = 3000;

/** Login by user name and password, or by biometrics for a customer whom the phone app remembers. */
@Component({
  selector: 'ecl-login-page',
  imports: [
    DesignSystemModule,
    IonContent,
    MaintenanceCardComponent,
    NavigationHeaderComponent,
    PageLayoutComponent,
    ReactiveFormsModule,
    SharedModule,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  // Biometrics can be switched on or off in the phone's settings while the app is in the background.
  host: { '(document:visibilitychange)': 'askPhone()' },
  styleUrl: './login.page.scss',
  templateUrl: './login.page.html',
})
export class LoginPage implements OnInit, ViewWillEnter, ViewWillLeave {
  private readonly actions = inject(Actions);
  private readonly afterLogout = inject(AfterLogoutService);
  private readonly biometricLogin = inject(BiometricLoginService);
  private readonly biometrics = inject(BiometricAuthService);
  private readonly destroyed = inject(DestroyRef);
  private readonly device = inject(DeviceService);
  private readonly modals = inject(ModalService);
  private readonly outdatedApp = inject(OutdatedAppService);
  private readonly remoteConfig = inject(RemoteConfigService);
  private readonly router = inject(Router);
  private readonly statusBar = inject(StatusBarService);
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly passwordField = viewChild<ElementRef<HTMLLxInputElement>>('passwordField');

  /**
   * With `nonNullable`, a reset brings a field back to its initial text instead of `null`, so
   * `getRawValue` yields strings and a cleared password fails `required` again.
   */
  protected readonly formGroup = new FormGroup({
    username: new FormControl('', { nonNullable: true, validators: Validators.required }),
    password: new FormControl('', { nonNullable: true, validators: Validators.required }),
  });
  protected readonly usernameErrors = errorMessages(this.text, { required: 'login.error.usernameEmpty' });
  protected readonly passwordErrors = errorMessages(this.text, { required: 'login.error.passwordEmpty' });

  /**
   * `requireSync` spares the signal an `undefined` start, but throws if the source has no value
   * ready at the moment of subscription.
   */
  protected readonly isLargeScreen = toSignal(inject(WindowService).isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });
  protected readonly linkColor = computed(() => (this.isLargeScreen() ? GREY_CONTENT_COLOR : 'white'));
  protected readonly isPasswordShown = signal(false);
  /** Whether the browser has filled in the login, but the form is still empty: Chrome hides the texts from it until the first click or key. */
  protected readonly isFilledIn = signal(false);
  protected readonly isIos = this.device.isIos();
  protected readonly maintenance = toSignal(this.remoteConfig.remoteConfigValues, { requireSync: true });

  protected readonly username = this.store.selectSignal(UserState.username);
  private readonly customer = this.store.selectSignal(CustomerInfoState.customerInfo);
  protected readonly firstName = computed(() => this.customer().infosGeneralesClient?.prenom ?? '');
  private readonly biometricsActivated = this.store.selectSignal(UserState.biometricsActivated);
  /**
   * Set to `true` after the error `WrongPasswordNewCode` and not set back in this class, so
   * biometrics stay off until the page is created anew.
   */
  private readonly disableBiometrics = signal(false);
  /**
   * What the app knows without asking the phone: the customer switched biometrics on, a user name
   * is stored, and no error has ruled them out. With the flag on but no stored name, this is
   * `false`.
   */
  private readonly wantsBiometrics = computed(() => this.biometricsActivated() && !!this.username() && !this.disableBiometrics());
  /**
   * The phone's last answer. It starts as `false`, so biometrics are not offered before `askPhone`
   * has finished.
   */
  private readonly hasBiometrics = signal(false);
  protected readonly canUseBiometrics = computed(() => this.wantsBiometrics() && this.hasBiometrics());

  /**
   * This and the next fields are arrow functions, so `this` stays bound even if the template
   * passes them on as values.
   */
  protected readonly changeUser = () => this.store.dispatch(new ChangeUser());
  protected readonly goToActivationPath = () => this.store.dispatch(new NavigateToActivationIdentificationPage());
  protected readonly goToLostIdPath = () => this.store.dispatch(new NavigateToLostIdIdentificationPage());
  protected readonly goToLostPwdPath = () => this.store.dispatch(new NavigateToLostPwdIdentificationPage());
  protected readonly navigateToConnexionProblems = () => this.store.dispatch(new NavigateToConnectionProblems());

  private connectButtonHasBeenClicked = false;

  constructor() {
    // Emits the stored name and then each change of it. A name is copied into the form; when there
    // is none, for example after it was removed from the state, the whole form is reset, so a
    // password typed for one user does not remain for the next.
    toObservable(this.username)
      .pipe(takeUntilDestroyed())
      .subscribe((username) => (username ? this.formGroup.controls.username.setValue(username) : this.formGroup.reset()));
  }

  ngOnInit(): void {
    this.afterLogout.resume();
    this.store.dispatch([new GetLoginInformation(), new GetClaimsInfo()]);
    this.tracking.sendTrackRouteForData(PAGE_VIEW);
    this.actions
      .pipe(ofActionDispatched(AuthenticationStateError, AuthenticationServiceError), takeUntilDestroyed(this.destroyed))
      .subscribe(({ payload: { type } }) => {
        // Other error types leave biometrics usable. The check does not look at how the customer
        // logged in, so a refused typed password with this code counts too.
        if (type === AuthenticationErrorCode.WrongPasswordNewCode) this.disableBiometrics.set(true);
      });
    // If this page is open, the logout after a time without activity only sends `Navigate`. The password must not stay.
    this.actions
      .pipe(ofActionDispatched(Navigate), takeUntilDestroyed(this.destroyed))
      .subscribe(() => this.formGroup.controls.password.reset());
    const appCheck = setTimeout(() => void this.outdatedApp.checkIfAppIsOutdatedAndUpdate(), APP_CHECK_DELAY_MS);
    // Without this, a page destroyed within the 3 seconds would still start the check.
    this.destroyed.onDestroy(() => clearTimeout(appCheck));
    // `select` emits the current flag on subscription and again when it changes, so the prompt is
    // considered when the page is created and after biometrics are switched on or off.
    this.store
      .select(UserState.biometricsActivated)
      .pipe(takeUntilDestroyed(this.destroyed))
      .subscribe(() => void this.proposeBiometrics());
  }

  /** Ionic keeps this page alive under the pages opened from it, so it can be entered several times. */
  ionViewWillEnter(): void {
    void this.statusBar.setBlackStatusBar();
  }

  ionViewWillLeave(): void {
    void this.statusBar.setDefaultStatusBar();
    // Ionic may show this page again, and the password must not still be there.
    this.formGroup.controls.password.reset();
  }

  /**
   * Called by `proposeBiometrics` and on each visibility change, when the app goes to the
   * background as well as when it returns. Only the signal is updated; no prompt opens from here.
   */
  protected async askPhone(): Promise<void> {
    this.hasBiometrics.set(await this.biometrics.isAvailable());
  }

  /** Opens the biometric prompt if possible, but skips it once after a logout, and once after biometrics were switched on. */
  private async proposeBiometrics(): Promise<void> {
    const justLoggedOut = this.store.selectSnapshot(AuthenticationState.isUserJustLoggedOut);
    const justShown = this.store.selectSnapshot(AuthenticationState.isBiometricPageJustShown);
    // Must be worked out before the two marks are cleared below, from the snapshots taken above.
    // After a logout `justLoggedOut` is `true`, so this is `false` and no prompt opens; the mark
    // is then cleared, and the next run may open one.
    const isWelcome = this.wantsBiometrics() && !justLoggedOut && !justShown;
    if (justLoggedOut) this.store.dispatch(new ResetUserJustLoggedOut());
    if (justShown) this.store.dispatch(new LoginPageSetBiometricPageJustShown({ justShown: false }));
    // Runs even when the prompt is skipped, so that `hasBiometrics` is up to date for
    // `canUseBiometrics`.
    await this.askPhone();
    // `canUseBiometrics` is read after the wait and so reflects the present state: if the user
    // name was removed meanwhile, no prompt opens.
    if (isWelcome && this.canUseBiometrics()) await this.loginWithBiometrics();
  }

  protected removeWhitespaceUsername({ detail }: CustomEvent<string>): void {
    // Removes spaces, tabs and line breaks anywhere in the name: 'ab 12 ' becomes 'ab12'.
    this.formGroup.controls.username.setValue(detail.replace(/\s/g, ''));
  }

  protected switchToPassword(): void {
    // The field is `undefined` while the template does not render it; then nothing happens.
    void this.passwordField()?.nativeElement.focusInput();
  }

  protected showOrHidePassword(): void {
    this.isPasswordShown.update((isShown) => !isShown);
  }

  protected onLoginFormSubmit(): void {
    // `authenticate` reads this to decide whether it must start the telemetry action itself.
    this.connectButtonHasBeenClicked = true;
    this.validateInput();
  }

  protected validateInput(): void {
    // An empty name or password ends the attempt here, before the version check and without any
    // action.
    if (!this.formGroup.valid) return;
    const { username, password } = this.formGroup.getRawValue();
    void this.authenticate(username, password, false);
  }

  /**
   * The last step of both kinds of login. `loginWithBiometrics` goes into the action, so the state
   * can tell a stored password from a typed one.
   */
  private async authenticate(username: string, password: string, loginWithBiometrics: boolean): Promise<void> {
    // A `true` answer ends the login before the credentials are dispatched.
    if (await this.outdatedApp.checkIfAppIsOutdatedAndUpdate()) return;
    // The wanted page is worked out now, after the wait, and travels with the credentials.
    this.store.dispatch(new AuthenticateUser({ username, password, redirection: wantedPage(this.router), loginWithBiometrics }));
    // The telemetry script itself measures a login by a click on the button.
    if (!this.connectButtonHasBeenClicked) this.telemetry.startAction(TELEMETRY_ACTION_LOGIN_CONNECT);
  }

  protected async loginWithBiometrics(): Promise<void> {
    this.tracking.sendTrackEvent('login.biometric.connect');
    // The array is evaluated from left to right, so the name is read before the prompt opens, and
    // a change during the prompt does not affect it.
    const [username, password] = [this.username(), await this.biometricLogin.askForPassword()];
    // A failed or cancelled check gives `null`. The login then stops here without a message, since
    // `askForPassword` has already reported an error where there was one.
    if (username && password) await this.authenticate(username, password, true);
  }

  protected openModalHelpFindUsername(): void {
    this.tracking.sendTrackEvent('login.popin');
    const texts = { modalTitle: 'login.popin.username.title', modalText: 'login.popin.username.text' };
    const documentExamples = later(() =>
      import('app/account-access/modals/document-example-helper.modal').then((m) => m.DocumentExampleHelperModal),
    );
    void this.modals.open(documentExamples, texts, { isWide: true });
  }

  protected showEmergency(): void {
    void this.modals.open(later(() => import('app/home/modals/emergency.modal').then((m) => m.EmergencyModal)));
  }
}
