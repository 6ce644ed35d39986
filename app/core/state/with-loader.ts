import { inject } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { Observable, defer, filter, finalize, merge, takeUntil, timeout } from 'rxjs';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { HideLoader, ShowLoader } from '../feedback/loader.actions';
import { customerDataCleared } from './clear-customer-data';

interface Options {
  timeoutMs?: number;
  /**
   * Cancels the request when this observable emits, instead of at the next navigation. With `NEVER`, the request continues when the
   * customer leaves the page.
   */
  until?: Observable<unknown>;
}

type WithLoader = <T>(request: Observable<T>, options?: Options) => Observable<T>;

/**
 * Returns a function that shows the loader while a request runs. Each state has its own: `private readonly withLoader = showingLoader()`.
 * Without an answer in time, the request fails.
 * The next navigation cancels the request, so that a late answer can't lead the customer back. Requests that change something must
 * therefore be sent with `sending()`.
 * Clearing the customer's data also cancels the request: its answer must not reach the next customer, nor the loader cover their login.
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
