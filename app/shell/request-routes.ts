import { inject } from '@angular/core';
import { type ActivatedRouteSnapshot, type CanActivateFn, type Route, Router, type Routes } from '@angular/router';
import { Store } from '@ngxs/store';

/** What the routes tell of a page through which a customer asks for something. */
export interface RequestPage {
  /** Names the request: all its pages have the same name. */
  request?: string;
  /** The page tells what has become of it. */
  isEnd?: boolean;
}

/** Address and title of a funnel's step. */
export const routeOf = ({ path, text }: { path: string; text?: string }): Pick<Route, 'path' | 'title'> => ({ path, title: text });

/**
 * The pages of a request: its steps, and those that tell what has become of it. From an end, no way leads back to a step
 * (`WayBackService`). A step opens with the ends at hand: what was sent is told as sent, also where the network or this delivery of the
 * site has gone meanwhile.
 */
export function requestRoutes(request: string, steps: Routes, ends: Routes): Routes {
  const withEnds = ({ component, loadComponent, ...step }: Route): Route => ({
    ...step,
    data: { ...step.data, request },
    // An address may name in its query what the request is about.
    runGuardsAndResolvers: 'paramsOrQueryParamsChange',
    loadComponent: async () => {
      const [page] = await Promise.all([loadComponent?.() ?? component!, ...ends.map((end) => end.loadComponent?.())]);
      return page as NonNullable<Route['component']>;
    },
  });
  return [...steps.map(withEnds), ...ends.map((end) => ({ ...end, data: { ...end.data, request, isEnd: true } }))];
}

/**
 * A request belongs to what its address names, such as a contract. Who has begun another one meanwhile, or none, is led from the pages of
 * this one to where it begins.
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
