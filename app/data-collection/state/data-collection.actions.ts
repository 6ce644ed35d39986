/*
 * Defines the messages by which guards, pages and steps drive the regulatory data collection. The
 * customer file has to be loaded before the form is initialised; the steps then report their
 * answers, and sending them leads to the confirmation or back to an incomplete step. NGXS finds
 * the handlers by the static type text, so each text must stay unique.
 */
import { NavigateAction } from 'app/core/state/navigate-action';
import type { LcbftDataCollectionForm, LcbftFormName } from '../rules/collection-form';

/** Asks the back end whether the customer must update the regulatory file. */
export class CheckLcbftActualisation {
  static readonly type = '[LcbftSavingsContractGuard] Check if customer need actualisation ';

  constructor(readonly idRce: string) {}
}

/**
 * A customer without a file is no failure: the state then holds a file with only this number.
 */
export class GetLcbftCustomerData {
  static readonly type = '[LcbftSavingsContractGuard] Get LCBFT customer Data';

  constructor(readonly idRce: string) {}
}

/** Stores the contract that opens after the update. */
export class SetSavingContractNumber {
  static readonly type = '[LcbftSavingsContractGuard] Set saving contract number to redirect to';

  /**
   * Without an argument, the stored number is overwritten with undefined.
   */
  constructor(readonly savingContractNumberToRedirectTo?: string) {}
}

/**
 * One dispatch requests all code lists, so there is no name to pass.
 */
export class GetLcbftNomenclatures {
  static readonly type = '[LcbftDataCollectionResolver] Get Somenclatures';
}

/**
 * The handler throws if no customer file is held. Answers already stored survive a repetition.
 */
export class InitLcbftDataCollectionForm {
  static readonly type = '[LcbftDataCollectionResolver] Init LcbftDataCollection Form';
}

/** Stores the current answers of a step. */
export class UpdateLcbftForm<Name extends LcbftFormName = LcbftFormName> {
  static readonly type = '[LcbftCollectionFormPage] Update Form';

  /**
   * The slot replaces the stored one as a whole, so it must contain the complete model.
   */
  constructor(
    readonly form: Name,
    readonly slot: LcbftDataCollectionForm[Name],
  ) {}
}

/** Sends all answers and opens the confirmation. If a step is incomplete, opens that step instead. */
export class SendCustomerData {
  static readonly type = '[LcbftDataCollectionComplementsPage] Send Customer Data';
}

export class ClearLcbftDataCollectionState {
  static readonly type = '[AuthenticationService] Clear LCBFT Data Collection State';
}

export class NavigateToLcbftStep1 extends NavigateAction {
  static readonly type = '[LcbftDataCollectionOnboardingPage] Navigate to Step 1';
}

export class NavigateToLcbftStep2 extends NavigateAction {
  static readonly type = '[LcbftDataCollectionCivilityStep] Navigate to Step 2';
}

export class NavigateToLcbftStep3 extends NavigateAction {
  static readonly type = '[LcbftDataCollectionSituationStep] Navigate to Step 3';
}

export class NavigateToLcbftStep4 extends NavigateAction {
  static readonly type = '[LcbftDataCollectionPatrimonyStep] Navigate to Step 4';
}

/**
 * Dispatched by the state once the update has succeeded.
 */
export class NavigateToLcbftStep5 extends NavigateAction {
  static readonly type = '[LcbftDataCollectionComplementsStep] Navigate to Step 5';
}
