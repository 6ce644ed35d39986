/*
 * Keeps in the store what the menus show and whether they are open. One state holds the entries,
 * starting from a default configuration that is narrowed to the platform and the customer and
 * marked according to the open page; two small states hold the visibility of the side menu and of
 * the profile menu. Changes to the entries go through `change`, except the reset, which puts the
 * defaults back. Choosing an entry marks it, closes both menus and then navigates.
 */
import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, Store, StateToken } from '@ngxs/store';
import { distinctUntilChanged, map } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { AppSideMenuLogoutUser } from 'app/authentication/state/user.actions';
import { isClaimsFamilyEligible } from 'app/claims/rules/claim-families';
import * as AppConstants from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { OutsideService } from 'app/core/platform/outside.service';
import { ModalOpened } from 'app/core/modals/modal.actions';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import type { FastTrackingWorkflow } from 'app/online-forms/api/fast-tracking-records';
import { knownRequests } from 'app/online-forms/rules/known-requests';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { selectorOf } from 'app/core/state/selector-of';
import * as MenuActions from './menu.actions';
import type { MenuConfiguration, MenuItem } from './menu.actions';

/**
 * `more` is spread last, so it can override the defaults, as the home entry does with `active:
 * true`.
 */
const item = (id: string, title: string, route: string[], more: Partial<MenuItem> = {}): MenuItem => ({
  id,
  title,
  route,
  active: false,
  ...more,
});

const tab = { isDesktopHeader: true };
const help = { iconName: 'g20-question-mark.svg', fullWidthDivider: true };

/**
 * Holds the entries for all platforms, so 'tab-faq' occurs twice, once for the app and once for
 * the web site. `setConfiguration` leaves one of them. The object is shared as the default and by
 * `clear`, so it must not be mutated.
 */
const DEFAULT_CONFIGURATION: MenuConfiguration = {
  primaryActions: [
    item('tab-homepage', 'app.side.menu.home.button', [AppConstants.HOME_ROUTE], { ...tab, active: true }),
    item('tab-contracts', 'app.side.menu.contracts.button', [AppConstants.CONTRACTS_ROUTE], tab),
    item('tab-claims', 'app.side.menu.claims.button', [AppConstants.CLAIMS_ROUTE], tab),
    item('tab-services', 'app.side.menu.services.button', [AppConstants.SERVICES_ROUTE], tab),
    item('tab-contacts', 'app.side.menu.contacts.button', [AppConstants.CONTACT_ROUTE], { ...tab, fullWidthDivider: true }),
    item('tab-faq', 'app.side.menu.help.button', [AppConstants.CUSTOMER_AREA_HELP_ROUTE], { ...help, isOnlyMobile: true }),
    item('tab-faq', 'app.side.menu.help.button', [AppConstants.FAQ_ROUTE, AppConstants.NEED_HELP_ROUTE], {
      ...help,
      isOnlyWebMobile: true,
    }),
    {
      id: 'tab-suggestion',
      title: 'app.side.menu.suggestion.button',
      active: false,
      mail: 'app.side.menu.suggestion.mail',
      fullWidthDivider: true,
      isOnlyMobile: true,
      iconName: 'f40-light-bulb1.svg',
    },
    item('link-legal', 'app.side.menu.legal.link', [AppConstants.LEGAL_NOTICES_ROUTE]),
  ],
  profileActions: [item('profil', 'app.side.menu.profile.button', [AppConstants.SETTINGS_ROUTE])],
  bottomAction: { id: 'tab-logout', title: 'app.side.menu.logout.button', active: true, action: new AppSideMenuLogoutUser() },
  bottomLinks: [
    item('link-legal', 'app.side.menu.legal.link', [AppConstants.LEGAL_NOTICES_ROUTE], { active: true, hasDividerBottom: true }),
  ],
};

/**
 * Not part of the defaults: `followSentRequests` adds it to the profile menu only while there are
 * requests.
 */
export const SENT_REQUESTS = item('tab-fast', 'app.side.menu.fast.button', [AppConstants.REQUESTS_ROUTE]);

interface MenuStateModel {
  configuration: MenuConfiguration;
}

type Context = StateContext<MenuStateModel>;

const MENU = new StateToken<MenuStateModel>('menu');
const selectMenu = selectorOf(MENU);

/** Holds the entries of both menus and of the header's tabs, as they apply to the platform and the customer, and marks the open section. */
@State<MenuStateModel>({ name: MENU, defaults: { configuration: DEFAULT_CONFIGURATION } })
@Injectable()
export class MenuState {
  private readonly store = inject(Store);
  private readonly device = inject(DeviceService);
  private readonly environment = inject(EnvironmentService);
  private readonly outside = inject(OutsideService);
  /**
   * Stays true after `clear`, as the one subscription goes on and serves the next customer too.
   */
  private isFollowingRequests = false;

