import type { Type } from '@angular/core';
import type { NavigationExtras, Params } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Action, StateContext } from '@ngxs/store';
import type { NavigateAction } from './navigate-action';

export interface Destination {
  /** Path segments from the root. The router encodes them. */
  path: (string | number)[];
  query?: Params;
  extras?: NavigationExtras;
}

type ActionType<T> = (new (...given: never[]) => T) & { readonly type: string };

/** Returns a row of the table: an action and the page that it opens. */
export const opens = <T extends NavigateAction>(action: ActionType<T>, destination: Destination | ((action: T) => Destination)) => ({
  action,
  destination: (given: NavigateAction) => (typeof destination === 'function' ? destination(given as T) : destination),
});

/**
 * Lets an area's state class handle its navigation actions: each action opens the page in its row. Example: `navigationTable(FAQNavigate,
 * [opens(NavigateToFaq, { path: [FAQ_ROUTE, NEED_HELP_ROUTE] })])`.
 */
export function navigationTable(state: Type<unknown>, rows: ReturnType<typeof opens>[]): void {
  for (const { action, destination } of rows) {
    const handler = ({ dispatch }: StateContext<unknown>, given: NavigateAction) => {
      const { path, query, extras } = destination(given);
      return dispatch(new Navigate(['/', ...path], query, extras));
    };
    const descriptor = { value: handler, configurable: true };
    Object.defineProperty(state.prototype, action.type, descriptor);
    Action(action)(state.prototype, action.type, descriptor);
  }
}
