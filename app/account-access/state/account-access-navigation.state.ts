import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import * as AppConstants from 'app/core/app-constants';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import * as Actions from './account-access-navigation.actions';

/** Opens the first step of an account process, also before the code of these pages is loaded. */
@State({ name: 'accountAccessProcessesNavigate' })
@Injectable()
export class AccountAccessProcessesNavigateState {}

const firstStep = (...path: string[]) => ({ path: [AppConstants.ACCOUNT_ROUTE, ...path] });

navigationTable(AccountAccessProcessesNavigateState, [
  opens(
    Actions.NavigateToActivationIdentificationPage,
    firstStep(AppConstants.ACTIVATION_ROUTE, AppConstants.ACTIVATION_IDENTIFICATION_ROUTE),
  ),
  opens(
    Actions.NavigateToLostIdIdentificationPage,
    firstStep(AppConstants.FORGOTTEN_USERNAME_ROUTE, AppConstants.FORGOTTEN_USERNAME_IDENTIFICATION_ROUTE),
  ),
  opens(
    Actions.NavigateToLostPwdIdentificationPage,
    firstStep(AppConstants.FORGOTTEN_PASSWORD_ROUTE, AppConstants.FORGOTTEN_PASSWORD_IDENTIFICATION_ROUTE),
  ),
]);
