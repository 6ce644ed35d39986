import { inject } from '@angular/core';
import { NavigationEnd, NavigationError, NavigationStart, Router } from '@angular/router';
import { NavController } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { LOGIN_ROUTE, SIDE_MENU_ROUTE_PATTERNS } from 'app/core/app-constants';
import { isOpenedWithBack } from '../opened-with-back';
import { FIRST_PAGES } from '../way-back.service';
import { DisableSideMenu, ProfileMenuGuardToggleProfileMenu, SetMenuConfiguration, SideMenuGuardToggleSideMenu } from './menu.actions';
import { MenuState } from './menu.state';

/** Resets Ionic's stack of pages, or earlier ones keep what was typed and shown there in the document. On the way back, they are gone. */
function beginsAnew({ url, navigationTrigger }: NavigationStart, router: Router): boolean {
  const leavesLogin = router.url.startsWith(`/${LOGIN_ROUTE}/`) && navigationTrigger !== 'popstate';
  return leavesLogin || (FIRST_PAGES.test(url.split('?')[0]) && !isOpenedWithBack(router));
}

/** Closes the menus with every page that opens, and marks its section. */
export function menusFollowNavigation(): void {
  const navigation = inject(NavController);
  const store = inject(Store);
  const router = inject(Router);
  router.events.subscribe((event) => {
    if (event instanceof NavigationStart && beginsAnew(event, router)) navigation.setDirection('root');
    if (event instanceof NavigationEnd) handleMenuOnNavigation(store, event.url);
    // The section was marked by the tap.
    if (event instanceof NavigationError) markSection(store, router.url);
  });
}

const markSection = (store: Store, url: string) =>
  store.dispatch(new SetMenuConfiguration(store.selectSnapshot(MenuState.configuration), url));

function handleMenuOnNavigation(store: Store, url: string): void {
  const hasSideMenu = SIDE_MENU_ROUTE_PATTERNS.some((pattern) => new RegExp(`^${pattern}$`).test(url));
  store.dispatch([
    new SetMenuConfiguration(store.selectSnapshot(MenuState.configuration), url),
    new SideMenuGuardToggleSideMenu(false),
    new ProfileMenuGuardToggleProfileMenu(false),
    new DisableSideMenu(!hasSideMenu),
  ]);
}
