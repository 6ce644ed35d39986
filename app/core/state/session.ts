import type { Store } from '@ngxs/store';
import type { Observable } from 'rxjs';

/** What the core needs to know about the logged-in customer. `UserState` in the authentication area holds it. */
interface UserSlice {
  username: string | null;
  isDemo: boolean;
  isLogged: boolean;
}

const userIn = ({ user }: { user?: UserSlice }): Partial<UserSlice> => user ?? {};
const userOf = (store: Store): Partial<UserSlice> => store.selectSnapshot(userIn);

export const usernameOf = (store: Store): string | null => userOf(store).username ?? null;
export const isDemo = (store: Store): boolean => userOf(store).isDemo ?? false;

/** Emits whether the customer is logged in: at once, then at every login and logout. */
export const isLogged$ = (store: Store): Observable<boolean> => store.select((state) => userIn(state).isLogged ?? false);
