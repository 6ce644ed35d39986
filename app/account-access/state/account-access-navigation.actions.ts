import { NavigateAction } from 'app/core/state/navigate-action';

// Contains only what the login page needs, as every visitor loads this file. The other steps are in `account-access-steps.actions.ts`.

export class NavigateToActivationIdentificationPage extends NavigateAction {
  static readonly type = '[Navigate] Activation Path Identification Page';
}

export class NavigateToLostIdIdentificationPage extends NavigateAction {
  static readonly type = '[Navigate] LOST_ID Path Identification Page';
}

export class NavigateToLostPwdIdentificationPage extends NavigateAction {
  static readonly type = '[Navigate] LOST_PWD Path Identification Page';
}
