import type { Store } from '@ngxs/store';

/** Dispatches actions in the background. Their failures are ignored here: the states show them, for example by the status of a load. */
export function start(by: Pick<Store, 'dispatch'>, ...actions: object[]): void {
  for (const action of actions) by.dispatch(action).subscribe({ error: () => undefined });
}
