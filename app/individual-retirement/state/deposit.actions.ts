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

/** The contracts' state answers. */
export class ExceptionalDepositPageStep2GetRetirementFundsList {
  static readonly type = '[ExceptionalDepositPage step2] Get retirement funds list';

  constructor(readonly payload: { contractNumber: string }) {}
}

/** The customer confirms the account that pays, and the phone number that gets the code. */
export class ExceptionalDepositConfirmInformation {
  static readonly type = '[Exceptional Deposit Verification] Confirm information';
}

export class UpdateStateExceptionalDeposit {
  static readonly type = '[UpdateStateExceptionalDeposit]  update Deposit in State';

  /** `isAgreed`: the customer has seen the whole of it and wants it sent. */
  constructor(readonly payload: { deposit: ExceptionalDeposit; contractNumber: string; isAgreed?: boolean }) {}
}

export class UpdateStateRepartitionUC {
  static readonly type = '[UpdateStateRepartitionUC] Update RepartitionUC in state';

  /** Share of the funds other than the euro fund, in percent. */
  constructor(readonly repartitionUc: number) {}
}

/** The step of the split is left, whichever way: whoever comes back finds their choice. */
export class KeepChosenSplit {
  static readonly type = '[Exceptional Deposit] Keep chosen split';

  constructor(
    readonly contractNumber: string,
    readonly chosenSplit: ChosenSplit,
  ) {}
}

/** Records the deposit, once the customer has confirmed by a code. */
export class PostExceptionalDeposit {
  static readonly type = '[PostExceptionalDeposit] post Exception Deposit to API';

  constructor(readonly payload: { otpContextId: string; otpContextHash: string; otpResponse: string }) {}
}

/** Leaves the deposit for the page of its contract. */
export class ExceptionalDepositStateNavigateToDepositDetail {
  static readonly type = '[Exceptional Deposit State] navigate to current exceptional deposit detail';

  /** Without a number: the contract of the deposit that was begun. */
  constructor(readonly contractNumber?: string) {}
}

export class ClearStateExceptionalDeposit {
  static readonly type = '[ClearStateExceptionalDeposit] clear state';
}

/** A customer's deposit must not reach the next one. */
export class AuthenticationServiceClearDepositState {
  static readonly type = '[AuthenticationService] Clear Deposit state';
}

// Ways from step to step

abstract class ToStep {
  constructor(readonly contractNumber: string) {}
}

/** The amount. */
export class ExceptionalDepositNavigateToStep1 extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step1';
}

/** The choice of a split. */
export class ExceptionalDepositNavigateToStep2 extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step 2';
}

/** The choice of funds. */
export class ExceptionalDepositNavigateToStep2Bis extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step 2.5';
}

/** The summary. */
export class ExceptionalDepositNavigateToStep3 extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step3';
}

/** The one-time code. */
export class ExceptionalDepositNavigateToStep4 extends ToStep {
  static readonly type = '[Exceptional Deposite State] navigate to Step4';
}

/** The deposit is recorded. */
export class ExceptionalDepositNavigateToStep5 extends ToStep {
  static readonly type = '[Exceptional Deposit State] navigate to Step5';
}
