/*
 * Decides whether a contract or annuity page may open. Two guards look the number from the route
 * up in the store and send the customer home if nothing is found there. The third one adds a step
 * for savings: it refreshes the regulatory status, and if an update is due it prepares the state
 * that the collection pages read and redirects to them. The customer's contracts must be in the
 * store before any of them runs.
 */
import { inject } from '@angular/core';
import { CanActivateFn, GuardResult, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { catchError, defer, firstValueFrom, of } from 'rxjs';
import { HOME_ROUTE } from 'app/core/app-constants';
import { REGULATORY_DATA_COLLECTION_ROUTE, REGULATORY_DATA_HOME_ROUTE } from 'app/core/area-constants';
import { isDemo } from 'app/core/state/session';
import { showingLoader } from 'app/core/state/with-loader';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { contractByNumContract } from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import * as DataCollectionActions from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';
import { familyOf } from './rules/contract-helper';
import { contractPath } from './rules/contract-path';
import { ProductFamily } from './rules/product-family';
import { contractNumberIn, numberIn } from './state/contract-from-route';
import { annuityByNumber, contractByNumber } from './state/contract.selectors';

/**
 * The router is injected only on refusal. That works because the guards call this synchronously,
 * still inside Angular's injection context.
 */
const orHome = (isOwn: boolean): GuardResult => isOwn || inject(Router).createUrlTree(['/', HOME_ROUTE]);

/** Opens the page only if the contract belongs to the customer. If not, redirects to the home page. */
export const ContractGuard: CanActivateFn = (route) => orHome(!!inject(Store).selectSnapshot(contractByNumber(contractNumberIn(route))));

export const AnnuityGuard: CanActivateFn = (route) =>
  orHome(!!inject(Store).selectSnapshot(annuityByNumber(numberIn(route, 'annuityNumber'))));

/**
 * Redirects to the update of the regulatory file before a savings contract opens, if the update is due and the customer is no company. If
 * that can't be checked, the contract opens.
 */
export const LcbftSavingsContractGuard: CanActivateFn = (route) => {
  // Everything is injected before the first await, as `inject` would throw after it.
  const store = inject(Store);
  const router = inject(Router);
  const telemetry = inject(TelemetryService);
  const number = contractNumberIn(route);
  // The default value keeps a dispatch that completes without emitting, as NGXS does for a
  // cancelled action, from rejecting.
  const dispatched = (action: object) => firstValueFrom(store.dispatch(action), { defaultValue: undefined });

  const check = async (): Promise<GuardResult> => {
    const contract = store.selectSnapshot(contractByNumContract(number));
    // The error ends in `catchError` below, which lets the page open. For a number that isn't the
    // customer's, the redirect comes from `ContractGuard`.
    if (!contract) throw new Error('The customer has no such contract');
    if (familyOf(contract) !== ProductFamily.EPARGNE) return true;
    const { idRce = '', profil = '' } = store.selectSnapshot(CustomerInfoState.customerInfo).infosGeneralesClient ?? {};
    await dispatched(new DataCollectionActions.CheckLcbftActualisation(idRce));
    const isDue = store.selectSnapshot(LcbftDataCollectionState.lcbftActualisationStatus)?.statut === 'A_ACTUALISER';
    if (!isDue || !['PART', 'PRO'].includes(profil)) return true;
    await dispatched(new DataCollectionActions.GetLcbftCustomerData(idRce));
    await dispatched(new DataCollectionActions.GetLcbftNomenclatures());
    // The target URL has no contract number, so the number is passed on through the store.
    await dispatched(new DataCollectionActions.SetSavingContractNumber(number));
    const page = contractPath(ProductFamily.EPARGNE, REGULATORY_DATA_COLLECTION_ROUTE, REGULATORY_DATA_HOME_ROUTE);
    return router.createUrlTree(['/', ...page]);
  };

  if (isDemo(store)) return true;
  // `defer` starts the check on subscription and turns a rejected promise into an error for
  // `catchError`.
  return showingLoader()(defer(check)).pipe(
    catchError((error: unknown) => {
      telemetry.trackError('lcbft.savings.contract.guard', '72', 'Unable to get info for LCBFT redirection', error);
      return of(true);
    }),
  );
};
