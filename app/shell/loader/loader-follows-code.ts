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

const PATIENCE_MS = 500;
const ENDS = [RouteConfigLoadEnd, NavigationCancel, NavigationEnd, NavigationError];

/** Shows the loader if the code of a page takes long to load. The code comes in several parts, and the time counts from the tap. */
export function loaderFollowsCode(): void {
  const store = inject(Store);
  const { events } = inject(Router);
  const loader = new Observable<never>(() => {
    store.dispatch(new ShowLoader());
    return () => store.dispatch(new HideLoader());
  });
  const end = events.pipe(filter((event) => ENDS.some((End) => event instanceof End)));
  let start = 0;
  events
    .pipe(
      tap((event) => event instanceof NavigationStart && (start = Date.now())),
      filter((event) => event instanceof RouteConfigLoadStart),
      switchMap(() =>
        timer(start + PATIENCE_MS - Date.now()).pipe(
          switchMap(() => loader),
          takeUntil(end),
        ),
      ),
    )
    .subscribe();
}
