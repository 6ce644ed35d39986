import { HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { ACTIVATION_ACCOUNT_ENDPOINT, VALIDATE_INFO_ENDPOINT } from 'app/account-access/rules/activation-endpoints';
import { OAPI_AUTH_ENDPOINT } from 'app/authentication/rules/authentication-codes';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import type { Environment } from 'app/core/environment/environment';
import { EnvironmentService } from 'app/core/environment/environment.service';

const WITHOUT_TOKEN = [OAPI_AUTH_ENDPOINT, VALIDATE_INFO_ENDPOINT, ACTIVATION_ACCOUNT_ENDPOINT];

/** A path under this very base: "https://api.example.com" must not hand the token to "https://api.example.com.evil". */
const isUnder = (base: string, url: string): boolean => url.startsWith(`${base}/`);

function isUrlWithMandatoryToken({ orboxUrl, vunaUrl, oapiUrl }: Environment, url: string): boolean {
  return isUnder(orboxUrl, url) || isUnder(vunaUrl, url) || (isUnder(oapiUrl, url) && !WITHOUT_TOKEN.some((path) => url.includes(path)));
}

/** Gives the insurer's own back ends the customer's identity token, and nobody else. */
@Injectable()
export class AuthTokenInterceptor implements HttpInterceptor {
  private readonly authentication = inject(AuthenticationService);
  private readonly environment = inject(EnvironmentService);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    const token = this.authentication.getToken();
    const { environment } = this.environment;
    if (!token || !environment) return next.handle(request);
    const setHeaders = { Authorization: `Bearer ${token}` };
    if (isUrlWithMandatoryToken(environment, request.url)) {
      return next.handle(request.clone({ setHeaders, withCredentials: true }));
    }
    if (isUnder(environment.apigeeUrl, request.url)) {
      return next.handle(request.clone({ setHeaders: { ...setHeaders, apikey: environment.apigeeApiKey } }));
    }
    return next.handle(request);
  }
}
