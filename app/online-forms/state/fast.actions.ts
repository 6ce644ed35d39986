import type { FastQuestion } from '../api/fast-records';
import type { AnswerValue } from '../rules/fast-answers';
import { NavigateAction } from 'app/core/state/navigate-action';

// Loading

export class FormsPageLoadBranches {
  static readonly type = '[FormsPage] Load Branches';
}

export class FormsPageLoadFormsForBranch {
  static readonly type = '[FormsPage] Load forms for branch';

  /** Code, title or product family of a branch. */
  constructor(readonly branchId: string) {}
}

/** Loads the form that a URL names, in place of the current form. */
export class FormResolverLoadForm {
  static readonly type = '[FormResolverServiceLoadForm] Load form';

  constructor(readonly payload: { branchId: string; formId: string; contractId: string }) {}
}

export class FileInputGetIvoDocumentDownloadUrls {
  static readonly type = '[FileInput] Get IVO document download URLs';
}

// The current form

export class FormQuestionUpdateFormAnswer {
  static readonly type = '[FormQuestion] Update form answer';

  constructor(readonly payload: { question: FastQuestion; value: AnswerValue }) {}
}

export class FormQuestionChanged {
  static readonly type = '[FormQuestion] Changed';
}

export class FormPageGoToRecapitulatif {
  static readonly type = '[FormPage] go to recapitiulatif';
}

/** Makes the rules service evaluate the form again if it hasn't evaluated the customer's last answer yet. */
export class FormPageEvaluateForm {
  static readonly type = '[FormPage] Evaluate form';
}

export class FormPageSendForm {
  static readonly type = '[FormPage] Send form';
}

export class FormRecapitulatifSendForm {
  static readonly type = '[Form Recapitulatif] Send form';
}

export class FormRecapitulatifEditForm {
  static readonly type = '[Form Recapitulatif] Edit form';
}

/** Asks the customer whether to discard the request. */
export class FormRecapitulatifCancel {
  static readonly type = '[Form Recapitulatif] cancel';
}

export class FormConfirmationPageGoToHomePage extends NavigateAction {
  static readonly type = '[Form Confirmation Page] Ho to Home Page';
}

// The end of a request

export class FastStateClearFastState {
  static readonly type = '[Fast State] Clear FAST state';
}

export class FormConfirmationPageClearFastState {
  static readonly type = '[Form confirmation Page] Clear FAST state';
}
