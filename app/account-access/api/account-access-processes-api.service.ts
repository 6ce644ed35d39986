import { Injectable } from '@angular/core';
import { Observable, map } from 'rxjs';
import { backEnd } from 'app/core/http/back-end';
import { inForm } from 'app/core/http/in-form';
import { ACTIVATION_ACCOUNT_ENDPOINT, VALIDATE_INFO_ENDPOINT } from '../rules/activation-endpoints';
import type { AccountRequest, ActivationValidationInfo, IdentificationRequest } from './account-access-records';

/** Where no captcha is configured, there is none: the back ends want the word "null". */
const TOKEN = '?g-recaptcha-response={token}';

const VALIDATION = { listeCanauxProposes: [{ typeCanal: 'text', tel: 'text', email: 'text' }] } as const;

/** The calls of customers who can't log in. */
@Injectable({ providedIn: 'root' })
export class AccountAccessProcessesApiService {
  private readonly oapi = backEnd('oapiUrl');

  validateInfoActivation(request: IdentificationRequest, token: string | null): Observable<ActivationValidationInfo> {
    return this.oapi.ask(VALIDATE_INFO_ENDPOINT + TOKEN, request, { token: String(token) }).pipe(map(inForm(VALIDATION)));
  }

  accountActivation(request: AccountRequest, token: string | null): Observable<unknown> {
    return this.oapi.post(ACTIVATION_ACCOUNT_ENDPOINT + TOKEN, request, { token: String(token) });
  }
}
