import { Injectable, inject } from '@angular/core';
import { type ActivatedRouteSnapshot, GuardsCheckEnd, NavigationEnd, Router, RoutesRecognized } from '@angular/router';
import { NavController, Platform } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { wantedPage } from 'app/authentication/state/session/wanted-page';
import { UserState } from 'app/authentication/state/user.state';
import { CUSTOMER_AREA_HELP_ROUTE, FAQ_ROUTE, HOME_ROUTE, LEGAL_NOTICES_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import { placeInHistory } from 'app/core/device/place-in-history';
import { WindowService } from 'app/core/device/window.service';
import { PLATFORM } from 'app/core/platform/platform-port';
import { customerDataCleared } from 'app/core/state/clear-customer-data';
import { GIVING_UP } from 'app/core/state/navigate-action';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { homeTarget } from './navigation-header/home-target';
import { isOpenedWithBack } from './opened-with-back';
import type { RequestPage } from './request-routes';

/** A page in the history. No way leads to a closed one any more. */
interface VisitedPage extends RequestPage {
  isClosed?: boolean;
}

const STORAGE_KEY = 'wayBack';
const AWAITED_END_KEY = 'awaitedEnd';
/** Somebody has reached an end in this tab. */
const HAS_ENDS_KEY = 'hasEnds';

const SAME_STEP_MS = 500;

/** After the mobile kit's modals and the menus, which close first, and in place of its own way back through pages that it keeps. */
const BACK_BUTTON_PRIORITY = 1;

/** Home, login, and the pages that come first after a login. */
export const FIRST_PAGES = new RegExp(`^/(${HOME_ROUTE}|${LOGIN_ROUTE}(/.*)?)$`);
/** Whoever reads them comes back to the page before. */
const SIDE_PAGES = new RegExp(`^/(${LEGAL_NOTICES_ROUTE}|${FAQ_ROUTE}|${CUSTOMER_AREA_HELP_ROUTE})(/.*)?$`);
const LOGIN_PAGES = new RegExp(`^/${LOGIN_ROUTE}(/.*)?$`);

const pathOf = (url: string) => url.split(/[?#]/)[0];

function pageIn(route: ActivatedRouteSnapshot): RequestPage {
  return route.firstChild ? pageIn(route.firstChild) : route.data;
}

/** Browsers tell the window's listeners in the order in which they came. This one is there before the app, whose router is an early one. */
let hearFirst: (event: Event) => unknown = () => undefined;
window.addEventListener('popstate', (event) => hearFirst(event));

/**
 * One way back for the whole app: a step in the browser's history. "Retour", the phone's button and the browser's all take it, so a guard
 * or a page that follows the browser ("popstate") follows each of them. Where the history alone would lead astray, it is mended here:
 * - a page without one before it leads to the start of its area, or home;
 * - the login, and what is asked after it, gives way to the page that follows;
 * - nobody gets back into a request that was sent or given up: the routes say which pages belong to it (`requestRoutes`).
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

  /** By place. They outlive a reload, as the history does. */
  private readonly pages = JSON.parse(this.storage.getItem(STORAGE_KEY) ?? '[]') as (VisitedPage | null | undefined)[];
  /** Of the page that was opened last. */
  private lastPlace = this.place;
  /** Of the page from which the last step back was taken. */
  private left = { place: -1, until: 0 };
  /** Address of the end to which the app is leading, maybe by way of the login. */
  private comingEnd?: string;

  constructor() {
    this.router.events.subscribe((event) => {
      if (event instanceof RoutesRecognized && this.router.navigated && pageIn(event.state.root).isEnd) this.comingEnd = event.url;
      if (event instanceof GuardsCheckEnd && event.shouldActivate) this.takePlaceOfLogin(event.urlAfterRedirects);
      if (event instanceof NavigationEnd) this.note();
    });
    hearFirst = (event) => this.passClosed() && event.stopImmediatePropagation();
    // From another site, the browser may lead back to any page of this one. An address that is opened anew is none of them yet.
    if (this.window.history.state) this.passClosed();
    if (!this.kept.getItem(HAS_ENDS_KEY)) this.forgetEnds();
    customerDataCleared().subscribe(() => this.forgetEnds());
  }

  /**
   * The open page has told that a request was sent, and may do so again after a reload. Where the session had run out by then, it tells so
   * after the login.
   */
  get isAtEnd(): boolean {
    const url = this.router.currentNavigation()?.extractedUrl.toString();
    return !!this.pages[this.place]?.isEnd || this.kept.getItem(AWAITED_END_KEY) === url;
  }

  goBack(): void {
    const { left, place } = this;
    if (!place) return this.openStart();
    // The browser takes a step a moment later: a second tap until then means the same one.
    if (place === left.place && Date.now() < left.until) return;
    this.left = { place, until: Date.now() + SAME_STEP_MS };
    this.window.history.back();
  }

  /** Once, when the phone app starts. From its first page, the phone's button leads out of the app. */
  followPhone(): void {
    this.platform.backButton.subscribeWithPriority(BACK_BUTTON_PRIORITY, () => {
      if (this.isAtFirstPage()) void this.app.minimize();
      else this.goBack();
    });
  }

  private get place(): number {
    return placeInHistory(this.window);
  }

  /** A page of the login that was opened from the profile has the profile before it. */
  private get isDetail(): boolean {
    return !!(this.window.history.state as { allowBack?: boolean } | null)?.allowBack;
  }

  private isAtFirstPage(): boolean {
    return FIRST_PAGES.test(pathOf(this.router.url)) && !this.isDetail;
  }

  private openStart(): void {
    const [area, ...below] = pathOf(this.router.url).split('/').slice(1);
    // In the place of this page, or the next way back would lead here again.
    void this.navigation.navigateRoot(['/', below.length ? area : homeTarget(this.store)], { replaceUrl: true });
  }

  /** Also where the session has run out: the login stands in the place of the page that it leads to. */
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
    // A page opened by a tap is the last one in the history.
    if (navigation?.trigger !== 'popstate' && place > lastPlace) pages.length = Math.min(pages.length, place);
    const { request, isEnd } = pageIn(this.router.routerState.snapshot.root);
    const ended = isEnd ? request : navigation?.extras.info === GIVING_UP.info && pages[lastPlace]?.request;
    pages[place] = { request, isEnd };
    if (isEnd) this.kept.setItem(HAS_ENDS_KEY, 'true');
    // After a login on another site, places are counted anew: what has a later one lies before this page, too.
    const before = navigation?.trigger === 'popstate' ? pages.slice(0, place) : pages;
    for (const page of ended ? before : []) if (page?.request === ended && !page?.isEnd) page!.isClosed = true;
    this.lastPlace = place;
    this.left.until = 0;
    this.keep();
    this.awaitEnd();
  }

  private awaitEnd(): void {
    const { comingEnd, kept, router } = this;
    this.comingEnd = undefined;
    if (!LOGIN_PAGES.test(pathOf(router.url))) kept.removeItem(AWAITED_END_KEY);
    else if (comingEnd === `/${wantedPage(router)}`) kept.setItem(AWAITED_END_KEY, comingEnd);
  }

  /** What was sent is nothing to the next customer. */
  private forgetEnds(): void {
    for (const page of this.pages) delete page?.isEnd;
    this.keep();
  }

  private keep(): void {
    this.storage.setItem(STORAGE_KEY, JSON.stringify(this.pages));
  }

  /** Leads from a closed page to the last one before it that isn't. */
  private passClosed(): boolean {
    const { pages, place } = this;
    let open = place;
    while (pages[open]?.isClosed) open--;
    if (open < 0) this.openStart();
    else if (open < place) this.window.history.go(open - place);
    return open < place;
  }
}
