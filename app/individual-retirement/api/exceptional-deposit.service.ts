/*
 * Sends a finished deposit to the back end: the deposit is the body, and the one-time code goes
 * into the query string.
 */
import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { otpQuery } from 'app/authentication/rules/one-time-codes';
import { backEnd } from 'app/core/http/back-end';
import type { ExceptionalDeposit } from './deposit-records';

/** Records a deposit. */
@Injectable({ providedIn: 'root' })
export class ExceptionalDepositService {
  private readonly apigee = backEnd('apigeeUrl');

  postDeposit(code: Parameters<typeof otpQuery>[0], deposit: ExceptionalDeposit, contractNumber: string): Observable<unknown> {
    const path = '/vunret/api/user/contrats/retraite/{/contractNumber}/v1/versement-exceptionnel/enregistrement';
    // The contract number is passed apart from the path, under the name that the path's
    // placeholder uses.
    return this.apigee.post(`${path}?${otpQuery(code)}`, deposit, { contractNumber });
  }
}
