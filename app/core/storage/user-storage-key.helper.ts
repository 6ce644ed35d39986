import type { Store } from '@ngxs/store';
import { usernameOf } from 'app/core/state/session';

/** The key under which a value of the logged-in customer is kept; the bare key while nobody is known. */
export function getUserUniqueKey(key: string, store: Store): string {
  const username = usernameOf(store);
  return username === null ? key : `${key}_${username}`;
}
