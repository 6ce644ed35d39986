export * from './api/customer-records';
export {
  AuthenticationGuardGetGlobalCustomerView,
  AuthenticationServiceClearCustomerInfo,
  AuthenticationStateResetCustomerInfo,
  AuthenticationStateUpdateCustomerInfo,
  CustomerInfoState,
} from './state/customer-info.state';
