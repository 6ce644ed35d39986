/** An entry of the menus and of the header's tabs. */
export interface MenuItem {
  id: string;
  /** Translation key. */
  title: string;
  active: boolean;
  /** Where it leads: segments from the root on. */
  route?: string[];
  /** Dispatched in place of a navigation. */
  action?: object;
  /** Translation key of a mail link. */
  mail?: string;
  hasDividerBottom?: boolean;
  fullWidthDivider?: boolean;
  /** Also a tab of the header on large windows. */
  isDesktopHeader?: boolean;
  /** In the phone app alone. */
  isOnlyMobile?: boolean;
  /** On the web site alone. */
  isOnlyWebMobile?: boolean;
  /** File name of the icon at the right of the title. */
  iconName?: string;
}

export interface MenuConfiguration {
  /** The side menu and the header's tabs. */
  primaryActions: MenuItem[];
  /** The profile menu. */
  profileActions: MenuItem[];
  /** The last row of the profile menu. */
  bottomAction: MenuItem;
  /** The profile menu tells the version when there are any. */
  bottomLinks: MenuItem[];
}

abstract class ActivateHeaderTab {
  constructor(readonly tab: MenuItem) {}
}

export class SideMenuActivateHeaderTab extends ActivateHeaderTab {
  static readonly type = '[SideMenu] Activate Header Tab';
}

export class ProfileMenuActivateHeaderTab extends ActivateHeaderTab {
  static readonly type = '[ProfileMenu] Activate Header Tab';
}

export class NavigationHeaderActivateHeaderTab extends ActivateHeaderTab {
  static readonly type = '[NavigationHeader] Activate Header Tab';
}

export class HomePageActivateHeaderTab extends ActivateHeaderTab {
  static readonly type = '[HomePage] Activate Header Tab';
}

export class UserSendSuggestion {
  static readonly type = '[SideMenu] user send suggestion';

  constructor(readonly mail: string) {}
}

export class MoreHelpUserConnectionProblem {
  static readonly type = '[MoreHelp] user connection probelem';

  constructor(readonly mail: string) {}
}

export class SetMenuConfiguration {
  static readonly type = '[AppComponent] Set Menu configuration';

  constructor(
    readonly payload: MenuConfiguration,
    readonly url: string,
  ) {}
}

export class ClearMenuState {
  static readonly type = '[AuthenticationService] Clear Menu state';
}

export class ShouldDeleteContactsMenuItem {
  static readonly type = '[UserState] should Delete Contacts Menu Item';
}

export class ShouldDeleteClaimsMenuItem {
  static readonly type = '[CustomerInfoState] should Delete Claims Menu Item';
}

export class SetTabFastMenuItem {
  static readonly type = '[FastTrackingState] set tab fast Menu Item';
}

/** Opens or closes a menu; turns it over without a payload. */
abstract class Toggle {
  constructor(readonly payload?: boolean) {}
}

export class DisableSideMenu {
  static readonly type = '[AppComponent] Disable Side Menu';

  constructor(readonly payload: boolean) {}
}

export class NavigationHeaderToggleSideMenu extends Toggle {
  static readonly type = '[NavigationHeader] Toggle Side Menu';
}

export class SideMenuToggleSideMenu extends Toggle {
  static readonly type = '[SideMenu] Toggle Side Menu';
}

export class SideMenuGuardToggleSideMenu extends Toggle {
  static readonly type = '[SideMenuGuard] Toggle Side Menu';
}

export class MenuStateToggleSideMenu extends Toggle {
  static readonly type = '[MenuState] Toggle Side Menu';
}

export class NavigationHeaderToggleProfileMenu extends Toggle {
  static readonly type = '[NavigationHeader] Toggle Profile Menu';
}

export class ProfileMenuToggleProfileMenu extends Toggle {
  static readonly type = '[ProfileMenu] Toggle Profile Menu';
}

export class ProfileMenuGuardToggleProfileMenu extends Toggle {
  static readonly type = '[ProfileMenuGuard] Toggle Profile Menu';
}

export class MenuStateToggleProfileMenu extends Toggle {
  static readonly type = '[MenuState] Toggle Profile Menu';
}

/** For what takes the menus' place. */
export const closeMenus = () => [new MenuStateToggleSideMenu(false), new MenuStateToggleProfileMenu(false)];
