/*
 * Defines the actions by which pages and states ask for the customer's profile data, change them,
 * and learn of a success. The classes carry a type string and, where needed, the data for the
 * request; the work is done in `CustomerProfileState`. Several pages have their own action for the
 * same load, and one handler takes them together. NGXS finds handlers by the type string, so each
 * string must be unique and a subclass needs its own.
 */
import type { ContactPreferencesUpdateRequest, DematerializationStatus, PostalAddress } from '../api/personal-data-records';

// Requests of the home page

export class HomePageGetHabitationDetails {
  static readonly type = '[HomePage] Get Habitation details';
}

/**
 * Leads to one request for each active health contract, and to none if the customer has no such
 * contract.
 */
export class HomePageGetReimbursementList {
  static readonly type = '[HomePage] Get Reimbursement list';
}

export class HomePageGetRetirementContractDetails {
  static readonly type = '[HomePage] Get retirement contract details';
}

/**
 * Asks for the proposals of the contracts that can have some. The action of the savings section
 * below has the same handler.
 */
export class HomePageGetPropositions {
  static readonly type = '[HomePage] Get Propositions';
}

// Proposals of advisers

export class SavingsDetailSectionGetPropositions {
  static readonly type = '[SavingsDetailSection] Get Propositions';
}

/**
 * Loads the proposals of one contract. They are kept under `numContract`, so those of different
 * contracts don't replace each other.
 */
export class CustomerInfoStateGetPropositionContract {
  static readonly type = '[CustomerInfoState] Get proposition contract';

  constructor(readonly payload: { numContract: string; codeCompagnie: string; codePortefeuille: string }) {}
}

/** Opens the partner's site on which the customer answers a proposal. */
export class ContractListComponentNavigateToTellavo {
  static readonly type = '[ContractListComponent] Navigate To Tellavo';

  /** `numeroArbitrage` identifies the proposal. */
  constructor(readonly payload: { numeroContract: string; numeroArbitrage: string; codeCompagnie: string; codePortefeuille: string }) {}
}

// Personal data

export class SettingsPageGetContactInformation {
  static readonly type = '[SettingsPage] Get Contact information';
}

/**
 * Shares its handler with the action of the settings, so information that one of them has loaded
 * serves the other.
 */
export class CallbackRequestPageGetContactInformation {
  static readonly type = '[CallbackRequestPage] Get Contact information';
}

export class SettingsPageGetDematerializationStatus {
  static readonly type = '[SettingsPage] Get Dematerialization Status';
}

/**
 * Makes do with a status that is already held, whereas the action of the settings asks for it
 * again.
 */
export class SavingsDetailSectionGetDematerializationStatus {
  static readonly type = '[SavingsDetailSection] Get Dematerialization Status';
}

/**
 * The four address actions differ only in who sends them. Whichever comes first loads the address,
 * and the others find it in the store.
 */
export class ContactStateGetAddress {
  static readonly type = '[ContactState] Get Address';
}

export class AutoReportRequestPageGetAddress {
  static readonly type = '[AutoReportRequestPage] Get address';
}

export class SettingsPageGetAddress {
  static readonly type = '[SettingsPage] Get address';
}

export class GoodsProContractPageGetAddress {
  static readonly type = '[GoodsProContractPageGetAddress] Get address';
}

export class CustomerInfoStateGetBankDetails {
  static readonly type = '[CustomerInfoState] Get Bank Details';

  /** `again` loads the details although there are some: they have changed, but are shown until the new ones arrive. */
  constructor(readonly again = false) {}
}

/**
 * Has no `again`, so the handler accepts details that are already held, and shows a message if
 * loading them fails.
 */
export class SettingsPageGetBankDetails {
  static readonly type = '[SettingsPage] Get Bank Details';
}

/** Discards the bank details after a change, so that the next page that shows them loads them again. */
export class CustomerInfoStateResetBankDetails {
  static readonly type = '[CustomerInfoState] Reset Bank Details';
}

