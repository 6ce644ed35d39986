import type { ActivatedRouteSnapshot } from '@angular/router';
import type { Store } from '@ngxs/store';
import { contractPath } from 'app/contracts/rules/contract-path';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { contractNumberIn } from 'app/contracts/state/contract-from-route';
import { HOME_ROUTE } from 'app/core/app-constants';
import { EXCEPTIONAL_DEPOSIT_ROUTE } from 'app/core/area-constants';
import { requestEndGuard, requestGuard } from 'app/shell/request-routes';
import * as Selectors from './state/deposit.selectors';
import type { ExceptionalDepositStateModel } from './state/deposit.selectors';

/** Whether the customer has begun a deposit on the contract in the URL. */
const isBegun = (store: Store, route: ActivatedRouteSnapshot): boolean =>
  !!store.selectSnapshot(Selectors.eligibility).eligible &&
  store.selectSnapshot(Selectors.currentContractNumber) === contractNumberIn(route);

const contractOf = (route: ActivatedRouteSnapshot) => ['/', ...contractPath(ProductFamily.RETRAITE_INDIVIDUELLE, contractNumberIn(route))];

/**
 * Redirects to the home page after a reload or with a typed URL. A deposit must start on the contract's page, which checks whether it is
 * allowed.
 */
export const ExceptionalDepositEligibilityGuard = requestGuard(isBegun, () => ['/', HOME_ROUTE]);

/** Redirects to the check of the account and the phone number until the customer has confirmed them. */
export const ExceptionalDepositCheckGuard = requestGuard(
  (store, route) => !isBegun(store, route) || store.selectSnapshot(Selectors.isChecked),
  (route) => ['/', ProductFamily.RETRAITE_INDIVIDUELLE, EXCEPTIONAL_DEPOSIT_ROUTE, contractNumberIn(route)],
);

/**
 * Opens the page that asks for the code only if the deposit is complete and the customer has agreed to it. If not, redirects to the
 * contract's page.
 */
export const ExceptionalDepositCompleteGuard = requestGuard((store, route) => {
  const { montantBrut, compartimentFiscal, repartitionFonds } = store.selectSnapshot(Selectors.deposit);
  const isWhole = montantBrut > 0 && !!compartimentFiscal && repartitionFonds.length > 0;
  return isWhole && isBegun(store, route) && store.selectSnapshot(Selectors.isAgreed);
}, contractOf);

/**
 * Opens one of the last pages only if the deposit has ended with this outcome, also after a reload or a new login. If not, redirects to
 * the contract's page.
 */
export const exceptionalDepositEndGuard = (outcome: ExceptionalDepositStateModel['outcome']) =>
  requestEndGuard(
    (store, route) =>
      store.selectSnapshot(Selectors.outcome) === outcome &&
      store.selectSnapshot(Selectors.currentContractNumber) === contractNumberIn(route),
    contractOf,
  );
