import type { Store } from '@ngxs/store';
import { UserState } from 'app/authentication/state/user.state';
import { HOME_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';

/** Where the logo leads: home, or to the login for whom the customer area is closed. */
export function homeTarget(store: Store): string {
  const hasAccess = store.selectSnapshot(UserState.isLogged) && store.selectSnapshot(UserState.hasAccessToAccount);
  return hasAccess ? HOME_ROUTE : LOGIN_ROUTE;
}
