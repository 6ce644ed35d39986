import { contractPath } from 'app/contracts/rules/contract-path';
import { contractNumberIn } from 'app/contracts/state/contract-from-route';
import { contractByNumber } from 'app/contracts/state/contract.selectors';
import { requestGuard } from 'app/shell/request-routes';
import type { RequestFlow } from './pages/demande/request-flow';

/** Medical papers go to whoever manages the contract: where that is another body, the contract's page tells whom to ask. */
export const HealthRequestGuard = requestGuard(
  (store, route) => {
    const contract = store.selectSnapshot(contractByNumber(contractNumberIn(route)));
    return !!contract && (route.data['flow'] as RequestFlow).isOpenFor(contract);
  },
  (route) => ['/', ...contractPath(contractNumberIn(route))],
);
