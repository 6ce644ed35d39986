/**
 * Declares the actions on the user's session flags, settings and prompts, together with the data
 * needed to enrol a device for notifications. Where the same request can come from several places,
 * each place has its own class, named in the brackets of its type. One handler can then listen to
 * the whole group, as `UserState` does for the three changes of biometrics, while the origin of
 * each action stays visible.
 */
export interface Enrollment {
  /** The customer's identifier. */
  idRce: string;
  isFromBrokerNetwork: boolean;
}

/**
 * Resets the state in memory only. The settings stored on the device remain for the next login.
 */
export class ClearUserState {
  static readonly type = '[AuthenticationService] Clear User state';
}

export class AppSideMenuLogoutUser {
  static readonly type = '[AppSideMenu] Logout user';
}

export class NavigationHeaderLogoutUser {
  static readonly type = '[NavigationHeader] Logout user';
}

export class UpdatePasswordPageLogoutUser {
  static readonly type = '[UpdatePasswordPage] Logout user';
}

export class AuthenticationGuardLogoutUser {
  static readonly type = '[AuthenticationGuard] Logout user';
}

export class InactivityServiceLogoutUser {
  static readonly type = '[InactivityService] Logout user';
}

/**
 * Reads the stored name only if the state holds none.
 */
export class GetUsername {
  static readonly type = '[UserState] Get Username';
}

/**
 * A name that differs from the held one also resets the settings in the state to their defaults.
 */
export class UpdateUsername {
  static readonly type = '[AuthenticationService] Update Username';

  constructor(readonly payload: string) {}
}

export class UpdateIsLogged {
  static readonly type = '[AuthenticationService] Update is Logged';

  constructor(readonly payload: boolean) {}
}

export class UpdateHasAccessToAccount {
  static readonly type = '[AuthenticationService] Update Has Access To Account';

  constructor(readonly payload: boolean) {}
}

/**
 * Has the same effect in `UserState` as `UpdateHasAccessToAccount`.
 */
export class GuardUpdateHasAccessToAccount {
  static readonly type = '[AuthenticationGuard] Update Has Access To Account';

  constructor(readonly payload: boolean) {}
}

export class ToggleDemo {
  static readonly type = '[AuthenticationService] Toggle Demo';

  constructor(readonly payload: boolean) {}
}

export class ChangeUser {
  static readonly type = '[LoginPage] Change User';
}

/**
 * Loads the user name first and the biometrics setting after it.
 */
export class GetLoginInformation {
  static readonly type = '[LoginPage] Get login information';
}

export class DataCollectionPagesShown {
  static readonly type = '[AuthenticationGuard] Data Collection pages Shown';
}

export class GetBiometricsStatus {
  static readonly type = '[UserState] Get Biometrics status';
}

export class BiometricPageChangeBiometrics {
  static readonly type = '[BiometricPage] Change biometrics';

  constructor(readonly payload: boolean) {}
}

export class ForgetPasswordChangeBiometrics {
  static readonly type = '[ForgetPasswordConfirmationSuccess] Change biometrics';

  constructor(readonly payload: boolean) {}
}

export class BiometricPageShown {
  static readonly type = '[BiometricPage] Page shown';

  /**
   * False is stored as well, and makes the page count as not yet shown.
   */
  constructor(readonly payload: boolean) {}
}

/**
 * Loads the stored settings into the state. It writes nothing to the device.
 */
export class UpdateCustomerSettings {
  static readonly type = '[UserService] Update Customer settings';
}

export class SettingsPageChangeBiometrics {
  static readonly type = '[SettingsPage] Change biometrics';

  constructor(readonly payload: boolean) {}
}

export class ChangeNotifications {
  static readonly type = '[SettingsPage] Change notifications';

  /**
   * `wantedState` chooses between enrolling and unenrolling. The other fields are passed on only
   * when enrolling.
   */
  constructor(readonly payload: Enrollment & { wantedState: boolean }) {}
}

/**
 * More than a plain read: it also counts down the logins until the next request for a rating, so a
 * second dispatch during one login would count twice.
 */
export class GetEvaluationAppData {
  static readonly type = '[AuthenticationState] Get evaluation app data';
}

export class AppEvaluationShown {
  static readonly type = '[AppEvaluationModal] App evaluation shown';
}

export class DisableAppEvaluation {
  static readonly type = '[AppEvaluationModal] Disable app evaluation';

  /**
   * A flag that is left out is set to false; its earlier value is not kept.
   */
  constructor(readonly payload: { hasRated?: boolean; hasSentSuggestion?: boolean }) {}
}

/**
 * Respects an earlier choice: if a setting is stored, the device is only reconciled with it.
 */
export class CustomerInfoSendEnrollment {
  static readonly type = '[CustomerInfoState] Send enrollment for notification';

  constructor(readonly payload: Enrollment) {}
}

/**
 * Enrols whatever setting is stored, as for a customer who has just asked for notifications.
 */
export class HomePageSendEnrollment {
  static readonly type = '[HomePage] Send enrollment for notification';

  constructor(readonly payload: Enrollment) {}
}

export class LoadAndroidPromptStatus {
  static readonly type = '[AppComponent] Load Android Prompt status';
}

export class BlockAndroidPrompt {
  static readonly type = '[AndroidPromptModal] Block Android Prompt';
}

export class StrongAuthenticationOnboardingPageShown {
  static readonly type = '[AuthenticationGuard]Strong authentication onboarding page shown';
}
