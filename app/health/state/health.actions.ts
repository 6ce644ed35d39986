import { NavigateAction } from 'app/core/state/navigate-action';

abstract class AboutContract {
  constructor(readonly payload: { contractNumber: string }) {}
}

abstract class AboutReimbursement {
  constructor(readonly payload: { contractNumber: string; reimbursementId: string }) {}
}

export class ClearHealthState {
  static readonly type = '[AuthenticationService] Clear Health state';
}

export class GetRecipients extends AboutContract {
  static readonly type = '[HealthState] Get recipients';
}

export class GetHealthDetailsRecipients extends AboutContract {
  static readonly type = '[HealthDetailsPage] Get recipients';
}

export class GetHealthDetailsPlan extends AboutContract {
  static readonly type = '[HealthDetailsPage] Get plan';
}

/** Loads what a health contract has reimbursed, unless it is held whole. */
export class FetchReimbursements {
  static readonly type = '[ReimbursementListComponent] Fetch reimbursements';

  constructor(readonly contractNumber: string) {}
}

export class GetReimbursementDetails extends AboutReimbursement {
  static readonly type = '[ReimbursementListComponent] Get reimbursement details';
}

export class DownloadReimbursementDetailsFile extends AboutReimbursement {
  static readonly type = '[ReimbursementListComponent] Download reimbursement details file';
}

export class GetThirdPartyCards {
  static readonly type = '[ThirdPartyCardPage] Get third party cards';
}

/** The guide of the insurer's own staff. */
export class GetGuarantiesCollaboratorFile {
  static readonly type = '[HealthGuarantiesList] Get guaranties collaborator file';
}

export class GetAniGuaranties extends AboutContract {
  static readonly type = '[HealthGuarantiesList] Get Ani guaranties';
}

export class GetNotAniGuaranties extends AboutContract {
  static readonly type = '[HealthGuarantiesList] Get not Ani guaranties';
}

/** Loads the guarantees of a health contract outside the collective agreements, before its page opens. */
export class ResolveNotAniGuaranties extends AboutContract {
  static readonly type = '[HealthContractPageResolver] Get not Ani guaranties';
}

/** Opens the contract's page at its payments. */
export class NavigateToHealthContractReimbursement extends NavigateAction {
  static readonly type = '[Navigate] Health Contract Reimbursement';

  constructor(readonly payload: { contractNumber: string }) {
    super();
  }
}
