import type { Claim } from '../api/claim-records';
import type { ClaimsPathPayload } from '../api/claims-path-records';
import type { ClaimDeclaration, ClaimFileToUpload } from '../rules/claim-declaration';

abstract class OfDeclaration {
  constructor(readonly payload: { declaration: ClaimDeclaration }) {}
}

/** Begins a declaration and discards the previous one. */
export class UpdateClaimDeclaration extends OfDeclaration {
  static readonly type = '[ClaimDeclarationPage] Update declaration';
}

/** Adds the data of a step to the declaration. */
export class UpdateDeclarationFromCustomerInfoPage extends OfDeclaration {
  static readonly type = '[ClaimCustomerInfoPage] Update declaration';
}

/** Requests the events that can be declared. */
export class GetInitOdmRubric {
  static readonly type = '[ClaimsState] Get Init ODM Rubric';

  constructor(readonly payload: ClaimsPathPayload) {}
}

/**
 * Sends the event and opens the next page, unless the customer goes back meanwhile. If the event of an unfinished declaration is sent
 * again, its answers are kept.
 */
export class SendEventGetOdmResponseAndGoToNextStep {
  static readonly type = '[ClaimEventPage] Send event, Get ODM Response and go to next step';

  constructor(
    /** Not read: the state fills in what it knows at each request. */
    readonly currentDeclaration: ClaimDeclaration,
    /** The claims engine's first answer, with the event written into it. */
    readonly odmPayload: ClaimsPathPayload,
    readonly familyType: string,
    readonly eventCode: string,
    /** Number of the contract. */
    readonly contract: string,
  ) {}
}

/**
 * Sends the answers to the claims engine, whose reply is then in `ClaimsState.getCurrentODMResponse`. If the request fails, so does the
 * dispatch. If a newer request replaces it, the dispatch never completes, so show the reply only on completion.
 */
export class GetNextOdmRubric {
  static readonly type = '[ClaimsState] Get Next ODM Rubric';

  constructor(
    readonly payload: ClaimsPathPayload,
    /** Whether a loader covers the screen during the request. */
    readonly coversScreen = true,
  ) {}
}

/** Stores answers that aren't sent yet when the customer leaves the questions, to continue with them later. */
export class HoldClaimAnswers {
  static readonly type = '[ClaimSurveyForm] Hold answers';

  constructor(
    readonly payload: ClaimsPathPayload,
    /** The files that the declaration still has. The references of uploaded ones are stored, so that a reload keeps them. */
    readonly files: readonly ClaimFileToUpload[],
  ) {}
}

/** Uploads those of the declaration's files that aren't sent yet. The dispatch fails if one of them can't be sent. */
export class UploadClaimFiles {
  static readonly type = '[ClaimDeclarationPage] Upload files';

  constructor(readonly payload: readonly ClaimFileToUpload[]) {}
}

/** Declares the claim, only once, and opens the last page when the engine has accepted it. */
export class NavigateToNextPage {
  static readonly type = '[ClaimsState] navigate to next page';

  constructor(
    readonly currentOdmResponse: ClaimsPathPayload,
    readonly familyType: string,
    readonly eventCode: string,
    readonly contractNumber: string,
  ) {}
}

/** Requests suggestions for a typed address. */
export class GetBdgAutoData {
  static readonly type = '[ClaimsState] Get BDG Auto Data';

  constructor(readonly searchItem: string) {}
}

/** Loads the insurers to choose from for another person involved in the claim. */
export class GetInsuranceCompanyList {
  static readonly type = '[ClaimsState] Get Insurance Company List';
}

/** Requests the contact for a claim that is being declared. If the request fails, so does the dispatch. */
export class GetClaimContactInformations {
  static readonly type = '[ClaimsState] Get Contact Informations';

  constructor(
    readonly companyCode: string,
    readonly contractNumber: string,
  ) {}
}

/** Opens the page with the progress of the claim, or its summary if the progress isn't available. */
export class OpenClaim {
  static readonly type = '[ClaimsPage] Open claim';

  constructor(readonly claim: Claim) {}
}

export class GetClaimDetailsForDetailPage {
  static readonly type = '[ClaimDetailPage] get claim details';

  constructor(readonly claim: Claim) {}
}

/** Requests the contact for the claims of a contract. */
export class GetClaimContactInformation {
  static readonly type = '[ClaimDetailPage] Get Contact Information';

  constructor(readonly payload: { contractNumber: string; companyCode: string }) {}
}

/** Opens the PDF guide for claims under this guarantee. */
export class OpenClaimPdf {
  static readonly type = '[ClaimDetailPage] open pdf';

  constructor(readonly typeGarantie: string) {}
}

export class GetJuridicProtectionClaimDetailForDetailPage {
  static readonly type = '[ClaimJuridicProtectionDetailPage] get detail for juridic protection claim';

  constructor(readonly claim: Claim) {}
}
