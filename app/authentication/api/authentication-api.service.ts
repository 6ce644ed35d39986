import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { EMPTY, Observable, catchError, tap } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { APPLICATION_ID_HEADER, ApplicationOrigin, OAPI_AUTH_ENDPOINT } from '../rules/authentication-codes';

const OAPI_LOGS_ENDPOINT = '/oapi-ws/api/private/connexion/v1/logs-connexion';
const OAPI_LOGS_FAILURE_ENDPOINT = '/oapi-ws/api/public/connexion/v1/logs-connexion-en-echec';

export interface ConnectionFailure {
  origin: ApplicationOrigin;
  username: string;
  reason?: string;
}

/** The gateway's access check before a login, and the log of logins. */
@Injectable({ providedIn: 'root' })
export class AuthenticationApiService {
  private readonly http = inject(HttpClient);
  private readonly environment = inject(EnvironmentService);

  authenticateUser(login: string, password: string): Observable<{ tokenName: string }> {
    return this.http.post<{ tokenName: string }>(this.address(OAPI_AUTH_ENDPOINT), { login, password }, { withCredentials: true });
  }

  writeLogs({ origin }: { origin: ApplicationOrigin }): Observable<unknown> {
    const headers = { [APPLICATION_ID_HEADER]: origin };
    return this.http.post(this.address(OAPI_LOGS_ENDPOINT), null, { headers, withCredentials: true }).pipe(this.quietly('logs'));
  }

  writeLogsFailure({ origin, username, reason = 'UnknownError' }: ConnectionFailure): Observable<unknown> {
    const headers = { [APPLICATION_ID_HEADER]: origin, 'Content-Type': 'application/json' };
    const body = { loginEC: username, typeErreur: reason };
    return this.http
      .post(this.address(OAPI_LOGS_FAILURE_ENDPOINT), body, { headers, withCredentials: true })
      .pipe(this.quietly('logs failure'));
  }

  private address(path: string): string {
    return this.environment.environment.oapiUrl + path;
  }

  /** A log that can't be written must not stand in a customer's way. */
  private quietly(what: string) {
    return (request: Observable<unknown>) =>
      request.pipe(
        tap((answer) => console.log(`[AuthService] Connection ${what} written`, answer)),
        catchError((error: unknown) => {
          console.error(`[AuthService] Error when writing connection ${what}`, error);
          return EMPTY;
        }),
      );
  }
}