  static readonly configuration = selectMenu(({ configuration }) => configuration);

  static readonly primaryActions = selectMenu(({ configuration }) => configuration.primaryActions);

  static readonly profileActions = selectMenu(({ configuration }) => configuration.profileActions);

  @Action([
    MenuActions.SideMenuActivateHeaderTab,
    MenuActions.ProfileMenuActivateHeaderTab,
    MenuActions.NavigationHeaderActivateHeaderTab,
    MenuActions.HomePageActivateHeaderTab,
  ])
  activateTab(context: Context, { tab: { id, route, action } }: MenuActions.SideMenuActivateHeaderTab) {
    // An entry without a route changes no marks and leaves the menus as they are. Its action is
    // dispatched if it has one.
    if (!route) return action && context.dispatch(action);
    // Compares ids across both lists, so marking an entry of one menu also clears the mark in the
    // other. An id that is in neither list clears all marks.
    const mark = (items: MenuItem[]) => items.map((each) => ({ ...each, active: each.id === id }));
    this.change(context, ({ primaryActions, profileActions }) => ({
      primaryActions: mark(primaryActions),
      profileActions: mark(profileActions),
    }));
    return context.dispatch([...MenuActions.closeMenus(), new Navigate(['/', ...route])]);
  }

  @Action(MenuActions.SetMenuConfiguration)
  setConfiguration(context: Context, { payload, url }: MenuActions.SetMenuConfiguration) {
    // Names the flag of the entries to drop: the app drops those for the web site, and the web
    // site those for the app.
    const foreign = this.device.isApp() ? 'isOnlyWebMobile' : 'isOnlyMobile';
    // The first path segment: '/claims/12?x=1' splits into '', 'claims', '12' and 'x=1', which
    // gives 'claims'. An entry with the route ['claims'] is then marked.
    const section = url.split(/[/?#]/)[1];
    // The payload replaces the whole configuration. Passing the stored one back in only renews the
    // marks: entries that were removed for the customer stay away, and filtering twice does no
    // harm.
    this.change(context, () => ({
      ...payload,
      primaryActions: payload.primaryActions
        .filter((each) => !each[foreign])
        .map((each) => ({ ...each, active: each.route?.join('/') === section })),
    }));
  }

  @Action(MenuActions.ShouldDeleteContactsMenuItem)
  shouldDeleteContacts(context: Context) {
    // Without user info, the entry stays.
    if (this.store.selectSnapshot(AuthenticationState.userInfo)?.statutGestion === 'DELEGUEE') this.remove(context, 'tab-contacts');
  }

  @Action(MenuActions.ShouldDeleteClaimsMenuItem)
  shouldDeleteClaims(context: Context) {
    const contracts = this.store.selectSnapshot(CustomerInfoState.contracts) ?? [];
    // An empty or unloaded list proves nothing, so the entry stays. With two contracts it goes
    // only if neither is eligible.
    if (contracts.length > 0 && !contracts.some(isClaimsFamilyEligible)) this.remove(context, 'tab-claims');
  }

  /** From the first call on, the profile menu has an entry for the sent requests while there are any. */
  @Action(MenuActions.SetTabFastMenuItem)
  followSentRequests(context: Context) {
    if (this.isFollowingRequests) return;
    // Set before subscribing, as `select` emits the current value at once. A second subscription
    // would only repeat the same changes.
    this.isFollowingRequests = true;
    // Reads the other state by its name in the store and copes with its absence, which counts as
    // no requests. For no, yes, yes, no requests, the list changes three times. The old entry is
    // filtered out before the new one is appended, so it can't appear twice.
    this.store
      .select(({ fast_tracking }: { fast_tracking?: { fastDetails?: FastTrackingWorkflow } }) => fast_tracking?.fastDetails)
      .pipe(
        map((details) => !!details && knownRequests(details).length > 0),
        // A new list must not replace the entry, which may be marked as the open page.
        distinctUntilChanged(),
      )
      .subscribe((hasRequests) =>
        this.change(context, ({ profileActions }) => ({
          profileActions: [...profileActions.filter(({ id }) => id !== SENT_REQUESTS.id), ...(hasRequests ? [SENT_REQUESTS] : [])],
        })),
      );
  }

  @Action([MenuActions.UserSendSuggestion, MenuActions.MoreHelpUserConnectionProblem])
  async sendMail(_: Context, { mail }: MenuActions.UserSendSuggestion) {
    // The customer's id is read only after this wait, so it is the one held when the mail is
    // opened.
    const { model, osVersion } = await this.device.getDeviceInfo();
    this.outside.mailTo(mail, {
      idRCE: this.store.selectSnapshot(CustomerInfoState.customerInfo).infosGeneralesClient?.idRce ?? '',
      phoneModel: model,
      osVersion,
      appVersion: this.environment.environment.version,
    });
  }

  @Action([ClearCustomerData, MenuActions.ClearMenuState])
  clear({ setState }: Context) {
    // Brings back removed entries and those of the other platform, and marks the home page, until
    // the next `SetMenuConfiguration`.
    setState({ configuration: DEFAULT_CONFIGURATION });
  }

  /**
   * Only touches the primary entries. An id that isn't there changes nothing, so repeated calls
   * are harmless.
   */
  private remove(context: Context, id: string): void {
    this.change(context, ({ primaryActions }) => ({ primaryActions: primaryActions.filter((each) => each.id !== id) }));
  }

  /**
   * Merges at the top level only: lists that `change` leaves out are kept, and a list it returns
   * replaces the old one entirely. The callback must return new arrays and objects, as NGXS
   * selectors notice changes by reference.
   */
  private change({ getState, setState }: Context, change: (held: MenuConfiguration) => Partial<MenuConfiguration>): void {
    const { configuration } = getState();
    setState({ configuration: { ...configuration, ...change(configuration) } });
  }
}

interface SideMenuStateModel {
  /** Whether the open page is outside the main sections (`SIDE_MENU_ROUTE_PATTERNS`). */
  isDisabled: boolean;
  /**
   * Independent of `isDisabled`: disabling the menu doesn't close it.
   */
  isVisible: boolean;
}

interface ProfileMenuStateModel {
  isVisible: boolean;
}

const SIDE_MENU = new StateToken<SideMenuStateModel>('side_menu');
const selectSideMenu = selectorOf(SIDE_MENU);

@State<SideMenuStateModel>({ name: SIDE_MENU, defaults: { isDisabled: false, isVisible: false } })
@Injectable()
export class SideMenuState {
  static readonly isVisible = selectSideMenu(({ isVisible }) => isVisible);

  static readonly isDisabled = selectSideMenu(({ isDisabled }) => isDisabled);

  @Action(MenuActions.DisableSideMenu)
  disable({ patchState }: StateContext<SideMenuStateModel>, { payload: isDisabled }: MenuActions.DisableSideMenu) {
    patchState({ isDisabled });
  }

  @Action([
    MenuActions.NavigationHeaderToggleSideMenu,
    MenuActions.SideMenuToggleSideMenu,
    MenuActions.SideMenuGuardToggleSideMenu,
    MenuActions.MenuStateToggleSideMenu,
  ])
  toggle({ getState, patchState }: StateContext<SideMenuStateModel>, { payload }: MenuActions.SideMenuToggleSideMenu) {
    // `??` lets an explicit `false` close the menu. Only a missing payload inverts the current
    // value, so an open menu closes and a closed one opens.
    patchState({ isVisible: payload ?? !getState().isVisible });
  }

  /**
   * An opened modal closes the menu, whichever part of the app opened it. `isDisabled` is kept, as
   * it depends on the page.
   */
  @Action(ModalOpened)
  close({ patchState }: StateContext<SideMenuStateModel>) {
    patchState({ isVisible: false });
  }
}

const PROFILE_MENU = new StateToken<ProfileMenuStateModel>('profile_menu');
const selectProfileMenu = selectorOf(PROFILE_MENU);

/**
 * Knows nothing of the side menu: opening one doesn't close the other here. Whoever wants both
 * closed must dispatch an action for each, as `closeMenus` provides.
 */
@State<ProfileMenuStateModel>({ name: PROFILE_MENU, defaults: { isVisible: false } })
@Injectable()
export class ProfileMenuState {
  static readonly isVisible = selectProfileMenu(({ isVisible }) => isVisible);

  @Action([
    MenuActions.NavigationHeaderToggleProfileMenu,
    MenuActions.ProfileMenuToggleProfileMenu,
    MenuActions.ProfileMenuGuardToggleProfileMenu,
    MenuActions.MenuStateToggleProfileMenu,
  ])
  toggle({ getState, patchState }: StateContext<ProfileMenuStateModel>, { payload }: MenuActions.ProfileMenuToggleProfileMenu) {
    // Follows the same rule as the side menu: `true` or `false` sets the value, and no payload
    // inverts it.
    patchState({ isVisible: payload ?? !getState().isVisible });
  }

  @Action(ModalOpened)
  close({ patchState }: StateContext<ProfileMenuStateModel>) {
    patchState({ isVisible: false });
  }
}
