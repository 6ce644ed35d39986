import { Injectable, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { Action, Selector, State, StateContext, Store } from '@ngxs/store';
import { Observable, catchError, concat, defer, ignoreElements, map, EMPTY } from 'rxjs';
import * as CustomerInfoSelectors from 'app/contracts/state/customer-info.selectors';
import { AUTO_AND_HABITATION_FAMILIES } from 'app/contracts/rules/product-family';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { OutsideService } from 'app/core/platform/outside.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, forgotten, loading } from 'app/core/state/loading';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ClaimApiService } from '../api/claims-api.service';
import type { ClaimWorkflowDetail, JuridicProtectionClaimDetail } from '../api/claim-records';
import * as ClaimsHelper from '../rules/claims-helper';
import { NavigateToClaimSummaryPage, NavigateToClaimsDetailPage } from './claims-navigation.actions';
import * as Actions from './claims.actions';

export interface ClaimsStateModel extends WithLoads {
  currentClaimDeclaration?: Actions.ClaimDeclaration;
  /** How far claims have come, by their id. */
  claimsDetails: Record<string, ClaimWorkflowDetail>;
  juridicProtectionClaimsDetails: Record<string, JuridicProtectionClaimDetail>;
  /** Whom to ask about the claims of the contract looked up last. */
  claimContact?: ClaimsHelper.ClaimContact;
  contactContractNumber?: string;
}

type Context = StateContext<ClaimsStateModel>;

const defaults: ClaimsStateModel = { claimsDetails: {}, juridicProtectionClaimsDetails: {} };

/** The customer's claims, and the one that is being declared. */
@State<ClaimsStateModel>({ name: 'claims', defaults })
@Injectable()
export class ClaimsState {
  private readonly api = inject(ClaimApiService);
  private readonly environment = inject(EnvironmentService);
  private readonly load = loading<ClaimsStateModel>('claims.state');
  private readonly outside = inject(OutsideService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly translate = inject(TranslateService);

  @Selector() static currentDeclaration({ currentClaimDeclaration }: ClaimsStateModel): Actions.ClaimDeclaration | undefined {
    return currentClaimDeclaration;
  }

  @Selector() static claimsDetails({ claimsDetails }: ClaimsStateModel): ClaimsStateModel['claimsDetails'] {
    return claimsDetails;
  }

  @Selector() static juridicProtectionClaimsDetails(state: ClaimsStateModel): ClaimsStateModel['juridicProtectionClaimsDetails'] {
    return state.juridicProtectionClaimsDetails;
  }

  @Selector() static getClaimContact({ claimContact }: ClaimsStateModel): ClaimsHelper.ClaimContact | undefined {
    return claimContact;
  }

  @Action(ClearCustomerData)
  clearState({ setState }: Context) {
    setState(defaults);
  }

  @Action(Actions.UpdateClaimDeclaration)
  updateDeclaration({ getState, patchState }: Context, { payload }: Actions.UpdateClaimDeclaration) {
    patchState({ currentClaimDeclaration: { ...getState().currentClaimDeclaration, ...payload.declaration } });
  }

  /** Without its course, a claim still has a page that tells the rest. */
  @Action(Actions.OpenClaim)
  openClaim(context: Context, { claim }: Actions.OpenClaim): Observable<unknown> {
    const openSummary = () => context.dispatch(new NavigateToClaimSummaryPage(claim.id));
    if (!AUTO_AND_HABITATION_FAMILIES.includes(familyOf(claim.contrat))) return openSummary();
    const isHeld = () => claim.id in context.getState().claimsDetails;
    return concat(
      this.loadCourse(context, claim).pipe(ignoreElements()),
      defer(() => (isHeld() ? context.dispatch(new NavigateToClaimsDetailPage(claim.id)) : EMPTY)),
    ).pipe(catchError(openSummary));
  }

  @Action(Actions.GetClaimDetailsForDetailPage)
  getClaimDetails(context: Context, { claim }: Actions.GetClaimDetailsForDetailPage): Observable<unknown> {
    return this.loadCourse(context, claim).pipe(catchError(() => EMPTY));
  }

  private loadCourse(context: Context, claim: Actions.OpenClaim['claim']) {
    const request = () => this.api.getClaimDetails(claim).pipe(map(known));
    return this.load(context, ['claimsDetails', claim.id], request, { withLoader: true, rethrow: true, failureText: null });
  }

  @Action(Actions.GetJuridicProtectionClaimDetailForDetailPage)
  getDetailJuridicProtectionClaim(context: Context, { claim }: Actions.GetJuridicProtectionClaimDetailForDetailPage) {
    const request = () => this.api.getJuridicProtectionClaimDetail(claim).pipe(map(known));
    return this.load(context, ['juridicProtectionClaimsDetails', claim.id], request, { withLoader: true });
  }

  /** Nobody is shown whom to ask about another contract, not even while the answer is on its way. */
  @Action(Actions.GetClaimContactInformation)
  getContactInformation(context: Context, { payload: { contractNumber, companyCode } }: Actions.GetClaimContactInformation) {
    const { getState, patchState } = context;
    if (getState().contactContractNumber !== contractNumber) {
      patchState({ ...forgotten(getState(), 'claimContact'), contactContractNumber: contractNumber });
    }
    // The advisers of this network answer themselves.
    if (this.store.selectSnapshot(CustomerInfoSelectors.isFromEmployeeNetwork)) return EMPTY;
    const request = () =>
      this.api
        .getContactInformation(ClaimsHelper.transformContractNumberForZPWCall(contractNumber), companyCode)
        .pipe(map((answer) => ClaimsHelper.getContactInformationForNonAdjusterCustomer(answer) ?? {}));
    return this.load(context, 'claimContact', request, { again: true, failureText: null });
  }

  @Action(Actions.OpenClaimPdf)
  openPdf(_: Context, { typeGarantie }: Actions.OpenClaimPdf) {
    const PDF = this.translate.instant(`claims.detail.typeGarantie.${typeGarantie}`) as string;
    this.outside.open(`${this.environment.environment.orvantisDocumentDatabase}/guides-suivi-sinistre/${PDF}.pdf`);
    this.tracking.sendTrackEvent('claims.detail.understand.claims', { PDF });
  }
}

function known<Answer>(answer: Answer | null): Answer {
  if (!answer) throw new Error('The answer is empty');
  return answer;
}
