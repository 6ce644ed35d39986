import { Injectable, inject } from '@angular/core';
import type { OAuthService } from 'angular-oauth2-oidc';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { noteEndedSession } from './renew-page';
import { FORMER_LOGIN_KEY } from './storage-keys';

/** Where the identity provider's client keeps its token. */
const ID_TOKEN_KEY = 'id_token';
/** Where it keeps what it has sent along with the last question, and wants to read in the answer. */
const STATE_KEY = 'nonce';

/** How long the provider may take to show that it can be reached. */
const REACH_LIMIT_MS = 3000;

/** The session at the insurer's identity provider, once somebody has one: how they get it comes with the first login. */
@Injectable({ providedIn: 'root' })
export class IdentityProviderService {
  private readonly environment = inject(EnvironmentService);
  private readonly device = inject(DeviceService);
  private readonly session = inject(SessionStorageService).sessionStorage;

  /** The login brings it. */
  client?: OAuthService;
  /** What a login has brought and nobody has taken up. */
  returnedFragment = takeAnswerFromAddress(this.session.getItem(STATE_KEY));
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

  /** Whose tokens they are; some don't tell. */
  get login(): string | undefined {
    return this.claims?.['login']?.toUpperCase();
  }

  get discoveryAddress(): string {
    const { kyrelBaseUrl, kyrelConfigurationPath } = this.environment.environment;
    return kyrelBaseUrl + kyrelConfigurationPath;
  }

  /** Leaves nothing of a session. */
  forgetSession(): void {
    noteEndedSession();
    this.client?.logOut(true);
    this.session.removeItem(FORMER_LOGIN_KEY);
  }

  /** Of a session that has run out, it stays known whose it was: the login leads back to the page that was open, which is theirs. */
  giveUpSession(): void {
    const { idToken, login = '' } = this;
    if (!idToken) return;
    this.forgetSession();
    this.session.setItem(FORMER_LOGIN_KEY, login);
  }

  /**
   * Ends the session. The web site then goes by way of the identity provider, which forgets the customer too, where it can be reached:
   * tells whether the page leaves.
   */
  async logOut(): Promise<boolean> {
    const { client, idToken } = this;
    this.forgetSession();
    if (this.device.isApp() || !idToken || !client?.logoutUrl || !(await this.isReachable())) return false;
    // The provider knows the session by its cookie: with the token, the address would leave it in the history.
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

/** The browser may keep the page as it is left, with what was typed or under the loader: whoever comes "back" gets it anew. */
export function leaveFor(address: string): void {
  addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
  location.assign(address);
}

/**
 * Tokens must not stay in the address, where the history, a log or another site could read them. Any link may end like an answer: what this
 * tab has not asked for ends no session.
 */
function takeAnswerFromAddress(state: string | null): string {
  const { hash, pathname, search } = location;
  if (!/[#&](id_token|access_token|error)=/.test(hash)) return '';
  history.replaceState(history.state, '', pathname + search);
  return state && new URLSearchParams(hash.slice(1)).get('state') === state ? hash : '';
}
