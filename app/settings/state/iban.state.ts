import { Injectable } from '@angular/core';
import { Action, Selector, State, StateContext } from '@ngxs/store';
import type { Contract } from 'app/contracts/api/customer-records';
import { SETTINGS_ROUTE } from 'app/core/app-constants';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import * as Actions from './iban.actions';

interface IbanStateModel {
  /** From whose page the change began. */
  currentContract?: Contract;
}

type Context = StateContext<IbanStateModel>;

/** A change of bank details. */
@State<IbanStateModel>({ name: 'iban', defaults: {} })
@Injectable()
export class IbanState {
  @Selector() static currentContract({ currentContract }: IbanStateModel): Contract | undefined {
    return currentContract;
  }

  @Action(ClearCustomerData)
  clearState({ setState }: Context) {
    setState({});
  }

  @Action(Actions.NavigateToIbanUpdatePage)
  begin({ dispatch, setState }: Context, { contract }: Actions.NavigateToIbanUpdatePage) {
    setState({ currentContract: contract });
    return dispatch(new Actions.IbanStateIbanUpdatePageNavigate());
  }
}

/** Leads through the steps of the change. */
@State({ name: 'IBANNavigate' })
@Injectable()
export class IbanNavigateState {}

const step = (page: string) => ({ path: [SETTINGS_ROUTE, 'modification-coordonnees-bancaires', page] });

navigationTable(IbanNavigateState, [
  opens(Actions.IbanStateIbanUpdatePageNavigate, step('saisie-iban')),
  opens(Actions.NavigateToIbanContractsPage, step('choix-contrat')),
  opens(Actions.NavigateToIbanValidationPage, step('validation')),
  opens(Actions.NavigateToIbanConfirmationPage, step('confirmation')),
]);
