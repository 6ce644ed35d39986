import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { Observable, defer, finalize, takeUntil, timeout } from 'rxjs';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { HideLoader, ShowLoader } from '../feedback/loader.actions';
import { customerDataCleared } from './clear-customer-data';

type WithLoader = <T>(request: Observable<T>, timeoutMs?: number) => Observable<T>;

/**
 * Shows the loader while a request runs: one show, and one hide on its answer, failure or cancellation. No answer in time is a failure.
 * A request ends with the customer's data: its answer must not reach the next one, nor the loader cover their login.
 * A state has its own: `private readonly withLoader = showingLoader()`.
 */
export function showingLoader(): WithLoader {
  const store = inject(Store);
  const cleared$ = customerDataCleared();
  return (request, timeoutMs = ANSWER_TIMEOUT_MS) =>
    defer(() => {
      store.dispatch(new ShowLoader());
      return request.pipe(
        timeout(timeoutMs),
        takeUntil(cleared$),
        finalize(() => store.dispatch(new HideLoader())),
      );
    });
}
