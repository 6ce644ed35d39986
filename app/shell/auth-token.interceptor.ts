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

/** A path under this very base: "https://api.example.com" must not hand the token to "https://api.example.com.evil". */
const isUnder = (base: string, url: string): boolean => url.startsWith(`${base}/`);

function isUrlWithMandatoryToken({ orboxUrl, vunaUrl, oapiUrl }: Environment, url: string): boolean {
  return isUnder(orboxUrl, url) || isUnder(vunaUrl, url) || (isUnder(oapiUrl, url) && !WITHOUT_TOKEN.some((path) => url.includes(path)));
}

/** Gives the insurer's own back ends the customer's identity token, and nobody else. Once they refuse it, the customer logs in again. */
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

  private send(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    return next
      .handle(request)
      .pipe(tap({ error: (error: unknown) => error instanceof HttpErrorResponse && error.status === 401 && this.leaveEndedSession() }));
  }

  /** Back to the same page, without sending anything again. A valid session would lead straight back to the same refusal. */
  private leaveEndedSession(): void {
    const { url } = this.router;
    if (url.startsWith(`/${LOGIN_ROUTE}`) || this.authentication.isUserLoggedIn()) return;
    this.store.dispatch(new Navigate(['/', LOGIN_ROUTE], { redirection: url.slice(1) }));
  }
}
