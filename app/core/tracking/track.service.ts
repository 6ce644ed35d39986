import { Injectable, InjectionToken, inject } from '@angular/core';
import { NavigationEnd, NavigationStart, Router } from '@angular/router';
import { ContainerScript, TagContainerService } from './tag-container.service';
import type { TrackEventDefinition, TrackParams, TrackRouteDefinition, TrackedEvent } from './track-records';
import { interpolate } from './tracking-parser';

export interface TrackConfig {
  container: ContainerScript[];
  /** Reports a page view for each navigation to a page that is in the page table. */
  trackRoute: boolean;
  /**
   * The tables of events and pages, which are lazy-loaded. Events and page views wait for them, in order. If they can't be loaded, nothing
   * is sent.
   */
  definitions: Promise<TrackDefinitions | undefined>;
}

type PageTable = Record<string, TrackRouteDefinition>;

interface TrackDefinitions {
  TRACK_EVENT_DEFINITIONS: Map<string, TrackEventDefinition>;
  TRACK_ROUTE_DEFINITIONS: PageTable;
}

/** Time for a page to report its own view. */
const OWN_VIEW_DELAY_MS = 300;

/** Provided by `TrackModule.forRoot()`. Without a configuration, tracking starts by `initializeTracking()`. */
export const TRACK_CONFIG = new InjectionToken<TrackConfig | undefined>('What is tracked from the start');

/** Clears the variables of the previous page. */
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

/** Sends events and page views to the tag containers. Does nothing until it has a configuration. */
@Injectable({ providedIn: 'root' })
export class TrackService {
  private readonly tagContainer = inject(TagContainerService);
  private readonly router = inject(Router);
  private config?: TrackConfig;
  /** The views that pages have reported themselves since the last login or logout, by their URL. */
  private readonly ownViews = new Map<string, TrackRouteDefinition>();
  /** Whether a page has reported a view of its own since the last navigation began. */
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

  /** Sends the event of a key, and returns what was sent. */
  async track(key: string, element: EventTarget | null, values?: TrackParams): Promise<TrackedEvent | undefined> {
    const definitions = await this.config?.definitions;
    if (!definitions) return undefined;
    const record = interpolate<TrackedEvent>({ ...definitions.TRACK_EVENT_DEFINITIONS.get(key), value: '1' }, values);
    this.tagContainer.captureEvent('gaevent', element, record);
    return record;
  }

  /** Sends a page view with the screen's own data. */
  trackRoute(record: TrackRouteDefinition): Promise<void> {
    // Only the first report is the page's own: later ones come from modals.
    if (!this.hasToldItself) this.ownViews.set(window.location.href, record);
    this.hasToldItself = true;
    return this.sendPage(() => record);
  }

  /** Sends a page view with the data that the page table has for this path. If the table doesn't contain the path, sends only the URL. */
  trackPath(path: string): Promise<void> {
    return this.sendPage((pages) => rowFor(path, pages) ?? {});
  }

  /** Called after a login or a logout, when all pages are created anew. */
  forgetPages(): void {
    this.ownViews.clear();
  }

  reloadContainer(): void {
    this.tagContainer.reload({ exclusions: ['datastorage', 'deduplication'], events: { page: [{}, {}] } });
  }

  /**
   * Reports each opened page that is in the page table, also one that was open before tracking began: on a phone, the first page opens
   * before the app has fully started.
   */
  private followNavigations(): void {
    const trackPage = (url: string) => this.sendPage((pages) => rowFor(url.split('?')[0], pages));
    if (this.router.navigated) void trackPage(this.router.url);
    this.router.events.subscribe((event) => {
      if (event instanceof NavigationStart) this.hasToldItself = false;
      if (!(event instanceof NavigationEnd)) return;
      void trackPage(event.urlAfterRedirects);
      const navigation = this.router.currentNavigation();
      // A navigation that replaces the URL, such as a change of tabs, doesn't count as a new visit.
      if (navigation?.trigger !== 'imperative' || !navigation.extras.replaceUrl) this.tellAgain();
    });
  }

  /**
   * Reports the view of a page again when the customer returns to it. Pages stay alive when they are left, so those that aren't in the
   * table report their view only once.
   */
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
