import { inject } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { Observable, defer, filter, finalize, merge, takeUntil, timeout } from 'rxjs';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { HideLoader, ShowLoader } from '../feedback/loader.actions';
import { customerDataCleared } from './clear-customer-data';

interface Options {
  timeoutMs?: number;
  /** What ends the request in place of the next navigation; `NEVER` for one that goes on wherever the customer goes. */
  until?: Observable<unknown>;
}

type WithLoader = <T>(request: Observable<T>, options?: Options) => Observable<T>;

/**
 * Shows the loader while a request runs: one show, and one hide on its answer, failure or cancellation. No answer in time is a failure.
 * A request ends with the page that asked for it: a late answer fetches nobody back from where they went. What changes something is sent
 * by `sending()` instead. It also ends with the customer's data: its answer must not reach the next one, nor the loader cover their login.
 * A state has its own: `private readonly withLoader = showingLoader()`.
 */
export function showingLoader(): WithLoader {
  const store = inject(Store);
  const cleared$ = customerDataCleared();
  const left$ = inject(Router).events.pipe(filter((event) => event instanceof NavigationStart));
  return (request, { timeoutMs = ANSWER_TIMEOUT_MS, until = left$ } = {}) =>
    defer(() => {
      store.dispatch(new ShowLoader());
      return request.pipe(
        timeout(timeoutMs),
        takeUntil(merge(cleared$, until)),
        finalize(() => store.dispatch(new HideLoader())),
      );
    });
}
