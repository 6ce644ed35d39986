import type { Identification } from '../rules/account-requests';
import type { SendingChannel } from '../api/account-access-records';
import type { ProcessType } from '../rules/processes';
import type { BlamedField } from '../rules/refusals';

/** Keeps what is typed, for the way back to the step. */
export class KeepIdentification {
  static readonly type = '[IdentificationStepComponent] Keep what is typed';

  constructor(readonly identification: Identification) {}
}

/** Has the insurer check who asks. */
export class ValidateIdentification {
  static readonly type = '[IdentificationStepComponent] Send Data to validate the step';

  constructor(
    readonly process: ProcessType,
    readonly token: string | null,
    /** For a second check: a lost identifier that never was becomes a new account. */
    readonly spareToken: string | null = null,
  ) {}
}

/** For the page of the identification: the insurer doesn't know what this field holds. */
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

/** Asks for the account, its identifier or its password. */
export class PostAccountRequest {
  static readonly type = '[AccountAccessProcesses] Post to service account';

  constructor(
    readonly process: ProcessType,
    readonly token: string | null,
  ) {}
}

/** The customer gives up. */
export class CancelProcess {
  static readonly type = '[FormPageComponent] Cancel Process';
}

/** The customer goes to other pages: a chosen password must not wait there. */
export class ForgetPassword {
  static readonly type = '[FormPageComponent] Forget the password';
}

export class ClearStateOnEndStep {
  static readonly type = '[EndStepComponent] Clear State';
}

export class ClearStateOnErrorPage {
  static readonly type = '[GenericErrorPageComponent] Clear State';
}
