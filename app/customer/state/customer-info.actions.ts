import type { ClientReferent, PersonalSituation } from '../api/customer-records';

export class AuthenticationGuardGetGlobalCustomerView {
  static readonly type = '[AuthenticationGuard] Get Global Customer View';

  /** `again` loads the view even if it's already in the state. */
  constructor(readonly again = false) {}
}

export class AuthenticationStateUpdateCustomerInfo {
  static readonly type = '[AuthenticationStateUpdateCustomerInfo] Update Customer Info';

  /** Only these members are used. An address replaces the stored one; the other members are merged with the stored ones. */
  constructor(readonly customerInfo: Pick<ClientReferent, 'infosGeneralesClient' | 'contactPerso' | 'adresse'>) {}
}

export class AuthenticationStateResetCustomerInfo {
  static readonly type = '[AuthenticationState] Reset Customer Info';
}

export class AuthenticationServiceClearCustomerInfo {
  static readonly type = '[AuthenticationService] Clear Customer Info';
}

/** Sent after the back end has accepted a change of the personal situation. */
export class CustomerInfoStateUpdatePersonalSituation {
  static readonly type = '[CustomerInfoState] Update personal situation';

  constructor(readonly change: PersonalSituation) {}
}

export class CustomerInfoStateStartProcessNotificationEnrollment {
  static readonly type = '[CustomerInfoState] Start process notification enrollment';

  constructor(readonly payload: { idRce: string; isFromBrokerNetwork: boolean }) {}
}

/**
 * Discards the contact information, so that it is loaded again. Dispatched when it's unknown whether the back end has accepted a change.
 */
export class CustomerInfoStateResetContactInformation {
  static readonly type = '[CustomerInfoState] Reset Contact Information';
}
