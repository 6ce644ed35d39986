import type { Store } from '@ngxs/store';

/** What the core needs to know of the logged-in customer; the authentication area keeps it. */
interface UserSlice {
  username: string | null;
  isDemo: boolean;
}

const userOf = (store: Store): Partial<UserSlice> => store.selectSnapshot((state: { user?: UserSlice }) => state.user) ?? {};

export const usernameOf = (store: Store): string | null => userOf(store).username ?? null;
export const isDemo = (store: Store): boolean => userOf(store).isDemo ?? false;
