/** Loads what a health contract has reimbursed, unless it is held and recent. */
export class FetchReimbursements {
  static readonly type = '[ReimbursementListComponent] Fetch reimbursements';

  constructor(readonly contractNumber: string) {}
}

/** Loads the guarantees of a health contract outside the collective agreements, before its page opens. */
export class ResolveNotAniGuaranties {
  static readonly type = '[HealthContractPageResolver] Get not Ani guaranties';

  constructor(readonly payload: { contractNumber: string }) {}
}
