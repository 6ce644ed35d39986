/*
 * Sends a login's user name and password to the gateway and records how logins ended. Errors of
 * the check reach the caller. The two log methods share `quietly`, which turns a failure into a
 * completion without a value, so that a login can go on.
 */
import { Injectable } from '@angular/core';
import { EMPTY, Observable, catchError, tap } from 'rxjs';
import { backEnd } from 'app/core/http/back-end';
import { APPLICATION_ID_HEADER, ApplicationOrigin, OAPI_AUTH_ENDPOINT } from '../rules/authentication-codes';

const OAPI_LOGS_ENDPOINT = '/oapi-ws/api/private/connexion/v1/logs-connexion';
const OAPI_LOGS_FAILURE_ENDPOINT = '/oapi-ws/api/public/connexion/v1/logs-connexion-en-echec';

export interface ConnectionFailure {
  origin: ApplicationOrigin;
  username: string;
  /**
   * Sent as `UnknownError` if it is left out or undefined. An empty text is sent as it is.
   */
  reason?: string;
}

/** Lets the gateway check user name and password before a login, and logs successful and failed logins. */
@Injectable({ providedIn: 'root' })
export class AuthenticationApiService {
  private readonly oapi = backEnd('oapiUrl');

  authenticateUser(login: string, password: string): Observable<{ tokenName: string }> {
    // `withCredentials` lets the browser send and accept cookies although the gateway may be on
    // another origin.
    return this.oapi.ask({ 'tokenName!': 'text' }, OAPI_AUTH_ENDPOINT, { login, password }, {}, { withCredentials: true });
  }

  writeLogs({ origin }: { origin: ApplicationOrigin }): Observable<unknown> {
    const headers = { [APPLICATION_ID_HEADER]: origin };
    return this.oapi.post(OAPI_LOGS_ENDPOINT, null, {}, { headers, withCredentials: true }).pipe(this.quietly('logs'));
  }

  writeLogsFailure({ origin, username, reason = 'UnknownError' }: ConnectionFailure): Observable<unknown> {
    const headers = { [APPLICATION_ID_HEADER]: origin, 'Content-Type': 'application/json' };
    const body = { loginEC: username, typeErreur: reason };
    return this.oapi.post(OAPI_LOGS_FAILURE_ENDPOINT, body, {}, { headers, withCredentials: true }).pipe(this.quietly('logs failure'));
  }

  /** Reports a failed log request on the console only: it must not stop the customer. */
  private quietly(what: string) {
    return (request: Observable<unknown>) =>
      request.pipe(
        tap((answer) => console.log(`[AuthService] Connection ${what} written`, answer)),
        catchError((error: unknown) => {
          console.error(`[AuthService] Error when writing connection ${what}`, error);
          // Completes without a value, so a caller that uses `firstValueFrom` must give a default.
          return EMPTY;
        }),
      );
  }
}
