import { inject } from '@angular/core';
import { ActivatedRouteSnapshot, RedirectCommand, ResolveFn, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { EMPTY, Observable, catchError, delayWhen, map, of, throwError, timeout } from 'rxjs';
import { HOME_ROUTE } from 'app/core/app-constants';
import { CONTRACT_DETAIL_ROUTE, CONTRACT_FUNDS_DETAIL_ROUTE, CONTRACT_OPERATIONS_ROUTE } from 'app/core/area-constants';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { showingLoader } from 'app/core/state/with-loader';
import type { Contract } from 'app/customer/api/customer-records';
import { canHavePropositions, getPropositions } from 'app/customer/rules/propositions';
import { isCollaboratorOrvantis } from 'app/customer/state/customer-info.selectors';
import { ResolveNotAniGuaranties } from 'app/health/state/health.actions';
import { isPetsDetailsEligible, isRV3100SavingsEligible, isWZSavingsEligible } from './rules/contract-helper';
import { contractPath } from './rules/contract-path';
import { ContractTabId } from './rules/contract-tabs';
import { contractNumberIn, numberIn } from './state/contract-from-route';
import * as Actions from './state/contract.actions';
import * as ContractSelectors from './state/contract.selectors';

/**
 * Opens the page once its data are loaded. If they can't be loaded, the customer stays on the current page, or is redirected to the home
 * page if no page is open yet. A message is already shown then. The start of a navigation hides the loader, so it is shown again here.
 */
export const ContractPageResolver: ResolveFn<unknown> = (route) => {
  const router = inject(Router);
  const home = new RedirectCommand(router.createUrlTree(['/', HOME_ROUTE]));
  return showingLoader()(inject(Store).dispatch(new Actions.ContractPageGetContractSummary(contractNumberIn(route)))).pipe(
    map(() => true),
    catchError(() => (router.lastSuccessfulNavigation() ? EMPTY : of(home))),
  );
};

/** Loads the data without which a page can't open. If that fails, redirects to the contract's summary. */
function orSummary(route: ActivatedRouteSnapshot, load: (contract: Contract, store: Store) => Observable<unknown>): Observable<unknown> {
  const store = inject(Store);
  const number = contractNumberIn(route);
  const summary = new RedirectCommand(inject(Router).createUrlTree(['/', ...contractPath(number)]));
  const contract = store.selectSnapshot(ContractSelectors.contractByNumber(number));
  const load$ = contract ? load(contract, store) : noSuchPage;
  return showingLoader()(load$).pipe(
    map(() => true),
    catchError(() => of(summary)),
  );
}

const noSuchPage = throwError(() => new Error('The contract has no such page'));

export const PetsContractPageResolver: ResolveFn<unknown> = (route) =>
  orSummary(route, (contract, store) =>
    isPetsDetailsEligible(contract) ? store.dispatch(new Actions.ContractPageGetPetsContractsDetails({ contract })) : noSuchPage,
  );

const RETIREMENT_TABS: Partial<Record<string, ContractTabId>> = {
  [CONTRACT_OPERATIONS_ROUTE]: ContractTabId.OPERATIONS,
  [CONTRACT_FUNDS_DETAIL_ROUTE]: ContractTabId.FUNDS,
};

export const RetirementContractPageResolver: ResolveFn<unknown> = (route) =>
  orSummary(route, (contract, store) => {
    const tab = RETIREMENT_TABS[route.routeConfig?.path ?? ''];
    return store.dispatch(new Actions.ContractPageGetRetirementGeneralContractsDetails({ contract, tab }));
  });

/** Maximum wait for the adviser's proposals after the details of the contract have loaded. */
const PROPOSITIONS_PATIENCE_MS = 1000;

export const SavingsContractPageResolver: ResolveFn<unknown> = (route) =>
  orSummary(route, (contract, store) => {
    if (isWZSavingsEligible(contract)) {
      const details$ = store.dispatch(new Actions.ContractPageGetWZSavingsContractDetails({ contract }));
      if (route.routeConfig?.path !== CONTRACT_DETAIL_ROUTE || !canHavePropositions(contract)) return details$;
      // A proposal is shown above the details. If it came later, it would move them down.
      const propositions$ = store.dispatch(getPropositions(contract)).pipe(
        timeout(PROPOSITIONS_PATIENCE_MS),
        catchError(() => of(undefined)),
      );
      return details$.pipe(delayWhen(() => propositions$));
    }
    if (!isRV3100SavingsEligible(contract)) return noSuchPage;
    return store.dispatch(new Actions.ContractPageGetRV3100SavingsContractDetails({ contract })).pipe(
      map(() => {
        const detail = store.selectSnapshot(ContractSelectors.savingsRv3100ContractDetail(contract.numero));
        if (!detail?.informationsGenerales) throw new Error('The details are not complete');
      }),
    );
  });

/**
 * Loads the guarantees of a group contract outside the collective agreements: the page must know whether to show a tab for them. The page
 * opens even if they can't be loaded.
 */
export const HealthContractPageResolver: ResolveFn<unknown> = (route) => {
  const store = inject(Store);
  const contractNumber = contractNumberIn(route);
  const hasOwn =
    !store.selectSnapshot(isCollaboratorOrvantis) &&
    store.selectSnapshot(ContractSelectors.isHealthContractNotAniAffiliated(contractNumber));
  if (!hasOwn) return true;
  return store.dispatch(new ResolveNotAniGuaranties({ contractNumber })).pipe(
    map(() => true),
    catchError(() => of(true)),
  );
};

/** If the details can't be loaded, the contracts state opens the home page. */
export const AnnuityContractPageResolver: ResolveFn<unknown> = (route) => {
  const store = inject(Store);
  const annuity = store.selectSnapshot(ContractSelectors.annuityByNumber(numberIn(route, 'annuityNumber')));
  const { idRente: annuityNumber = '', societeRente: annuityCompany = '' } = annuity ?? {};
  return store.dispatch(new Actions.ContractPageGetAnnuityDetails({ annuityNumber, annuityCompany })).pipe(
    map(() => true),
    catchError(() => {
      store.dispatch(new ShowStickyBox({ text: 'annuity.contract.detail.error' }));
      return EMPTY;
    }),
  );
};
