import { HttpClient, HttpHandler } from '@angular/common/http';
import { EnvironmentInjector, Injectable, createEnvironmentInjector, inject } from '@angular/core';
import type { AuthConfig, OAuthService } from 'angular-oauth2-oidc';
import { Observable, firstValueFrom, from, timeout } from 'rxjs';
import { LOGIN_ROUTE, LOGIN_TIMEOUT_MS } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { later } from 'app/core/platform/later';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { APP_HOST } from './app-host';

/** Where the identity provider's client keeps its token. */
const ID_TOKEN_KEY = 'id_token';
const LOGOUT_ADDRESS_KEY = 'logout_address';
/** Whose password was typed before the page left for the login form. */
const TYPED_NAME_KEY = 'typed_name';
/** The provider has answered for another customer, and would do so again without a question. */
const FOREIGN_SESSION_KEY = 'foreign_session';

/** How long the provider may take to answer a call, and to show that it can be reached. */
const CALL_LIMIT_MS = 15_000;
const REACH_LIMIT_MS = 3000;
/** Customers' clocks may be wrong by this much when they log in. */
const CLOCK_TOLERANCE_S = 600;
/** How long a session is held on to after its end. */
const SESSION_TOLERANCE_S = 60;

/** The session at the insurer's identity provider (OpenID Connect, implicit flow). Its client is loaded with the first login. */
@Injectable({ providedIn: 'root' })
export class IdentityProviderService {
  private readonly injector = inject(EnvironmentInjector);
  private readonly environment = inject(EnvironmentService);
  private readonly device = inject(DeviceService);
  private readonly session = inject(SessionStorageService).sessionStorage;

  private client?: OAuthService;
  private returnedFragment = takeTokensFromAddress();
  private openLoginForm = leaveFor;

  /** The tokens of the last login were refused, and their time is far from the device's: trying later doesn't help. */
  isClockWrong = false;

  /** Whether a login has led back here, and what it has brought is still to be taken up. */
  get isBackFromLogin(): boolean {
    return !!this.returnedFragment;
  }

  /** Whether there is anything to take up without asking the customer. */
  get hasTokens(): boolean {
    return this.isBackFromLogin || this.session.getItem(ID_TOKEN_KEY) !== null;
  }

  get hasValidSession(): boolean {
    return this.client?.hasValidIdToken() ?? false;
  }

  get idToken(): string | null {
    return this.client?.getIdToken() ?? null;
  }

  get idTokenExpiration(): number | undefined {
    return this.client?.getIdTokenExpiration();
  }

  get claims(): Record<string, string> | null {
    return (this.client?.getIdentityClaims() ?? null) as Record<string, string> | null;
  }

  /** Origins on which the login form may stand. */
  get loginOrigins(): string[] {
    return [this.environment.environment.kyrelBaseUrl, this.client?.loginUrl].filter(Boolean).map((address) => new URL(address!).origin);
  }

  /** `redirection`: where the customer wants to go after the login. */
  async configure(redirection?: string): Promise<void> {
    this.client ??= await this.createClient();
    this.client.configure({ ...this.getAuthenticationConfiguration(redirection), openUri: (address) => this.openLoginForm(address) });
  }

  async loadDiscoveryDocument(): Promise<void> {
    await this.client!.loadDiscoveryDocument(this.discoveryAddress);
    if (!this.client!.loginUrl) throw new Error('The identity provider names no login page');
  }

  get discoveryAddress(): string {
    const { kyrelBaseUrl, kyrelConfigurationPath } = this.environment.environment;
    return kyrelBaseUrl + kyrelConfigurationPath;
  }

  /** For a customer who has just shown their password: what another one has left is given up, and so are tokens not taken up yet. */
  keepSessionOf(username: string): void {
    this.returnedFragment = '';
    if (this.login !== username.toUpperCase()) this.client?.logOut(true);
    this.session.setItem(TYPED_NAME_KEY, username);
  }

  /** Whose tokens they are; some don't tell. */
  private get login(): string | undefined {
    return this.claims?.['login']?.toUpperCase();
  }

  /** Leaves nothing of a session that has run out. */
  forgetSession(): void {
    if (this.idToken) this.client!.logOut(true);
  }

  /** Leaves for the login form, or hands its address to `open`. */
  startLogin(open = leaveFor): void {
    // An attempt that ran out of time would otherwise keep every later one from starting.
    this.client!.resetImplicitFlow();
    this.openLoginForm = open;
    this.client!.initImplicitFlow('', this.session.getItem(FOREIGN_SESSION_KEY) ? { prompt: 'login' } : {});
  }

