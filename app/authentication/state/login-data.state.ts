import { HttpErrorResponse, HttpResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, Store } from '@ngxs/store';
import { NEVER, Observable, catchError, concatMap, ignoreElements, map, of, takeUntil, throwError, timeout } from 'rxjs';
import { LOGIN_TIMEOUT_MS } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { customerDataCleared } from 'app/core/state/clear-customer-data';
import { failureReporter } from 'app/core/state/report-failure';
import { sending } from 'app/core/state/sending';
import { start } from 'app/core/state/start';
import { showingLoader } from 'app/core/state/with-loader';
import { AuthenticationStateUpdateCustomerInfo } from 'app/customer/state/customer-info.actions';
import { ShouldDeleteContactsMenuItem } from 'app/shell/menus/menu.actions';
import type { UserInfo } from '../api/user-info';
import { UserInfoService } from '../api/user-info-api.service';
import { REQUEST_ID_HEADER, businessCodeOf } from '../rules/authentication-codes';
import * as Actions from './authentication.actions';
import { AuthenticationService } from './authentication.service';
import { AuthenticationState } from './authentication.state';

type Context = StateContext<undefined>;

const WRONG_CURRENT_PASSWORD = 'CHANGE_MDP_KO_CURRENT_MDP_KO';

/** Loads and changes the customer's login data. `AuthenticationState` holds them, as it is already there before the login. */
@State<undefined>({ name: 'login_data' })
@Injectable()
export class LoginDataState {
  private readonly authentication = inject(AuthenticationService);
  private readonly device = inject(DeviceService);
  private readonly store = inject(Store);
  private readonly userInfoService = inject(UserInfoService);
  private readonly customerLeaves$ = customerDataCleared();
  private readonly reportFailure = failureReporter('authentication.state');
  private readonly sendPassword = sending('authentication.state', 'settings.edit.password.outcome');
  private readonly withLoader = showingLoader();

  /** Passes a failure on to the caller, who decides what follows. */
  @Action(Actions.GetUserInfo)
  getUserInfo({ dispatch }: Context, { payload }: Actions.GetUserInfo): Observable<unknown> {
    if (this.userInfo && !payload?.forceUpdate) return of(undefined);
    return this.userInfoService.getUserInfo().pipe(
      timeout(LOGIN_TIMEOUT_MS),
      takeUntil(this.customerLeaves$),
      concatMap((answer: HttpResponse<UserInfo> | UserInfo) => {
        const isWhole = answer instanceof HttpResponse;
        const userInfo = isWhole ? answer.body! : answer;
        const xRequestId = isWhole ? (answer.headers.get(REQUEST_ID_HEADER) ?? '') : 'fakeRequestId';
        const { prenom, nom, email, telephoneMobile } = userInfo;
        const customer = { infosGeneralesClient: { prenom, nom }, contactPerso: { mail: email, telPortable: telephoneMobile } };
        dispatch(new Actions.UserInfoReceived({ userInfo, xRequestId }));
        return dispatch([new AuthenticationStateUpdateCustomerInfo(customer), new ShouldDeleteContactsMenuItem()]);
      }),
    );
  }

  @Action(Actions.UpdatePassword)
  updatePassword(context: Context, { payload: { oldPassword, newPassword } }: Actions.UpdatePassword) {
    const { dispatch } = context;
    // Called if it is unknown whether the password was changed. If it was, the reloaded user information lets the customer go on.
    const whenUnknown = () => start(context, new Actions.GetUserInfo({ forceUpdate: true }));
    return this.sendPassword(this.userInfoService.updatePassword(oldPassword, newPassword), { whenUnknown }).pipe(
      catchError((error: HttpErrorResponse) => {
        const isWrong = error.status === 400 && businessCodeOf(error) === WRONG_CURRENT_PASSWORD;
        return dispatch(new ShowStickyBox({ text: isWrong ? 'current.password.wrong' : 'password.error.api' })).pipe(ignoreElements());
      }),
      concatMap(() => {
        const isVoluntary = !this.userInfo?.isCodeConfidentielExpire && !this.userInfo?.isCodeConfidentielTemporaire;
        dispatch(new Actions.UserInfoChanged({ isCodeConfidentielExpire: false, isCodeConfidentielTemporaire: false }));
        const confirmation = new ShowStickyBox({ text: 'settings.edit.password.confirmation' }, { green: true }, 'modif_code_confidentiel');
        if (this.device.isApp()) return this.authentication.updatesBiometricsAuthentication(newPassword, isVoluntary, confirmation);
        this.authentication.goOn(isVoluntary, confirmation);
        return of(undefined);
      }),
    );
  }

  @Action(Actions.UpdateMobile)
  updateMobile({ dispatch }: Context, { payload: { mobile, optin } }: Actions.UpdateMobile) {
    return this.updateContact(dispatch, this.userInfoService.updateMobile(mobile, optin), {
      userInfo: { telephoneMobile: mobile },
      success: new Actions.UpdateMobileSuccess(mobile),
      error: 'settings.edit.mobile.error.api',
    });
  }

  @Action(Actions.UpdateEmail)
  updateEmail({ dispatch }: Context, { payload: { email, optin } }: Actions.UpdateEmail) {
    return this.updateContact(dispatch, this.userInfoService.updateEmail(email, optin), {
      userInfo: { email },
      success: new Actions.UpdateEmailSuccess(email),
      error: 'updateEmail.error.api',
    });
  }

  private get userInfo(): UserInfo | undefined {
    return this.store.selectSnapshot(AuthenticationState.userInfo);
  }

  private updateContact(
    dispatch: Context['dispatch'],
    update: Observable<true>,
    { userInfo, success, error }: { userInfo: Partial<UserInfo>; success: object; error: string },
  ) {
    return this.withLoader(update, { until: NEVER }).pipe(
      catchError((failure: unknown) => {
        this.reportFailure('contact', 'The login data cannot be changed', error)(failure);
        return throwError(() => failure);
      }),
      concatMap(() => dispatch([new Actions.UserInfoChanged(userInfo), success, new Actions.GetUserInfo({ forceUpdate: true })])),
      map(() => undefined),
    );
  }
}
