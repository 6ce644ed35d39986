import { Injectable } from '@angular/core';
import { Action, Selector, State, StateContext } from '@ngxs/store';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { ClaimDeclaration, UpdateClaimDeclaration } from './claims.actions';

interface ClaimsStateModel {
  currentClaimDeclaration?: ClaimDeclaration;
}

type Context = StateContext<ClaimsStateModel>;

@State<ClaimsStateModel>({ name: 'claims', defaults: {} })
@Injectable()
export class ClaimsState {
  @Selector() static currentDeclaration({ currentClaimDeclaration }: ClaimsStateModel): ClaimDeclaration | undefined {
    return currentClaimDeclaration;
  }

  @Action(ClearCustomerData)
  clearState({ setState }: Context) {
    setState({});
  }

  @Action(UpdateClaimDeclaration)
  updateDeclaration({ getState, patchState }: Context, { payload }: UpdateClaimDeclaration) {
    patchState({ currentClaimDeclaration: { ...getState().currentClaimDeclaration, ...payload.declaration } });
  }
}
