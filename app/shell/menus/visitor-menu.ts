import { CONNECTION_PROBLEM_ROUTE, FAQ_ROUTE, LEGAL_NOTICES_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import type { MenuItem } from './menu.actions';

/** All that opens without a login. */
export const VISITOR_ENTRIES: MenuItem[] = [
  { id: 'tab-login', title: 'login.connectionButton', active: false, route: [LOGIN_ROUTE] },
  { id: 'tab-faq', title: 'app.side.menu.help.button', active: false, route: [FAQ_ROUTE, CONNECTION_PROBLEM_ROUTE] },
  { id: 'link-legal', title: 'app.side.menu.legal.link', active: false, route: [LEGAL_NOTICES_ROUTE] },
];
