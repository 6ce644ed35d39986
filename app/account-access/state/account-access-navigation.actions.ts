import { NavigateAction } from 'app/core/state/navigate-action';

export class NavigateToActivationIdentificationPage extends NavigateAction {
  static readonly type = '[Navigate] Activation Path Identification Page';
}

export class NavigateToLostIdIdentificationPage extends NavigateAction {
  static readonly type = '[Navigate] LOST_ID Path Identification Page';
}

export class NavigateToLostPwdIdentificationPage extends NavigateAction {
  static readonly type = '[Navigate] LOST_PWD Path Identification Page';
}
