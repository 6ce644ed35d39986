import { NavigateAction } from 'app/core/state/navigate-action';

export class NavigateToFaq extends NavigateAction {
  static readonly type = '[More Help Page] navigate to FAQ';
}

export class NavigateToConnectionProblems extends NavigateAction {
  static readonly type = '[Login Page] navigate to Connection Problems';
}

export class NavigateContactPage extends NavigateAction {
  static readonly type = '[Navigate] Contact Page';

  /** `isAboutGoods`: whether the question is about insured goods, a claim or savings, which the health centre doesn't deal with. */
  constructor(readonly isAboutGoods = false) {
    super();
  }
}

export class OtpRequestPageContactPageNavigate extends NavigateAction {
  static readonly type = '[OtpRequestPage] Contact Page Navigate';
}

export class NavigateIntermediaryCallbackRequestPage extends NavigateAction {
  static readonly type = '[Navigate] Intermediary Callback Request Page';
}
