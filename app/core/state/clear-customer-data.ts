import { InjectionToken, inject } from '@angular/core';
import { Store } from '@ngxs/store';

/** Each state that holds a customer's data provides the action that empties it (`multi`). */
export const CUSTOMER_DATA_CLEARING = new InjectionToken<(() => object)[]>('Actions that empty the states with customer data');

/** Empties every state that holds a customer's data: at a change of user, and when the demo begins or ends. */
export function customerDataClearer(): () => void {
  const store = inject(Store);
  const clearing = inject(CUSTOMER_DATA_CLEARING, { optional: true }) ?? [];
  return () => store.dispatch(clearing.map((action) => action()));
}
