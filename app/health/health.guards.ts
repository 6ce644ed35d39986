import { contractPath } from 'app/contracts/rules/contract-path';
import { contractNumberIn } from 'app/contracts/state/contract-from-route';
import { contractByNumber } from 'app/contracts/state/contract.selectors';
import { requestGuard } from 'app/shell/request-routes';
import type { RequestFlow } from './pages/demande/request-flow';

/**
 * Opens a request only if the contract allows it. If not, redirects to the contract's page. Medical documents must go to the body that
 * manages the contract, which isn't always the insurer.
 */
export const HealthRequestGuard = requestGuard(
  (store, route) => {
    const contract = store.selectSnapshot(contractByNumber(contractNumberIn(route)));
    return !!contract && (route.data['flow'] as RequestFlow).isOpenFor(contract);
  },
  (route) => ['/', ...contractPath(contractNumberIn(route))],
);
