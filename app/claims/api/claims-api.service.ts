/*
 * Builds the claim requests for two back ends: claim progress and legal-protection details come
 * from one; the claims office, the questionnaire and the insurers from the other. The reads hand
 * over the expected record shape with the path, and named values fill its placeholders. The
 * service keeps no claim data, so callers work with the returned observables.
 */
import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { isAutoDetailsEligible } from 'app/contracts/rules/contract-helper';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import {
  CLAIM_WORKFLOW_DETAIL,
  INSURANCE_COMPANY_LIST_ANSWER,
  INTERMEDIARY_POWERS_ANSWER,
  JURIDIC_PROTECTION_CLAIM_DETAIL,
  Claim,
  ClaimWorkflowDetail,
  InsuranceCompanyListAnswer,
  IntermediaryPowersAnswer,
  JuridicProtectionClaimDetail,
} from './claim-records';
import type { ClaimsPathPayload } from './claims-path-records';

const SERVICE = 'ClaimApiService';

/** Requests about claims, and the calls to the claims engine, which decides what a declaration asks next. */
@Injectable({ providedIn: 'root' })
export class ClaimApiService {
  private readonly oapi = backEnd('oapiUrl');
  private readonly apigee = backEnd('apigeeUrl');

  @DemoAware(SERVICE, 'getClaimDetails')
  getClaimDetails({ id, contrat }: Claim): Observable<ClaimWorkflowDetail> {
    // Contracts that aren't eligible all take the second path. An eligible contract "123" with
    // claim "7" asks for ".../v3/automoto/123/7".
    const type = isAutoDetailsEligible(contrat) ? 'automoto' : 'mrh';
    return this.oapi.get(CLAIM_WORKFLOW_DETAIL, '/oapi-eci-ws/api/private/workflow/v3/{type}/{number}/{id}', {
      type,
      number: contrat.numero,
      id,
    });
  }

  @DemoAware(SERVICE, 'getJuridicProtectionClaimDetail')
  getJuridicProtectionClaimDetail({ id, contrat }: Claim): Observable<JuridicProtectionClaimDetail> {
    return this.oapi.get(JURIDIC_PROTECTION_CLAIM_DETAIL, '/oapi-eci-ws/api/user/contrats/epj/{number}/sinistres/{id}/detail', {
      number: contrat.numero,
      id,
    });
  }

  /**
   * Returns the contact details of the claims office for a contract. The number must be padded first (`transformContractNumberForZPWCall`).
   */
  @DemoAware(SERVICE, 'getContactInformation')
  getContactInformation(contractNumber: string, companyCode: string): Observable<IntermediaryPowersAnswer> {
    return this.handlingSite(contractNumber, companyCode);
  }

  /** Like `getContactInformation`, for a claim that is being declared. */
  @DemoAware(SERVICE, 'getContactInformations', -1)
  getContactInformations(companyCode: string, contractNumber: string): Observable<IntermediaryPowersAnswer> {
    // The company comes first here but second in `getContactInformation`. Both are strings, so the
    // compiler doesn't notice swapped arguments.
    return this.handlingSite(contractNumber, companyCode);
  }

  @DemoAware(SERVICE, 'getNextRubric', -1)
  getNextRubric(payload: ClaimsPathPayload): Observable<ClaimsPathPayload> {
    // No record shape is passed, unlike in the reads, as the engine needs members back that
    // `ClaimsPathPayload` doesn't list.
    return this.apigee.exchange('/kemo-api/parcoursIndemnisation?format=JSON', payload);
  }

  getCompanyList(): Observable<InsuranceCompanyListAnswer> {
    // Both query values are fixed, so the list doesn't depend on the contract.
    return this.apigee.get(INSURANCE_COMPANY_LIST_ANSWER, '/kemo/v1/listagecompagniesadverses?Ciedema=01&Sqcjvca0_cd_fct=IRSA');
  }

  private handlingSite(contractNumber: string, companyCode: string): Observable<IntermediaryPowersAnswer> {
    // The member names must match the placeholders in the path.
    return this.apigee.get(
      INTERMEDIARY_POWERS_ANSWER,
      '/kemo/v2/calculpouvoirsintermediaire?Ciedema={companyCode}&Contratx={/contractNumber}',
      {
        companyCode,
        contractNumber,
      },
    );
  }
}
