/*
 * Holds what the app knows about the user of this device and keeps part of it in the device's
 * storage. Handlers that change a setting write it to both places, under a key built from the
 * store; handlers that load one patch the state only with what they find. The user name must
 * therefore be settled before settings are read or written. Notifications differ from the other
 * settings: they count as changed only after the push service has reported success.
 */
import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, Store, StateToken } from '@ngxs/store';
import { concatMap } from 'rxjs';
import {
  ANDROID_PROMPT_BLOCKED_STORAGE_KEY,
  APP_EVALUATION_DATA_STORAGE_KEY,
  BIOMETRICS_SETTING_STORAGE_KEY,
  BIOMETRIC_PAGE_SHOWN_STORAGE_KEY,
  EVALUATION_APP_MAX_NB_OF_DISPLAYS,
  EVALUATION_APP_NB_CONNECTION_BEFORE_SHOWING,
  EVALUATION_APP_NB_CONNECTION_BETWEEN_DISPLAYS,
  NOTIFICATIONS_SETTING_STORAGE_KEY,
  USERNAME_STORAGE_KEY,
} from 'app/core/app-constants';
import { later, laterService } from 'app/core/platform/later';
import { selectorOf } from 'app/core/state/selector-of';
import { SecureStorageService } from 'app/core/storage/secure-storage.service';
import { StorageService } from 'app/core/storage/storage.service';
import { getUserUniqueKey } from 'app/core/storage/user-storage-key.helper';
import * as UserActions from './user.actions';

/** Data that decide when the app asks for a rating. */
export interface AppEvaluationData {
  /** Number of logins until the app asks for a rating. */
  nbConnectionBeforeShowing: number;
  /**
   * Once this reaches `EVALUATION_APP_MAX_NB_OF_DISPLAYS`, the app stops asking and counting.
   */
  nbOfDisplays: number;
  /**
   * Either this or `hasSentSuggestion` ends the requests for good.
   */
  hasRated: boolean;
  hasSentSuggestion: boolean;
  /** Whether the app has already asked for a rating since the last login. */
  disabledForSession?: boolean;
}

export interface UserStateModel {
  /**
   * Null until a name has been loaded or set.
   */
  username: string | null;
  isLogged: boolean;
  /** Whether the customer has passed the checks before the customer area. */
  hasAccessToAccount: boolean;
  isDemo: boolean;
  dataCollectionPagesShown: boolean;
  strongAuthenticationPageShown: boolean;
  biometricPageShown: boolean;
  biometricsActivated: boolean;
  notificationActivated: boolean;
  appEvaluationData: AppEvaluationData;
  androidPromptBlocked: boolean;
}

type Context = StateContext<UserStateModel>;

/**
 * Used both as the initial state and as the value after a reset, so this object must not be
 * changed in place.
 */
const defaults: UserStateModel = {
  username: null,
  isLogged: false,
  hasAccessToAccount: false,
  isDemo: false,
  dataCollectionPagesShown: false,
  strongAuthenticationPageShown: false,
  biometricPageShown: false,
  biometricsActivated: false,
  notificationActivated: false,
  appEvaluationData: {
    nbConnectionBeforeShowing: EVALUATION_APP_NB_CONNECTION_BEFORE_SHOWING,
    nbOfDisplays: 0,
    hasRated: false,
    hasSentSuggestion: false,
  },
  androidPromptBlocked: false,
};

const USER = new StateToken<UserStateModel>('user');
const select = selectorOf(USER);

/** Session flags, pages already seen and settings of the user of this device. The customer's data are in other states. */
@State<UserStateModel>({ name: USER, defaults })
@Injectable()
export class UserState {
  private readonly store = inject(Store);
  /**
   * The push code is imported dynamically, so callers must await `this.push()` before they can use
   * the service.
   */
  private readonly push = laterService(later(() => import('./push-enrollment.service').then((m) => m.PushEnrollmentService)));
  private readonly storage = inject(StorageService);
  private readonly secureStorage = inject(SecureStorageService);

