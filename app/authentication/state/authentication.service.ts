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
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { later, laterService } from 'app/core/platform/later';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { AuthenticationApiService } from '../api/authentication-api.service';
import type { UserInfo } from '../api/user-info';
import { ApplicationOrigin, AuthenticationErrorCode, businessCodeOf } from '../rules/authentication-codes';
import { AuthenticateUserPayload, AuthenticationServiceError } from './authentication.actions';
import type { LightCustomer } from './light-customer';
import { IdentityProviderService } from './session/identity-provider.service';
import { LogoutService } from './session/logout.service';
import { RememberedLoginService } from './session/remembered-login.service';
import { COOKIE_NAME_KEY } from './session/storage-keys';
import { storedSession } from './session/stored-session';
import { wantedPage } from './session/wanted-page';
import {
  ClearUserState,
  GetUsername,
  UpdateCustomerSettings,
  UpdateHasAccessToAccount,
  UpdateIsLogged,
  UpdateUsername,
} from './user.actions';
import { UserState } from './user.state';

const SOURCE = 'authentication.service';

/** Lazy-loaded, as the login service also brings the identity provider's client. */
export const loginCode = later(() => import('./session/login.service').then((m) => m.LoginService));

/** Logs customers in and out, and checks their session. */
@Injectable({ providedIn: 'root' })
export class AuthenticationService {
  private readonly api = inject(AuthenticationApiService);
  private readonly device = inject(DeviceService);
  private readonly identityProvider = inject(IdentityProviderService);
  private readonly kept = inject(CustomerStorageService);
  private readonly login = laterService(loginCode);
  private readonly logout = inject(LogoutService);
  private readonly navigation = inject(NavController);
  private readonly remembered = inject(RememberedLoginService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly window = inject(WindowService).window;

  /**
   * Lets the gateway check user name and password; fails with the back end's error code or `UnknownError`. Meanwhile, preloads the code of
   * the next step.
   */
  authenticateUser(username: string, password: string): Observable<number> {
    void loginCode.ahead();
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

  /**
   * Logs in at the identity provider: the web site leaves the page for the provider's login form, the phone app opens that form in a hidden
   * browser.
   */
  async authorizeUser(payload: AuthenticateUserPayload, signal: AbortSignal): Promise<void> {
    const login = await this.login();
    if (!signal.aborted) await login.authorizeUser(payload, signal);
  }

  /** Opens the page that the customer wanted before the login, else the home page. */
  openPage(): void {
    this.navigation.setDirection('root');
    void this.router.navigateByUrl(`/${wantedPage(this.router) ?? HOME_ROUTE}`);
  }

  /**
   * Restores a session from the tokens of a login or from those still stored, and returns whether the customer is logged in. Without a new
   * login, a failure stays silent.
   */
  async tryLogin(loginWithBiometrics: boolean, fragment?: string, username?: string): Promise<boolean> {
    const { isBackFromLogin } = this.identityProvider;
    try {
      // Only a new login needs this code, which may fail to load: a reload mustn't log the customer out.
      if (isBackFromLogin || fragment !== undefined) await (await this.login()).receiveTokens(fragment);
      // Fails if the claims can't be read.
      if (storedSession.token) this.kept.belongTo(storedSession.claims!.sub);
      if (this.isUserLoggedIn()) {
        // The user name comes first, as the settings are stored under it.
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
    if (this.identityProvider.isClockWrong) this.store.dispatch(new ShowStickyBox({ text: 'login.error.clock' }));
    else if (isBackFromLogin) this.store.dispatch(new ShowStickyBox({ text: 'login.error.unknownError' }));
    return false;
  }

  /** Called after a late login: if the login page is open, runs its guard again, which sends the customer on. */
  leaveLoginPage(): void {
    const { url } = this.router;
    if (url.split('?')[0] === `/${LOGIN_ROUTE}`) void this.router.navigateByUrl(url, { onSameUrlNavigation: 'reload' });
  }

  /** Returns whether the customer is logged in. Also updates the states, and ends an expired session. */
  isUserLoggedIn(): boolean {
    const isLogged = this.store.selectSnapshot(UserState.isDemo) || storedSession.isValid;
    if (!isLogged) this.identityProvider.giveUpSession();
    this.store.dispatch([new UpdateIsLogged(isLogged), ...(isLogged ? [] : [new UpdateHasAccessToAccount(false)])]);
    return isLogged;
  }

  /** Returns the raw identity token, or null without a login. */
  getToken(): string | null {
    return storedSession.token;
  }

  /** Returns when the identity token expires, by the provider's clock. */
  getIdTokenExpiration(): number {
    return (storedSession.claims?.exp ?? 0) * 1000;
  }

  /** Returns the customer whom the login page greets: the one of the session, else the last one whom the phone app remembers. */
  async getClaimsInfo(): Promise<LightCustomer | null> {
    if (!this.isUserLoggedIn()) return this.remembered.getCustomer();
    const { email, given_name, family_name, login } = storedSession.claims ?? {};
    if (!email || !given_name || !family_name || !login) return null;
    return { infosGeneralesClient: { nom: family_name, prenom: given_name }, contactPerso: { mail: email } };
  }

  /** Returns the page that a customer must see before any other, or "" if there is none. */
  getNextPage({ isCodeConfidentielExpire, isCodeConfidentielTemporaire, email, telephoneMobile }: UserInfo): string {
    if (isCodeConfidentielExpire || isCodeConfidentielTemporaire) return `${LOGIN_ROUTE}/${CHANGE_PASSWORD_ROUTE}`;
    if (email) return '';
    return `${LOGIN_ROUTE}/${telephoneMobile ? EMAIL_COLLECTION_ROUTE : MOBILE_COLLECTION_ROUTE}`;
  }

  logOut(page?: string[]): void {
    this.logout.logOut(page);
  }

  /** Ends the session, hides the message on screen, and deletes the customer's data from the phone and from the states. */
  async changeUser(): Promise<void> {
    void this.logout.endSession();
    const forgotten = this.remembered.forget();
    // Opens the login page without its query, which may still name the page that the last user wanted.
    this.store.dispatch([
      new ClearCustomerData(),
      new ClearUserState(),
      new ChangeStickyBoxHiddenProperty(true),
      new Navigate(['/', LOGIN_ROUTE]),
    ]);
    await forgotten;
  }

  /** After a password change in the phone app: stores the new password for the biometric login, then proposes that login or goes on. */
  async updatesBiometricsAuthentication(newPassword: string, isVoluntary: boolean, confirmation: object): Promise<void> {
    await this.remembered.keepPassword(newPassword);
    const canOffer = await this.remembered.canOfferBiometrics();
    if (canOffer && this.isPasswordPageOpen) this.store.dispatch([confirmation, new Navigate(['/', LOGIN_ROUTE, BIOMETRIC_ROUTE])]);
    else this.goOn(isVoluntary, confirmation);
  }

  /**
   * After a password change, returns to the previous page, or opens home if the change was required or there is no previous page. A
   * customer who has left the password page meanwhile stays where they are.
   */
  goOn(isVoluntary: boolean, confirmation: object): void {
    const isOpen = this.isPasswordPageOpen;
    const leadsBack = isVoluntary && placeInHistory(this.window) > 0;
    if (isOpen && leadsBack) this.window.history.back();
    this.store.dispatch([confirmation, ...(isOpen && !leadsBack ? [new Navigate(['/', HOME_ROUTE])] : [])]);
  }

  private get isPasswordPageOpen(): boolean {
    return this.router.url.startsWith(`/${LOGIN_ROUTE}/${CHANGE_PASSWORD_ROUTE}`);
  }

  private get origin(): ApplicationOrigin {
    return this.device.isApp() ? ApplicationOrigin.APP_MOBILE : ApplicationOrigin.KVO;
  }

  writeLogs(): void {
    this.api.writeLogs({ origin: this.origin }).subscribe();
  }

  writeLogsFailure({ username, reason }: { username: string; reason?: string }): void {
    this.api.writeLogsFailure({ origin: this.origin, username: username.toUpperCase(), reason }).subscribe();
  }
}
