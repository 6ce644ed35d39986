/*
 * Defines the messages that drive the confirmation by code, from the start of a flow to the
 * refusal of a typed code and the opening of its pages. NGXS finds the handlers of an action by
 * its static type, so each string here must stay distinct.
 */
import { NavigateAction } from 'app/core/state/navigate-action';

export class InitializeTwoFactorAuthentication {
  static readonly type = '[TwoFactorAuthenticationComponent] Initialization';

  constructor(readonly payload: { mobileNumber?: string | null; baseRoute: string[] }) {}
}

export class GetOtp {
  static readonly type = '[TwoFactorAuthentication] Get Otp';

  /**
   * False opens the page for typing the code once it is sent. True stays on the current page and
   * reports the sending in a modal.
   */
  constructor(readonly isReSend: boolean) {}
}

export class ValidateOtp {
  static readonly type = '[OtpConfirmationPage] validate Otp';

  constructor(readonly otpUserInput: string) {}
}

/** Dispatched by the flow that needs the code, such as a change of the bank account, when its request is refused with HTTP 403. */
export class HandleOtpError {
  static readonly type = '[OtpConfirmationPage] handle error Otp';

  /**
   * An undefined or unlisted code leads to the message about an expired code.
   */
  constructor(readonly otpErrorCode: string | undefined) {}
}

export class NavigateToOtpRequestPage extends NavigateAction {
  static readonly type = '[Navigate] Strong Authentication Otp Request Page';
}

export class NavigateToOtpConfirmationPage extends NavigateAction {
  static readonly type = '[Navigate] Strong Authentication Otp Confirmation Page';
}

export class NavigateToStrongAuthenticationErrorPage extends NavigateAction {
  static readonly type = '[Navigate] Strong Authentication Error Page';
}
