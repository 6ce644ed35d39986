import { inject } from '@angular/core';
import { Actions, ofActionDispatched } from '@ngxs/store';
import type { Observable } from 'rxjs';

/**
 * The customer leaves: at a logout, a change of user, and when the demo begins or ends.
 * Every state that holds a customer's data handles it beside its own clearing action, also one that comes with its area:
 * `@Action([ClearCustomerData, ClearHealthState]) clear({ setState }: Context) { setState(defaults); }`.
 */
export class ClearCustomerData {
  static readonly type = '[Customer data] Clear';

  /** At a login, what a session that has run out has left behind goes, unless it is kept for the very customer who is back. */
  constructor(readonly isLogin = false) {}
}

/** Ends every request for the former customer, whose answer must not reach the next one: `takeUntil(customerDataCleared())`. */
export const customerDataCleared = (): Observable<ClearCustomerData> => inject(Actions).pipe(ofActionDispatched(ClearCustomerData));
