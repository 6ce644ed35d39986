/*
 * Declares the actions that the health pages and the health state dispatch to the store. Abstract
 * bases fix the shape of the data, and most exported classes add just a `type`, by which NGXS
 * finds the handlers. Actions with the same base can share one handler, since their data looks
 * alike. The steps of a request build on each other: starting one comes first, then the updates,
 * then the sending, which carries no data itself.
 */
import { NavigateAction } from 'app/core/state/navigate-action';
import type { QuotationRequest, ReimbursementRequest } from '../rules/health-request';

/**
 * Subclasses inherit this constructor, so they are created with `{ contractNumber }`.
 */
abstract class AboutContract {
  constructor(readonly payload: { contractNumber: string }) {}
}

/**
 * Both values are needed to ask the back end for a payment, while the state files the details
 * under `reimbursementId` alone.
 */
abstract class AboutReimbursement {
  constructor(readonly payload: { contractNumber: string; reimbursementId: string }) {}
}

/**
 * Partial, because a step hands over just the fields it has asked for. The handler merges them
 * into the current request, so fields that are left out keep their values.
 */
abstract class ReimbursementStep {
  constructor(readonly payload: { reimbursement: Partial<ReimbursementRequest> }) {}
}

abstract class QuotationStep {
  constructor(readonly payload: { quotation: Partial<QuotationRequest> }) {}
}

/** `id`: index of the card, which is also the index of its PDF. */
abstract class AboutCard {
  constructor(readonly payload: { id: number }) {}
}

/**
 * Has the same handler as `ClearCustomerData`, which puts the health state back to its defaults.
 */
export class ClearHealthState {
  static readonly type = '[AuthenticationService] Clear Health state';
}

/**
 * Handled in the same way as `GetHealthDetailsRecipients`; the two differ in their `type` alone.
 */
export class GetRecipients extends AboutContract {
  static readonly type = '[HealthState] Get recipients';
}

export class GetHealthDetailsRecipients extends AboutContract {
  static readonly type = '[HealthDetailsPage] Get recipients';
}

export class GetHealthDetailsPlan extends AboutContract {
  static readonly type = '[HealthDetailsPage] Get plan';
}

/** Loads the payments of a health contract, unless they are complete or already loading. */
export class FetchReimbursements {
  static readonly type = '[ReimbursementListComponent] Fetch reimbursements';

  /**
   * The number is a direct property here, not part of a `payload`, and the handler reads it that
   * way.
   */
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

/** Opens the guide to benefits for the insurer's own staff. */
export class GetGuarantiesCollaboratorFile {
  static readonly type = '[HealthGuarantiesList] Get guaranties collaborator file';
}

export class GetAniGuaranties extends AboutContract {
  static readonly type = '[HealthGuarantiesList] Get Ani guaranties';
}

export class GetNotAniGuaranties extends AboutContract {
  static readonly type = '[HealthGuarantiesList] Get not Ani guaranties';
}

/** Loads the guarantees of a health contract outside the collective agreements, before the contract's page opens. */
export class ResolveNotAniGuaranties extends AboutContract {
  static readonly type = '[HealthContractPageResolver] Get not Ani guaranties';
}

/** Opens the contract's page with the list of payments. */
export class NavigateToHealthContractReimbursement extends NavigateAction {
  static readonly type = '[Navigate] Health Contract Reimbursement';

  constructor(readonly payload: { contractNumber: string }) {
    super();
  }
}

/**
 * The contract number is a direct property, because the functions in the navigation table take it
 * from the action itself.
 */
abstract class ToNextStep extends NavigateAction {
  constructor(readonly contractNumber: string) {
    super();
  }
}

export class NavigateFromReimbursementStep1ToStep2 extends ToNextStep {
  static readonly type = '[Navigate] From Reimbursement Step 1 to Reimbursement Step 2';
}

export class NavigateFromQuotationStep1ToStep2 extends ToNextStep {
  static readonly type = '[Navigate] From Quotation Step 1 to Quotation step2';
}

/**
 * Replaces the current request, so updates that were dispatched before it are lost. It also loads
 * the recipients of the contract.
 */
export class StartNewReimbursement extends AboutContract {
  static readonly type = '[ReimbursementPage] Start new reimbursement';
}

export class UpdateReimbursementStep1 extends ReimbursementStep {
  static readonly type = '[ReimbursementStep1Page] Update reimbursement';
}

export class UpdateReimbursementStep2 extends ReimbursementStep {
  static readonly type = '[ReimbursementStep2Page] Update reimbursement';
}

export class UpdateReimbursementStep3 extends ReimbursementStep {
  static readonly type = '[ReimbursementStep3Page] Update reimbursement';
}

/**
 * The handler sends what the state holds at that moment, so the updates of the steps have to be
 * dispatched before.
 */
export class SendReimbursement {
  static readonly type = '[ReimbursementStep3Page] Send reimbursement';
}

export class StartNewQuotation extends AboutContract {
  static readonly type = '[QuotationPage] Start new quotation';
}

export class UpdateQuotationStep1 extends QuotationStep {
  static readonly type = '[QuotationStep1Page] Update quotation';
}

export class UpdateQuotationStep2 extends QuotationStep {
  static readonly type = '[QuotationStep2Page] Update quotation';
}

export class SendQuotation {
  static readonly type = '[QuotationStep2Page] Send quotation';
}

/** Opens the phone's share dialog with the card's file. */
export class ShareThirdPartyCards extends AboutCard {
  static readonly type = '[ThirdPartyCardPage] Share third party cards';
}

export class DownloadThirdPartyCards extends AboutCard {
  static readonly type = '[ThirdPartyCardPage] Download third party cards';
}
