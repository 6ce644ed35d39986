export class FetchPetsClaimList {
  static readonly type = '[PetsClaimsReimbursementListComponent] Fetch claim list';

  constructor(readonly contractNumber: string) {}
}

/** The claims and what each has reimbursed. */
export class FetchPetsReimbursementList {
  static readonly type = '[PetsClaimsReimbursementListComponent] Fetch reimbursement list';

  constructor(readonly contractNumber: string) {}
}
