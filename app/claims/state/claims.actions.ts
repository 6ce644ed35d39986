import type { Claim } from '../api/claim-records';
import type { ClaimsPathPayload } from '../api/claims-path-records';
import type { ClaimDeclaration, ClaimFileToUpload } from '../rules/claim-declaration';

abstract class OfDeclaration {
  constructor(readonly payload: { declaration: ClaimDeclaration }) {}
}

/** Begins a declaration: nothing stays of the last one. */
export class UpdateClaimDeclaration extends OfDeclaration {
  static readonly type = '[ClaimDeclarationPage] Update declaration';
}

/** Lays what a step has learnt over the declaration. */
export class UpdateDeclarationFromCustomerInfoPage extends OfDeclaration {
  static readonly type = '[ClaimCustomerInfoPage] Update declaration';
}

/** Asks the engine what can have happened. */
export class GetInitOdmRubric {
  static readonly type = '[ClaimsState] Get Init ODM Rubric';

  constructor(readonly payload: ClaimsPathPayload) {}
}

/**
 * Sends what has happened, and opens the page that comes next, unless the customer goes back meanwhile.
 * Whoever comes back to the same event finds the answers given meanwhile.
 */
export class SendEventGetOdmResponseAndGoToNextStep {
  static readonly type = '[ClaimEventPage] Send event, Get ODM Response and go to next step';

  constructor(
    readonly currentDeclaration: ClaimDeclaration,
    /** The engine's first answer, with the event written into it. */
    readonly odmPayload: ClaimsPathPayload,
    readonly familyType: string,
    readonly eventCode: string,
    /** Its number. */
    readonly contract: string,
  ) {}
}

/**
 * Sends the answers; the engine's reply is the new `getCurrentODMResponse`.
 * The dispatch fails with the post, and never ends for one that a later post has overtaken: show the reply when it is done.
 */
export class GetNextOdmRubric {
  static readonly type = '[ClaimsState] Get Next ODM Rubric';

  constructor(
    readonly payload: ClaimsPathPayload,
    /** False: the screen stays usable meanwhile. */
    readonly coversScreen = true,
  ) {}
}

/** Keeps what was typed and not sent yet when the questions are left; they go on from there. */
export class HoldClaimAnswers {
  static readonly type = '[ClaimSurveyForm] Hold answers';

  constructor(readonly payload: ClaimsPathPayload) {}
}

/** Sends the files; the dispatch fails when one of them does. */
export class UploadClaimFiles {
  static readonly type = '[ClaimDeclarationPage] Upload files';

  constructor(readonly payload: ClaimFileToUpload[]) {}
}

/** Declares the claim for good, once, and opens the last page when the engine has accepted it. */
export class NavigateToNextPage {
  static readonly type = '[ClaimsState] navigate to next page';

  constructor(
    readonly currentOdmResponse: ClaimsPathPayload,
    readonly familyType: string,
    readonly eventCode: string,
    readonly contractNumber: string,
  ) {}
}

/** Looks for addresses that begin like the text. */
export class GetBdgAutoData {
  static readonly type = '[ClaimsState] Get BDG Auto Data';

  constructor(readonly searchItem: string) {}
}

/** Loads the other drivers' insurers. */
export class GetInsuranceCompanyList {
  static readonly type = '[ClaimsState] Get Insurance Company List';
}

/** Looks up whom to ask about a declaration. The dispatch fails with the look-up. */
export class GetClaimContactInformations {
  static readonly type = '[ClaimsState] Get Contact Informations';

  constructor(
    readonly companyCode: string,
    readonly contractNumber: string,
  ) {}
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
