import { NavigateAction } from 'app/core/state/navigate-action';

/** Opens an online form, or the list of forms if no form is given. */
export class NavigateToFastFormPage extends NavigateAction {
  static readonly type = '[Navigate] Fast form Page';

  constructor(readonly payload: { branchId?: string; formId?: string; contractId?: string }) {
    super();
  }
}
