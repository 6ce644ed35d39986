/** Gives the chosen contracts the new bank details, once the customer has confirmed by a code. */
export class AssignIban {
  static readonly type = '[IbanValidationPage] assign iban';

  constructor(
    readonly otpContextId: string,
    readonly otpContextHash: string,
    readonly otpResponse: string,
  ) {}
}
