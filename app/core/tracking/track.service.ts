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

/** As a page told it. */
interface PageView {
  record: TrackRouteDefinition;
  /** Not from the table: the navigation doesn't tell it again. */
  isOwn: boolean;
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
  /** The last view of each page that was opened since the login, by its address. */
  private readonly views = new Map<string, PageView>();
  /** How many views pages and windows have told by themselves. */
  private ownViews = 0;
  /** The page under each open window. */
  private readonly underWindows: string[] = [];

  constructor() {
    this.initializeTracking(inject(TRACK_CONFIG, { optional: true }) ?? undefined);
  }

  initializeTracking(config?: TrackConfig): void {
    if (!config) return;
    this.config = config;
    for (const script of config.container) this.tagContainer.addContainer(script);
    if (config.trackRoute) this.followNavigations();
  }

  /** Sends the event of a key, and gives what was sent: nothing for a key that has no name yet in the analytics. */
  async track(key: string, element: EventTarget | null, values?: TrackParams): Promise<TrackedEvent | undefined> {
    const definition = (await this.config?.definitions)?.TRACK_EVENT_DEFINITIONS.get(key);
    if (!definition) return undefined;
    const record = interpolate<TrackedEvent>({ ...definition, value: '1' }, values);
    this.tagContainer.captureEvent('gaevent', element, record);
    return record;
  }

  /** Sends a page view with a screen's own record. */
  trackRoute(record: TrackRouteDefinition): Promise<void> {
    return this.sendPage(() => record, true);
  }

  /** Sends a page view with the table's row for a path; a path without a row sends its address alone. */
  trackPath(path: string): Promise<void> {
    return this.sendPage((pages) => rowFor(path, pages) ?? {}, true);
  }

  /** A window may tell a view of its own. Once it is closed, what happens belongs to the page under it again: call what this returns. */
  openWindow(): () => void {
    const page = window.location.href;
    const before = this.ownViews;
    this.underWindows.push(page);
    return () => {
      this.underWindows.splice(this.underWindows.indexOf(page), 1);
      if (this.ownViews > before && window.location.href === page) this.tellAgain();
    };
  }

  /** For a login or a logout, after which all pages are made anew. */
  forgetPages(): void {
    this.views.clear();
  }

  reloadContainer(): void {
    this.tagContainer.reload({ exclusions: ['datastorage', 'deduplication'], events: { page: [{}, {}] } });
  }

  /** A page that was there before tracking began counts too: on a phone, the app's start takes longer than its first page. */
  private followNavigations(): void {
    const trackPage = (url: string) => this.sendPage((pages) => rowFor(url.split('?')[0], pages));
    if (this.router.navigated) void trackPage(this.router.url);
    let before = 0;
    this.router.events.subscribe((event) => {
      if (event instanceof NavigationStart) before = this.ownViews;
      // Some pages of the table tell their view by themselves, too.
      if (!(event instanceof NavigationEnd) || this.ownViews > before) return;
      if (this.views.get(window.location.href)?.isOwn) this.tellAgain();
      else void trackPage(event.urlAfterRedirects);
    });
  }

  /** Pages stay in the document when they are left, and most tell their view only once: here, unless they do so again by themselves. */
  private tellAgain(): void {
    const { ownViews } = this;
    const page = window.location.href;
    setTimeout(() => {
      const view = this.views.get(page);
      const isLeft = !!this.router.currentNavigation() || window.location.href !== page;
      if (view && !isLeft && this.ownViews === ownViews) void this.sendPage(() => view.record, view.isOwn);
    }, OWN_VIEW_DELAY_MS);
  }

  private async sendPage(recordFrom: (pages: PageTable) => TrackRouteDefinition | undefined, isOwn = false): Promise<void> {
    const { href, origin, pathname } = window.location;
    const isOfWindow = this.underWindows.includes(href);
    if (isOwn && this.config) this.ownViews++;
    const definitions = await this.config?.definitions;
    const record = definitions && recordFrom(definitions.TRACK_ROUTE_DEFINITIONS);
    if (!record) return;
    if (!isOfWindow) this.views.set(href, { record, isOwn });
    this.tagContainer.setVariables({ ...NO_PAGE, page_url: origin + pathname, page_uri: pathname, ...record });
    this.reloadContainer();
  }
}

const rowFor = (path: string, pages: PageTable): TrackRouteDefinition | undefined =>
  Object.entries(pages).find(([pattern]) => new RegExp(`^${pattern}$`).test(path))?.[1];
