import type { Store } from '@ngxs/store';
import { UserState } from 'app/authentication/state/user.state';
import { HOME_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';

/** Returns the page to which the logo leads: home, or the login if the customer isn't logged in or has no access to the customer area. */
export function homeTarget(store: Store): string {
  const hasAccess = store.selectSnapshot(UserState.isLogged) && store.selectSnapshot(UserState.hasAccessToAccount);
  return hasAccess ? HOME_ROUTE : LOGIN_ROUTE;
}
