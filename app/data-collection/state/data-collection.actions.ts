/** Asks whether the customer must update the file. */
export class CheckLcbftActualisation {
  static readonly type = '[LcbftSavingsContractGuard] Check if customer need actualisation ';

  constructor(readonly idRce: string) {}
}

export class GetLcbftCustomerData {
  static readonly type = '[LcbftSavingsContractGuard] Get LCBFT customer Data';

  constructor(readonly idRce: string) {}
}

/** The contract to which the customer goes on afterwards. */
export class SetSavingContractNumber {
  static readonly type = '[LcbftSavingsContractGuard] Set saving contract number to redirect to';

  constructor(readonly savingContractNumberToRedirectTo?: string) {}
}

export class GetLcbftNomenclatures {
  static readonly type = '[LcbftDataCollectionResolver] Get Somenclatures';
}

export class InitLcbftDataCollectionForm {
  static readonly type = '[LcbftDataCollectionResolver] Init LcbftDataCollection Form';
}

export class SendCustomerData {
  static readonly type = '[LcbftDataCollectionComplementsPage] Send Customer Data';
}

export class ClearLcbftDataCollectionState {
  static readonly type = '[AuthenticationService] Clear LCBFT Data Collection State';
}
