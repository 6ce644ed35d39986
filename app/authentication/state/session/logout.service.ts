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

const LOGGED_OUT = 'logged out';

/** Ends a session: here, in the browser's other tabs, and with the identity provider. */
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

  /** `page`: what follows, by its segments from the root on. */
  logOut(page = [LOGIN_ROUTE]): void {
    void this.endSession().then((isLeaving) => isLeaving && this.afterLogout.keep(page));
    this.tellOtherTabs(LOGGED_OUT);
    this.showFirstPage(page);
  }

  /** Tells whether the page leaves for the identity provider. What is typed until then would be lost: the loader covers the page. */
  async endSession(): Promise<boolean> {
    if (this.device.isApp()) void this.forgetIdentityProvider();
    const isWaiting = !this.device.isApp() && !!this.identityProvider.idToken;
    if (isWaiting) this.store.dispatch(new ShowLoader());
    const isLeaving = await this.identityProvider.logOut();
    if (isWaiting) setTimeout(() => this.store.dispatch(new HideLoader()), isLeaving ? LOGIN_TIMEOUT_MS : 0);
    return isLeaving;
  }

  /** As the first page of a new history: "back" must not show what the customer saw. */
  private showFirstPage(page: string[]): void {
    this.navigation.setDirection('root');
    this.store.dispatch(new Navigate(['/', ...page]));
  }

  /**
   * A logout counts for all tabs of the browser, each of which has its own copy of the session. One whose copy has run out may still show what
   * it has brought.
   */
  private followOtherTabs(): void {
    if (!this.identityProvider.idToken) return;
    this.identityProvider.forgetSession();
    this.store.dispatch(new ClearCustomerData());
    this.showFirstPage([LOGIN_ROUTE]);
  }

  /** In the phone app, the identity provider's cookies lie in the hidden browser. */
  private async forgetIdentityProvider(): Promise<void> {
    try {
      const page = await this.platform.inAppBrowser.openHidden(this.identityProvider.discoveryAddress, { cleared: true });
      await page.close();
    } catch (error) {
      this.telemetry.trackError('logout.service', '260', 'Error when clearing the hidden browser', error);
    }
  }
}
