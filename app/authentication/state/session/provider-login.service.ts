import { HttpClient, HttpEvent, HttpHandler, HttpResponse } from '@angular/common/http';
import { EnvironmentInjector, Injectable, createEnvironmentInjector, inject } from '@angular/core';
import { AuthConfig, OAuthService, provideOAuthClient } from 'angular-oauth2-oidc';
import { filter, timeout } from 'rxjs';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { APP_HOST } from './app-host';
import { IdentityProviderService } from './identity-provider.service';
import { FORMER_LOGIN_KEY, LOGOUT_ADDRESS_KEY } from './storage-keys';
import { storedSession } from './stored-session';
import { TokenSignature } from './token-signature';

/** Session storage: the user name of the login in progress, with which the tokens are compared. */
const TYPED_NAME_KEY = 'typed_name';
/**
 * Session storage: set when the provider has logged in another customer than the one who typed the user name. The next login then asks for
 * the password, as the provider would otherwise log in that other customer again.
 */
const FOREIGN_SESSION_KEY = 'foreign_session';

/** Time limit for a request to the provider. */
const CALL_LIMIT_MS = 15_000;
/** Tolerated error of the customer's clock at the login. */
const CLOCK_TOLERANCE_S = 600;

/** Logs in at the insurer's identity provider (OpenID Connect, implicit flow). */
@Injectable({ providedIn: 'root' })
export class ProviderLoginService {
  private readonly provider = inject(IdentityProviderService);
  private readonly environment = inject(EnvironmentService);
  private readonly device = inject(DeviceService);
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly client = createClient();

  /** Origins on which the login form may be. */
  get loginOrigins(): string[] {
    return [this.environment.environment.kyrelBaseUrl, this.client.loginUrl].filter(Boolean).map((address) => new URL(address!).origin);
  }

  /**
   * `redirection`: the page to open after the login of `username`. Ignored after another customer's session has expired, as it may be that
   * customer's page.
   */
  configure(redirection?: string, username = ''): void {
    const former = this.session.getItem(FORMER_LOGIN_KEY);
    const target = !former || former === username.toUpperCase() ? redirection : undefined;
    this.client.configure(this.getAuthenticationConfiguration(target));
  }

  async loadDiscoveryDocument(): Promise<void> {
    await this.client.loadDiscoveryDocument(this.provider.discoveryAddress);
    if (!this.client.loginUrl) throw new Error('The identity provider names no login page');
  }

  /**
   * Called after the check of the password. Ends the session of another customer, and forgets the answer to an earlier login if it wasn't
   * read yet.
   */
  keepSessionOf(username: string): void {
    this.provider.returnedFragment = '';
    if (storedSession.login !== username.toUpperCase()) storedSession.remove();
    this.session.setItem(TYPED_NAME_KEY, username);
  }

  /** Returns the URL of the login form. */
  getLoginUrl(): Promise<string> {
    const parameters = this.session.getItem(FOREIGN_SESSION_KEY) ? { prompt: 'login' } : {};
    // The client's public methods open this URL themselves.
    return this.client['createLoginUrl']('', '', '', false, parameters);
  }

  /**
   * Reads the tokens of a login and returns whether there were any. Checks signature, issuer, audience, nonce, state and expiry; deletes
   * tokens that fail.
   */
  async receiveTokens(fragment = this.provider.returnedFragment): Promise<boolean> {
    this.provider.returnedFragment = '';
    this.provider.isClockWrong = false;
    if (!fragment) return false;
    try {
      const hasTokens = await this.client.tryLogin({ customHashFragment: fragment, preventClearHashAfterLogin: true });
      if (!hasTokens) throw new Error('The answer contains no tokens');
      this.checkCustomer();
      // Counts from the login by the device's own clock, which may differ from the provider's.
      const { began, claims } = storedSession;
      storedSession.end = began + (claims!.exp - claims!.iat) * 1000;
      if (!Number.isFinite(storedSession.end)) throw new Error('The token never expires');
      this.session.setItem(LOGOUT_ADDRESS_KEY, this.client.logoutUrl ?? '');
      return true;
    } catch (error) {
      this.provider.isClockWrong = isFarFromNow(fragment);
      storedSession.remove();
      throw error;
    }
  }

  /** Refuses the tokens of another customer: the provider may still know one from another tab or an earlier login. */
  private checkCustomer(): void {
    const typed = this.session.getItem(TYPED_NAME_KEY) ?? '';
    this.session.removeItem(TYPED_NAME_KEY);
    const { login } = storedSession;
    if (typed && login && login !== typed.toUpperCase()) {
      this.session.setItem(FOREIGN_SESSION_KEY, 'true');
      throw new Error('The tokens are for another customer');
    }
    this.session.removeItem(FOREIGN_SESSION_KEY);
    this.session.removeItem(FORMER_LOGIN_KEY);
    this.provider.typedName = typed;
  }

  getAuthenticationConfiguration(redirection?: string): AuthConfig {
    const { kyrelIssuer, kyrelClientId } = this.environment.environment;
    const loginPage = `${this.device.isApp() ? APP_HOST : location.origin}/${LOGIN_ROUTE}`;
    return {
      issuer: kyrelIssuer,
      clientId: kyrelClientId,
      redirectUri: redirection ? `${loginPage}?redirection=${encodeURIComponent(redirection)}` : loginPage,
      scope: 'openid profile email idRCE login passwordExpirationTime',
      strictDiscoveryDocumentValidation: false,
      clockSkewInSec: CLOCK_TOLERANCE_S,
    };
  }
}

function createClient(): OAuthService {
  const handler = inject(HttpHandler);
  const isAnswer = (event: HttpEvent<unknown>) => event instanceof HttpResponse;
  // Cancels a request that hangs, as the browser would otherwise hold back the next one to the same URL.
  const http = new HttpClient({ handle: (request) => handler.handle(request).pipe(filter(isAnswer), timeout(CALL_LIMIT_MS)) });
  const providers = [provideOAuthClient(undefined, TokenSignature), { provide: HttpClient, useValue: http }];
  return createEnvironmentInjector(providers, inject(EnvironmentInjector)).get(OAuthService);
}

/** Whether a new token was issued at a time far from the device's, so that its clock must be wrong. Only a message depends on this. */
function isFarFromNow(fragment: string): boolean {
  try {
    const [, claims] = new URLSearchParams(fragment.slice(1)).get('id_token')!.split('.');
    const { iat } = JSON.parse(atob(claims.replaceAll('-', '+').replaceAll('_', '/'))) as { iat: number };
    return Math.abs(Date.now() / 1000 - iat) > CLOCK_TOLERANCE_S;
  } catch {
    return false;
  }
}