// Changes of the profile. The pages listen to an action that reports the success; other outcomes are shown as messages.

export class UpdateLandlinePageUpdateLandline {
  static readonly type = '[UpdateLandlinePage] Update Landline';

  constructor(readonly payload: string) {}
}

/**
 * Sent last, when the contact data in the store have been changed, so a page that reacts to it
 * already reads the new number.
 */
export class CustomerInfoStateUpdateLandlineSuccess {
  static readonly type = '[CustomerInfoState] Update Landline success';
}

export class UpdateContactPreferencesPageUpdateContactPreferences {
  static readonly type = '[UpdateContactPreferencesPage] Update Contact preferences';

  /**
   * After a success, the `consentements` of these preferences are also copied into the loaded
   * contact information.
   */
  constructor(readonly payload: { preferences: ContactPreferencesUpdateRequest }) {}
}

export class CustomerInfoStateUpdateContactPreferencesSuccess {
  static readonly type = '[CustomerInfoState] Update contact preferences success';
}

export class UpdateAddressPageUpdateAddress {
  static readonly type = '[UpdateAddressPage] Update Address';

  /**
   * The address is stored as it is given here, and in a converted form in the customer's record.
   */
  constructor(readonly payload: { address: PostalAddress }) {}
}

export class CustomerInfoStateUpdateAddressSuccess {
  static readonly type = '[CustomerInfoState] Update address success';
}

/**
 * Gives the four actions below one constructor. They have one handler, which reads the record and
 * not the class, so whichever switch is turned, the sender must fill in the current choice for the
 * other lines too.
 */
abstract class SetDematerializationStatus {
  /** The whole record, with all lines of business. */
  constructor(readonly dematerialization: DematerializationStatus) {}
}

export class SettingsPageSetIARDContractsDematerializationStatus extends SetDematerializationStatus {
  static readonly type = '[SettingsPage] Set IARD contracts Dematerialization Status';
}

export class SettingsPageSetHealthContractsDematerializationStatus extends SetDematerializationStatus {
  static readonly type = '[SettingsPage] Set Health contracts Dematerialization Status';
}

export class SettingsPageSetSavingContractsDematerializationStatus extends SetDematerializationStatus {
  static readonly type = '[SettingsPage] Set Saving contracts Dematerialization Status';
}

export class SettingsPageSetRetirementAndPrevoyanceContractsDematerializationStatus extends SetDematerializationStatus {
  static readonly type = '[SettingsPage] Set Retirement and Prevoyance contracts Dematerialization Status';
}

export class UpdateMaritalStatusPageUpdateMaritalStatus {
  static readonly type = '[UpdateMaritalStatusPage] Update Marital Status';

  /**
   * Stored as `situationMaritale` once the change has been accepted.
   */
  constructor(readonly maritalStatus: string) {}
}

export class UpdateHousingQualityPageUpdateHousingQuality {
  static readonly type = '[UpdateHousingQualityPage] Update Housing Quality';

  /**
   * Stored as `codeQualiteOccupant` once the change has been accepted.
   */
  constructor(readonly housingQuality: string) {}
}

export class UpdateProfessionPageUpdateProfession {
  static readonly type = '[UpdateProfessionPage] Update Profession';

  constructor(readonly profession: string) {}
}

export class UpdateHomeIncomePageUpdateHomeIncome {
  static readonly type = '[UpdateHomeIncomePage] Update Home Income';

  /**
   * Stored as `codeTrancheRevenu` once the change has been accepted.
   */
  constructor(readonly homeIncome: string) {}
}

export class UpdateChildrenCountPageUpdateChildrenCount {
  static readonly type = '[UpdateChildrenCountPage] Update children count';

  /**
   * The API gets the count as given, but the store keeps a number: '3' is stored as 3.
   */
  constructor(readonly payload: { count: number | string }) {}
}
