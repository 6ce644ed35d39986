import type { FastQuestion } from '../api/fast-records';
import type { AnswerValue } from '../rules/fast-answers';
import { NavigateAction } from 'app/core/state/navigate-action';

// Loads

export class FormsPageLoadBranches {
  static readonly type = '[FormsPage] Load Branches';
}

export class FormsPageLoadFormsForBranch {
  static readonly type = '[FormsPage] Load forms for branch';

  /** A branch's code, title or product family. */
  constructor(readonly branchId: string) {}
}

/** The form of an address, in place of the one that is held. */
export class FormResolverLoadForm {
  static readonly type = '[FormResolverServiceLoadForm] Load form';

  constructor(readonly payload: { branchId: string; formId: string; contractId: string }) {}
}

export class FileInputGetIvoDocumentDownloadUrls {
  static readonly type = '[FileInput] Get IVO document download URLs';
}

// The form that is filled in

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

/** Asks the rules service once more when it has not heard the last answer. */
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

/** Asks whether the request is to be given up. */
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
