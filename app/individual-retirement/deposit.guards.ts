import type { ActivatedRouteSnapshot } from '@angular/router';
import type { Store } from '@ngxs/store';
import { contractPath } from 'app/contracts/rules/contract-path';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { contractNumberIn } from 'app/contracts/state/contract-from-route';
import { HOME_ROUTE } from 'app/core/app-constants';
import { EXCEPTIONAL_DEPOSIT_ROUTE } from 'app/core/area-constants';
import { requestGuard } from 'app/shell/request-routes';
import * as Selectors from './state/deposit.selectors';
import type { ExceptionalDepositStateModel } from './state/deposit.selectors';

/** Whether the deposit that was begun is one on the contract of the address. */
const isBegun = (store: Store, route: ActivatedRouteSnapshot): boolean =>
  !!store.selectSnapshot(Selectors.eligibility).eligible &&
  store.selectSnapshot(Selectors.currentContractNumber) === contractNumberIn(route);

const contractOf = (route: ActivatedRouteSnapshot) => ['/', ...contractPath(ProductFamily.RETRAITE_INDIVIDUELLE, contractNumberIn(route))];

/** A deposit begins on its contract's page, which asks whether it is allowed: a reload or a typed address has no answer. */
export const ExceptionalDepositEligibilityGuard = requestGuard(isBegun, () => ['/', HOME_ROUTE]);

/** Nobody gets by the check of the account and the phone number. */
export const ExceptionalDepositCheckGuard = requestGuard(
  (store, route) => !isBegun(store, route) || store.selectSnapshot(Selectors.isChecked),
  (route) => ['/', ProductFamily.RETRAITE_INDIVIDUELLE, EXCEPTIONAL_DEPOSIT_ROUTE, contractNumberIn(route)],
);

/** A code is only asked for a whole deposit, to which the customer has agreed. */
export const ExceptionalDepositCompleteGuard = requestGuard((store, route) => {
  const { montantBrut, compartimentFiscal, repartitionFonds } = store.selectSnapshot(Selectors.deposit);
  const isWhole = montantBrut > 0 && !!compartimentFiscal && repartitionFonds.length > 0;
  return isWhole && isBegun(store, route) && store.selectSnapshot(Selectors.isAgreed);
}, contractOf);

/** Its end is told only of a deposit that was sent here, and as it was: a reload or a typed address leads to the contract. */
export const exceptionalDepositEndGuard = (outcome: ExceptionalDepositStateModel['outcome']) =>
  requestGuard(
    (store, route) =>
      store.selectSnapshot(Selectors.outcome) === outcome &&
      store.selectSnapshot(Selectors.currentContractNumber) === contractNumberIn(route),
    contractOf,
  );
