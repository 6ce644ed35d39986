import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import * as AppConstants from 'app/core/app-constants';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import {
  NavigateToActivationIdentificationPage,
  NavigateToLostIdIdentificationPage,
  NavigateToLostPwdIdentificationPage,
} from './account-access-navigation.actions';

/** Opens the ways to an account, and back to one. */
@State({ name: 'accountAccessNavigate' })
@Injectable()
export class AccountAccessNavigate {}

navigationTable(AccountAccessNavigate, [
  opens(NavigateToActivationIdentificationPage, {
    path: [AppConstants.ACCOUNT_ROUTE, AppConstants.ACTIVATION_ROUTE, AppConstants.ACTIVATION_IDENTIFICATION_ROUTE],
  }),
  opens(NavigateToLostIdIdentificationPage, {
    path: [AppConstants.ACCOUNT_ROUTE, AppConstants.FORGOTTEN_USERNAME_ROUTE, AppConstants.FORGOTTEN_USERNAME_IDENTIFICATION_ROUTE],
  }),
  opens(NavigateToLostPwdIdentificationPage, {
    path: [AppConstants.ACCOUNT_ROUTE, AppConstants.FORGOTTEN_PASSWORD_ROUTE, AppConstants.FORGOTTEN_PASSWORD_IDENTIFICATION_ROUTE],
  }),
]);
