import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { fastSegments } from '../rules/fast-helper';
import { NavigateToFastFormPage } from './fast-form-navigation.actions';

/** Opens the online forms, also before their code is loaded. */
@State({ name: 'fastNavigate' })
@Injectable()
export class FastNavigateState {}

navigationTable(FastNavigateState, [
  opens(NavigateToFastFormPage, ({ payload: { branchId, formId, contractId } }) => ({
    path: fastSegments(branchId, formId, contractId),
    // The URL for the forms of a branch can't contain the contract, so its number is passed on in the navigation state.
    ...(!formId && { extras: { state: { allowBack: true, contractId } } }),
  })),
]);