  static readonly username = select((state) => state.username);
  static readonly isLogged = select((state) => state.isLogged);
  static readonly hasAccessToAccount = select((state) => state.hasAccessToAccount);
  static readonly isDemo = select((state) => state.isDemo);
  static readonly dataCollectionPagesShown = select((state) => state.dataCollectionPagesShown);
  static readonly strongAuthenticationPageShown = select((state) => state.strongAuthenticationPageShown);
  static readonly biometricPageShown = select((state) => state.biometricPageShown);
  static readonly biometricsActivated = select((state) => state.biometricsActivated);
  static readonly notificationActivated = select((state) => state.notificationActivated);
  static readonly androidPromptBlocked = select((state) => state.androidPromptBlocked);
  static readonly appEvaluationNbOfDisplays = select((state) => state.appEvaluationData.nbOfDisplays);
  /**
   * True only if three conditions meet: the countdown stands at exactly 0, the customer has not
   * answered and displays are left, and the app has not asked since the login. Showing the request
   * sets `disabledForSession`, which turns this false at once.
   */
  static readonly appEvaluationActivated = select(
    ({ appEvaluationData: data }) => data.nbConnectionBeforeShowing === 0 && isOpenToEvaluation(data) && !data.disabledForSession,
  );

  @Action(UserActions.ClearUserState)
  clearState({ setState }: Context) {
    setState(defaults);
  }

  @Action(UserActions.GetLoginInformation)
  getLoginInformation({ dispatch }: Context) {
    // The second action starts only when the first has ended, because the key of the biometrics
    // setting is built from the store, into which the first loads the user name.
    return dispatch(new UserActions.GetUsername()).pipe(concatMap(() => dispatch(new UserActions.GetBiometricsStatus())));
  }

  @Action(UserActions.GetUsername)
  async getUsername({ getState, patchState }: Context) {
    // A name already held takes precedence, and the secure storage is then not read at all.
    if (!getState().username) patchState({ username: await this.secureStorage.getItem(USERNAME_STORAGE_KEY) });
  }

  @Action(UserActions.UpdateUsername)
  updateUsername({ getState, setState }: Context, { payload: username }: UserActions.UpdateUsername) {
    // `isLogged` is carried over because `setState` replaces the whole model. If user A has
    // biometrics on and B logs in, the state holds B, the same login flag, and biometrics off
    // until B's own setting is loaded.
    const { username: lastUsername, isLogged } = getState();
    // A new user of this phone must not inherit any setting, not even one made in the demo.
    if (username !== lastUsername) setState({ ...defaults, username, isLogged });
    // Also runs for an unchanged name. The action ends without waiting for the write.
    void this.secureStorage.setItem(USERNAME_STORAGE_KEY, username);
  }

  @Action(UserActions.GetBiometricsStatus)
  async getBiometricsStatus({ patchState }: Context) {
    const biometricsActivated = await this.readOwn<boolean>(BIOMETRICS_SETTING_STORAGE_KEY);
    // Null means that no setting could be read; the value in the state then stays. A stored false
    // is applied.
    if (biometricsActivated !== null) patchState({ biometricsActivated });
  }

  @Action(UserActions.UpdateCustomerSettings)
  async updateCustomerSettings({ patchState }: Context) {
    // The values are gathered first and patched together below, so the state never shows a
    // half-loaded set.
    const settings = {
      biometricPageShown: await this.readOwn<boolean>(BIOMETRIC_PAGE_SHOWN_STORAGE_KEY),
      biometricsActivated: await this.readOwn<boolean>(BIOMETRICS_SETTING_STORAGE_KEY),
      notificationActivated: await this.readOwn<boolean>(NOTIFICATIONS_SETTING_STORAGE_KEY),
    };
    // Compares with null, so that a stored false survives. From true, null and false, only the
    // first and the last are patched, and `biometricsActivated` keeps its value.
    patchState(Object.fromEntries(Object.entries(settings).filter(([, value]) => value !== null)));
  }

  @Action(UserActions.ToggleDemo)
  activateDemo({ patchState }: Context, { payload: isDemo }: UserActions.ToggleDemo) {
    patchState({ isDemo });
  }

