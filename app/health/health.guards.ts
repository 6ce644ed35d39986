import { inject } from '@angular/core';
import { CanActivateFn, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { contractPath } from 'app/contracts/rules/contract-path';
import { contractNumberIn } from 'app/contracts/state/contract-from-route';
import { contractByNumber } from 'app/contracts/state/contract.selectors';
import type { RequestFlow } from './pages/demande/request-flow';

/** Medical papers go to whoever manages the contract: where that is another body, the contract's page tells whom to ask. */
export const HealthRequestGuard: CanActivateFn = (route) => {
  const number = contractNumberIn(route);
  const contract = inject(Store).selectSnapshot(contractByNumber(number));
  const { isOpenFor } = route.data['flow'] as RequestFlow;
  return (!!contract && isOpenFor(contract)) || inject(Router).createUrlTree(['/', ...contractPath(number)]);
};
