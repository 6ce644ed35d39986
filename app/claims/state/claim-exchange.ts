import { HttpErrorResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Actions, Store, ofActionDispatched } from '@ngxs/store';
import { NEVER, Observable, Subject, catchError, concatWith, defer, map, merge, take, takeUntil, throwError, timeout } from 'rxjs';
import { storedSession } from 'app/authentication/state/session/stored-session';
import { ANSWER_TIMEOUT_MS, LOGIN_ROUTE } from 'app/core/app-constants';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { showingLoader } from 'app/core/state/with-loader';
import { ClaimApiService } from '../api/claims-api.service';
import type { ClaimsPathPayload } from '../api/claims-path-records';
import { readPayload } from '../rules/claims-path';
import { UpdateClaimDeclaration } from './claims.actions';

interface Options {
  coversScreen?: boolean;
  /** Keeps the page open if a request is refused (401) although the session is valid: the page shows every failure itself. */
  staysHere?: boolean;
}

type Exchange = (payload: ClaimsPathPayload, options?: Options) => Observable<ClaimsPathPayload>;

/**
 * Returns a function that sends a declaration to the claims engine, which answers with what comes next. `fill` adds to each request what
 * the app knows about the contract and the customer. Only the latest request counts. A request that is overtaken, or whose declaration is
 * discarded, never emits, fails or completes.
 */
export function claimExchange(fill: (payload: ClaimsPathPayload) => ClaimsPathPayload): Exchange {
  const api = inject(ClaimApiService);
  const store = inject(Store);
  const withLoader = showingLoader();
  const isGivenUp$ = inject(Actions).pipe(ofActionDispatched(UpdateClaimDeclaration, ClearCustomerData));
  const isOvertaken$ = new Subject<void>();

  return (payload, { coversScreen = true, staysHere = false } = {}) =>
    defer(() => {
      isOvertaken$.next();
      const request$ = api.getNextRubric(fill(payload)).pipe(map(readPayload));
      const answer$ = coversScreen ? withLoader(request$, { until: NEVER }) : request$.pipe(timeout(ANSWER_TIMEOUT_MS));
      return answer$.pipe(takeUntil(merge(isOvertaken$, isGivenUp$)), concatWith(NEVER), take(1));
    }).pipe(
      catchError((error: unknown) => {
        // If the session has expired, the app opens the login anyway, and returns to the page afterwards.
        if (!staysHere && error instanceof HttpErrorResponse && error.status === 401 && storedSession.isValid) {
          store.dispatch(new Navigate(['/', LOGIN_ROUTE]));
        }
        return throwError(() => error);
      }),
    );
}
