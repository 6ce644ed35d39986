/*
 * Defines the messages with which pages, services and other states ask for work on contracts and
 * annuities. An action carries its input in readonly members and does nothing itself; NGXS finds
 * the handlers by the static `type`. Those strings must therefore be unique, as two classes with
 * the same string would set off each other's handlers. Many classes share the shape `{ contract }`
 * and differ in `type` alone, which tells who asked and lets handlers pick the requests they
 * serve.
 */
import { NavigateAction } from 'app/core/state/navigate-action';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import type { ContractTabId } from '../rules/contract-tabs';
import type { IbanEligibility } from '../rules/enumerations';

/**
 * Has no `type`, so each subclass must declare its own. The inherited constructor also gives
 * subclasses the signature that `contractDetailsFromRoute` expects of the class passed to it.
 */
abstract class AboutContract {
  constructor(readonly payload: { contract: Contract }) {}
}

export class AuthenticationServiceClearContractState {
  static readonly type = '[AuthenticationService] Clear Contract state';
}

// Opening

export class ContractsListOpenContract {
  static readonly type = '[ContractsList] Open contract';

  /**
   * The payload is the contract itself, not wrapped in an object as in the subclasses of
   * `AboutContract`.
   */
  constructor(readonly payload: Contract) {}
}

/**
 * Handled by the same method as `ContractsListOpenContract`, so both payloads must keep the same
 * shape.
 */
export class FastFormConfirmationOpenContract {
  static readonly type = '[FastFormConfirmation] Open contract';

  constructor(readonly payload: Contract) {}
}

export class ContractsListOpenAnnuity {
  static readonly type = '[ContractsList] Open annuity';

  /**
   * The handler takes `idRente` from the annuity for the path.
   */
  constructor(readonly payload: Annuity) {}
}

/**
 * The number is a direct member and not in a `payload`, because the navigation table reads
 * `contractNumber` from the action.
 */
export class NavigateContractAutoPartnerGaragePage extends NavigateAction {
  static readonly type = '[Navigate] Contract Auto Partner Garage Page';

  constructor(readonly contractNumber: string) {
    super();
  }
}

export class NavigateContractAutoReportAutoRequestPage extends NavigateAction {
  static readonly type = '[Navigate] Contract Auto Report Auto Request Page';

  constructor(readonly contractNumber: string) {
    super();
  }
}

/**
 * Doesn't always lead to the page: the handler first looks for the intermediary's e-mail address
 * and may open the contact modal instead.
 */
export class AutoDetailsSectionRedirectToInformationReportPage {
  static readonly type = '[ AutoDetailsSection] redirect to information report page';

  constructor(readonly payload: { contractNumber: string }) {}
}

export class AutoDetailsSectionOpenContactModal {
  static readonly type = '[ AutoDetailsSection] open contact modal';

  /**
   * Passed on as the tracking of the modal's button, so each place that opens the modal can be
   * told apart.
   */
  constructor(readonly payload: { trackId: string }) {}
}

/** `fastToOpen` is the contract or annuity whose bank details should be changed. */
export class BankDetailIbanUpdateAction {
  static readonly type = '[BankDetail] Iban Update action';

  /**
   * `idProduct` is the number by which the handler looks up the contract. Both members may be
   * missing, and without `eligibility` the customer is told that the change isn't possible.
   */
  constructor(readonly payload: { eligibility?: IbanEligibility; fastToOpen?: { fastProductFamilly: string; idProduct: string } }) {}
}

/**
 * Needs no data, since the modal's texts don't depend on the annuity.
 */
export class ContractPageOpenThirdOwnerModal {
  static readonly type = '[ContractPage] open Third Owner Modal';
}

export class ContractPageOpenReevaluatedAmountModalInfo {
  static readonly type = '[ContractPage] open Reevaluated Amount Modal Info';
}

// Summary and details

export class ContractPageGetContractSummary {
  static readonly type = '[ContractPage] Get contract summary';

  /** The contract's number. */
  constructor(readonly payload: string) {}
}

/**
 * Sent for home and motor contracts when they are opened. For a home contract it is also what
 * leads to the page, as the opening handler doesn't navigate there itself.
 */
export class ContractPageGetContractsDetailsAndRedirection extends AboutContract {
  static readonly type = '[ContractPage] Get contracts details and redirection';
}

export class EmergencyModalGetContractDetails extends AboutContract {
  static readonly type = '[EmergencyModal] Get contract details';
}

