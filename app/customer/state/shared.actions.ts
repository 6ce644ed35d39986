import type { AddressValidationRequest } from 'app/core/addresses/address-suggestion.service';
import type { PostalAddress } from '../api/personal-data-records';

export class CallbackRequestPageGetBankHolidays {
  static readonly type = '[CallbackRequestPage] Get bank holidays';
}

export class UpdateAddressPageGetSuggestAddress {
  static readonly type = '[UpdateAddressPage] Get suggest address';

  /** The text that the customer has typed. */
  constructor(readonly searchItem: string) {}
}

/** Checks the new address. Sends it if it is known, or else once the customer has confirmed it. */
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
    /** The address as the customer reads it. */
    readonly addressToCheck: string,
    readonly addressToSubmit: PostalAddress,
    /**
     * Whether the customer has tapped "Mon adresse n'est pas proposée". If so, the confirmation doesn't send the address yet: the customer
     * still has to submit the form.
     */
    readonly isLinkIssuer = false,
  ) {}
}

export class UpdateAddressPageDropAddressCheck {
  static readonly type = '[UpdateAddressPage] drop address check';

  constructor(readonly drop: boolean) {}
}
