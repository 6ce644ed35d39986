import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { DeviceService } from '../device/device.service';
import { isDemo } from '../state/session';
import { SessionStorageService } from './session-storage.service';

const PREFIX = 'customer/';
/** Begins the names of the requests that may have been sent. On the phone a session ends with the app, and they are known after it, too. */
export const MAYBE_SENT = 'unknown';

/**
 * What this tab keeps for one customer: over a reload, a logout, or the end of their session. Its owner finds it again; whoever logs in next
 * reads nothing of it, and it is gone for good.
 */
@Injectable({ providedIn: 'root' })
export class CustomerStorageService {
  private readonly device = inject(DeviceService);
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  /** Until the next login: what was begun for a customer may end after their session. */
  private customer = '';

  /** At every login, and where a page takes a session up: before anything is read. `customer`: the subject of the identity token. */
  belongTo(customer: string): void {
    this.customer = customer;
    for (const storage of [this.session, localStorage]) removeAll(storage, (key) => !key.startsWith(ownKey(customer)));
  }

  /** What the phone keeps longer than a session goes with its customer. */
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