  @Action(UserActions.UpdateIsLogged)
  updateIsLogged({ patchState }: Context, { payload: isLogged }: UserActions.UpdateIsLogged) {
    patchState({ isLogged });
  }

  /**
   * The two actions have the same boolean payload, so the type of one serves for both.
   */
  @Action([UserActions.UpdateHasAccessToAccount, UserActions.GuardUpdateHasAccessToAccount])
  updateHasAccessToAccount({ patchState }: Context, { payload: hasAccessToAccount }: UserActions.UpdateHasAccessToAccount) {
    patchState({ hasAccessToAccount });
  }

  @Action(UserActions.DataCollectionPagesShown)
  dataCollectionPagesShown({ patchState }: Context) {
    patchState({ dataCollectionPagesShown: true });
  }

  @Action(UserActions.StrongAuthenticationOnboardingPageShown)
  strongAuthenticationOnboardingPageShown({ patchState }: Context) {
    patchState({ strongAuthenticationPageShown: true });
  }

  @Action(UserActions.BiometricPageShown)
  biometricPageShown({ patchState }: Context, { payload: biometricPageShown }: UserActions.BiometricPageShown) {
    patchState({ biometricPageShown });
    this.keepOwn(BIOMETRIC_PAGE_SHOWN_STORAGE_KEY, biometricPageShown);
  }

  /**
   * The state changes at once and the write follows in the background, so the page needn't wait
   * for the storage.
   */
  @Action([UserActions.BiometricPageChangeBiometrics, UserActions.ForgetPasswordChangeBiometrics, UserActions.SettingsPageChangeBiometrics])
  updateBiometricsSetting({ patchState }: Context, { payload: biometricsActivated }: UserActions.BiometricPageChangeBiometrics) {
    patchState({ biometricsActivated });
    this.keepOwn(BIOMETRICS_SETTING_STORAGE_KEY, biometricsActivated);
  }

  /**
   * Switching on is delegated to `enrollment` by an action that is not awaited, so this handler
   * may end before the enrolment does. Switching off changes the setting only if the push service
   * reports success; otherwise it stays on.
   */
  @Action(UserActions.ChangeNotifications)
  async updateNotificationsSetting(context: Context, { payload: { wantedState, ...enrollment } }: UserActions.ChangeNotifications) {
    if (wantedState) context.dispatch(new UserActions.HomePageSendEnrollment(enrollment));
    else if (await (await this.push()).unenroll()) this.keepNotifications(context, false);
  }

  @Action([UserActions.CustomerInfoSendEnrollment, UserActions.HomePageSendEnrollment])
  async enrollment(context: Context, action: UserActions.CustomerInfoSendEnrollment | UserActions.HomePageSendEnrollment) {
    const setting = await this.readOwn<boolean>(NOTIFICATIONS_SETTING_STORAGE_KEY);
    // Null stands for a customer without a stored choice. With a stored false,
    // `CustomerInfoSendEnrollment` only reconciles and passes that false on, while
    // `HomePageSendEnrollment` enrols nonetheless.
    const isAsked = setting === null || action instanceof UserActions.HomePageSendEnrollment;
    const push = await this.push();
    const isOn = isAsked ? await push.enroll(action.payload) : await push.reconcile(action.payload, setting);
    // Any other result leaves both the stored setting and the state as they are; this handler
    // never switches the setting off.
    if (isOn) this.keepNotifications(context, true);
  }

  /**
   * The one place that changes the notification setting after a choice, so that storage and state
   * get the same value.
   */
  private keepNotifications({ patchState }: Context, notificationActivated: boolean): void {
    this.keepOwn(NOTIFICATIONS_SETTING_STORAGE_KEY, notificationActivated);
    patchState({ notificationActivated });
  }

