import { HttpClient, HttpHandler } from '@angular/common/http';
import { EnvironmentInjector, Injectable, createEnvironmentInjector, inject } from '@angular/core';
import { AuthConfig, OAuthService, provideOAuthClient } from 'angular-oauth2-oidc';
import { Observable, timeout } from 'rxjs';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { later } from 'app/core/platform/later';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { APP_HOST } from './app-host';
import { IdentityProviderService, leaveFor } from './identity-provider.service';
import { FORMER_LOGIN_KEY } from './storage-keys';

const LOGOUT_ADDRESS_KEY = 'logout_address';
/** Whose password was typed before the page left for the login form. */
const TYPED_NAME_KEY = 'typed_name';
/** The provider has answered for another customer, and would do so again without a question. */
const FOREIGN_SESSION_KEY = 'foreign_session';

/** How long the provider may take to answer a call. */
const CALL_LIMIT_MS = 15_000;
/** Customers' clocks may be wrong by this much when they log in. */
const CLOCK_TOLERANCE_S = 600;
/** How long a session is held on to after its end. */
const SESSION_TOLERANCE_S = 60;

/** How a customer gets a session at the insurer's identity provider (OpenID Connect, implicit flow). */
@Injectable({ providedIn: 'root' })
export class ProviderLoginService {
  private readonly provider = inject(IdentityProviderService);
  private readonly environment = inject(EnvironmentService);
  private readonly device = inject(DeviceService);
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly client = createClient();
  private openLoginForm = leaveFor;

  /** Origins on which the login form may stand. */
  get loginOrigins(): string[] {
    return [this.environment.environment.kyrelBaseUrl, this.client.loginUrl].filter(Boolean).map((address) => new URL(address!).origin);
  }

  /** `redirection`: where `username` is to go after the login. What was open as another customer's session ran out is not for them. */
  configure(redirection?: string, username = ''): void {
    const former = this.session.getItem(FORMER_LOGIN_KEY);
    const target = !former || former === username.toUpperCase() ? redirection : undefined;
    this.client.configure({ ...this.getAuthenticationConfiguration(target), openUri: (address) => this.openLoginForm(address) });
  }

  async loadDiscoveryDocument(): Promise<void> {
    await this.client.loadDiscoveryDocument(this.provider.discoveryAddress);
    if (!this.client.loginUrl) throw new Error('The identity provider names no login page');
  }

  /** For a customer who has just shown their password: what another one has left is given up, and so are tokens not taken up yet. */
  keepSessionOf(username: string): void {
    this.provider.returnedFragment = '';
    if (this.provider.login !== username.toUpperCase()) this.client.logOut(true);
    this.session.setItem(TYPED_NAME_KEY, username);
  }

  /** Leaves for the login form, or hands its address to `open`. */
  startLogin(open = leaveFor): void {
    // An attempt that ran out of time would otherwise keep every later one from starting.
    this.client.resetImplicitFlow();
    this.openLoginForm = open;
    this.client.initImplicitFlow('', this.session.getItem(FOREIGN_SESSION_KEY) ? { prompt: 'login' } : {});
  }

  /**
   * Takes up the tokens of a login: signature, issuer, audience, nonce, state and expiry are checked, and tokens that fail leave
   * nothing behind. Answers whether there were any.
   */
  async receiveTokens(fragment = this.provider.returnedFragment): Promise<boolean> {
    this.provider.returnedFragment = '';
    this.provider.isClockWrong = false;
    if (!fragment) return false;
    const { JwksValidationHandler } = await later(() => import('angular-oauth2-oidc-jwks'))();
    this.client.tokenValidationHandler = Object.assign(new JwksValidationHandler(), {
      allowedAlgorithms: ['RS256'],
      gracePeriodInSec: CLOCK_TOLERANCE_S,
    });
    this.client.clockSkewInSec = CLOCK_TOLERANCE_S;
    try {
      const isReceived = await this.client.tryLogin({ customHashFragment: fragment, preventClearHashAfterLogin: true });
      this.checkCustomer();
      // The session outlives a reload; its end must not depend on whether the provider answers then.
      this.session.setItem(LOGOUT_ADDRESS_KEY, this.client.logoutUrl ?? '');
      return isReceived;
    } catch (error) {
      this.provider.isClockWrong = isFarFromNow(fragment);
      this.client.logOut(true);
      throw error;
    } finally {
      this.client.clockSkewInSec = SESSION_TOLERANCE_S;
    }
  }

  /** The provider may still know somebody else, who logged in from another tab or before. A session needs an end, too. */
  private checkCustomer(): void {
    const typed = this.session.getItem(TYPED_NAME_KEY);
    this.session.removeItem(TYPED_NAME_KEY);
    const { login } = this.provider;
    if (typed && login && login !== typed.toUpperCase()) {
      this.session.setItem(FOREIGN_SESSION_KEY, 'true');
      throw new Error('The tokens are for another customer');
    }
    this.session.removeItem(FOREIGN_SESSION_KEY);
    this.session.removeItem(FORMER_LOGIN_KEY);
    if (!Number.isFinite(this.provider.idTokenExpiration)) throw new Error('The token never expires');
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
}

function createClient(): OAuthService {
  const http = { provide: HttpClient, useClass: LimitedHttp };
  const injector = createEnvironmentInjector([provideOAuthClient(), http], inject(EnvironmentInjector));
  return (inject(IdentityProviderService).client = injector.get(OAuthService));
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
