import { inject } from '@angular/core';
import { NavigationCancel, NavigationEnd, NavigationError, RouteConfigLoadEnd, RouteConfigLoadStart, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { Observable, filter, switchMap, takeUntil, timer } from 'rxjs';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';

const PATIENCE_MS = 500;
const ENDS = [RouteConfigLoadEnd, NavigationCancel, NavigationEnd, NavigationError];

/** Shows the loader if the code of a page takes long to load. */
export function loaderFollowsCode(): void {
  const store = inject(Store);
  const { events } = inject(Router);
  const loader = new Observable<never>(() => {
    store.dispatch(new ShowLoader());
    return () => store.dispatch(new HideLoader());
  });
  const end = events.pipe(filter((event) => ENDS.some((End) => event instanceof End)));
  events
    .pipe(
      filter((event) => event instanceof RouteConfigLoadStart),
      switchMap(() =>
        timer(PATIENCE_MS).pipe(
          switchMap(() => loader),
          takeUntil(end),
        ),
      ),
    )
    .subscribe();
}
