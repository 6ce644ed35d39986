import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, StateToken } from '@ngxs/store';
import { Observable, catchError, concatMap, takeUntil, tap, timeout } from 'rxjs';
import { ACCOUNT_ROUTE, FORGOTTEN_PASSWORD_IDENTIFICATION_ROUTE, FORGOTTEN_PASSWORD_ROUTE, LOGIN_TIMEOUT_MS } from 'app/core/app-constants';
import { DEMO_USERNAME } from 'app/core/demo/demo-username';
import { DeviceService } from 'app/core/device/device.service';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { later, laterService } from 'app/core/platform/later';
import { ClearCustomerData, customerDataCleared } from 'app/core/state/clear-customer-data';
import { selectorOf } from 'app/core/state/selector-of';
import { AuthenticationStateResetCustomerInfo, AuthenticationStateUpdateCustomerInfo } from 'app/customer/state/customer-info.actions';
import type { UserInfo } from '../api/user-info';
import { AuthenticationErrorCode, CONNECTION_FAILURE_REASONS } from '../rules/authentication-codes';
import * as Actions from './authentication.actions';
import { AuthenticationService } from './authentication.service';
import * as UserActions from './user.actions';

interface AuthenticationStateModel {
  /** Request id of the last answer with user information; the regulatory data collection sends it back. */
  xRequestId: string;
  userInfo?: UserInfo;
  /** Makes the login page skip the automatic biometric prompt once. */
  userJustLoggedOut: boolean;
  biometricPageJustShown: boolean;
}

type Context = StateContext<AuthenticationStateModel>;

const { AccountSuspended, WrongPassword, WrongPasswordNewCode } = AuthenticationErrorCode;
/** Opened after the logout of a customer who should change the password, but has forgotten the current one. */
const FORGOTTEN_PASSWORD_PAGE = [ACCOUNT_ROUTE, FORGOTTEN_PASSWORD_ROUTE, FORGOTTEN_PASSWORD_IDENTIFICATION_ROUTE];

const AUTHENTICATION = new StateToken<AuthenticationStateModel>('authentication');
const select = selectorOf(AUTHENTICATION);

/** Logs customers in and out, and holds their login data. */
@State<AuthenticationStateModel>({
  name: AUTHENTICATION,
  defaults: { xRequestId: '', userJustLoggedOut: false, biometricPageJustShown: false },
})
@Injectable()
export class AuthenticationState {
  private readonly authentication = inject(AuthenticationService);
  private readonly device = inject(DeviceService);
  private readonly pushEnrollment = laterService(later(() => import('./push-enrollment.service').then((m) => m.PushEnrollmentService)));
  private readonly customerLeaves$ = customerDataCleared();

  static readonly userInfo = select((state) => state.userInfo);
  static readonly isUserJustLoggedOut = select((state) => state.userJustLoggedOut);
  static readonly isBiometricPageJustShown = select((state) => state.biometricPageJustShown);
  static readonly xRequestId = select((state) => state.xRequestId);

  @Action([ClearCustomerData, Actions.ClearAuthenticationState])
  clearState({ patchState }: Context, { isLogin = false }: Partial<ClearCustomerData>) {
    patchState({ userInfo: undefined, userJustLoggedOut: !isLogin });
  }

  /** Hides the message about the last attempt when a new one starts. */
  @Action([Actions.AuthenticateUser, Actions.UpdatePassword, Actions.UpdateMobile, Actions.UpdateEmail])
  closeLastAnswer({ dispatch }: Context) {
    return dispatch(new ChangeStickyBoxHiddenProperty(true));
  }

  /**
   * Starts a login, which has these steps:
   * 1. The gateway checks the name and the password.
   * 2. The identity provider issues the tokens. The web site leaves its page for the provider's (`provider-login.service.ts`), the phone
   * app opens it in a hidden page (`hidden-login.ts`).
   * 3. The app checks and stores the tokens: on the web in `app-initializer.ts`, after the return from the provider, and in the phone app
   * at once.
   * 4. `authentication.guard.ts` lets the customer in. `customer-checks.ts` first shows the pages that must come before, such as the one to
   * change an expired password.
   */
  @Action(Actions.AuthenticateUser)
  authenticateUser({ dispatch }: Context, { payload }: Actions.AuthenticateUser): Observable<unknown> {
    const { username, password, loginWithBiometrics } = payload;
    dispatch(new ShowLoader());
    if (username === DEMO_USERNAME) return this.enterDemo(dispatch);
    return this.authentication.authenticateUser(username, password).pipe(
      concatMap(() => abortable((signal) => this.authentication.authorizeUser(payload, signal))),
      // Cancels the login if the customer's data are cleared meanwhile, for example by a change of user.
      takeUntil(this.customerLeaves$.pipe(tap(() => dispatch(new HideLoader())))),
      timeout(LOGIN_TIMEOUT_MS),
      catchError((type: unknown) =>
        dispatch(new HideLoader()).pipe(
          concatMap(() => dispatch(new Actions.AuthenticationStateError({ type, username, loginWithBiometrics }))),
        ),
      ),
    );
  }

