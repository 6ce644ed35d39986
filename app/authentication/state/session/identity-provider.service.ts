import { Injectable, inject } from '@angular/core';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { endSessions } from './renew-page';
import { FORMER_LOGIN_KEY, LOGOUT_ADDRESS_KEY } from './storage-keys';
import { storedSession } from './stored-session';

/** Time limit for the check whether the provider can be reached. */
const REACH_LIMIT_MS = 3000;

/** Takes the answer to a login, and ends the session. `ProviderLoginService`, which starts one, is lazy-loaded. */
@Injectable({ providedIn: 'root' })
export class IdentityProviderService {
  private readonly environment = inject(EnvironmentService);
  private readonly device = inject(DeviceService);
  private readonly session = inject(SessionStorageService).sessionStorage;

  /** The URL fragment with the answer to a login, until it is read. */
  returnedFragment = takeAnswerFromAddress();
  /** Whether a login has opened this page. */
  readonly isOpenedByLogin = !!this.returnedFragment;
  /** The user name as it was typed at the login, for the browser's password manager. Empty after a reload. */
  typedName = '';
  /** Whether the last login's tokens were refused and the device's clock seems to be wrong: trying again later doesn't help. */
  isClockWrong = false;

  /** Whether a login has led back to this page and its answer isn't read yet. */
  get isBackFromLogin(): boolean {
    return !!this.returnedFragment;
  }

  get discoveryAddress(): string {
    const { kyrelBaseUrl, kyrelConfigurationPath } = this.environment.environment;
    return kyrelBaseUrl + kyrelConfigurationPath;
  }

  /** Deletes the session, and the user name kept from an expired one. */
  forgetSession(): void {
    storedSession.remove();
    this.session.removeItem(FORMER_LOGIN_KEY);
    this.typedName = '';
  }

  /**
   * Deletes an expired session, but keeps its user name: after the next login, only the same customer gets back to the page that was open.
   */
  giveUpSession(): void {
    const { token, login = '' } = storedSession;
    if (!token) return;
    this.forgetSession();
    this.session.setItem(FORMER_LOGIN_KEY, login);
  }

  /**
   * Ends the session. On the web site, also leaves for the identity provider's logout if the provider can be reached. Returns whether the
   * page is being left.
   */
  async logOut(): Promise<boolean> {
    const { token } = storedSession;
    const logoutAddress = this.session.getItem(LOGOUT_ADDRESS_KEY);
    endSessions();
    this.forgetSession();
    if (this.device.isApp() || !token || !logoutAddress || !(await this.isReachable())) return false;
    // This URL contains no token, as the browser's history would keep it. The provider finds the session by its cookie.
    const address = new URL(logoutAddress);
    address.searchParams.set('client_id', this.environment.environment.kyrelClientId);
    address.searchParams.set('post_logout_redirect_uri', `${location.origin}/${LOGIN_ROUTE}`);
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
function takeAnswerFromAddress(): string {
  const { hash, href } = location;
  if (!/[#&](id_token|access_token|error)=/.test(hash)) return '';
  const [page] = href.split('#');
  // Chromium takes this for a redirect and hides the URL with the tokens from its history. `replaceState` alone doesn't.
  location.replace(`${page}#`);
  history.replaceState(null, '', page);
  const { requestedState } = storedSession;
  return requestedState && new URLSearchParams(hash.slice(1)).get('state') === requestedState ? hash : '';
}
