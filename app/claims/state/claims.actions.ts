import type { Contract } from 'app/contracts/api/customer-records';

/** A claim on its way to the insurer; the steps of the declaration fill it. */
export interface ClaimDeclaration {
  product?: Contract;
  customer?: object;
  documents?: object[];
}

/** Lays what a step has learnt over the declaration. */
export class UpdateClaimDeclaration {
  static readonly type = '[ClaimDeclarationPage] Update declaration';

  constructor(readonly payload: { declaration: ClaimDeclaration }) {}
}
