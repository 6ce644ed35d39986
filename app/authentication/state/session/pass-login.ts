import { LOGIN_ROUTE } from 'app/core/app-constants';

/**
 * The login page stays in the history before the page to which it has led, and would lead there again: "back" goes on past it, where the
 * browser tells from where the customer comes. With nothing before it, the app starts as always.
 */
export function passLoginOnWayBack(): void {
  const { from, entry } = window.navigation?.activation ?? {};
  const isWayBack = !!from && !!entry && from.index > entry.index;
  const isLogged = () => Number(sessionStorage.getItem('id_token_expires_at')) > Date.now();
  if (isWayBack && location.pathname === `/${LOGIN_ROUTE}` && isLogged()) history.back();
}
