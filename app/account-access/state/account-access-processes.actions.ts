import type { Identification } from '../rules/account-requests';
import type { SendingChannel } from '../api/account-access-records';
import type { ProcessType } from '../rules/processes';
import type { BlamedField } from '../rules/refusals';

/** Keeps what the customer has typed, so that it is still there after going back. */
export class KeepIdentification {
  static readonly type = '[IdentificationStepComponent] Keep what is typed';

  constructor(readonly identification: Identification) {}
}

/** Asks the insurer to check who the customer is. */
export class ValidateIdentification {
  static readonly type = '[IdentificationStepComponent] Send Data to validate the step';

  constructor(
    readonly process: ProcessType,
    readonly token: string | null,
    /**
     * Captcha token for a second check, as each token is valid only once. If a customer who asks for a lost identifier has no account, this
     * check begins the steps to a new account.
     */
    readonly spareToken: string | null = null,
  ) {}
}

/** Tells the identification page which field the insurer has refused. */
export class InvalidIdentification {
  static readonly type = '[AccountAccessProcessesState] Invalid identification';

  constructor(readonly field: BlamedField) {}
}

export class KeepChannel {
  static readonly type = '[ChannelChoiceStepComponent] Keep the channel';

  constructor(readonly channelOfSendingId: SendingChannel) {}
}

export class SetPassword {
  static readonly type = '[PasswordChoiceStepComponent] set Password';

  constructor(readonly password: string) {}
}

/** Sends the request for the account, its identifier or its password. */
export class PostAccountRequest {
  static readonly type = '[AccountAccessProcesses] Post to service account';

  constructor(
    readonly process: ProcessType,
    readonly token: string | null,
  ) {}
}

/** Removes the chosen password, for example when the customer leaves the form: it must not stay in memory. */
export class ForgetPassword {
  static readonly type = '[FormPageComponent] Forget the password';
}

export class ClearStateOnEndStep {
  static readonly type = '[EndStepComponent] Clear State';
}

export class ClearStateOnErrorPage {
  static readonly type = '[GenericErrorPageComponent] Clear State';
}
