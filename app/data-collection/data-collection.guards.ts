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

/** The update begins at a savings contract, to which it leads back: whoever reloads a step or opens it by its address starts there. */
export const LcbftContractGuard: CanActivateFn = () =>
  !!inject(Store).selectSnapshot(LcbftDataCollectionState.savingContractNumberToRedirectAfterDataCollection) ||
  inject(Router).createUrlTree(['/', HOME_ROUTE]);

/** Only a file that was sent is confirmed. */
export const LcbftSentGuard: CanActivateFn = () =>
  inject(Store).selectSnapshot(LcbftDataCollectionState.lcbftActualisationStatus)?.statut === 'ACTUALISE' ||
  inject(Router).createUrlTree(onboardingPage);

/** A step opens with the code lists and the first answers; what is missing is asked for again. */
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
