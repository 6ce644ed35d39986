/*
 * Defines the actions that load, update, reset and clear the customer's data; NGXS matches them by
 * their static type, so each string must stay unique, and the last one also empties the customer's
 * profile state.
 */
import type { ClientReferent } from '../api/customer-records';

export class AuthenticationGuardGetGlobalCustomerView {
  static readonly type = '[AuthenticationGuard] Get Global Customer View';
}

export class AuthenticationStateUpdateCustomerInfo {
  static readonly type = '[AuthenticationStateUpdateCustomerInfo] Update Customer Info';

  /** Only these two parts count; the fields given are laid over the held ones. */
  constructor(readonly customerInfo: Pick<ClientReferent, 'infosGeneralesClient' | 'contactPerso'>) {}
}

export class AuthenticationStateResetCustomerInfo {
  static readonly type = '[AuthenticationState] Reset Customer Info';
}

export class AuthenticationServiceClearCustomerInfo {
  static readonly type = '[AuthenticationService] Clear Customer Info';
}
