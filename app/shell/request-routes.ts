import { inject } from '@angular/core';
import { type ActivatedRouteSnapshot, type CanActivateFn, type Route, Router, type Routes } from '@angular/router';
import { Store } from '@ngxs/store';
import { WayBackService } from './way-back.service';

/** Data in the route of a page that belongs to a customer's request. */
export interface RequestPage {
  /** Name of the request, the same for all of its pages. */
  request?: string;
  /** Whether the page shows the outcome of the request. */
  isEnd?: boolean;
}

/** Returns the path and title of a funnel's step, for its route. */
export const routeOf = ({ path, text }: { path: string; text?: string }): Pick<Route, 'path' | 'title'> => ({ path, title: text });

/**
 * Returns the routes of a request: its steps, and the pages that show its outcome. The way back from an outcome skips the steps
 * (`WayBackService`). Each step also loads the outcome pages, so that they open even if the customer is offline by then or a new release
 * has replaced this one.
 */
export function requestRoutes(request: string, steps: Routes, ends: Routes): Routes {
  const withEnds = ({ component, loadComponent, ...step }: Route): Route => ({
    ...step,
    data: { ...step.data, request },
    // Also runs the guards when only the query of the URL changes, as it may say what the request is about.
    runGuardsAndResolvers: 'paramsOrQueryParamsChange',
    loadComponent: async () => {
      const [page] = await Promise.all([loadComponent?.() ?? component!, ...ends.map((end) => end.loadComponent?.())]);
      return page as NonNullable<Route['component']>;
    },
  });
  return [...steps.map(withEnds), ...ends.map((end) => ({ ...end, data: { ...end.data, request, isEnd: true } }))];
}

/**
 * Returns a guard for the pages of a request. The URL names what the request is about, such as a contract. If the customer hasn't begun a
 * request about it, `isHeld` returns false, and the guard redirects to the page that `start` returns.
 */
export const requestGuard =
  (
    isHeld: (store: Store, route: ActivatedRouteSnapshot) => boolean,
    start: (route: ActivatedRouteSnapshot, store: Store) => unknown[],
  ): CanActivateFn =>
  (route) => {
    const store = inject(Store);
    return isHeld(store, route) || inject(Router).createUrlTree(start(route, store));
  };

/** Returns a guard for the outcome of a request, which opens only if `isSent` returns true, or again after a reload or a new login. */
export const requestEndGuard: typeof requestGuard = (isSent, start) =>
  requestGuard((store, route) => isSent(store, route) || inject(WayBackService).isAtEnd, start);
