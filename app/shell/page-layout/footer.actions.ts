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

/** Links that the footer leaves out on pages with a form for login data. */
export const HIDDEN_BESIDE_LOGIN_DATA: FooterNavItemId[] = [
  FooterNavItemId.NEED_HELP,
  FooterNavItemId.ONLINE_REQUESTS_LOGGED_OUT,
  FooterNavItemId.GUIDE,
];

/** A link of the footer. It dispatches an action or opens a URL outside the app. */
export interface FooterNavItem {
  id: FooterNavItemId;
  /** Translation key. */
  label: string;
  trackId: string;
  action?: object;
  link?: string;
  hidden: boolean;
}

export class FooterLogoClick {
  static readonly type = '[Footer Component] Logo click';
}

export class FooterNavItemClick {
  static readonly type = '[Footer Component] nav item click';

  constructor(readonly navItem: FooterNavItem) {}
}
