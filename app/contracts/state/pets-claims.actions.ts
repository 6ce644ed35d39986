export class FetchPetsClaimList {
  static readonly type = '[PetsClaimsReimbursementListComponent] Fetch claim list';

  constructor(readonly contractNumber: string) {}
}

/** Loads the claims and the reimbursements of each. */
export class FetchPetsReimbursementList {
  static readonly type = '[PetsClaimsReimbursementListComponent] Fetch reimbursement list';

  constructor(readonly contractNumber: string) {}
}
