import { NavigateAction } from 'app/core/state/navigate-action';
import type { Contract } from 'app/customer/api/customer-records';

/** Begins a change of bank details, for one contract or for all. */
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

/** Gives the chosen contracts the new bank details, once the customer has confirmed by a code. */
export class AssignIban {
  static readonly type = '[IbanValidationPage] assign iban';

  constructor(
    readonly otpContextId: string,
    readonly otpContextHash: string,
    readonly otpResponse: string,
  ) {}
}

/** The browser's "forward" leads on without "Valider": what stands on the page counts there, too. */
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

  /** As typed. */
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
