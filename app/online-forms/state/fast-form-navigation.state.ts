import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { fastSegments } from '../rules/fast-helper';
import { NavigateToFastFormPage } from './fast-form-navigation.actions';

/** Opens online request forms, before their area has been loaded. */
@State({ name: 'fastNavigate' })
@Injectable()
export class FastNavigateState {}

navigationTable(FastNavigateState, [
  opens(NavigateToFastFormPage, ({ payload: { branchId, formId, contractId } }) => ({
    path: fastSegments(branchId, formId, contractId),
    // The address of a branch's forms has no place for the contract: the list hands it on to the form that is chosen there.
    ...(!formId && { extras: { state: { allowBack: true, contractId } } }),
  })),
]);