  /**
   * Takes up the tokens of a login: signature, issuer, audience, nonce, state and expiry are checked, and tokens that fail leave
   * nothing behind. Answers whether there were any.
   */
  async receiveTokens(fragment = this.returnedFragment): Promise<boolean> {
    this.returnedFragment = '';
    this.isClockWrong = false;
    if (!fragment) return false;
    const { JwksValidationHandler } = await later(() => import('angular-oauth2-oidc-jwks'))();
    this.client!.tokenValidationHandler = Object.assign(new JwksValidationHandler(), {
      allowedAlgorithms: ['RS256'],
      gracePeriodInSec: CLOCK_TOLERANCE_S,
    });
    this.client!.clockSkewInSec = CLOCK_TOLERANCE_S;
    const login = this.client!.tryLogin({ customHashFragment: fragment, preventClearHashAfterLogin: true });
    try {
      const isReceived = await firstValueFrom(from(login).pipe(timeout(LOGIN_TIMEOUT_MS)));
      this.checkCustomer();
      // The session outlives a reload; its end must not depend on whether the provider answers then.
      this.session.setItem(LOGOUT_ADDRESS_KEY, this.client!.logoutUrl ?? '');
      return isReceived;
    } catch (error) {
      this.isClockWrong = isFarFromNow(fragment);
      const forget = () => this.client!.logOut(true);
      forget();
      // What comes after the time limit was given up already.
      login.then(forget, () => undefined);
      throw error;
    } finally {
      this.client!.clockSkewInSec = SESSION_TOLERANCE_S;
    }
  }

  /** The provider may still know somebody else, who logged in from another tab or before. A session needs an end, too. */
  private checkCustomer(): void {
    const typed = this.session.getItem(TYPED_NAME_KEY);
    this.session.removeItem(TYPED_NAME_KEY);
    if (typed && this.login && this.login !== typed.toUpperCase()) {
      this.session.setItem(FOREIGN_SESSION_KEY, 'true');
      throw new Error('The tokens are for another customer');
    }
    this.session.removeItem(FOREIGN_SESSION_KEY);
    if (!Number.isFinite(this.idTokenExpiration)) throw new Error('The token never expires');
  }

  /**
   * Ends the session. The web site then goes by way of the identity provider, which forgets the customer too, where it can be reached:
   * tells whether the page leaves.
   */
  async logOut(): Promise<boolean> {
    const { client, idToken } = this;
    client?.logOut(true);
    if (this.device.isApp() || !idToken || !client?.logoutUrl || !(await this.isReachable())) return false;
    // The provider knows the session by its cookie: with the token, the address would leave it in the history.
    const address = new URL(client.logoutUrl);
    address.searchParams.set('client_id', client.clientId ?? '');
    address.searchParams.set('post_logout_redirect_uri', client.postLogoutRedirectUri ?? '');
    location.assign(address);
    return true;
  }

  private async isReachable(): Promise<boolean> {
    const answer = fetch(this.discoveryAddress, { cache: 'no-store', signal: AbortSignal.timeout(REACH_LIMIT_MS) });
    return answer.then(
      ({ ok }) => ok,
      () => false,
    );
  }

  getAuthenticationConfiguration(redirection?: string): AuthConfig {
    const { kyrelIssuer, kyrelClientId } = this.environment.environment;
    const loginPage = `${this.device.isApp() ? APP_HOST : location.origin}/${LOGIN_ROUTE}`;
    return {
      issuer: kyrelIssuer,
      clientId: kyrelClientId,
      redirectUri: redirection ? `${loginPage}?redirection=${encodeURIComponent(redirection)}` : loginPage,
      postLogoutRedirectUri: loginPage,
      logoutUrl: this.session.getItem(LOGOUT_ADDRESS_KEY) ?? '',
      scope: 'openid profile email idRCE login passwordExpirationTime',
      strictDiscoveryDocumentValidation: false,
      clockSkewInSec: SESSION_TOLERANCE_S,
    };
  }

  private async createClient(): Promise<OAuthService> {
    const { OAuthService, provideOAuthClient } = await later(() => import('angular-oauth2-oidc'))();
    const http = { provide: HttpClient, useClass: LimitedHttp };
    return createEnvironmentInjector([provideOAuthClient(), http], this.injector).get(OAuthService);
  }
}

/** A call that hangs is given up for good: the browser would let the next one to the same address wait behind it. */
@Injectable()
class LimitedHttp extends HttpClient {
  constructor() {
    super(inject(HttpHandler));
  }

  override request(...given: never[]): Observable<never> {
    return (super.request as (...given: never[]) => Observable<never>)(...given).pipe(timeout(CALL_LIMIT_MS));
  }
}

/** The browser may keep the page as it is left, with the password in it: whoever comes "back" gets it anew. */
function leaveFor(address: string): void {
  addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
  location.assign(address);
}

/** Tokens must not stay in the address, where the history, a log or another site could read them. */
function takeTokensFromAddress(): string {
  const { hash, pathname, search } = location;
  if (!/[#&](id_token|access_token|error)=/.test(hash)) return '';
  history.replaceState(history.state, '', pathname + search);
  return hash;
}

/** A token that has just come was made just now. Only a message depends on it. */
function isFarFromNow(fragment: string): boolean {
  try {
    const [, claims] = new URLSearchParams(fragment.slice(1)).get('id_token')!.split('.');
    const { iat } = JSON.parse(atob(claims.replaceAll('-', '+').replaceAll('_', '/'))) as { iat: number };
    return Math.abs(Date.now() / 1000 - iat) > CLOCK_TOLERANCE_S;
  } catch {
    return false;
  }
}
