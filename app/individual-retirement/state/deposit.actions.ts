import type { DepositEligibility, ExceptionalDeposit, ExceptionalDepositAggregatedInfo, RetirementEuroFund } from '../api/deposit-records';
import type { ChosenSplit } from './deposit.selectors';

export class InitializeExceptionalDepositState {
  static readonly type = '[InitializeExceptionalDepositState] initialize exceptional Deposit State';

  constructor(
    readonly aggregatedInfo: ExceptionalDepositAggregatedInfo,
    readonly euroFundOfCurrentDeposit: RetirementEuroFund,
  ) {}
}

export class UpdateStateEligibility {
  static readonly type = '[UpdateStateEligibility]  update Eligibility in state';

  constructor(readonly eligibility: DepositEligibility) {}
}

/** Handled in `contract.state.ts`. */
export class ExceptionalDepositPageStep2GetRetirementFundsList {
  static readonly type = '[ExceptionalDepositPage step2] Get retirement funds list';

  constructor(readonly payload: { contractNumber: string }) {}
}

/** Confirms the bank account to be debited and the phone number for the one-time code. */
export class ExceptionalDepositConfirmInformation {
  static readonly type = '[Exceptional Deposit Verification] Confirm information';
}

export class UpdateStateExceptionalDeposit {
  static readonly type = '[UpdateStateExceptionalDeposit]  update Deposit in State';

  /** `isAgreed`: whether the customer has seen the complete deposit and agrees to send it. */
  constructor(readonly payload: { deposit: ExceptionalDeposit; contractNumber: string; isAgreed?: boolean }) {}
}

export class UpdateStateRepartitionUC {
  static readonly type = '[UpdateStateRepartitionUC] Update RepartitionUC in state';

  /** Percentage of the funds other than the euro fund. */
  constructor(readonly repartitionUc: number) {}
}

/** Keeps the customer's answers when the step of the split is left, so that the step can show them again. */
export class KeepChosenSplit {
  static readonly type = '[Exceptional Deposit] Keep chosen split';

  constructor(
    readonly contractNumber: string,
    readonly chosenSplit: ChosenSplit,
  ) {}
}

/** Records the deposit, once the customer has entered the one-time code. */
export class PostExceptionalDeposit {
  static readonly type = '[PostExceptionalDeposit] post Exception Deposit to API';

  constructor(readonly payload: { otpContextId: string; otpContextHash: string; otpResponse: string }) {}
}

/** Leaves the deposit and opens the page of its contract. */
export class ExceptionalDepositStateNavigateToDepositDetail {
  static readonly type = '[Exceptional Deposit State] navigate to current exceptional deposit detail';

  /** Without a number, the contract of the current deposit opens. */
  constructor(readonly contractNumber?: string) {}
}

export class ClearStateExceptionalDeposit {
  static readonly type = '[ClearStateExceptionalDeposit] clear state';
}

/** Clears the deposit, so that the next customer doesn't see it. */
export class AuthenticationServiceClearDepositState {
  static readonly type = '[AuthenticationService] Clear Deposit state';
}

// Navigation between the steps

abstract class ToStep {
  constructor(readonly contractNumber: string) {}
}

/** Opens the step with the amount. */
export class ExceptionalDepositNavigateToStep1 extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step1';
}

/** Opens the step with the split between the euro fund and the others. */
export class ExceptionalDepositNavigateToStep2 extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step 2';
}

/** Opens the step with the choice of funds. */
export class ExceptionalDepositNavigateToStep2Bis extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step 2.5';
}

/** Opens the summary. */
export class ExceptionalDepositNavigateToStep3 extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step3';
}

/** Opens the step with the one-time code. */
export class ExceptionalDepositNavigateToStep4 extends ToStep {
  static readonly type = '[Exceptional Deposite State] navigate to Step4';
}

/** Opens the confirmation that the deposit is recorded. */
export class ExceptionalDepositNavigateToStep5 extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step5';
}