  @Action(UserActions.GetEvaluationAppData)
  async getEvaluationAppData({ getState, patchState }: Context) {
    // Without a stored entry, the count starts from the state, which holds the defaults for a new
    // user.
    const held = (await this.readOwn<AppEvaluationData>(APP_EVALUATION_DATA_STORAGE_KEY)) ?? getState().appEvaluationData;
    const isCounting = isOpenToEvaluation(held);
    // Counts this login: a stored countdown of 3 becomes 2, in the state and on the device. Once
    // the customer has answered or no displays are left, the data stay unchanged and nothing is
    // written.
    const appEvaluationData = isCounting ? { ...held, nbConnectionBeforeShowing: held.nbConnectionBeforeShowing - 1 } : held;
    if (isCounting) this.keepOwn(APP_EVALUATION_DATA_STORAGE_KEY, appEvaluationData);
    patchState({ appEvaluationData });
  }

  @Action(UserActions.AppEvaluationShown)
  updateAppEvaluationData({ getState, patchState }: Context) {
    const held = getState().appEvaluationData;
    // The first display starts a new countdown of `EVALUATION_APP_NB_CONNECTION_BETWEEN_DISPLAYS`
    // logins; a later one leaves the countdown as it is. The session flag is emptied here because
    // this copy goes to the device, where it would outlast the session.
    const appEvaluationData = {
      ...held,
      disabledForSession: undefined,
      nbOfDisplays: held.nbOfDisplays + 1,
      nbConnectionBeforeShowing: held.nbOfDisplays === 0 ? EVALUATION_APP_NB_CONNECTION_BETWEEN_DISPLAYS : held.nbConnectionBeforeShowing,
    };
    this.keepOwn(APP_EVALUATION_DATA_STORAGE_KEY, appEvaluationData);
    // Only the copy in memory gets the flag, which closes the request until the data are loaded
    // again.
    patchState({ appEvaluationData: { ...appEvaluationData, disabledForSession: true } });
  }

  @Action(UserActions.DisableAppEvaluation)
  disabledAppEvaluationData({ getState, patchState }: Context, { payload }: UserActions.DisableAppEvaluation) {
    // Both flags are set from the payload: `{ hasRated: true }` also sets `hasSentSuggestion` to
    // false. The counters are kept.
    const appEvaluationData = {
      ...getState().appEvaluationData,
      hasRated: payload.hasRated === true,
      hasSentSuggestion: payload.hasSentSuggestion === true,
    };
    this.keepOwn(APP_EVALUATION_DATA_STORAGE_KEY, appEvaluationData);
    patchState({ appEvaluationData });
  }

  @Action(UserActions.LoadAndroidPromptStatus)
  loadAndroidPromptStatus({ patchState }: Context) {
    // A missing entry gives null, which counts as not blocked; only the exact text 'true' blocks
    // the prompt.
    patchState({ androidPromptBlocked: localStorage.getItem(ANDROID_PROMPT_BLOCKED_STORAGE_KEY) === 'true' });
  }

  @Action(UserActions.BlockAndroidPrompt)
  blockAndroidPrompt({ patchState }: Context) {
    patchState({ androidPromptBlocked: true });
    // This key is the same for every user of the browser, unlike the settings kept by `keepOwn`.
    localStorage.setItem(ANDROID_PROMPT_BLOCKED_STORAGE_KEY, 'true');
  }

  /** Returns the user's stored setting. Null if there is none or if it can't be read: a setting must not prevent the login. */
  private readOwn<T>(key: string): Promise<T | null> {
    // The key is built from the store at the time of the call, so the user must be known by then.
    return this.storage.getObject<T>(getUserUniqueKey(key, this.store)).catch(() => null);
  }

  private keepOwn(key: string, value: unknown): void {
    // Builds the key before the write starts, so a later change of user doesn't redirect it.
    // Callers get no sign of when the write ends.
    void this.storage.setObject(getUserUniqueKey(key, this.store), value);
  }
}

/**
 * Leaves out the countdown and the session flag, because the countdown itself uses this test to
 * decide whether to go on.
 */
function isOpenToEvaluation({ hasRated, hasSentSuggestion, nbOfDisplays }: AppEvaluationData): boolean {
  return !hasRated && !hasSentSuggestion && nbOfDisplays < EVALUATION_APP_MAX_NB_OF_DISPLAYS;
}
