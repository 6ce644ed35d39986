import { NavigateAction } from 'app/core/state/navigate-action';
import type { Contract } from 'app/customer/api/customer-records';

/** Starts a change of the bank account. `contract` is the one from whose page the customer comes. */
export class NavigateToIbanUpdatePage extends NavigateAction {
  static readonly type = '[Navigate] Iban Update Page';

  constructor(readonly contract?: Contract) {
    super();
  }
}

export class IbanStateIbanUpdatePageNavigate extends NavigateAction {
  static readonly type = '[Navigate] Iban State Iban Update Page Navigate';
}

export class NavigateToIbanContractsPage extends NavigateAction {
  static readonly type = '[Navigate] Iban Contracts Page';
}

export class NavigateToIbanValidationPage extends NavigateAction {
  static readonly type = '[Navigate] Iban Validation Page';
}

export class NavigateToIbanConfirmationPage extends NavigateAction {
  static readonly type = '[Navigate] Iban Confirmation Page';
}

/** Assigns the new account to the contracts, confirmed by the customer's code. */
export class AssignIban {
  static readonly type = '[IbanValidationPage] assign iban';

  constructor(
    readonly otpContextId: string,
    readonly otpContextHash: string,
    readonly otpResponse: string,
  ) {}
}

/**
 * Sent on each change of the typed IBAN, to discard a different one that was accepted before. Otherwise, the browser's "forward" button
 * would lead on with that one.
 */
export class IbanTyped {
  static readonly type = '[IbanUpdateStep] iban typed';

  constructor(readonly ibanValue: string) {}
}

export class UseForRefundsChosen {
  static readonly type = '[IbanContractsPage] use for refunds chosen';

  constructor(readonly reimbursement: boolean) {}
}

export class GetIbanVerificationStatus {
  static readonly type = '[IbanUpdateStep] get iban verification status';

  /** The IBAN as the customer has typed it. */
  constructor(readonly ibanValue: string) {}
}

export class ValidateIbanContractsStep {
  static readonly type = '[IbanContractsPage] validate step';

  /** Whether refunds go to the new account too. */
  constructor(readonly payload: { reimbursement: boolean }) {}
}

export class ValidateIbanConfirmationStep {
  static readonly type = '[IbanConfirmationStep] validate step';
}
