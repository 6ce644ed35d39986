/** An entry of the menus and of the header's tabs. */
export interface MenuItem {
  id: string;
  /** Translation key. */
  title: string;
  active: boolean;
  /** Path segments of the page that the entry opens, from the root. */
  route?: string[];
  /** Action that is dispatched instead of a navigation. */
  action?: object;
  /** Translation key of a "mailto:" link. */
  mail?: string;
  hasDividerBottom?: boolean;
  fullWidthDivider?: boolean;
  /** Also shown as a tab of the header on large windows. */
  isDesktopHeader?: boolean;
  /** Only shown in the phone app. */
  isOnlyMobile?: boolean;
  /** Only shown on the web site. */
  isOnlyWebMobile?: boolean;
  /** File name of the icon on the right of the title. */
  iconName?: string;
}

export interface MenuConfiguration {
  /** Entries of the side menu and of the header's tabs. */
  primaryActions: MenuItem[];
  /** Entries of the profile menu. */
  profileActions: MenuItem[];
  /** The row below the entries of the profile menu: the logout. */
  bottomAction: MenuItem;
  /** These links aren't shown themselves. If there are any, the profile menu shows the app's version on small windows. */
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

/** Opens a menu (`true`) or closes it (`false`). Without a payload, opens a closed menu and closes an open one. */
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

/** Returns the actions that close both menus. */
export const closeMenus = () => [new MenuStateToggleSideMenu(false), new MenuStateToggleProfileMenu(false)];
