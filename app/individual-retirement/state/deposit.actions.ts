/** Records the deposit, once the customer has confirmed by a code. */
export class PostExceptionalDeposit {
  static readonly type = '[PostExceptionalDeposit] post Exception Deposit to API';

  constructor(readonly payload: { otpContextId: string; otpContextHash: string; otpResponse: string }) {}
}

/** Leaves the deposit for the page of its contract. */
export class ExceptionalDepositStateNavigateToDepositDetail {
  static readonly type = '[Exceptional Deposit State] navigate to current exceptional deposit detail';
}
