import { inject } from '@angular/core';
import { CanActivateFn, RedirectCommand, ResolveFn, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { catchError, concatMap, defer, map, of } from 'rxjs';
import { contractPath } from 'app/contracts/rules/contract-path';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { HOME_ROUTE } from 'app/core/app-constants';
import { REGULATORY_DATA_COLLECTION_ROUTE, REGULATORY_DATA_HOME_ROUTE } from 'app/core/area-constants';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { showingLoader } from 'app/core/state/with-loader';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import * as Actions from './state/data-collection.actions';
import { LcbftDataCollectionState } from './state/data-collection.state';

const onboardingPage = ['/', ...contractPath(ProductFamily.EPARGNE, REGULATORY_DATA_COLLECTION_ROUTE, REGULATORY_DATA_HOME_ROUTE)];

/**
 * Redirects to the home page if a step is reloaded or opened by its URL: the update must start from a savings contract, as it ends there.
 */
export const LcbftContractGuard: CanActivateFn = () =>
  !!inject(Store).selectSnapshot(LcbftDataCollectionState.savingContractNumberToRedirectAfterDataCollection) ||
  inject(Router).createUrlTree(['/', HOME_ROUTE]);

/** Opens the confirmation only if the customer's regulatory data are up to date. If not, redirects to the start of the update. */
export const LcbftSentGuard: CanActivateFn = () =>
  inject(Store).selectSnapshot(LcbftDataCollectionState.lcbftActualisationStatus)?.statut === 'ACTUALISE' ||
  inject(Router).createUrlTree(onboardingPage);

/** Loads the code lists and the customer file before a step opens, if they are missing, and prepares the first answers. */
export const LcbftDataCollectionResolver: ResolveFn<unknown> = () => {
  const store = inject(Store);
  const onboarding = new RedirectCommand(inject(Router).createUrlTree(onboardingPage));
  const { idRce = '' } = store.selectSnapshot(CustomerInfoState.customerInfo).infosGeneralesClient ?? {};
  const load = () => store.dispatch([new Actions.GetLcbftCustomerData(idRce), new Actions.GetLcbftNomenclatures()]);
  return showingLoader()(defer(load).pipe(concatMap(() => store.dispatch(new Actions.InitLcbftDataCollectionForm())))).pipe(
    map(() => true),
    catchError(() => {
      store.dispatch(new ShowStickyBox({ text: 'app.error.default.technical.message' }));
      return of(onboarding);
    }),
  );
};
