import type { Store } from '@ngxs/store';
import { usernameOf } from 'app/core/state/session';

/** Returns the key under which a value of this user is stored, or the unchanged key if no user name is known. */
export function getUserUniqueKey(key: string, store: Store): string {
  const username = usernameOf(store);
  return username === null ? key : `${key}_${username}`;
}
