import { HttpErrorResponse, HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { Observable, tap } from 'rxjs';
import { ACTIVATION_ACCOUNT_ENDPOINT, VALIDATE_INFO_ENDPOINT } from 'app/account-access/rules/activation-endpoints';
import { OAPI_AUTH_ENDPOINT } from 'app/authentication/rules/authentication-codes';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import type { Environment } from 'app/core/environment/environment';
import { EnvironmentService } from 'app/core/environment/environment.service';

const WITHOUT_TOKEN = [OAPI_AUTH_ENDPOINT, VALIDATE_INFO_ENDPOINT, ACTIVATION_ACCOUNT_ENDPOINT];

/**
 * Returns whether the URL is below the base URL. Without the slash, "https://api.example.com.evil" would count as below
 * "https://api.example.com" and receive the token.
 */
const isUnder = (base: string, url: string): boolean => url.startsWith(`${base}/`);

function isUrlWithMandatoryToken({ orboxUrl, vunaUrl, oapiUrl }: Environment, url: string): boolean {
  return isUnder(orboxUrl, url) || isUnder(vunaUrl, url) || (isUnder(oapiUrl, url) && !WITHOUT_TOKEN.some((path) => url.includes(path)));
}

/**
 * Adds the customer's identity token to a request if it goes to one of the insurer's own back ends and needs the token. If a back end
 * refuses the token because the session has expired, the customer has to log in again.
 */
@Injectable()
export class AuthTokenInterceptor implements HttpInterceptor {
  private readonly authentication = inject(AuthenticationService);
  private readonly environment = inject(EnvironmentService);
  private readonly router = inject(Router);
  private readonly store = inject(Store);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    const token = this.authentication.getToken();
    const { environment } = this.environment;
    if (!token || !environment) return next.handle(request);
    const setHeaders = { Authorization: `Bearer ${token}` };
    if (isUrlWithMandatoryToken(environment, request.url)) {
      return this.send(request.clone({ setHeaders, withCredentials: true }), next);
    }
    if (isUnder(environment.apigeeUrl, request.url)) {
      return this.send(request.clone({ setHeaders: { ...setHeaders, apikey: environment.apigeeApiKey } }), next);
    }
    return next.handle(request);
  }

  /** The browser must not store the answer: on a shared computer, the next person could read it in the browser's cache. */
  private send(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    return next
      .handle(request.clone({ cache: 'no-store' }))
      .pipe(tap({ error: (error: unknown) => error instanceof HttpErrorResponse && error.status === 401 && this.leaveEndedSession() }));
  }

  /**
   * Opens the login page, which leads back to the same page. The refused request isn't sent again. If the session is still valid, does
   * nothing, as the customer would only get the same refusal after a login.
   */
  private leaveEndedSession(): void {
    const { url } = this.router;
    if (url.startsWith(`/${LOGIN_ROUTE}`) || this.authentication.isUserLoggedIn()) return;
    this.store.dispatch(new Navigate(['/', LOGIN_ROUTE], { redirection: url.slice(1) }));
  }
}
