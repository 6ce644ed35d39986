import { DestroyRef, Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { NavController } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { Observable, catchError, firstValueFrom, map, tap, throwError } from 'rxjs';
import {
  BIOMETRICS_PROPOSAL_LOGIN_COUNT,
  BIOMETRICS_SETTING_STORAGE_KEY,
  BIOMETRIC_PAGE_SHOWN_STORAGE_KEY,
  BIOMETRIC_ROUTE,
  CHANGE_PASSWORD_ROUTE,
  EMAIL_COLLECTION_ROUTE,
  HOME_ROUTE,
  LIGHT_CUSTOMER_INFO_STORAGE_KEY,
  LOGGED_COUNT_STORAGE_KEY,
  LOGIN_ROUTE,
  LOGIN_TIMEOUT_MS,
  MOBILE_COLLECTION_ROUTE,
  NOTIFICATIONS_SETTING_STORAGE_KEY,
  PASSWORD_STORAGE_KEY,
  USERNAME_STORAGE_KEY,
} from 'app/core/app-constants';
import { BiometricAuthService } from 'app/core/device/biometric-auth.service';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { PLATFORM } from 'app/core/platform/platform-port';
import { ClearCustomerData, customerDataCleared } from 'app/core/state/clear-customer-data';
import { SecureStorageService } from 'app/core/storage/secure-storage.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { StorageService } from 'app/core/storage/storage.service';
import { getUserUniqueKey } from 'app/core/storage/user-storage-key.helper';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { AuthenticationApiService } from '../api/authentication-api.service';
import type { UserInfo } from '../api/user-info';
import { ApplicationOrigin, AuthenticationErrorCode, businessCodeOf } from '../rules/authentication-codes';
import { AuthenticateUserPayload, AuthenticationServiceError, ResetUserJustLoggedOut } from './authentication.actions';
import type { LightCustomer } from './light-customer';
import { AfterLogoutService } from './session/after-logout.service';
import { IdentityProviderService } from './session/identity-provider.service';
import { COOKIE_NAME_KEY } from './session/storage-keys';
import { wantedPage } from './session/wanted-page';
import {
  BiometricPageShown,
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
const LOGGED_OUT = 'logged out';

/** How a customer gets a session, keeps it and ends it, and what the phone remembers for the next login. */
@Injectable({ providedIn: 'root' })
export class AuthenticationService {
  private readonly afterLogout = inject(AfterLogoutService);
  private readonly api = inject(AuthenticationApiService);
  private readonly biometrics = inject(BiometricAuthService);
  private readonly device = inject(DeviceService);
  private readonly identityProvider = inject(IdentityProviderService);
  private readonly navigation = inject(NavController);
  private readonly platform = inject(PLATFORM);
  private readonly router = inject(Router);
  private readonly secureStorage = inject(SecureStorageService);
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly storage = inject(StorageService);
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly window = inject(WindowService).window;
  private readonly customerLeaves$ = customerDataCleared();
  private readonly otherTabs = 'BroadcastChannel' in window ? new BroadcastChannel('orvantis-session') : undefined;

  constructor() {
    this.otherTabs?.addEventListener('message', () => this.followOtherTabs());
    inject(DestroyRef).onDestroy(() => this.otherTabs?.close());
  }

  /** The gateway's check of name and password; fails with the code of the refusal. */
  authenticateUser(username: string, password: string): Observable<number> {
    return this.api.authenticateUser(username, password).pipe(
      tap(({ tokenName }) => {
        this.session.setItem(COOKIE_NAME_KEY, tokenName);
        if (this.device.isApp()) void this.checkAndUpdateLoggingCountForBiometrics();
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
      const { logInHidden } = await import('./session/hidden-login');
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
      await firstValueFrom(this.store.dispatch([new ClearCustomerData(), new ResetUserJustLoggedOut(), new GetEvaluationAppData()]));
      this.openPage();
      await this.keepPassword(password);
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

  /** For the biometric login; without it, that login asks for the password once more. */
  private async keepPassword(password: string): Promise<void> {
    await this.secureStorage.setItem(PASSWORD_STORAGE_KEY, password).catch((error: unknown) => {
      this.telemetry.trackError(SOURCE, '151', 'Error when storing the password', error);
    });
  }

  /** Takes up the tokens of a login, or a session that is still valid. Only who has just tried to log in hears of a failure. */
  async tryLogin(loginWithBiometrics: boolean, fragment?: string, username?: string): Promise<boolean> {
    const { isBackFromLogin } = this.identityProvider;
    const isLoggedIn = await this.takeUpSession(loginWithBiometrics, fragment, username);
    if (isBackFromLogin && !isLoggedIn) this.store.dispatch(new ShowStickyBox({ text: 'login.error.unknownError' }));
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
    if (!this.isUserLoggedIn()) return this.secureStorage.getObject<LightCustomer>(LIGHT_CUSTOMER_INFO_STORAGE_KEY);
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

  /** `page`: what follows, by its segments from the root on. */
  logOut(page = [LOGIN_ROUTE]): void {
    void this.endSession().then((isLeaving) => isLeaving && this.afterLogout.keep(page));
    this.otherTabs?.postMessage(LOGGED_OUT);
    this.showFirstPage(page);
  }

  /** As the first page of a new history: "back" must not show what the customer saw. */
  private showFirstPage(page: string[]): void {
    this.navigation.setDirection('root');
    this.store.dispatch(new Navigate(['/', ...page]));
  }

  /** A logout counts for all tabs of the browser, each of which has its own copy of the session. */
  private followOtherTabs(): void {
    if (!this.identityProvider.hasValidSession) return;
    this.identityProvider.forgetSession();
    this.store.dispatch(new ClearCustomerData());
    this.showFirstPage([LOGIN_ROUTE]);
  }

  /** Tells whether the page leaves for the identity provider. What is typed until then would be lost: the loader covers the page. */
  private async endSession(): Promise<boolean> {
    if (this.device.isApp()) void this.forgetIdentityProvider();
    const isWaiting = !this.device.isApp() && !!this.identityProvider.idToken;
    if (isWaiting) this.store.dispatch(new ShowLoader());
    const isLeaving = await this.identityProvider.logOut();
    if (isWaiting) setTimeout(() => this.store.dispatch(new HideLoader()), isLeaving ? LOGIN_TIMEOUT_MS : 0);
    return isLeaving;
  }

  /** In the phone app, the identity provider's cookies lie in the hidden browser. */
  private async forgetIdentityProvider(): Promise<void> {
    try {
      const page = await this.platform.inAppBrowser.openHidden(this.identityProvider.discoveryAddress, { cleared: true });
      await page.close();
    } catch (error) {
      this.telemetry.trackError(SOURCE, '260', 'Error when clearing the hidden browser', error);
    }
  }

  /** Ends the session and forgets its customer: what the phone keeps, and what the states hold. */
  async changeUser(): Promise<void> {
    void this.endSession();
    const ownKeys = [BIOMETRICS_SETTING_STORAGE_KEY, BIOMETRIC_PAGE_SHOWN_STORAGE_KEY, NOTIFICATIONS_SETTING_STORAGE_KEY].map((key) =>
      getUserUniqueKey(key, this.store),
    );
    const removals = [
      ...[LIGHT_CUSTOMER_INFO_STORAGE_KEY, USERNAME_STORAGE_KEY, PASSWORD_STORAGE_KEY].map((key) => this.secureStorage.removeItem(key)),
      ...[...ownKeys, LOGGED_COUNT_STORAGE_KEY].map((key) => this.storage.removeItem(key)),
    ];
    // The address may name the page that the last user wanted.
    this.store.dispatch([new ClearCustomerData(), new ClearUserState(), new Navigate(['/', LOGIN_ROUTE])]);
    for (const removal of await Promise.allSettled(removals)) {
      if (removal.status === 'rejected') this.telemetry.trackError(SOURCE, '301', 'Error when forgetting the last user', removal.reason);
    }
  }

  /** After a new password in the phone app: keeps it for the biometric login, then proposes that login or goes on. */
  async updatesBiometricsAuthentication(newPassword: string, isVoluntary: boolean, confirmation: object): Promise<void> {
    await this.keepPassword(newPassword);
    const key = getUserUniqueKey(BIOMETRICS_SETTING_STORAGE_KEY, this.store);
    const isActivated = await this.storage.getObject<boolean>(key).catch(() => false);
    if (isActivated || !(await this.biometrics.isAvailable())) this.goOn(isVoluntary, confirmation);
    else this.store.dispatch([confirmation, new Navigate(['/', LOGIN_ROUTE, BIOMETRIC_ROUTE])]);
  }

  /** After a new password: back to where the customer came from, or home when the change was demanded. */
  goOn(isVoluntary: boolean, confirmation: object): void {
    if (isVoluntary) this.window.history.back();
    this.store.dispatch([confirmation, ...(isVoluntary ? [] : [new Navigate(['/', HOME_ROUTE])])]);
  }

  /** Counts the phone's logins: at one of them, biometrics are proposed once more. */
  private async checkAndUpdateLoggingCountForBiometrics(): Promise<void> {
    if (!(await this.biometrics.isAvailable())) return;
    const count = ((await this.storage.getObject<number>(LOGGED_COUNT_STORAGE_KEY)) ?? 0) + 1;
    if (count === BIOMETRICS_PROPOSAL_LOGIN_COUNT && !this.store.selectSnapshot(UserState.biometricsActivated)) {
      await firstValueFrom(this.store.dispatch(new BiometricPageShown(false)));
    }
    await this.storage.setObject(LOGGED_COUNT_STORAGE_KEY, count);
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
