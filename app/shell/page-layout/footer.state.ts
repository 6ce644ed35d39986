/*
 * Decides which links the footer offers and what a click on them does. The state itself only holds
 * the platform flag; the selectors combine it with the user's access, contracts and profile into
 * `FooterData`, which reaches the footer through the facade. A click comes back as an action that
 * carries the whole item, so the handler needs no lookup: it opens the item's URL or dispatches
 * its action.
 */
import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, NgxsOnInit, State, StateContext, Store, StateToken, createSelector } from '@ngxs/store';
import type { UserInfo } from 'app/authentication/api/user-info';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { UserState } from 'app/authentication/state/user.state';
import { isContractUnderDirectManagement } from 'app/contracts/rules/group-contracts';
import * as AppConstants from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import type { Contract } from 'app/customer/api/customer-records';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { NetworkType } from 'app/home/rules/network-types';
import { OutsideService } from 'app/core/platform/outside.service';
import { selectorOf } from 'app/core/state/selector-of';
import { homeTarget } from '../navigation-header/home-target';
import { FooterLogoClick, FooterNavItem, FooterNavItemClick, FooterNavItemId } from './footer.actions';
import { PUBLIC_PAGES } from './public-pages';

export interface FooterData {
  navItems: FooterNavItem[];
  hasAccessToAccount: boolean;
}

interface FooterStateModel {
  isIos: boolean;
}

const FOOTER = new StateToken<FooterStateModel>('footer');
const select = selectorOf(FOOTER);

@State<FooterStateModel>({ name: FOOTER, defaults: { isIos: false } })
@Injectable()
export class FooterState implements NgxsOnInit {
  private readonly device = inject(DeviceService);
  private readonly outside = inject(OutsideService);
  private readonly store = inject(Store);

  static readonly isIos = select(({ isIos }) => isIos);

  /**
   * NGXS calls this once when it sets up the state. Until then the selectors see the default,
   * `false`.
   */
  ngxsOnInit({ patchState }: StateContext<FooterStateModel>) {
    patchState({ isIos: this.device.isIos() });
  }

  @Action(FooterLogoClick)
  logoClick({ dispatch }: StateContext<FooterStateModel>) {
    // The target is worked out at the time of the click. Returning the dispatch makes NGXS wait
    // for the navigation before the click action completes.
    return dispatch(new Navigate(['/', homeTarget(this.store)]));
  }

  @Action(FooterNavItemClick)
  onNavItemClicked({ dispatch }: StateContext<FooterStateModel>, { navItem: { link, action } }: FooterNavItemClick) {
    // A link wins over an action if an item has both. An item with neither does nothing.
    if (!link) return action && dispatch(action);
    this.outside.open(link);
    return undefined;
  }
}

/**
 * The type of `target` makes the choice: a string is a URL outside the app, an array holds route
 * segments without the leading `/`.
 */
type Link = [id: keyof typeof FooterNavItemId, label: string, target: string | string[], hidden?: boolean];

/**
 * Turns the short rows into items. `['FAQ', 'faq', [a, b]]` with the prefix `footer.connected`
 * gets id 6, the label `app.footer.nav.faq`, the tracking id `footer.connected.faq` and a
 * navigation to `['/', a, b]`. The label `legal` is tracked as `legals`.
 */
const links = (trackPrefix: string, rows: Link[]): FooterNavItem[] =>
  rows.map(([id, label, target, hidden = false]) => ({
    id: FooterNavItemId[id],
    label: `app.footer.nav.${label}`,
    trackId: `${trackPrefix}.${label === 'legal' ? 'legals' : label}`,
    ...(typeof target === 'string' ? { link: target } : { action: new Navigate(['/', ...target]) }),
    hidden,
  }));

export class FooterSelectors {
  /**
   * Hidden items stay in the list with `hidden: true`; `FooterComponent` filters them out.
   */
  static readonly navItems = createSelector(
    [
      FooterState.isIos,
      UserState.hasAccessToAccount,
      CustomerInfoState.contracts,
      AuthenticationState.userInfo,
      CustomerInfoState.isHalvery,
    ],
    (
      isIos: boolean,
      hasAccess: boolean,
      contracts: Contract[] | undefined,
      userInfo: UserInfo | undefined,
      isHalvery: boolean,
    ): FooterNavItem[] => {
      if (!hasAccess) {
        return links('footer.notConnected', [
          ['NEED_HELP', 'help', [AppConstants.FAQ_ROUTE, AppConstants.CONNECTION_PROBLEM_ROUTE], isIos],
          ['LEGALS_LOGGED_OUT', 'legal', [AppConstants.LEGAL_NOTICES_ROUTE]],
          ['GUIDE', 'guide', PUBLIC_PAGES.guide],
          ['ONLINE_REQUESTS_LOGGED_OUT', 'onlineRequests', PUBLIC_PAGES.onlineRequests],
          ['RESILIATION', 'resiliation', PUBLIC_PAGES.cancellation],
        ]);
      }
      // False while the contracts or the profile are undefined, so the link stays hidden until
      // both are there. An empty contract list passes only if `reseau` isn't `CGPI`.
      const canRequest =
        !!contracts &&
        !!userInfo &&
        !isHalvery &&
        (contracts.some(isContractUnderDirectManagement) || userInfo.reseau !== NetworkType.CGPI);
      return links('footer.connected', [
        ['FAQ', 'faq', [AppConstants.FAQ_ROUTE, AppConstants.NEED_HELP_ROUTE]],
        ['LEGALS_LOGGED_IN', 'legal', [AppConstants.LEGAL_NOTICES_ROUTE]],
        ['ONLINE_REQUESTS_LOGGED_IN', 'onlineRequests', [AppConstants.ONLINE_REQUEST_ROUTE], !canRequest],
        ['RESILIATION', 'resiliation', [AppConstants.CANCEL_CONTRACT_ROUTE]],
      ]);
    },
  );

  /**
   * Must stay below `navItems`, because static fields are initialised in order and this one reads
   * it.
   */
  static readonly footerData = createSelector(
    [FooterSelectors.navItems, UserState.hasAccessToAccount],
    (navItems: FooterNavItem[], hasAccessToAccount: boolean): FooterData => ({ navItems, hasAccessToAccount }),
  );
}
