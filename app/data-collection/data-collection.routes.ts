/*
 * Maps the paths of the regulatory update to its pages, which are loaded on demand. The start page
 * stands alone, while the steps and the confirmation are children of one form page and share its
 * guard. The four steps also wait for the resolver before they open, and the confirmation has a
 * guard of its own instead.
 */
import type { Routes } from '@angular/router';
import { REGULATORY_DATA_COLLECTION_ROUTE, REGULATORY_DATA_HOME_ROUTE } from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import { requestRoutes, routeOf } from 'app/shell/request-routes';
import { LcbftContractGuard, LcbftDataCollectionResolver, LcbftSentGuard } from './data-collection.guards';
import { COLLECTION_STEPS } from './rules/collection-steps';

const title = 'lcbftDataCollection.form.page.title';
/**
 * Shared by the four steps, so that each of them can be the first one opened and still find the
 * customer file and the code lists in the store.
 */
const resolve = { form: LcbftDataCollectionResolver };

/**
 * The order matters, as the router takes the first match. The exact empty path is redirected
 * before the second empty path, which matches any address as a prefix and leaves the choice to its
 * children. The wildcard must stay last. The start page has none of the guards used here, so the
 * guard of the confirmation and the resolver can redirect to it without a loop.
 */
export const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: REGULATORY_DATA_HOME_ROUTE },
  {
    path: REGULATORY_DATA_HOME_ROUTE,
    title,
    data: { request: REGULATORY_DATA_COLLECTION_ROUTE },
    loadComponent: later(() => import('./pages/accueil/onboarding.page').then((m) => m.LcbftDataCollectionOnboardingPage)),
  },
  {
    path: '',
    title,
    loadComponent: later(() => import('./pages/collection-form.page').then((m) => m.LcbftCollectionFormPage)),
    canActivateChild: [LcbftContractGuard],
    children: requestRoutes(
      REGULATORY_DATA_COLLECTION_ROUTE,
      [
        {
          ...routeOf(COLLECTION_STEPS.civility),
          resolve,
          loadComponent: later(() => import('./pages/civilite/civility.page').then((m) => m.LcbftDataCollectionCivilityStep)),
        },
        {
          ...routeOf(COLLECTION_STEPS.situation),
          resolve,
          loadComponent: later(() =>
            import('./pages/situation-personnelle-et-professionnelle/situation.page').then((m) => m.LcbftDataCollectionSituationStep),
          ),
        },
        {
          ...routeOf(COLLECTION_STEPS.patrimony),
          resolve,
          loadComponent: later(() => import('./pages/patrimoine/patrimony.page').then((m) => m.LcbftDataCollectionPatrimonyStep)),
        },
        {
          ...routeOf(COLLECTION_STEPS.complements),
          resolve,
          loadComponent: later(() => import('./pages/complements/complements.page').then((m) => m.LcbftDataCollectionComplementsStep)),
        },
      ],
      [
        {
          ...routeOf(COLLECTION_STEPS.done),
          canActivate: [LcbftSentGuard],
          loadComponent: later(() => import('./pages/merci/confirmation.page').then((m) => m.LcbftDataCollectionConfirmationPage)),
        },
      ],
    ),
  },
  { path: '**', redirectTo: REGULATORY_DATA_HOME_ROUTE },
];
