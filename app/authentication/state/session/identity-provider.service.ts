import { Injectable, inject } from '@angular/core';
import type { OAuthService } from 'angular-oauth2-oidc';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { endSessions } from './renew-page';
import { FORMER_LOGIN_KEY } from './storage-keys';

/** Key under which the identity provider's client stores its token. */
const ID_TOKEN_KEY = 'id_token';
/** Key under which the client stores the `state` of its last request, which the answer must repeat. */
const STATE_KEY = 'nonce';

/** Time limit for the check whether the provider can be reached. */
const REACH_LIMIT_MS = 3000;

/** The session at the insurer's identity provider. `ProviderLoginService`, which starts one, is lazy-loaded. */
@Injectable({ providedIn: 'root' })
export class IdentityProviderService {
  private readonly environment = inject(EnvironmentService);
  private readonly device = inject(DeviceService);
  private readonly session = inject(SessionStorageService).sessionStorage;

  /** Set when `ProviderLoginService` is created. */
  client?: OAuthService;
  /** The URL fragment with the answer to a login, until it is read. */
  returnedFragment = takeAnswerFromAddress(this.session.getItem(STATE_KEY));
  /** The user name as it was typed at the login, for the browser's password manager. Empty after a reload. */
  typedName = '';
  /** Whether the last login's tokens were refused and the device's clock seems to be wrong: trying again later doesn't help. */
  isClockWrong = false;

  /** Whether a login has led back to this page and its answer isn't read yet. */
  get isBackFromLogin(): boolean {
    return !!this.returnedFragment;
  }

  /** Whether there is a login's answer or a stored token, from which a session can be restored without asking the customer. */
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

  /** The user name in the tokens, in capitals; some tokens have none. */
  get login(): string | undefined {
    return this.claims?.['login']?.toUpperCase();
  }

  get discoveryAddress(): string {
    const { kyrelBaseUrl, kyrelConfigurationPath } = this.environment.environment;
    return kyrelBaseUrl + kyrelConfigurationPath;
  }

  /** Deletes the session, and the user name kept from an expired one. */
  forgetSession(): void {
    this.client?.logOut(true);
    this.session.removeItem(FORMER_LOGIN_KEY);
    this.typedName = '';
  }

  /**
   * Deletes an expired session, but keeps its user name: after the next login, only the same customer gets back to the page that was open.
   */
  giveUpSession(): void {
    const { idToken, login = '' } = this;
    if (!idToken) return;
    this.forgetSession();
    this.session.setItem(FORMER_LOGIN_KEY, login);
  }

  /**
   * Ends the session. On the web site, also leaves for the identity provider's logout if the provider can be reached. Returns whether the
   * page is being left.
   */
  async logOut(): Promise<boolean> {
    const { client, idToken } = this;
    endSessions();
    this.forgetSession();
    if (this.device.isApp() || !idToken || !client?.logoutUrl || !(await this.isReachable())) return false;
    // This URL contains no token, as the browser's history would keep it. The provider finds the session by its cookie.
    const address = new URL(client.logoutUrl);
    address.searchParams.set('client_id', client.clientId ?? '');
    address.searchParams.set('post_logout_redirect_uri', client.postLogoutRedirectUri ?? '');
    leaveFor(address.href);
    return true;
  }

  private async isReachable(): Promise<boolean> {
    const answer = fetch(this.discoveryAddress, { cache: 'no-store', signal: AbortSignal.timeout(REACH_LIMIT_MS) });
    return answer.then(
      ({ ok }) => ok,
      () => false,
    );
  }
}

/**
 * Leaves the site for another URL. If the back/forward cache restores the page later, reloads it: it would still show typed data or the
 * loader.
 */
export function leaveFor(address: string): void {
  addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
  location.assign(address);
}

/**
 * Returns the answer to a login and removes it from the URL, where the history, a log or another site could read the tokens. Any link may
 * contain such an answer, so one that this tab hasn't requested is ignored.
 */
function takeAnswerFromAddress(state: string | null): string {
  const { hash, href } = location;
  if (!/[#&](id_token|access_token|error)=/.test(hash)) return '';
  const [page] = href.split('#');
  // Chromium takes this for a redirect and hides the URL with the tokens from its history. `replaceState` alone doesn't.
  location.replace(`${page}#`);
  history.replaceState(null, '', page);
  return state && new URLSearchParams(hash.slice(1)).get('state') === state ? hash : '';
}
