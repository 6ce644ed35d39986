/*
 * Lists the claims of a pet contract, then fetches the reimbursements of one of them by its
 * identifier. Both requests start from the same contract path and go through one back-end client.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { PETS_CLAIM, PETS_CLAIM_REIMBURSEMENT, PetsClaim, PetsClaimReimbursement } from './pets-claim-records';

const CLAIMS_ENDPOINT = '/oapi-eci-ws/api/user/contrats/mag/{/contractNumber}/v1/claims';

/** Requests the claims of a pet contract and their reimbursements. */
@Injectable({ providedIn: 'root' })
export class PetsClaimsApiService {
  private readonly oapi = backEnd('oapiUrl');

  @DemoAware('PetsClaimsApiService', 'getClaimList', -1)
  getClaims(contractNumber: string): Observable<{ sinistres?: PetsClaim[] }> {
    // The list is wrapped in `sinistres`, which may be missing, so callers must handle undefined
    // as well as an empty list.
    return this.oapi.get({ sinistres: [PETS_CLAIM] }, CLAIMS_ENDPOINT, { contractNumber });
  }

  @DemoAware('PetsClaimsApiService', 'getReimbursement', -1)
  getReimbursement(contractNumber: string, claim: string): Observable<PetsClaimReimbursement> {
    return this.oapi.get(PETS_CLAIM_REIMBURSEMENT, `${CLAIMS_ENDPOINT}/{claim}/reimbursements`, { contractNumber, claim });
  }
}
