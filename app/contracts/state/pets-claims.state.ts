/*
 * Loads the claims of one pet contract and, on request, the reimbursement of each claim. Both
 * actions share the first step, which empties the state and then stores the claims; the second
 * action goes on from its result. The selectors therefore show empty lists first, then claims,
 * then reimbursements. Requests end when the customer's data is cleared or the same action is
 * dispatched again.
 */
import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, StateToken } from '@ngxs/store';
import { Observable, concatMap, forkJoin, map, of, takeUntil, tap, timeout } from 'rxjs';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { ClearCustomerData, customerDataCleared } from 'app/core/state/clear-customer-data';
import { selectorOf } from 'app/core/state/selector-of';
import type { PetsClaim, PetsClaimReimbursement } from '../api/pets-claim-records';
import { PetsClaimsApiService } from '../api/pets-claims-api.service';
import { AuthenticationServiceClearContractState } from './contract.actions';
import { FetchPetsClaimList, FetchPetsReimbursementList } from './pets-claims.actions';

interface PetsClaimsStateModel {
  claimList: PetsClaim[];
  /** The reimbursements of each claim, in the order of the claims. */
  reimboursementData: PetsClaimReimbursement[];
}

type Context = StateContext<PetsClaimsStateModel>;

const defaults: PetsClaimsStateModel = { claimList: [], reimboursementData: [] };

const PETS_CLAIMS = new StateToken<PetsClaimsStateModel>('pets_claims');
const select = selectorOf(PETS_CLAIMS);

/** The claims of the pet contract that was opened last. They are loaded again each time its page opens. If that fails, the page says so. */
@State<PetsClaimsStateModel>({ name: PETS_CLAIMS, defaults })
@Injectable()
export class PetsClaimsState {
  private readonly api = inject(PetsClaimsApiService);
  /**
   * Clearing the state isn't enough, as an answer that arrives afterwards would fill it again.
   * This signal ends the pending requests.
   */
  private readonly customerLeaves$ = customerDataCleared();

  static readonly getClaimList = select(({ claimList }) => claimList);
  static readonly getReimbursementList = select(({ reimboursementData }) => reimboursementData);

  @Action([ClearCustomerData, AuthenticationServiceClearContractState])
  clearState({ setState }: Context) {
    setState(defaults);
  }

  @Action(FetchPetsClaimList, { cancelUncompleted: true })
  getClaims({ setState, patchState }: Context, { contractNumber }: FetchPetsClaimList): Observable<PetsClaim[]> {
    // Removes the claims of the previous contract, which must not be shown meanwhile.
    setState(defaults);
    return this.api.getClaims(contractNumber).pipe(
      timeout(ANSWER_TIMEOUT_MS),
      takeUntil(this.customerLeaves$),
      map(({ sinistres }) => sinistres ?? []),
      tap((claimList) => patchState({ claimList })),
    );
  }

  /**
   * `getClaims` is called directly, not dispatched, so its request belongs to this action and a
   * newer one cancels both steps.
   */
  @Action(FetchPetsReimbursementList, { cancelUncompleted: true })
  getAllReimbursementsData(context: Context, { contractNumber }: FetchPetsReimbursementList): Observable<PetsClaimReimbursement[]> {
    // Each reimbursement has its own time limit, which starts when its request does.
    const reimbursementOf = ({ id }: PetsClaim) => this.api.getReimbursement(contractNumber, id).pipe(timeout(ANSWER_TIMEOUT_MS));
    // `forkJoin` sends the requests together and keeps the order of the claims, whichever answer
    // comes first. If one fails, no reimbursements are stored, but the claims stay. Without claims
    // it would complete without a value, hence `of([])`. The second `takeUntil` is needed because
    // the one in `getClaims` ends only the first step.
    return this.getClaims(context, { contractNumber }).pipe(
      concatMap((claims) => (claims.length ? forkJoin(claims.map(reimbursementOf)) : of([]))),
      takeUntil(this.customerLeaves$),
      tap((reimboursementData) => context.patchState({ reimboursementData })),
    );
  }
}
