import { Injectable, inject } from '@angular/core';
import { NavController } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { LOGIN_ROUTE, LOGIN_TIMEOUT_MS } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';
import { PLATFORM } from 'app/core/platform/platform-port';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { otherTabs } from 'app/core/state/other-tabs';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { AfterLogoutService } from './after-logout.service';
import { IdentityProviderService } from './identity-provider.service';
import { storedSession } from './stored-session';

const LOGGED_OUT = 'logged out';

/** Ends a session in this tab, in the browser's other tabs and at the identity provider. */
@Injectable({ providedIn: 'root' })
export class LogoutService {
  private readonly afterLogout = inject(AfterLogoutService);
  private readonly device = inject(DeviceService);
  private readonly identityProvider = inject(IdentityProviderService);
  private readonly navigation = inject(NavController);
  private readonly platform = inject(PLATFORM);
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly tellOtherTabs = otherTabs('orvantis-session', () => this.followOtherTabs());

  /** `page`: path segments of the page to open after the logout. */
  logOut(page = [LOGIN_ROUTE]): void {
    void this.endSession().then((isLeaving) => isLeaving && this.afterLogout.keep(page));
    this.tellOtherTabs(LOGGED_OUT);
    this.showFirstPage(page);
  }

  /**
   * Ends the session. Returns whether the browser is leaving for the identity provider's logout. On the web site, the loader covers the
   * page until then, so that the customer types nothing that would be lost.
   */
  async endSession(): Promise<boolean> {
    if (this.device.isApp()) void this.forgetIdentityProvider();
    const isWaiting = !this.device.isApp() && !!storedSession.token;
    if (isWaiting) this.store.dispatch(new ShowLoader());
    const isLeaving = await this.identityProvider.logOut();
    if (isWaiting) setTimeout(() => this.store.dispatch(new HideLoader()), isLeaving ? LOGIN_TIMEOUT_MS : 0);
    return isLeaving;
  }

  /** Opens the page and removes all earlier pages from the document: "back" must not show what the customer saw. */
  private showFirstPage(page: string[]): void {
    this.navigation.setDirection('root');
    this.store.dispatch(new Navigate(['/', ...page]));
  }

  /**
   * Logs out when another tab does, as each tab has its own copy of the session. An expired copy counts, too: its tab may still show the
   * customer's data.
   */
  private followOtherTabs(): void {
    if (!storedSession.token) return;
    this.identityProvider.forgetSession();
    this.store.dispatch(new ClearCustomerData());
    this.showFirstPage([LOGIN_ROUTE]);
  }

  /** Deletes the identity provider's cookies, which the phone app keeps in the hidden browser. */
  private async forgetIdentityProvider(): Promise<void> {
    try {
      const page = await this.platform.inAppBrowser.openHidden(this.identityProvider.discoveryAddress, { cleared: true });
      await page.close();
    } catch (error) {
      this.telemetry.trackError('logout.service', '260', 'Error when clearing the hidden browser', error);
    }
  }
}
