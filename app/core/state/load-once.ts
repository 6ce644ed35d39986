import { EMPTY, Observable, finalize, share, takeUntil } from 'rxjs';
import { customerDataCleared } from './clear-customer-data';

type Load = <T>(key: string, isHeld: boolean, request: () => Observable<T>) => Observable<T>;

/**
 * Keeps a state from asking twice for the same thing: no request for what it holds, one shared request while one runs.
 * A request ends with the customer's data: what it would bring belongs to somebody who has logged out.
 * A state has its own: `private readonly loadOnce = loadingOnce()`.
 */
export function loadingOnce(): Load {
  const cleared$ = customerDataCleared();
  const running = new Map<string, Observable<unknown>>();
  return <T>(key: string, isHeld: boolean, request: () => Observable<T>) => {
    if (isHeld) return EMPTY;
    if (!running.has(key)) {
      running.set(
        key,
        request().pipe(
          takeUntil(cleared$),
          finalize(() => running.delete(key)),
          share(),
        ),
      );
    }
    return running.get(key) as Observable<T>;
  };
}
