import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, NgxsOnInit, Selector, State, StateContext, Store } from '@ngxs/store';
import { AuthenticationState, UserInfo, UserState } from 'app/authentication';
import { Contract, CustomerInfoState } from 'app/contracts';
import * as AppConstants from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { homeTarget } from '../navigation-header/home-target';
import { PUBLIC_PAGES } from './public-pages';

export const FooterNavItemId = {
  LEGALS_LOGGED_IN: 0,
  LEGALS_LOGGED_OUT: 1,
  ONLINE_REQUESTS_LOGGED_IN: 2,
  ONLINE_REQUESTS_LOGGED_OUT: 3,
  NEED_HELP: 4,
  GUIDE: 5,
  FAQ: 6,
  RESILIATION: 7,
} as const;
export type FooterNavItemId = (typeof FooterNavItemId)[keyof typeof FooterNavItemId];

/** A link of the footer: an action of the app, or an address outside. */
export interface FooterNavItem {
  id: FooterNavItemId;
  /** Translation key. */
  label: string;
  trackId: string;
  action?: object;
  link?: string;
  hidden: boolean;
}

export interface FooterData {
  navItems: FooterNavItem[];
  hasAccessToAccount: boolean;
}

export class FooterLogoClick {
  static readonly type = '[Footer Component] Logo click';
}

export class FooterNavItemClick {
  static readonly type = '[Footer Component] nav item click';

  constructor(readonly navItem: FooterNavItem) {}
}

interface FooterStateModel {
  isIos: boolean;
}

@State<FooterStateModel>({ name: 'footer', defaults: { isIos: false } })
@Injectable()
export class FooterState implements NgxsOnInit {
  private readonly device = inject(DeviceService);
  private readonly store = inject(Store);

  @Selector() static isIos({ isIos }: FooterStateModel): boolean {
    return isIos;
  }

  ngxsOnInit({ patchState }: StateContext<FooterStateModel>) {
    patchState({ isIos: this.device.isIos() });
  }

  @Action(FooterLogoClick)
  logoClick({ dispatch }: StateContext<FooterStateModel>) {
    return dispatch(new Navigate(['/', homeTarget(this.store)]));
  }

  @Action(FooterNavItemClick)
  onNavItemClicked({ dispatch }: StateContext<FooterStateModel>, { navItem: { link, action } }: FooterNavItemClick) {
    if (!link) return action && dispatch(action);
    window.open(link, '_system');
    return undefined;
  }
}

type Link = [id: keyof typeof FooterNavItemId, label: string, target: string | string[], hidden?: boolean];

const links = (trackPrefix: string, rows: Link[]): FooterNavItem[] =>
  rows.map(([id, label, target, hidden = false]) => ({
    id: FooterNavItemId[id],
    label: `app.footer.nav.${label}`,
    trackId: `${trackPrefix}.${label === 'legal' ? 'legals' : label}`,
    ...(typeof target === 'string' ? { link: target } : { action: new Navigate(['/', ...target]) }),
    hidden,
  }));

export class FooterSelectors {
  @Selector([
    FooterState.isIos,
    UserState.hasAccessToAccount,
    CustomerInfoState.contracts,
    AuthenticationState.userInfo,
    CustomerInfoState.isHalvery,
  ])
  static navItems(
    isIos: boolean,
    hasAccess: boolean,
    contracts: Contract[] | undefined,
    userInfo: UserInfo | undefined,
    isHalvery: boolean,
  ): FooterNavItem[] {
    if (!hasAccess) {
      return links('footer.notConnected', [
        ['NEED_HELP', 'help', [AppConstants.FAQ_ROUTE, AppConstants.CONNECTION_PROBLEM_ROUTE], isIos],
        ['LEGALS_LOGGED_OUT', 'legal', [AppConstants.LEGAL_NOTICES_ROUTE]],
        ['GUIDE', 'guide', PUBLIC_PAGES.guide],
        ['ONLINE_REQUESTS_LOGGED_OUT', 'onlineRequests', PUBLIC_PAGES.onlineRequests],
        ['RESILIATION', 'resiliation', PUBLIC_PAGES.cancellation],
      ]);
    }
    const isUnderDirectManagement = (contract: Contract) => !contract.enDelegationPrestation && !contract.enDelegationFraisMedicaux;
    const canRequest = !!contracts && !!userInfo && !isHalvery && (contracts.some(isUnderDirectManagement) || userInfo.reseau !== 'CGPI');
    return links('footer.connected', [
      ['FAQ', 'faq', [AppConstants.FAQ_ROUTE, AppConstants.NEED_HELP_ROUTE]],
      ['LEGALS_LOGGED_IN', 'legal', [AppConstants.LEGAL_NOTICES_ROUTE]],
      ['ONLINE_REQUESTS_LOGGED_IN', 'onlineRequests', [AppConstants.ONLINE_REQUEST_ROUTE], !canRequest],
      ['RESILIATION', 'resiliation', [AppConstants.CANCEL_CONTRACT_ROUTE]],
    ]);
  }

  @Selector([FooterSelectors.navItems, UserState.hasAccessToAccount])
  static footerData(navItems: FooterNavItem[], hasAccessToAccount: boolean): FooterData {
    return { navItems, hasAccessToAccount };
  }
}

@Injectable({ providedIn: 'root' })
export class FooterFacadeService {
  private readonly store = inject(Store);

  readonly footerData$ = this.store.select(FooterSelectors.footerData);

  logoClick(): void {
    this.store.dispatch(new FooterLogoClick());
  }

  navItemClick(navItem: FooterNavItem): void {
    this.store.dispatch(new FooterNavItemClick(navItem));
  }
}
