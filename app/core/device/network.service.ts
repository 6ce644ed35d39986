/*
 * Passes the network's status, once or at each change, from the platform port to its callers.
 */
import { Injectable, inject } from '@angular/core';
import { NetworkStatus, PLATFORM } from 'app/core/platform/platform-port';

@Injectable({ providedIn: 'root' })
export class NetworkService {
  private readonly network = inject(PLATFORM).network;

  getStatus(): Promise<NetworkStatus> {
    return this.network.status();
  }

  /**
   * The event's name is ignored. Nothing is returned with which to remove the listener.
   */
  addListener(_event: 'networkStatusChange', listener: (status: NetworkStatus) => void): void {
    this.network.onChange(listener);
  }
}
