/*
 * Names the steps that follow the identification in the account processes, one action class for
 * each. The classes carry no path: the table of the steps' state links each to its route. The
 * processes state dispatches those that follow a successful check or request.
 */
import { NavigateAction } from 'app/core/state/navigate-action';

export class NavigateToActivationChannelChoicePage extends NavigateAction {
  /**
   * NGXS tells actions apart by this text, so it must be unique in the app. Two classes with the
   * same text would set off each other's handlers.
   */
  static readonly type = '[Navigate] Activation Path Channel choice for ID sending Page';
}

export class NavigateToActivationPasswordPage extends NavigateAction {
  static readonly type = '[Navigate] Activation Path Password choice Page';
}

export class NavigateToActivationTermsOfUsePage extends NavigateAction {
  static readonly type = '[Navigate] Activation Path Terms Of Use Page';
}

export class NavigateToActivationEndPage extends NavigateAction {
  static readonly type = '[Navigate] Activation Path End Page';
}

export class NavigateToLostIdChannelChoicePage extends NavigateAction {
  static readonly type = '[Navigate] LOST_ID Path Channel choice for ID sending Page';
}

export class NavigateToLostIdEndPage extends NavigateAction {
  static readonly type = '[Navigate] LOST_ID Path End Page';
}

export class NavigateToLostPwdChannelChoicePage extends NavigateAction {
  static readonly type = '[Navigate] LOST_PWD Path Channel choice for pwd sending Page';
}

export class NavigateToLostPwdEndPage extends NavigateAction {
  static readonly type = '[Navigate] LOST_PWD Path End Page';
}

/**
 * Opened right after the identification, where the other processes go to the channel choice.
 */
export class NavigateToAutoCreationTermsOfUsePage extends NavigateAction {
  static readonly type = '[Navigate] Auto Creation Path terms Of Use page';
}

export class NavigateToAutoCreationPasswordPage extends NavigateAction {
  static readonly type = '[Navigate] Auto Creation Path Password page';
}

export class NavigateToAutoCreationEndPage extends NavigateAction {
  static readonly type = '[Navigate] Auto Creation Path End page';
}
