import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { backEnd } from 'app/core/http/back-end';
import { ACTIVATION_ACCOUNT_ENDPOINT, VALIDATE_INFO_ENDPOINT } from '../rules/activation-endpoints';
import { ACTIVATION_VALIDATION_INFO, AccountRequest, ActivationValidationInfo, IdentificationRequest } from './account-access-records';

/** Query with the captcha token. If no captcha is configured, the back ends expect the word "null" as the token. */
const TOKEN = '?g-recaptcha-response={token}';

/** Requests for customers who can't log in. */
@Injectable({ providedIn: 'root' })
export class AccountAccessProcessesApiService {
  private readonly oapi = backEnd('oapiUrl');

  validateInfoActivation(request: IdentificationRequest, token: string | null): Observable<ActivationValidationInfo> {
    return this.oapi.ask(ACTIVATION_VALIDATION_INFO, VALIDATE_INFO_ENDPOINT + TOKEN, request, { token: String(token) });
  }

  accountActivation(request: AccountRequest, token: string | null): Observable<unknown> {
    return this.oapi.post(ACTIVATION_ACCOUNT_ENDPOINT + TOKEN, request, { token: String(token) });
  }
}
