import { registerLocaleData } from '@angular/common';
import french from '@angular/common/locales/fr';
import { provideStates } from '@ngxs/store';
import { LoginDataState } from './authentication/state/login-data.state';
import { StrongAuthenticationNavigateState, StrongAuthenticationState } from './authentication/state/strong-authentication.state';
import { ClaimsNavigateState } from './claims/state/claims-navigation.state';
import { ClaimsState } from './claims/state/claims.state';
import { ContractNavigateState } from './contracts/state/contract-navigate.state';
import { ContractState } from './contracts/state/contract.state';
import { CustomerProfileState } from './customer/state/customer-profile.state';
import { SharedState } from './customer/state/shared.state';
import { LcbftDataCollectionState } from './data-collection/state/data-collection.state';
import { HealthState } from './health/state/health.state';
import { ContactState } from './home/state/contact.state';
import { ExceptionalDepositNavigate, ExceptionalDepositState } from './individual-retirement/state/deposit.state';
import { FastNavigateState } from './online-forms/state/fast-form-navigation.state';
import { FastTrackingState } from './online-forms/state/fast-tracking.state';
import { SettingsNavigateState } from './settings/state/settings-navigation.state';
import { WayBackState } from './shell/way-back.state';

// For Angular's pipes for dates and numbers. No page before the login uses them.
registerLocaleData(french, 'fr-FR');

/** States that must be available from the login on, whichever area opens first. The login page doesn't load their code. */
export default provideStates([
  ClaimsNavigateState,
  ClaimsState,
  ContactState,
  ContractNavigateState,
  ContractState,
  CustomerProfileState,
  ExceptionalDepositNavigate,
  ExceptionalDepositState,
  FastNavigateState,
  FastTrackingState,
  HealthState,
  LcbftDataCollectionState,
  LoginDataState,
  SettingsNavigateState,
  SharedState,
  StrongAuthenticationNavigateState,
  StrongAuthenticationState,
  WayBackState,
]);
