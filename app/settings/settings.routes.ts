import { inject } from '@angular/core';
import { CanActivateFn, Router, Routes } from '@angular/router';
import { Store } from '@ngxs/store';
import { STRONG_AUTH_ROUTE } from 'app/authentication/state/strong-authentication.state';
import * as CustomerInfoSelectors from 'app/contracts/state/customer-info.selectors';
import * as AppConstants from 'app/core/app-constants';
import { AreaPageComponent } from 'app/shell/area-page/area-page.component';
import { legalPageRoute } from 'app/shell/legal-page.route';

/** Whoever opens a step by its address has no bank details yet. */
const bankDetailsGuard: CanActivateFn = () =>
  !!inject(Store).selectSnapshot(CustomerInfoSelectors.bankDetails) || inject(Router).createUrlTree(['/', AppConstants.SETTINGS_ROUTE]);

const title = 'myprofil.navigation.title';

export const routes: Routes = [
  legalPageRoute,
  { path: AppConstants.UPDATE_ADDRESS_ROUTE, title, component: AreaPageComponent },
  { path: AppConstants.UPDATE_LANDLINE_ROUTE, title, component: AreaPageComponent },
  { path: AppConstants.CONTACT_PREFERENCES_ROUTE, title, component: AreaPageComponent },
  { path: AppConstants.CHILDREN_COUNT_ROUTE, title, component: AreaPageComponent },
  { path: AppConstants.MARITAL_STATUS_ROUTE, title, component: AreaPageComponent },
  { path: AppConstants.OCCUPANT_QUALITY_ROUTE, title, component: AreaPageComponent },
  { path: AppConstants.PROFESSION_ROUTE, title, component: AreaPageComponent },
  { path: AppConstants.INCOME_BRACKET_ROUTE, title, component: AreaPageComponent },
  {
    path: 'modification-coordonnees-bancaires',
    title,
    loadComponent: () => import('./pages/modification-coordonnees-bancaires/iban-form.page').then((m) => m.IbanFormPage),
    canActivateChild: [bankDetailsGuard],
    children: [
      {
        path: 'saisie-iban',
        loadComponent: () =>
          import('./pages/modification-coordonnees-bancaires/saisie-iban/iban-update.page').then((m) => m.IbanUpdateStep),
      },
      {
        path: 'choix-contrat',
        loadComponent: () =>
          import('./pages/modification-coordonnees-bancaires/choix-contrat/iban-contracts.page').then((m) => m.IbanContractsPage),
      },
      {
        path: 'validation',
        loadComponent: () =>
          import('./pages/modification-coordonnees-bancaires/validation/iban-validation.page').then((m) => m.IbanValidationPage),
        children: [
          {
            path: STRONG_AUTH_ROUTE,
            loadChildren: () => import('app/authentication/strong-authentication.module').then((m) => m.StrongAuthenticationModule),
          },
        ],
      },
      {
        path: 'confirmation',
        loadComponent: () =>
          import('./pages/modification-coordonnees-bancaires/confirmation/iban-confirmation.page').then((m) => m.IbanConfirmationStep),
      },
      { path: '', pathMatch: 'full', redirectTo: 'saisie-iban' },
    ],
  },
  { path: '**', component: AreaPageComponent, title },
];
