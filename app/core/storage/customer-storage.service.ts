import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { isDemo } from '../state/session';
import { SessionStorageService } from './session-storage.service';

const PREFIX = 'customer/';

/**
 * What this tab keeps for one customer: over a reload, a logout, or the end of their session. Its owner finds it again; whoever logs in next
 * reads nothing of it, and it is gone for good.
 */
@Injectable({ providedIn: 'root' })
export class CustomerStorageService {
  private readonly storage = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  /** Until the next login: what was begun for a customer may end after their session. */
  private customer = '';

  /** At every login, and where a page takes a session up: before anything is read. `customer`: the subject of the identity token. */
  belongTo(customer: string): void {
    this.customer = customer;
    for (const key of Object.keys(this.storage)) {
      if (key.startsWith(PREFIX) && !key.startsWith(ownKey(customer))) this.storage.removeItem(key);
    }
  }

  getItem(key: string): string | null {
    return this.storage.getItem(this.ownKey + key);
  }

  setItem(key: string, value: string): void {
    this.storage.setItem(this.ownKey + key, value);
  }

  removeItem(key: string): void {
    this.storage.removeItem(this.ownKey + key);
  }

  private get ownKey(): string {
    return ownKey(isDemo(this.store) ? 'demo' : this.customer);
  }
}

const ownKey = (customer: string): string => `${PREFIX}${encodeURIComponent(customer)}/`;
