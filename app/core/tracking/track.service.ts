import { Injectable, InjectionToken, inject } from '@angular/core';
import { NavigationEnd, NavigationStart, Router } from '@angular/router';
import { ContainerScript, TagContainerService } from './tag-container.service';
import type { TrackEventDefinition, TrackParams, TrackRouteDefinition, TrackedEvent } from './track-records';
import { interpolate } from './tracking-parser';

export interface TrackConfig {
  container: ContainerScript[];
  /** Each navigation to a page of the table is a page view. */
  trackRoute: boolean;
  /** The tables come in a file of their own: what happens before they are there waits for them, in order. Without them, nothing is sent. */
  definitions: Promise<TrackDefinitions | undefined>;
}

type PageTable = Record<string, TrackRouteDefinition>;

interface TrackDefinitions {
  TRACK_EVENT_DEFINITIONS: Map<string, TrackEventDefinition>;
  TRACK_ROUTE_DEFINITIONS: PageTable;
}

/** Time for a page to tell its view by itself. */
const OWN_VIEW_DELAY_MS = 300;

/** Given by the root registration of `TrackModule`; without it, tracking starts by a call. */
export const TRACK_CONFIG = new InjectionToken<TrackConfig | undefined>('What is tracked from the start');

/** Nothing of the page before may stay. */
const NO_PAGE: TrackRouteDefinition = {
  page_name: undefined,
  page_cat1: undefined,
  page_cat2: undefined,
  page_cat3: undefined,
  page_cat4: undefined,
  form_name: undefined,
  form_step: undefined,
  form_type: undefined,
  product_name: undefined,
  product_category: undefined,
  contract_id: undefined,
};

/** Turns event keys, paths and page records into what the tag containers receive. Idle until it has a configuration. */
@Injectable({ providedIn: 'root' })
export class TrackService {
  private readonly tagContainer = inject(TagContainerService);
  private readonly router = inject(Router);
  private config?: TrackConfig;
  /** What each page has told of itself since the login, by its address. */
  private readonly ownViews = new Map<string, TrackRouteDefinition>();
  /** Since the last navigation began. */
  private hasToldItself = false;

  constructor() {
    this.initializeTracking(inject(TRACK_CONFIG, { optional: true }) ?? undefined);
  }

  initializeTracking(config?: TrackConfig): void {
    if (!config) return;
    this.config = config;
    for (const script of config.container) this.tagContainer.addContainer(script);
    if (config.trackRoute) this.followNavigations();
  }

  /** Sends the event of a key, and gives what was sent. */
  async track(key: string, element: EventTarget | null, values?: TrackParams): Promise<TrackedEvent | undefined> {
    const definitions = await this.config?.definitions;
    if (!definitions) return undefined;
    const record = interpolate<TrackedEvent>({ ...definitions.TRACK_EVENT_DEFINITIONS.get(key), value: '1' }, values);
    this.tagContainer.captureEvent('gaevent', element, record);
    return record;
  }

  /** Sends a page view with a screen's own record. */
  trackRoute(record: TrackRouteDefinition): Promise<void> {
    // What a window tells later isn't the page's.
    if (!this.hasToldItself) this.ownViews.set(window.location.href, record);
    this.hasToldItself = true;
    return this.sendPage(() => record);
  }

  /** Sends a page view with the table's row for a path; a path without a row sends its address alone. */
  trackPath(path: string): Promise<void> {
    return this.sendPage((pages) => rowFor(path, pages) ?? {});
  }

  /** For a login or a logout, after which all pages are made anew. */
  forgetPages(): void {
    this.ownViews.clear();
  }

  reloadContainer(): void {
    this.tagContainer.reload({ exclusions: ['datastorage', 'deduplication'], events: { page: [{}, {}] } });
  }

  /** A page that was there before tracking began counts too: on a phone, the app's start takes longer than its first page. */
  private followNavigations(): void {
    const trackPage = (url: string) => this.sendPage((pages) => rowFor(url.split('?')[0], pages));
    if (this.router.navigated) void trackPage(this.router.url);
    this.router.events.subscribe((event) => {
      if (event instanceof NavigationStart) this.hasToldItself = false;
      if (!(event instanceof NavigationEnd)) return;
      void trackPage(event.urlAfterRedirects);
      const navigation = this.router.currentNavigation();
      // Another tab of the same page is no visit.
      if (navigation?.trigger !== 'imperative' || !navigation.extras.replaceUrl) this.tellAgain();
    });
  }

  /** Pages stay in the document when they are left, and those that the table doesn't know tell their view only once. */
  private tellAgain(): void {
    const { href, pathname } = window.location;
    setTimeout(() => {
      const isLeft = !!this.router.currentNavigation() || window.location.href !== href;
      const view = this.ownViews.get(href);
      if (!view || isLeft || this.hasToldItself) return;
      this.hasToldItself = true;
      void this.sendPage((pages) => (rowFor(pathname, pages) ? undefined : view));
    }, OWN_VIEW_DELAY_MS);
  }

  private async sendPage(recordFrom: (pages: PageTable) => TrackRouteDefinition | undefined): Promise<void> {
    const { origin, pathname } = window.location;
    const definitions = await this.config?.definitions;
    const record = definitions && recordFrom(definitions.TRACK_ROUTE_DEFINITIONS);
    if (!record) return;
    this.tagContainer.setVariables({ ...NO_PAGE, page_url: origin + pathname, page_uri: pathname, ...record });
    this.reloadContainer();
  }
}

const rowFor = (path: string, pages: PageTable): TrackRouteDefinition | undefined =>
  Object.entries(pages).find(([pattern]) => new RegExp(`^${pattern}$`).test(path))?.[1];
