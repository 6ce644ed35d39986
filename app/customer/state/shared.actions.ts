import type { AddressValidationRequest } from 'app/core/addresses/address-suggestion.service';
import type { PostalAddress } from '../api/personal-data-records';

export class CallbackRequestPageGetBankHolidays {
  static readonly type = '[CallbackRequestPage] Get bank holidays';
}

export class UpdateAddressPageGetSuggestAddress {
  static readonly type = '[UpdateAddressPage] Get suggest address';

  /** What the customer has typed. */
  constructor(readonly searchItem: string) {}
}

/** Sends the address once the postal reference knows it, or the customer has confirmed it. */
export class UpdateAddressPageValidateAddress {
  static readonly type = '[UpdateAddressPage] validate address';

  constructor(
    readonly addressValidationPayload: AddressValidationRequest,
    readonly addressUpdatePayload: PostalAddress,
  ) {}
}

export class UpdateAddressPageOpenAddressCheckModal {
  static readonly type = '[UpdateAddressPage] open address check modal';

  constructor(
    /** As the customer reads it. */
    readonly addressToCheck: string,
    readonly addressToSubmit: PostalAddress,
    /** The address stands in no suggestion: the page goes on by itself. */
    readonly isLinkIssuer = false,
  ) {}
}

export class UpdateAddressPageDropAddressCheck {
  static readonly type = '[UpdateAddressPage] drop address check';

  constructor(readonly drop: boolean) {}
}
