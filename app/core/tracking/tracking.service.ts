import { Injectable, inject } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { switchMap } from 'rxjs';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { later } from 'app/core/platform/later';
import { isLogged$ } from 'app/core/state/session';
import type { VisionClient } from 'app/customer/api/customer-records';
import { ContainerScript, TagContainerService } from './tag-container.service';
import type { TrackParams, TrackRouteDefinition } from './track-records';
import { TrackService } from './track.service';
import { VisitService } from './visit.service';

declare global {
  interface Window {
    /** SHA-256 hash of the customer's identifier, for the external scripts in the page. */
    telemetryRceUserId?: string;
  }
}

const SECOND_CONTAINER_DELAY_MS = 1000;
const TABLES_DELAY_MS = 1000;

/** The app's analytics: sends what the screens report, and keeps the tag containers' data about the visit up to date. */
@Injectable({ providedIn: 'root' })
export class TrackingService {
  private readonly device = inject(DeviceService);
  private readonly environment = inject(EnvironmentService);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly tagContainer = inject(TagContainerService);
  private readonly trackService = inject(TrackService);
  private readonly visit = inject(VisitService);
  private isLogged = false;
  /** The data about the customer that the containers may receive. */
  private customer: Record<string, string> = {};

  /** Called once when the app starts. `customerVariables` returns the data about a customer that the containers may receive. */
  initializeTracking(customerVariables: (customer: VisionClient) => Promise<Record<string, string>>): void {
    this.tagContainer.clearVariables();
    isLogged$(this.store).subscribe((isLogged) => {
      if (isLogged === this.isLogged) return;
      this.isLogged = isLogged;
      this.resetDefaultTcVars();
    });
    this.store
      .select(
        ({ customer_info }: { customer_info?: { visionClient?: VisionClient } }) => customer_info?.visionClient ?? { clientReferent: {} },
      )
      .pipe(switchMap(customerVariables))
      .subscribe((variables) => this.updateCustomerInfo(variables));
    this.setDefaultTcVars();
    this.followNavigations();
    this.startContainers();
  }

  /** Sends the analytics event that belongs to the key, with its placeholders filled from `params`. */
  sendTrackEvent(key: string, params?: TrackParams, element: EventTarget | null = null): void {
    void this.trackService.track(key, element, params);
  }

  /** Sends a page view with the data that the page table has for this path. */
  sendTrackRouteForRouteId(routeId: string): void {
    void this.trackService.trackPath(routeId);
  }

  /** Sends the page view of a screen whose path the page table does not know. */
  sendTrackRouteForData(record: TrackRouteDefinition): void {
    void this.trackService.trackRoute(record);
  }

  private startContainers(): void {
    // Loads the tables a second later, so that they don't delay what the customer is waiting for.
    const tables = later(() => import('./tracking-definitions'));
    const definitions = new Promise((resolve) => setTimeout(resolve, TABLES_DELAY_MS)).then(tables.ahead);
    const address = this.environment.environment.tagContainersUrl;
    const start = (container: ContainerScript, trackRoute: boolean) =>
      this.trackService.initializeTracking({ container: [container], trackRoute, definitions });
    start({ id: '1', uri: `${address}/tc_Orvantis_1.js`, node: 'head' }, true);
    setTimeout(() => start({ id: '3', uri: `${address}/tc_Orvantis_3.js`, node: 'body' }, false), SECOND_CONTAINER_DELAY_MS);
    this.trackService.reloadContainer();
  }

  private followNavigations(): void {
    this.router.events.subscribe((event) => {
      if (!(event instanceof NavigationEnd)) return;
      this.tagContainer.setVariables({ contract_id: '', product_name: '', product_category: '' });
      if (event.urlAfterRedirects === `/${LOGIN_ROUTE}`) void this.visit.endLoggedPeriod();
      this.updateTimingVariables();
    });
  }

  /** Resets the containers' data after a login or a logout, as no data about the previous visitor may stay. */
  private resetDefaultTcVars(): void {
    this.trackService.forgetPages();
    this.tagContainer.clearVariables();
    this.setDefaultTcVars();
    this.tellCustomer();
  }

  private setDefaultTcVars(): void {
    const { origin, pathname } = window.location;
    this.tagContainer.setVariables({
      page_url: origin + pathname,
      page_uri: pathname,
      env_work: this.environment.environment.envFullName,
      env_os: navigator.userAgent,
      env_channel: this.device.isTablet() ? 'Tablet' : this.device.isMobile() ? 'Mobile' : 'Desktop',
      env_site: this.device.isApp() ? 'mon_orvantis' : 'espace_client_orvantis_fr',
      env_template: 'kvo',
      user_logged: this.isLogged ? 'oui' : 'non',
    });
    void this.addMobileAppTcVars();
    this.updateTimingVariables();
  }

  /** Adds the phone's data once they are available. */
  private async addMobileAppTcVars(): Promise<void> {
    if (!this.device.isApp()) return;
    const { manufacturer, model, operatingSystem, osVersion } = await this.device.getDeviceInfo();
    const { version } = await this.device.getAppInfo();
    this.tagContainer.setVariables({
      device_model: `${manufacturer} ${model}`,
      os: operatingSystem,
      os_version: osVersion,
      app_version: version,
    });
  }

  private updateTimingVariables(): void {
    const session = this.visit.countSessionPage();
    if (this.isLogged) {
      void this.visit.countLoggedPage().then((logged) => {
        if (this.isLogged) this.tagContainer.setVariables({ ...session, ...logged });
      });
    } else {
      this.tagContainer.setVariables({ ...session, loggued_duration: '0', loggued_pageviews: '0' });
    }
  }

  private updateCustomerInfo(variables: Record<string, string>): void {
    const before = Object.keys(this.customer).map((name) => [name, undefined]);
    this.customer = variables;
    this.tellCustomer(Object.fromEntries(before) as object);
  }

  /**
   * Passes the customer's data to the containers, but only while the customer is logged in. Before the login, the last customer's data are
   * already there for the greeting, but must not be used.
   */
  private tellCustomer(before?: object): void {
    const customer = this.isLogged ? this.customer : {};
    window.telemetryRceUserId = customer['id_client'];
    this.tagContainer.setVariables({ ...before, ...customer });
  }
}
