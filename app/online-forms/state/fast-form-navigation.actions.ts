import { NavigateAction } from 'app/core/state/navigate-action';

/** Opens an online request form: the one of a product and contract where they are given. */
export class NavigateToFastFormPage extends NavigateAction {
  static readonly type = '[Navigate] Fast form Page';

  constructor(readonly payload: { branchId?: string; formId?: string; contractId?: string }) {
    super();
  }
}
