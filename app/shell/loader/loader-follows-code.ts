import { inject } from '@angular/core';
import {
  NavigationCancel,
  NavigationEnd,
  NavigationError,
  NavigationStart,
  RouteConfigLoadEnd,
  RouteConfigLoadStart,
  Router,
} from '@angular/router';
import { Store } from '@ngxs/store';
import { Observable, filter, switchMap, takeUntil, tap, timer } from 'rxjs';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';
import { LoaderState } from 'app/core/feedback/loader.state';

const PATIENCE_MS = 500;
const ENDS = [RouteConfigLoadEnd, NavigationCancel, NavigationEnd, NavigationError];

/**
 * Whoever waits long for the code of a page sees that it is coming. Who has waited already, for the answer that leads there or for another
 * piece, sees it at once: the page that is left must not take taps in between.
 */
export function loaderFollowsCode(): void {
  const store = inject(Store);
  const { events } = inject(Router);
  const loader = new Observable<never>(() => {
    store.dispatch(new ShowLoader());
    return () => store.dispatch(new HideLoader());
  });
  let patience = PATIENCE_MS;
  events.pipe(filter((event) => event instanceof NavigationStart)).subscribe(() => {
    patience = store.selectSnapshot(LoaderState.isVisible) ? 0 : PATIENCE_MS;
  });
  const end = events.pipe(filter((event) => ENDS.some((End) => event instanceof End)));
  events
    .pipe(
      filter((event) => event instanceof RouteConfigLoadStart),
      switchMap(() =>
        timer(patience).pipe(
          tap(() => (patience = 0)),
          switchMap(() => loader),
          takeUntil(end),
        ),
      ),
    )
    .subscribe();
}
