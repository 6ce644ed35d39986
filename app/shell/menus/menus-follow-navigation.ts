import { inject } from '@angular/core';
import { NavigationEnd, NavigationStart, Router } from '@angular/router';
import { NavController } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { HOME_ROUTE, LOGIN_ROUTE, SIDE_MENU_ROUTE_PATTERNS } from 'app/core/app-constants';
import { DisableSideMenu, ProfileMenuGuardToggleProfileMenu, SetMenuConfiguration, SideMenuGuardToggleSideMenu } from './menu.actions';
import { MenuState } from './menu.state';

const FIRST_PAGES = [`/${HOME_ROUTE}`, `/${LOGIN_ROUTE}`];

/** Closes the menus with every page that opens, and marks its section. */
export function menusFollowNavigation(): void {
  const navigation = inject(NavController);
  const store = inject(Store);
  inject(Router).events.subscribe((event) => {
    // Home and login begin anew: pages under them, with what was typed or shown there, are dropped.
    if (event instanceof NavigationStart && FIRST_PAGES.includes(event.url.split('?')[0])) navigation.setDirection('root');
    if (event instanceof NavigationEnd) handleMenuOnNavigation(store, event.url);
  });
}

function handleMenuOnNavigation(store: Store, url: string): void {
  const hasSideMenu = SIDE_MENU_ROUTE_PATTERNS.some((pattern) => new RegExp(`^${pattern}$`).test(url));
  store.dispatch([
    new SetMenuConfiguration(store.selectSnapshot(MenuState.configuration), url),
    new SideMenuGuardToggleSideMenu(false),
    new ProfileMenuGuardToggleProfileMenu(false),
    new DisableSideMenu(!hasSideMenu),
  ]);
}
