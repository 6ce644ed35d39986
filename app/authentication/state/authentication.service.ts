import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { NavController } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { Observable, catchError, firstValueFrom, map, tap, throwError } from 'rxjs';
import {
  BIOMETRIC_ROUTE,
  CHANGE_PASSWORD_ROUTE,
  EMAIL_COLLECTION_ROUTE,
  HOME_ROUTE,
  LOGIN_ROUTE,
  MOBILE_COLLECTION_ROUTE,
} from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { placeInHistory } from 'app/core/device/place-in-history';
import { WindowService } from 'app/core/device/window.service';
import { HideLoader } from 'app/core/feedback/loader.actions';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { later } from 'app/core/platform/later';
import { PLATFORM } from 'app/core/platform/platform-port';
import { ClearCustomerData, customerDataCleared } from 'app/core/state/clear-customer-data';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { AuthenticationApiService } from '../api/authentication-api.service';
import type { UserInfo } from '../api/user-info';
import { ApplicationOrigin, AuthenticationErrorCode, businessCodeOf } from '../rules/authentication-codes';
import { AuthenticateUserPayload, AuthenticationServiceError, ResetUserJustLoggedOut } from './authentication.actions';
import type { LightCustomer } from './light-customer';
import { IdentityProviderService } from './session/identity-provider.service';
import { LogoutService } from './session/logout.service';
import { RememberedLoginService } from './session/remembered-login.service';
import { COOKIE_NAME_KEY } from './session/storage-keys';
import { wantedPage } from './session/wanted-page';
import {
  ClearUserState,
  GetEvaluationAppData,
  GetUsername,
  UpdateCustomerSettings,
  UpdateHasAccessToAccount,
  UpdateIsLogged,
  UpdateUsername,
} from './user.actions';
import { UserState } from './user.state';

const SOURCE = 'authentication.service';

