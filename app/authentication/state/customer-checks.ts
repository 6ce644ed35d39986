import { HttpErrorResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { ActivatedRouteSnapshot, GuardResult, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { NEVER, firstValueFrom } from 'rxjs';
import {
  BIOMETRIC_ROUTE,
  CLAIMS_ROUTE,
  EMAIL_COLLECTION_ROUTE,
  HOME_ROUTE,
  LOGIN_ROUTE,
  MOBILE_COLLECTION_ROUTE,
  STRONG_AUTHENTICATION_ONBOARDING_ROUTE,
} from 'app/core/app-constants';
import { BiometricAuthService } from 'app/core/device/biometric-auth.service';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { HideLoader } from 'app/core/feedback/loader.actions';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { NetworkError } from 'app/core/http/network-error';
import { isMissingCode } from 'app/core/platform/new-release';
import { failureReporter } from 'app/core/state/report-failure';
import { start } from 'app/core/state/start';
import { showingLoader } from 'app/core/state/with-loader';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { AuthenticationGuardGetGlobalCustomerView } from 'app/customer/state/customer-info.actions';
import { NO_CONTRACTS_ERROR_CODE, OnboardingScreen, businessCodeOf } from '../rules/authentication-codes';
import { GetUserInfo } from './authentication.actions';
import { AuthenticationService } from './authentication.service';
import { AuthenticationState } from './authentication.state';
import { WANTED_PAGE_KEY } from './session/storage-keys';
import {
  AuthenticationGuardLogoutUser,
  DataCollectionPagesShown,
  StrongAuthenticationOnboardingPageShown,
  UpdateHasAccessToAccount,
} from './user.actions';
import { UserState } from './user.state';

const SOURCE = 'authentication.guard';

/** After a failed request for the user information, redirects within this time don't repeat it. */
const SAME_LOGIN_MS = 2000;

/** Requests of a check go on when another navigation starts: otherwise the check would continue without their data. */
const EACH_NAVIGATION = { until: NEVER };

/** One check of a navigation: a result ends the checks, `undefined` leads to the next one. */
type Check = () => Promise<GuardResult | undefined>;

/** Checks what a logged-in customer must see before the wanted page. Lazy-loaded with the first page of the customer area. */
@Injectable({ providedIn: 'root' })
export class CustomerChecks {
  private readonly authentication = inject(AuthenticationService);
  private readonly biometrics = inject(BiometricAuthService);
  private readonly device = inject(DeviceService);
  private readonly environment = inject(EnvironmentService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly window = inject(WindowService).window;
  private readonly reportFailure = failureReporter(SOURCE);
  private readonly withLoader = showingLoader();
  /** Time until which the user information isn't requested again after a failure. */
  private userInfoWaits = 0;

  async check(route: ActivatedRouteSnapshot, url: string, path: string): Promise<GuardResult> {
    const checks: Check[] = [
      () => this.loadUserInfo(),
      () => this.proposeBiometrics(url),
      () => this.collectMissingData(url),
      () => this.resume(path),
      () => this.announceCodes(path),
      () => this.loadCustomer(path),
      () => this.leaveLoginPage(path, route.queryParamMap.get('redirection')),
    ];
    for (const check of checks) {
      const answer = await check();
      if (answer !== undefined) return answer;
    }
    this.log('Allowing navigation to', url);
    if (!path.includes(`/${LOGIN_ROUTE}`)) await firstValueFrom(this.store.dispatch(new UpdateHasAccessToAccount(true)));
    return true;
  }

  private async loadUserInfo(): Promise<GuardResult | undefined> {
    // One navigation often redirects to the next: after a failure, the customer must not wait for the same request again.
    if (Date.now() < this.userInfoWaits) return undefined;
    try {
      await firstValueFrom(this.withLoader(this.store.dispatch(new GetUserInfo()), EACH_NAVIGATION), { defaultValue: undefined });
      this.store.dispatch(new HideLoader());
      return undefined;
    } catch (error) {
      this.store.dispatch(new HideLoader());
      this.userInfoWaits = Date.now() + SAME_LOGIN_MS;
      this.telemetry.trackError(SOURCE, '165', 'VUnable to get info for special redirection', error);
      if (error instanceof HttpErrorResponse && error.status === 403 && businessCodeOf(error) === NO_CONTRACTS_ERROR_CODE) {
        this.store.dispatch([
          new AuthenticationGuardLogoutUser(),
          new ShowStickyBox({ text: 'authentication-guard.redirection.error.noContract' }),
        ]);
        return false;
      }
      if (!(error instanceof NetworkError)) this.store.dispatch(new ShowStickyBox({ text: 'app.error.default.technical.message' }));
      return undefined;
    }
  }

  private async proposeBiometrics(url: string): Promise<GuardResult | undefined> {
    const isDue = this.device.isApp() && !this.store.selectSnapshot(UserState.biometricPageShown) && (await this.biometrics.isAvailable());
    if (!isDue) return undefined;
    this.store.dispatch(new HideLoader());
    this.log('Biometric page is not shown, redirecting to biometric page');
    return this.goTo(`/${LOGIN_ROUTE}/${BIOMETRIC_ROUTE}`, url);
  }

  private async collectMissingData(url: string): Promise<GuardResult | undefined> {
    const userInfo = this.store.selectSnapshot(AuthenticationState.userInfo);
    const next = userInfo && this.authentication.getNextPage(userInfo);
    if (!next) return undefined;
    if (url !== `/${next}`) {
      const isCollection = [MOBILE_COLLECTION_ROUTE, EMAIL_COLLECTION_ROUTE].some((page) => next.includes(page));
      if (isCollection) this.store.dispatch(new DataCollectionPagesShown());
      this.log('User is missing some info, redirecting to', next);
    }
    return this.goTo(`/${next}`, url);
  }

  /**
   * The pages that must come first, such as the password change, end on the home page. From there, redirects to the page that the customer
   * wanted.
   */
  private async resume(path: string): Promise<GuardResult | undefined> {
    if (path.startsWith(`/${LOGIN_ROUTE}/`)) return undefined;
    const wanted = this.session.getItem(WANTED_PAGE_KEY);
    this.session.removeItem(WANTED_PAGE_KEY);
    return wanted && path === `/${HOME_ROUTE}` ? this.router.parseUrl(wanted) : undefined;
  }

  private async announceCodes(path: string): Promise<GuardResult | undefined> {
    const screen = this.store.selectSnapshot(AuthenticationState.userInfo)?.ecranOnboardingAAfficher;
    const isDue = path === `/${HOME_ROUTE}` && !this.store.selectSnapshot(UserState.strongAuthenticationPageShown) && !!screen;
    if (!isDue || !(screen in OnboardingScreen)) return undefined;
    this.store.dispatch(new StrongAuthenticationOnboardingPageShown());
    return this.router.createUrlTree(['/', LOGIN_ROUTE, STRONG_AUTHENTICATION_ONBOARDING_ROUTE]);
  }

  /** Loads the customer's contracts. The home page and the list of claims open without waiting for them; the other pages need them. */
  private async loadCustomer(path: string): Promise<GuardResult | undefined> {
    if ([HOME_ROUTE, CLAIMS_ROUTE].some((page) => path === `/${page}`)) {
      start(this.store, new AuthenticationGuardGetGlobalCustomerView());
      return undefined;
    }
    const load$ = this.store.dispatch(new AuthenticationGuardGetGlobalCustomerView());
    try {
      await firstValueFrom(this.withLoader(load$, EACH_NAVIGATION), { defaultValue: undefined });
      return undefined;
    } catch (error) {
      // If a script of the app can't be loaded, the next try may succeed, so the customer isn't logged out.
      if (isMissingCode(error)) throw error;
      this.reportFailure('91', 'Vision Client is not available', null)(error);
      this.store.dispatch(new AuthenticationGuardLogoutUser());
      return false;
    }
  }

  private async leaveLoginPage(path: string, redirection: string | null): Promise<GuardResult | undefined> {
    if (path !== `/${LOGIN_ROUTE}`) return undefined;
    this.log('User trying to go to login page, redirecting to HOME or redirection url');
    const isAddress = redirection?.startsWith('http');
    if (isAddress && this.isPartner(redirection!)) {
      this.window.location.replace(`${redirection}?source=kvo`);
      return false;
    }
    if (this.router.url === `/${HOME_ROUTE}`) return false;
    return this.router.parseUrl(`/${isAddress || !redirection ? HOME_ROUTE : redirection}`);
  }

  /** Prevents an open redirect: a link may only lead on to these sites. */
  private isPartner(address: string): boolean {
    const { pulsariaWebsite, orvantisWebSite, orvantisCustomerAreaWebSite } = this.environment.environment;
    const origins = [pulsariaWebsite, orvantisWebSite, orvantisCustomerAreaWebSite].map((site) => new URL(site).origin);
    return URL.canParse(address) && origins.includes(new URL(address).origin);
  }

  private goTo(target: string, url: string): GuardResult {
    if (url === target) return true;
    // Remembers the URL that the customer wanted, but not the home page, the login page or the pages below it. The first two are remembered
    // if their URL has parameters: "redirection" names the page to open after the login.
    const isWish = ![`/${HOME_ROUTE}`, `/${LOGIN_ROUTE}`].includes(url) && !url.startsWith(`/${LOGIN_ROUTE}/`);
    if (isWish) this.session.setItem(WANTED_PAGE_KEY, url);
    return this.router.parseUrl(target);
  }

  private log(message: string, ...more: string[]): void {
    console.log(`[AuthenticationGuard] ${message}`, ...more);
  }
}
