import { Injectable, inject } from '@angular/core';
import { ActivatedRoute, GuardsCheckEnd, NavigationEnd, Router } from '@angular/router';
import { NavController, Platform } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { UserState } from 'app/authentication/state/user.state';
import { HOME_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import { placeInHistory } from 'app/core/device/place-in-history';
import { WindowService } from 'app/core/device/window.service';
import { PLATFORM } from 'app/core/platform/platform-port';
import { homeTarget } from './navigation-header/home-target';

/** After the mobile kit's modals and the menus, which close first, and in place of its own way back through pages that it keeps. */
const BACK_BUTTON_PRIORITY = 1;

const FIRST_PAGES = new RegExp(`^/(${HOME_ROUTE}|${LOGIN_ROUTE}(/.*)?)$`);
const LOGIN_PAGES = new RegExp(`^/${LOGIN_ROUTE}(/.*)?$`);

const pathOf = (url: string) => url.split(/[?#]/)[0];

/** Browsers tell the window's listeners in the order in which they came. This one is there before the app, whose router is an early one. */
let hearFirst: (event: Event) => void = () => undefined;
window.addEventListener('popstate', (event) => hearFirst(event));

/**
 * One way back for the whole app: a step in the browser's history. "Retour", the phone's button and the browser's all take it, so a guard
 * or a page that follows the browser ("popstate") follows each of them. Where the history alone would lead astray, it is mended here:
 * - a page without one before it leads to the start of its area, or home;
 * - the login, and what is asked after it, gives way to the page that follows;
 * - nobody gets back into a funnel whose request was sent.
 */
@Injectable({ providedIn: 'root' })
export class WayBackService {
  private readonly app = inject(PLATFORM).app;
  private readonly navigation = inject(NavController);
  private readonly platform = inject(Platform);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  /** Paths of the pages in the history, by place. */
  private readonly paths: string[] = [];
  /** Places to which no way leads any more. */
  private readonly closed = new Set<number>();

  constructor() {
    this.router.events.subscribe((event) => {
      if (event instanceof GuardsCheckEnd && event.shouldActivate) this.takePlaceOfLogin(event.urlAfterRedirects);
      if (event instanceof NavigationEnd) this.note(event.urlAfterRedirects);
    });
    hearFirst = (event) => this.passClosed(event);
  }

  goBack(): void {
    if (this.place) this.window.history.back();
    else this.openStart();
  }

  /** Once, when the phone app starts. From its first page, the phone's button leads out of the app. */
  followPhone(): void {
    this.platform.backButton.subscribeWithPriority(BACK_BUTTON_PRIORITY, () => {
      if (this.isAtFirstPage()) void this.app.minimize();
      else this.goBack();
    });
  }

  /** What the pages below this route have asked for is sent: from the open page, every way back leads to the one before the first of them. */
  closeBefore(route: ActivatedRoute): void {
    const start = pathOf(this.router.serializeUrl(this.router.createUrlTree(['.'], { relativeTo: route })));
    let place = this.place - 1;
    while (`${this.paths[place]}/`.startsWith(`${start}/`)) this.closed.add(place--);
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
    const navigation = router.getCurrentNavigation();
    if (navigation && (leadsBackHere || (isAtLogin && (isLogged || opensLogin)))) {
      navigation.extras = { ...navigation.extras, replaceUrl: true };
    }
  }

  /** A page opened by a tap is the last one in the history. */
  private note(url: string): void {
    const { place } = this;
    if (this.router.getCurrentNavigation()?.trigger !== 'popstate') {
      this.paths.length = Math.min(this.paths.length, place);
      for (const each of this.closed) if (each >= place) this.closed.delete(each);
    }
    this.paths[place] = pathOf(url);
  }

  private passClosed(event: Event): void {
    const { place } = this;
    if (!this.closed.has(place)) return;
    event.stopImmediatePropagation();
    let open = place;
    while (this.closed.has(open)) open--;
    if (open >= 0) this.window.history.go(open - place);
    else this.openStart();
  }
}
