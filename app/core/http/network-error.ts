/** The failure of a request that was not sent because the device is offline: the customer has been told already. */
export class NetworkError extends ErrorEvent {
  constructor() {
    super('networkError');
  }
}
