import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { DeviceService } from '../device/device.service';
import { isDemo } from '../state/session';
import { SessionStorageService } from './session-storage.service';

const PREFIX = 'customer/';
/**
 * Prefix for the keys of requests that may have been sent. The phone app keeps them in the local storage, as its session ends when the app
 * is closed.
 */
export const MAYBE_SENT = 'unknown';
/** Prefix for the keys of URLs that confirm a sent request. */
const END = 'end:';

/**
 * Stores data of one customer in this tab, beyond a reload, a logout or the end of the session. The same customer finds them again after
 * the next login; for another one, they are deleted.
 */
@Injectable({ providedIn: 'root' })
export class CustomerStorageService {
  private readonly device = inject(DeviceService);
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  /** Identifier of the customer who logged in last. Kept after the logout, because an operation may end after its customer's session. */
  private customer = '';

  /**
   * Deletes the data of other customers. Called at every login and when a page restores a session, before anything is read. `customer`:
   * subject of the identity token.
   */
  belongTo(customer: string): void {
    this.customer = customer;
    for (const storage of [this.session, localStorage]) removeAll(storage, (key) => !key.startsWith(ownKey(customer)));
  }

  /** Deletes the data that the phone app keeps beyond a session. Called when the app's user changes. */
  forget(): void {
    removeAll(localStorage);
  }

  getItem(key: string): string | null {
    return this.storageOf(key).getItem(this.ownKey + key);
  }

  setItem(key: string, value: string): void {
    this.storageOf(key).setItem(this.ownKey + key, value);
  }

  removeItem(key: string): void {
    this.storageOf(key).removeItem(this.ownKey + key);
  }

  /** Remembers that a URL confirms a request that this customer has sent. */
  addEnd(url: string): void {
    this.setItem(END + url, 'true');
  }

  isEnd(url: string): boolean {
    return !!this.getItem(END + url);
  }

  /** Removes a URL from the list of every customer. */
  forgetEnd(url: string): void {
    removeAll(this.session, (key) => key.endsWith(`/${END}${url}`));
  }

  private storageOf(key: string): Storage {
    return key.startsWith(MAYBE_SENT) && this.device.isApp() ? localStorage : this.session;
  }

  private get ownKey(): string {
    return ownKey(isDemo(this.store) ? 'demo' : this.customer);
  }
}

const ownKey = (customer: string): string => `${PREFIX}${encodeURIComponent(customer)}/`;

function removeAll(storage: Storage, isMeant: (key: string) => boolean = () => true): void {
  for (const key of Object.keys(storage)) if (key.startsWith(PREFIX) && isMeant(key)) storage.removeItem(key);
}