  /** Opens the demo, which needs neither a back end nor a password, and clears the last customer's data. */
  private enterDemo(dispatch: Context['dispatch']): Observable<void> {
    return dispatch([
      new ClearCustomerData(),
      new HideLoader(),
      new UserActions.ToggleDemo(true),
      new UserActions.GetEvaluationAppData(),
    ]).pipe(tap(() => this.authentication.openPage()));
  }

  @Action([Actions.AuthenticationStateError, Actions.AuthenticationServiceError])
  onAuthenticationError({ dispatch }: Context, { payload: { type, username, loginWithBiometrics } }: Actions.AuthenticationStateError) {
    this.authentication.writeLogsFailure({ username, reason: CONNECTION_FAILURE_REASONS[type as number] });
    const isWrongPassword = type === WrongPassword || type === WrongPasswordNewCode;
    if (isWrongPassword && loginWithBiometrics && this.device.isApp()) {
      return dispatch([
        new UserActions.ForgetPasswordChangeBiometrics(false),
        new UserActions.BiometricPageShown(false),
        new ShowStickyBox({ text: 'login.error.app.wrongPassword' }),
      ]);
    }
    const reason = isWrongPassword ? 'wrongPassword' : type === AccountSuspended ? 'accountSuspended' : 'unknownError';
    return dispatch(new ShowStickyBox({ text: `login.error.${reason}` }));
  }

  @Action(Actions.UserInfoReceived)
  keepUserInfo({ patchState }: Context, { payload }: Actions.UserInfoReceived) {
    patchState(payload);
  }

  @Action(Actions.UserInfoChanged)
  changeUserInfo({ getState, patchState }: Context, { change }: Actions.UserInfoChanged) {
    const { userInfo } = getState();
    if (userInfo) patchState({ userInfo: { ...userInfo, ...change } });
  }

  @Action(Actions.GetClaimsInfo)
  async getClaimsInfo({ dispatch }: Context) {
    const customer = await this.authentication.getClaimsInfo();
    if (customer) dispatch(new AuthenticationStateUpdateCustomerInfo(customer));
  }

  @Action([
    UserActions.AppSideMenuLogoutUser,
    UserActions.NavigationHeaderLogoutUser,
    UserActions.AuthenticationGuardLogoutUser,
    UserActions.UpdatePasswordPageLogoutUser,
    UserActions.InactivityServiceLogoutUser,
  ])
  logoutUser({ dispatch }: Context, action: object) {
    dispatch([new ClearCustomerData(), new UserActions.ToggleDemo(false)]);
    this.authentication.logOut(action instanceof UserActions.UpdatePasswordPageLogoutUser ? FORGOTTEN_PASSWORD_PAGE : undefined);
  }

  @Action(UserActions.ChangeUser)
  async changeUser({ dispatch }: Context) {
    // Without a connection, this code may fail to load, but the customer's data must be deleted all the same.
    const enrollment = await this.pushEnrollment().catch(() => undefined);
    // `unenrollCustomer` starts first, as it reads a setting that `changeUser` removes.
    await Promise.all([enrollment?.unenrollCustomer(), this.authentication.changeUser()]);
    dispatch(new AuthenticationStateResetCustomerInfo());
  }

  @Action(Actions.ResetUserJustLoggedOut)
  setUserJustLoggoutToFalse({ patchState }: Context) {
    patchState({ userJustLoggedOut: false });
  }

  @Action([Actions.BiometricPageSetJustShown, Actions.LoginPageSetBiometricPageJustShown])
  setBiometricPageJustShown({ patchState }: Context, { payload: { justShown } }: Actions.BiometricPageSetJustShown) {
    patchState({ biometricPageJustShown: justShown });
  }
}

/** Runs an asynchronous step as an observable. Unsubscribing aborts its signal, so that a cancelled step has no late effects. */
const abortable = <T>(run: (signal: AbortSignal) => Promise<T>): Observable<T> =>
  new Observable((subscriber) => {
    const controller = new AbortController();
    run(controller.signal).then(
      (value) => {
        subscriber.next(value);
        subscriber.complete();
      },
      (error: unknown) => subscriber.error(error),
    );
    return () => controller.abort();
  });
