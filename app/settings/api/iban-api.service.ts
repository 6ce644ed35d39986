import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { otpQuery } from 'app/authentication/rules/one-time-codes';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import type { Read } from 'app/core/http/in-form';

const SERVICE = 'IbanApiService';
const BANK_DETAILS = '/oapi-eci-ws/api/user/coordonnees-bancaires/v1';

const IBAN_VERIFICATION = {
  codeIban: 'text',
  codeBic: 'text',
  domiciliation: 'text',
  /**
   * The first entry decides. If its `codeRetour` is the text "0", the account is accepted. If not, `libelleRetour` is shown as the reason
   * for the refusal.
   */
  retours: [{ codeRetour: 'any', libelleRetour: 'text' }],
} as const;
export type IbanVerificationResponse = Read<typeof IBAN_VERIFICATION>;

export interface IbanAssignment {
  iban: string;
  contratsAffectes: { numContrat: string; typePrelevement: boolean; typeRemboursement: boolean }[];
}

/** Requests for the customer's new bank account. */
@Injectable({ providedIn: 'root' })
export class IbanApiService {
  private readonly oapi = backEnd('oapiUrl');

  @DemoAware(SERVICE, 'getIbanVerification')
  getIbanVerificationStatus(iban: string): Observable<IbanVerificationResponse> {
    return this.oapi.get(IBAN_VERIFICATION, `${BANK_DETAILS}/verifie-iban?iban={iban}`, { iban });
  }

  @DemoAware(SERVICE, 'getIbanAssign', -1)
  assignIban(code: Parameters<typeof otpQuery>[0], assignment: IbanAssignment): Observable<unknown> {
    return this.oapi.post(`${BANK_DETAILS}/affecte-iban?${otpQuery(code)}`, assignment);
  }
}
