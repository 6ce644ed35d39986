import { Location } from '@angular/common';
import { Injectable, inject } from '@angular/core';
import { type ActivatedRouteSnapshot, GuardsCheckEnd, NavigationEnd, Router, RoutesRecognized } from '@angular/router';
import { NavController, Platform } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { wantedPage } from 'app/authentication/state/session/wanted-page';
import { IdentityProviderService } from 'app/authentication/state/session/identity-provider.service';
import { UserState } from 'app/authentication/state/user.state';
import { CUSTOMER_AREA_HELP_ROUTE, FAQ_ROUTE, HOME_ROUTE, LEGAL_NOTICES_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import { placeInHistory } from 'app/core/device/place-in-history';
import { WindowService } from 'app/core/device/window.service';
import { PLATFORM } from 'app/core/platform/platform-port';
import { GIVING_UP } from 'app/core/state/navigate-action';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { homeTarget } from './navigation-header/home-target';
import { isOpenedWithBack } from './opened-with-back';
import type { RequestPage } from './request-routes';

/** A page in the history. */
interface VisitedPage {
  /** URL without its query. */
  url?: string;
  /** Name of the request, if the page is one of its steps. */
  request?: string;
  /** Set once the request was sent or given up; the way back then skips the page. */
  isClosed?: boolean;
}

const STORAGE_KEY = 'wayBack';

const SAME_STEP_MS = 500;

/** Lower than the priority of modals and menus, which close first, but higher than that of Ionic's own way back. */
const BACK_BUTTON_PRIORITY = 1;

/** Home, login, and the pages that come first after a login. */
export const FIRST_PAGES = new RegExp(`^/(${HOME_ROUTE}|${LOGIN_ROUTE}(/.*)?)$`);
/** Pages that the customer only reads before returning to the previous page. */
const SIDE_PAGES = new RegExp(`^/(${LEGAL_NOTICES_ROUTE}|${FAQ_ROUTE}|${CUSTOMER_AREA_HELP_ROUTE})(/.*)?$`);
const LOGIN_PAGES = new RegExp(`^/${LOGIN_ROUTE}(/.*)?$`);

const pathOf = (url: string) => url.split(/[?#]/)[0];

/** Returns the data of the innermost open route. */
export function pageIn(route: ActivatedRouteSnapshot): RequestPage {
  return route.firstChild ? pageIn(route.firstChild) : route.data;
}

/**
 * Handles a step in the history before the router does. Browsers call the window's listeners in the order in which they were added, and
 * this one is added before the app starts.
 */
let hearFirst: (event: Event) => unknown = () => undefined;
window.addEventListener('popstate', (event) => hearFirst(event));

/**
 * The app's only way back is a step in the browser's history. "Retour", the phone's back button and the browser's own button all use it, so
 * a guard or a page that handles "popstate" handles all of them. Where the history alone would lead to a wrong page, this service corrects
 * it:
 * - From a page without a previous one, the way back leads to the start of its area, or home.
 * - The login, and the pages that must come right after it, are replaced in the history with the page that follows.
 * - A request that was sent or given up can't be entered again. The routes say which pages belong to it (`requestRoutes`).
 */
@Injectable({ providedIn: 'root' })
export class WayBackService {
  private readonly app = inject(PLATFORM).app;
  private readonly kept = inject(CustomerStorageService);
  private readonly navigation = inject(NavController);
  private readonly platform = inject(Platform);
  private readonly router = inject(Router);
  private readonly storage = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  /** The visited pages, by their position in the history. They are stored, as the history also survives a reload. */
  readonly pages = JSON.parse(this.storage.getItem(STORAGE_KEY) ?? '[]') as (VisitedPage | null | undefined)[];
  /** Position of the page that was opened last. */
  lastPlace = this.place;
  /** Position of the page from which the last step back was taken, and the time until which another tap counts as the same step. */
  private left = { place: -1, until: 0 };
  /** URL of the outcome page that the app is opening, possibly by way of the login. */
  private comingEnd?: string;

  constructor() {
    this.router.events.subscribe((event) => {
      // A step in the history sends nothing. In the phone app, it may lead to the previous customer's confirmation. If the session has
      // ended, that page would open after the login.
      const isStep = this.router.currentNavigation()?.trigger === 'popstate';
      if (event instanceof RoutesRecognized && this.router.navigated && !isStep && pageIn(event.state.root).isEnd)
        this.comingEnd = event.url;
      if (event instanceof GuardsCheckEnd && event.shouldActivate) this.takePlaceOfLogin(event.urlAfterRedirects);
      if (event instanceof NavigationEnd) this.note();
    });
    hearFirst = (event) => this.passClosed() && event.stopImmediatePropagation();
    // The customer may come back from another site to a closed page. A typed URL has no state. It isn't checked, and confirms nothing, not
    // even after a login. The page that a login on another site opens has no state either.
    if (this.window.history.state) this.passClosed();
    else {
      const url = inject(Location).path();
      const wanted = inject(IdentityProviderService).isOpenedByLogin ? '' : this.router.parseUrl(url).queryParamMap.get('redirection');
      for (const typed of [url, `/${wanted}`]) this.kept.forgetEnd(typed);
    }
  }

  /** Whether the page that the app is opening may confirm a sent request again, after a reload, a step in the history or a login. */
  get isAtEnd(): boolean {
    return this.kept.isEnd(this.router.currentNavigation()!.extractedUrl.toString());
  }

  goBack(): void {
    const { left, place } = this;
    if (!place) return this.openStart();
    // The browser goes back a moment later. Until then, a second tap means the same step.
    if (place === left.place && Date.now() < left.until) return;
    this.left = { place, until: Date.now() + SAME_STEP_MS };
    this.window.history.back();
  }

  /**
   * Makes the phone's back button go back, or leave the app on the home page and the login pages. Called once when the phone app starts.
   */
  followPhone(): void {
    this.platform.backButton.subscribeWithPriority(BACK_BUTTON_PRIORITY, () => {
      if (this.isAtFirstPage()) void this.app.minimize();
      else this.goBack();
    });
  }

  get place(): number {
    return placeInHistory(this.window);
  }

  /**
   * Whether the page was opened as a detail of another one. The page for a password change, for example, belongs to the login, but can also
   * be opened from the settings.
   */
  private get isDetail(): boolean {
    return !!(this.window.history.state as { allowBack?: boolean } | null)?.allowBack;
  }

  private isAtFirstPage(): boolean {
    return FIRST_PAGES.test(pathOf(this.router.url)) && !this.isDetail;
  }

  private openStart(): void {
    const [area, ...below] = pathOf(this.router.url).split('/').slice(1);
    // Replaces this page, as the next way back would lead here again otherwise.
    void this.navigation.navigateRoot(['/', below.length ? area : homeTarget(this.store)], { replaceUrl: true });
  }

  /**
   * Keeps the login out of the history: the page to which it leads replaces it. If the session has expired, the login has first replaced
   * the page that it will open again.
   */
  private takePlaceOfLogin(url: string): void {
    const { router } = this;
    const isLogged = this.store.selectSnapshot(UserState.isLogged);
    const isAtLogin = LOGIN_PAGES.test(pathOf(router.url)) && !this.isDetail;
    const opensLogin = pathOf(url) === `/${LOGIN_ROUTE}`;
    const leadsBackHere = opensLogin && `/${router.parseUrl(url).queryParamMap.get('redirection')}` === router.url;
    const navigation = router.currentNavigation();
    const isSidePage = SIDE_PAGES.test(pathOf(url)) && url !== `/${wantedPage(router)}`;
    const isDetail = isSidePage || isOpenedWithBack(router);
    if (navigation && (leadsBackHere || (isAtLogin && !isDetail && (isLogged || opensLogin)))) {
      navigation.extras = { ...navigation.extras, replaceUrl: true };
    }
  }

  private note(): void {
    const { lastPlace, pages, place } = this;
    const navigation = this.router.currentNavigation();
    // A page opened by a tap is the last one in the history, so those that were ahead are forgotten.
    if (navigation?.trigger !== 'popstate' && place > lastPlace) pages.length = Math.min(pages.length, place);
    const { request, isEnd } = pageIn(this.router.routerState.snapshot.root);
    // A request that begins this way takes the place of an earlier one of its kind.
    const ended = isEnd ? request : navigation?.extras.info === GIVING_UP.info && (pages[lastPlace]?.request ?? request);
    // A login on another site restarts the count of positions, so earlier pages can have higher ones.
    const before = navigation?.trigger === 'popstate' ? pages.slice(0, place) : pages;
    for (const page of ended ? before : []) if (page?.request === ended) page!.isClosed = true;
    pages[place] = { url: pathOf(this.router.url), request: isEnd ? undefined : request };
    this.lastPlace = place;
    this.left.until = 0;
    this.storage.setItem(STORAGE_KEY, JSON.stringify(pages));
    this.noteEnd();
  }

  /** Notes the URL of an outcome page that has opened or, if the session has expired, will open after the login. */
  private noteEnd(): void {
    const { comingEnd, kept, router } = this;
    this.comingEnd = undefined;
    if (comingEnd && [router.url, `/${wantedPage(router)}`].includes(comingEnd)) kept.addEnd(comingEnd);
  }

  /**
   * Leads from a closed page to the last open one before it or, if there is none, to the start of the area. Returns whether the page was
   * closed.
   */
  private passClosed(): boolean {
    const { pages, place } = this;
    let open = place;
    while (pages[open]?.isClosed) open--;
    if (open < 0) this.openStart();
    else if (open < place) this.window.history.go(open - place);
    return open < place;
  }
}
