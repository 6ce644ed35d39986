import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { backEnd } from 'app/core/http/back-end';
import { ACTIVATION_ACCOUNT_ENDPOINT, VALIDATE_INFO_ENDPOINT } from '../rules/activation-endpoints';
import { ACTIVATION_VALIDATION_INFO, AccountRequest, ActivationValidationInfo, IdentificationRequest } from './account-access-records';

/** Where no captcha is configured, there is none: the back ends want the word "null". */
const TOKEN = '?g-recaptcha-response={token}';

/** The calls of customers who can't log in. */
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