/** How a customer gets a session and keeps it. */
@Injectable({ providedIn: 'root' })
export class AuthenticationService {
  private readonly api = inject(AuthenticationApiService);
  private readonly device = inject(DeviceService);
  private readonly identityProvider = inject(IdentityProviderService);
  private readonly logout = inject(LogoutService);
  private readonly navigation = inject(NavController);
  private readonly platform = inject(PLATFORM);
  private readonly remembered = inject(RememberedLoginService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly window = inject(WindowService).window;
  private readonly customerLeaves$ = customerDataCleared();

  /** The gateway's check of name and password; fails with the code of the refusal. */
  authenticateUser(username: string, password: string): Observable<number> {
    return this.api.authenticateUser(username, password).pipe(
      tap(({ tokenName }) => {
        this.session.setItem(COOKIE_NAME_KEY, tokenName);
        if (this.device.isApp()) void this.remembered.countLogin();
      }),
      map(() => AuthenticationErrorCode.Success),
      catchError((error: unknown) => {
        const code = businessCodeOf(error);
        this.telemetry.trackError(SOURCE, '91', 'Error when calling authent', error, { code });
        return throwError(() => (code === undefined ? AuthenticationErrorCode.UnknownError : Number(code)));
      }),
    );
  }

  /** The identity provider's part of a login: on the web site the page leaves for it, in the phone app it runs out of sight. */
  async authorizeUser(login: AuthenticateUserPayload, signal: AbortSignal): Promise<void> {
    await this.identityProvider.configure(login.redirection);
    if (signal.aborted) return;
    this.identityProvider.keepSessionOf(login.username);
    if (this.isUserLoggedIn()) {
      this.store.dispatch([new HideLoader(), new Navigate(['/', HOME_ROUTE])]);
      return;
    }
    try {
      await this.identityProvider.loadDiscoveryDocument();
    } catch (error) {
      if (signal.aborted) return;
      this.telemetry.trackError(SOURCE, '108', 'Error loading discovery document', error);
      this.fail(AuthenticationErrorCode.ErrorLoadDiscoveryDocument, login);
      return;
    }
    if (signal.aborted) return;
    if (this.device.isApp()) {
      this.identityProvider.startLogin((address) => void this.logInOnPhone(address, login));
      return;
    }
    this.identityProvider.startLogin();
    // The page leaves. Where it is still here when the login's time is up, the customer can try again.
    await new Promise(() => undefined);
  }

  private async logInOnPhone(address: string, login: AuthenticateUserPayload): Promise<void> {
    const { username, password, loginWithBiometrics } = login;
    let isGivenUp = false;
    const leaving = this.customerLeaves$.subscribe(() => (isGivenUp = true));
    try {
      const { logInHidden } = await later(() => import('./session/hidden-login'))();
      const tokens = await logInHidden(this.platform, address, login, this.identityProvider.loginOrigins);
      if (isGivenUp) return;
      leaving.unsubscribe();
      if (tokens === undefined) {
        this.fail(AuthenticationErrorCode.TimeoutError, login);
        return;
      }
      if (!(await this.tryLogin(loginWithBiometrics, tokens, username))) {
        this.store.dispatch(new HideLoader());
        return;
      }
      // A session that has run out leaves its data behind. Nobody has logged out, though the clearing says so.
      await firstValueFrom(this.store.dispatch([new ClearCustomerData(true), new ResetUserJustLoggedOut(), new GetEvaluationAppData()]));
      this.openPage();
      await this.remembered.keepPassword(password);
    } catch (error) {
      this.telemetry.trackError(SOURCE, '152', 'Error in the hidden login', error);
      if (!isGivenUp) this.fail(AuthenticationErrorCode.OAuthTryLoginError, login);
    } finally {
      leaving.unsubscribe();
    }
  }

  /** The page that the customer wanted before the login, else the home page. */
  openPage(): void {
    this.navigation.setDirection('root');
    void this.router.navigateByUrl(`/${wantedPage(this.router) ?? HOME_ROUTE}`);
  }

  /** Takes up the tokens of a login, or a session that is still valid. Only who has just tried to log in hears of a failure. */
  async tryLogin(loginWithBiometrics: boolean, fragment?: string, username?: string): Promise<boolean> {
    const { isBackFromLogin } = this.identityProvider;
    const isLoggedIn = await this.takeUpSession(loginWithBiometrics, fragment, username);
    if (!isLoggedIn && this.identityProvider.isClockWrong) this.store.dispatch(new ShowStickyBox({ text: 'login.error.clock' }));
    else if (isBackFromLogin && !isLoggedIn) this.store.dispatch(new ShowStickyBox({ text: 'login.error.unknownError' }));
    return isLoggedIn;
  }

  private async takeUpSession(loginWithBiometrics: boolean, fragment?: string, username?: string): Promise<boolean> {
    // A login on the phone has just been through this.
    if (fragment === undefined) {
      if (!this.identityProvider.hasTokens) return this.isUserLoggedIn();
      try {
        await this.identityProvider.configure();
        // Only the tokens of a new login are checked against it.
        if (this.identityProvider.isBackFromLogin) await this.identityProvider.loadDiscoveryDocument();
      } catch (error) {
        this.telemetry.trackError(SOURCE, '220', 'Error when trying to load discovery document', error);
        return false;
      }
    }
    try {
      if (await this.identityProvider.receiveTokens(fragment)) this.writeLogs();
      if (this.isUserLoggedIn()) {
        // The name comes first: the settings are kept under it.
        await firstValueFrom(this.store.dispatch(username === undefined ? new GetUsername() : new UpdateUsername(username)));
        await firstValueFrom(this.store.dispatch(new UpdateCustomerSettings()));
        return true;
      }
      if (username !== undefined) throw new Error('The login has brought no session');
    } catch (error) {
      this.telemetry.trackError(SOURCE, '245', 'Error when trying to login', error);
      const type = AuthenticationErrorCode.OAuthTryLoginError;
      if (username !== undefined) this.store.dispatch(new AuthenticationServiceError({ type, username, loginWithBiometrics }));
    }
    return false;
  }

  /** After a login that came late: the login page, open meanwhile, gives way as it would have at once. */
  leaveLoginPage(): void {
    const { url } = this.router;
    if (url.split('?')[0] === `/${LOGIN_ROUTE}`) void this.router.navigateByUrl(url, { onSameUrlNavigation: 'reload' });
  }

  isUserLoggedIn(): boolean {
    const isLogged = this.store.selectSnapshot(UserState.isDemo) || this.identityProvider.hasValidSession;
    if (!isLogged) this.identityProvider.forgetSession();
    this.store.dispatch([new UpdateIsLogged(isLogged), ...(isLogged ? [] : [new UpdateHasAccessToAccount(false)])]);
    return isLogged;
  }

  /** The raw identity token; nothing without a login. */
  getToken(): string | null {
    return this.identityProvider.idToken;
  }

  getIdTokenExpiration(): number | undefined {
    return this.identityProvider.idTokenExpiration;
  }

  /** Whom the login page greets: the customer of the session, in the phone app else the last one. */
  async getClaimsInfo(): Promise<LightCustomer | null> {
    if (!this.isUserLoggedIn()) return this.remembered.getCustomer();
    const { email, given_name, family_name, login } = this.identityProvider.claims ?? {};
    if (!email || !given_name || !family_name || !login) return null;
    return { infosGeneralesClient: { nom: family_name, prenom: given_name }, contactPerso: { mail: email } };
  }

  /** The page that a customer must see before any other; "" when there is none. */
  getNextPage({ isCodeConfidentielExpire, isCodeConfidentielTemporaire, email, telephoneMobile }: UserInfo): string {
    if (isCodeConfidentielExpire || isCodeConfidentielTemporaire) return `${LOGIN_ROUTE}/${CHANGE_PASSWORD_ROUTE}`;
    if (email?.trim()) return '';
    return `${LOGIN_ROUTE}/${telephoneMobile?.trim() ? EMAIL_COLLECTION_ROUTE : MOBILE_COLLECTION_ROUTE}`;
  }

  logOut(page?: string[]): void {
    this.logout.logOut(page);
  }

  /** Ends the session and forgets its customer: what the phone keeps, and what the states hold. */
  async changeUser(): Promise<void> {
    void this.logout.endSession();
    const forgotten = this.remembered.forget();
    // The address may name the page that the last user wanted.
    this.store.dispatch([new ClearCustomerData(), new ClearUserState(), new Navigate(['/', LOGIN_ROUTE])]);
    await forgotten;
  }

  /** After a new password in the phone app: keeps it for the biometric login, then proposes that login or goes on. */
  async updatesBiometricsAuthentication(newPassword: string, isVoluntary: boolean, confirmation: object): Promise<void> {
    await this.remembered.keepPassword(newPassword);
    if (await this.remembered.canOfferBiometrics()) this.store.dispatch([confirmation, new Navigate(['/', LOGIN_ROUTE, BIOMETRIC_ROUTE])]);
    else this.goOn(isVoluntary, confirmation);
  }

  /**
   * After a new password: back to where the customer came from, or home when the change was demanded or nothing is behind it. Whoever has
   * left the page meanwhile stays where they are.
   */
  goOn(isVoluntary: boolean, confirmation: object): void {
    const isOpen = this.router.url.startsWith(`/${LOGIN_ROUTE}/${CHANGE_PASSWORD_ROUTE}`);
    const leadsBack = isVoluntary && placeInHistory(this.window) > 0;
    if (isOpen && leadsBack) this.window.history.back();
    this.store.dispatch([confirmation, ...(isOpen && !leadsBack ? [new Navigate(['/', HOME_ROUTE])] : [])]);
  }

  private get origin(): ApplicationOrigin {
    return this.device.isApp() ? ApplicationOrigin.APP_MOBILE : ApplicationOrigin.KVO;
  }

  private writeLogs(): void {
    this.api.writeLogs({ origin: this.origin }).subscribe();
  }

  writeLogsFailure({ username, reason }: { username: string; reason?: string }): void {
    this.api.writeLogsFailure({ origin: this.origin, username: username.toUpperCase(), reason }).subscribe();
  }

  private fail(type: number, { username, loginWithBiometrics }: AuthenticateUserPayload): void {
    this.store.dispatch([new HideLoader(), new AuthenticationServiceError({ type, username, loginWithBiometrics })]);
  }
}
