import { Injectable, InjectionToken, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { Subject } from 'rxjs';

/** Each state that holds a customer's data provides the action that empties it (`multi`). */
export const CUSTOMER_DATA_CLEARING = new InjectionToken<(() => object)[]>('Actions that empty the states with customer data');

/** Empties every state that holds a customer's data: at a logout, a change of user, and when the demo begins. */
@Injectable({ providedIn: 'root' })
export class CustomerDataService {
  private readonly store = inject(Store);
  private readonly clearing = inject(CUSTOMER_DATA_CLEARING, { optional: true }) ?? [];
  private readonly clearings = new Subject<void>();

  /** Ends every request for the former customer: its answer must not reach the next one. */
  readonly cleared$ = this.clearings.asObservable();

  clear(): void {
    this.clearings.next();
    this.store.dispatch(this.clearing.map((action) => action()));
  }
}
