import type { Claim } from '../api/claim-records';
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

/** Opens how far the claim has come, or what is known of it. */
export class OpenClaim {
  static readonly type = '[ClaimsPage] Open claim';

  constructor(readonly claim: Claim) {}
}

export class GetClaimDetailsForDetailPage {
  static readonly type = '[ClaimDetailPage] get claim details';

  constructor(readonly claim: Claim) {}
}

/** Looks up who handles the claims of a contract. */
export class GetClaimContactInformation {
  static readonly type = '[ClaimDetailPage] Get Contact Information';

  constructor(readonly payload: { contractNumber: string; companyCode: string }) {}
}

/** Opens the guide for claims of this guarantee. */
export class OpenClaimPdf {
  static readonly type = '[ClaimDetailPage] open pdf';

  constructor(readonly typeGarantie: string) {}
}

export class GetJuridicProtectionClaimDetailForDetailPage {
  static readonly type = '[ClaimJuridicProtectionDetailPage] get detail for juridic protection claim';

  constructor(readonly claim: Claim) {}
}
