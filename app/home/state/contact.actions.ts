/** Loads the coordinates of an address for the map. */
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

/** Succeeds only once the request has been accepted. */
export class SendCallbackRequest {
  static readonly type = '[CallbackRequestPage] Send Callback Request';

  constructor(readonly payload: CallbackRequestForm) {}
}
