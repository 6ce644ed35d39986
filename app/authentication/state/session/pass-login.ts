import { LOGIN_ROUTE } from 'app/core/app-constants';
import { storedSession } from './stored-session';

/**
 * Skips the login page when a logged-in customer goes back. Otherwise, this page, which stays in the history, would lead forward again.
 * Works only in browsers that tell from which page the customer comes. If there is no page before the login page, the app starts as usual.
 */
export function passLoginOnWayBack(): void {
  const { from, entry } = window.navigation?.activation ?? {};
  const isWayBack = !!from && !!entry && from.index > entry.index;
  if (isWayBack && location.pathname === `/${LOGIN_ROUTE}` && storedSession.isValid) history.back();
}
