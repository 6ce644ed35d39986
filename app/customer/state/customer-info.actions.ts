import type { ClientReferent, PersonalSituation } from '../api/customer-records';

export class AuthenticationGuardGetGlobalCustomerView {
  static readonly type = '[AuthenticationGuard] Get Global Customer View';

  /** `again` loads it although it is held. */
  constructor(readonly again = false) {}
}

export class AuthenticationStateUpdateCustomerInfo {
  static readonly type = '[AuthenticationStateUpdateCustomerInfo] Update Customer Info';

  /** Only these parts count. An address takes the place of the held one; of the others, the fields given are laid over the held ones. */
  constructor(readonly customerInfo: Pick<ClientReferent, 'infosGeneralesClient' | 'contactPerso' | 'adresse'>) {}
}

export class AuthenticationStateResetCustomerInfo {
  static readonly type = '[AuthenticationState] Reset Customer Info';
}

export class AuthenticationServiceClearCustomerInfo {
  static readonly type = '[AuthenticationService] Clear Customer Info';
}

/** The customer has changed a part of their situation, which the back end has taken. */
export class CustomerInfoStateUpdatePersonalSituation {
  static readonly type = '[CustomerInfoState] Update personal situation';

  constructor(readonly change: PersonalSituation) {}
}

export class CustomerInfoStateStartProcessNotificationEnrollment {
  static readonly type = '[CustomerInfoState] Start process notification enrollment';

  constructor(readonly payload: { idRce: string; isFromBrokerNetwork: boolean }) {}
}

/** Nobody knows what the back end holds of it. */
export class CustomerInfoStateResetContactInformation {
  static readonly type = '[CustomerInfoState] Reset Contact Information';
}