export class CustomerInfoStateGetContractDetails extends AboutContract {
  static readonly type = '[CustomerInfoState] Get contract details';
}

export class HabitationContractPageGetContractDetails extends AboutContract {
  static readonly type = '[HabitationContractpage] Get contract details';
}

/**
 * Can be passed as a class to `contractDetailsFromRoute`, which creates a new instance for each
 * load, including a retry.
 */
export class AutoContractPageGetContractDetails extends AboutContract {
  static readonly type = '[AutoContractPage] Get contract details';
}

export class GoodsProContractPageGetContractDetails extends AboutContract {
  static readonly type = '[GoodsProContractPage] Get contract details';
}

export class AutoPartnerGarageSearchGetContractsDetails extends AboutContract {
  static readonly type = '[AutoPartnerGarageSearch] Get contracts details';
}

export class ClaimContractsGetContractsDetails extends AboutContract {
  static readonly type = '[ClaimContracts] Get contracts details';
}

export class ContractPageGetPetsContractsDetails extends AboutContract {
  static readonly type = '[ContractPage] Get pets contracts details';
}

// Savings

export class ContractPageGetWZSavingsContractDetails extends AboutContract {
  static readonly type = '[ContractPage] Get WZ savings contract details';
}

/**
 * The contract number is the one required member; the others can be left out when they are
 * unknown.
 */
export interface WzTransactionsRequest {
  contractNumber: string;
  walletCode?: string;
  contractStatus?: string;
  companyCode?: string;
}

export class ContractPageGetWZTransactions {
  static readonly type = '[ContractPage] Get WZ Transactions';

  constructor(readonly payload: WzTransactionsRequest) {}
}

export class ContractPageGetRV3100SavingsContractDetails extends AboutContract {
  static readonly type = '[ContractPage] Get RV3100 savings contract details';
}

// Retirement

export class CustomerInfoStateGetRetirementGeneralContractDetails extends AboutContract {
  static readonly type = '[CustomerInfoState] Get retirement general contract details';
}

/**
 * Doesn't extend `AboutContract`, because its payload has the optional `tab` besides the contract.
 */
export class ContractPageGetRetirementGeneralContractsDetails {
  static readonly type = '[ContractPage] Get retirement general contracts details';

  /** `tab` is the tab that opens: its list is loaded, too. */
  constructor(readonly payload: { contract: Contract; tab?: ContractTabId }) {}
}

export class ContractStateGetRetirementSavingsDistributionDetails extends AboutContract {
  static readonly type = '[ContractState] Get retirement savings distribution details';
}

export class ContractStateGetRetirementPensionProjectionDetails extends AboutContract {
  static readonly type = '[ContractState] Get retirement pension projection details';
}

export class ContractPageGetRetirementOperationsDetails extends AboutContract {
  static readonly type = '[ContractPage] Get retirement operations details';
}

export class ContractPageGetRetirementFundsDetails {
  static readonly type = '[ContractPage] Get retirement funds details';

  /**
   * Takes the number inside a payload, unlike the eligibility actions below, where it is a direct
   * member. Handlers have to read it accordingly.
   */
  constructor(readonly payload: { contractNumber: string }) {}
}

export class ContractStateGetRetirementContractExceptionalDepositEligibility {
  static readonly type = '[ContractState] Get Retirement Contract ExceptionalDeposit Eligibility ';

  /**
   * There is no `payload` here: a handler that destructures one would get undefined.
   */
  constructor(readonly contractNumber: string) {}
}

export class RetirementContractPageClearExceptionalDepositEligibility {
  static readonly type = '[RetirementContractPage] clear Exceptiondal Deposit Eligibility cache in contract state';

  /**
   * Names one contract by its number, in the same form as the action that requests the
   * eligibility.
   */
  constructor(readonly contractNumber: string) {}
}

// Annuities

export class ContractPageGetAnnuityDetails {
  static readonly type = '[ContractPage] Get annuity details';

  /**
   * Number and company are both required; the number alone isn't accepted.
   */
  constructor(readonly payload: { annuityNumber: string; annuityCompany: string }) {}
}

/**
 * Carries the bare number as a direct member, without the company that the details request needs.
 */
export class ContractSetAnnuityNumber {
  static readonly type = '[Contract] Set Annuity Number';

  constructor(readonly annuityNumber: string) {}
}
