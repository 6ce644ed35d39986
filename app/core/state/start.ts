import type { Store } from '@ngxs/store';

/** For loads that go on by themselves, whose failure shows by their status: `start(this.store, new GetPlan(), new GetAddress())`. */
export function start(by: Pick<Store, 'dispatch'>, ...actions: object[]): void {
  for (const action of actions) by.dispatch(action).subscribe({ error: () => undefined });
}
