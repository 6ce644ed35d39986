/** Finds the place of an address on the map. */
export class LoadContactMap {
  static readonly type = '[Intermediary Page] Load Map Box Contacts';

  constructor(readonly address: string) {}
}

export interface CallbackRequestForm {
  lastname: string | null;
  firstname: string | null;
  company: string | null;
  /** Ten digits. */
  phone: string;
  /** "DDMMYYYY" */
  callbackDate: string;
  callbackTimeSlot: string;
  comments: string | null;
}

/** Succeeds once the request has been taken. */
export class SendCallbackRequest {
  static readonly type = '[CallbackRequestPage] Send Callback Request';

  constructor(readonly payload: CallbackRequestForm) {}
}
