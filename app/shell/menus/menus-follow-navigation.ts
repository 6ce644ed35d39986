import { inject } from '@angular/core';
import { NavigationEnd, NavigationError, NavigationStart, Router } from '@angular/router';
import { NavController } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { LOGIN_ROUTE, SIDE_MENU_ROUTE_PATTERNS } from 'app/core/app-constants';
import { isOpenedWithBack } from '../opened-with-back';
import { FIRST_PAGES } from '../way-back.service';
import { DisableSideMenu, ProfileMenuGuardToggleProfileMenu, SetMenuConfiguration, SideMenuGuardToggleSideMenu } from './menu.actions';
import { MenuState } from './menu.state';

/**
 * Whether a navigation removes the earlier pages, so that going back creates them anew. Otherwise, they stay in the document with all that
 * was typed and shown there.
 */
function beginsAnew({ url, navigationTrigger }: NavigationStart, router: Router): boolean {
  const leavesLogin = router.url.startsWith(`/${LOGIN_ROUTE}/`) && navigationTrigger !== 'popstate';
  return leavesLogin || (FIRST_PAGES.test(url.split('?')[0]) && !isOpenedWithBack(router));
}

/** Closes the menus after each navigation, and marks the section of the new page. */
export function menusFollowNavigation(): void {
  const navigation = inject(NavController);
  const store = inject(Store);
  const router = inject(Router);
  router.events.subscribe((event) => {
    if (event instanceof NavigationStart && beginsAnew(event, router)) navigation.setDirection('root');
    if (event instanceof NavigationEnd) handleMenuOnNavigation(store, event.url);
    // The page could not be opened, but a tap in the menu may have marked its section already. Marks that of the open page again.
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
