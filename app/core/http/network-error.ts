/** Failure of a request that wasn't sent because the device is offline. `NetworkInterceptor` tells the customer. */
export class NetworkError extends ErrorEvent {
  constructor() {
    super('networkError');
  }
}
