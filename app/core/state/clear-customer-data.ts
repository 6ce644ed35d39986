import { inject } from '@angular/core';
import { Actions, ofActionDispatched } from '@ngxs/store';
import type { Observable } from 'rxjs';

/**
 * Dispatched to clear the customer's data: at a logout, at a change of user, when the demo begins, and at a login in the phone app, where
 * an expired session may have left data. Every state that holds a customer's data must handle it, also a lazy-loaded state. If the state
 * has a clearing action of its own, one method handles both: `@Action([ClearCustomerData, ClearHealthState]) clear({ setState }: Context) {
 * setState(defaults); }`.
 */
export class ClearCustomerData {
  static readonly type = '[Customer data] Clear';

  /**
   * `isLogin`: set at a login, which clears the data left by an expired session. Data kept for the same customer's return are not cleared
   * then.
   */
  constructor(readonly isLogin = false) {}
}

/**
 * Emits when the customer's data are cleared. Cancels requests whose answer must not reach the next customer:
 * `takeUntil(customerDataCleared())`.
 */
export const customerDataCleared = (): Observable<ClearCustomerData> => inject(Actions).pipe(ofActionDispatched(ClearCustomerData));
