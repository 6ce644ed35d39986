import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { NavController } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { Observable, catchError, map, tap, throwError } from 'rxjs';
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
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { later, laterService } from 'app/core/platform/later';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { AuthenticationApiService } from '../api/authentication-api.service';
import type { UserInfo } from '../api/user-info';
import { ApplicationOrigin, AuthenticationErrorCode, businessCodeOf } from '../rules/authentication-codes';
import { AuthenticateUserPayload } from './authentication.actions';
import type { LightCustomer } from './light-customer';
import { IdentityProviderService } from './session/identity-provider.service';
import { LogoutService } from './session/logout.service';
import { RememberedLoginService } from './session/remembered-login.service';
import { COOKIE_NAME_KEY } from './session/storage-keys';
import { wantedPage } from './session/wanted-page';
import { ClearUserState, UpdateHasAccessToAccount, UpdateIsLogged } from './user.actions';
import { UserState } from './user.state';

const SOURCE = 'authentication.service';

/** It also brings the identity provider's client. */
const loginCode = later(() => import('./session/login.service').then((m) => m.LoginService));

/** How a customer gets a session and keeps it. */
@Injectable({ providedIn: 'root' })
export class AuthenticationService {
  private readonly api = inject(AuthenticationApiService);
  private readonly device = inject(DeviceService);
  private readonly identityProvider = inject(IdentityProviderService);
  private readonly login = laterService(loginCode);
  private readonly logout = inject(LogoutService);
  private readonly navigation = inject(NavController);
  private readonly remembered = inject(RememberedLoginService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly window = inject(WindowService).window;

  /** The gateway's check of name and password; fails with the code of the refusal. What follows it is fetched meanwhile. */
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

  /** The identity provider's part of a login: on the web site the page leaves for it, in the phone app it runs out of sight. */
  async authorizeUser(payload: AuthenticateUserPayload, signal: AbortSignal): Promise<void> {
    const login = await this.login();
    if (!signal.aborted) await login.authorizeUser(payload, signal);
  }

  /** The page that the customer wanted before the login, else the home page. */
  openPage(): void {
    this.navigation.setDirection('root');
    void this.router.navigateByUrl(`/${wantedPage(this.router) ?? HOME_ROUTE}`);
  }

  /** Takes up the tokens of a login, or a session that is still valid. Only who has just tried to log in hears of a failure. */
  async tryLogin(loginWithBiometrics: boolean, fragment?: string, username?: string): Promise<boolean> {
    const { hasTokens, isBackFromLogin } = this.identityProvider;
    if (fragment === undefined && !hasTokens) return this.isUserLoggedIn();
    const isLoggedIn = await this.login()
      .then((login) => login.takeUpSession(loginWithBiometrics, fragment, username))
      .catch((error: unknown) => {
        this.telemetry.trackError(SOURCE, '220', 'Error when trying to load discovery document', error);
        return false;
      });
    if (!isLoggedIn && this.identityProvider.isClockWrong) this.store.dispatch(new ShowStickyBox({ text: 'login.error.clock' }));
    else if (isBackFromLogin && !isLoggedIn) this.store.dispatch(new ShowStickyBox({ text: 'login.error.unknownError' }));
    return isLoggedIn;
  }

  /** After a login that came late: the login page, open meanwhile, gives way as it would have at once. */
  leaveLoginPage(): void {
    const { url } = this.router;
    if (url.split('?')[0] === `/${LOGIN_ROUTE}`) void this.router.navigateByUrl(url, { onSameUrlNavigation: 'reload' });
  }

  /** Also brings the states into line, and gives up a session that has run out. */
  isUserLoggedIn(): boolean {
    const isLogged = this.store.selectSnapshot(UserState.isDemo) || this.identityProvider.hasValidSession;
    if (!isLogged) this.identityProvider.giveUpSession();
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
    if (email) return '';
    return `${LOGIN_ROUTE}/${telephoneMobile ? EMAIL_COLLECTION_ROUTE : MOBILE_COLLECTION_ROUTE}`;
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
    const canOffer = await this.remembered.canOfferBiometrics();
    if (canOffer && this.isPasswordPageOpen) this.store.dispatch([confirmation, new Navigate(['/', LOGIN_ROUTE, BIOMETRIC_ROUTE])]);
    else this.goOn(isVoluntary, confirmation);
  }

  /**
   * After a new password: back to where the customer came from, or home when the change was demanded or nothing is behind it. Whoever has
   * left the page meanwhile stays where they are.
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
