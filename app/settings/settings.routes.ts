/*
 * Maps the addresses of the settings to pages that are loaded on demand, and protects the steps
 * for changing the bank account. The guards read a snapshot of the store and either let a step
 * open or redirect: one asks for loaded bank details, one for an accepted IBAN and one for a sent
 * request. The check for bank details sits on the parent and runs before a step's own guard, so a
 * step can rely on it. The confirmation is exempt through `isEnd` in its route data and depends on
 * the sent request instead. Paths and titles of the steps come from `IBAN_STEPS`, which the
 * redirects use too.
 */
import { inject } from '@angular/core';
import { CanActivateFn, Router, Routes } from '@angular/router';
import { Store } from '@ngxs/store';
import { STRONG_AUTH_ROUTE } from 'app/authentication/state/strong-authentication.state';
import * as AppConstants from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { legalPageRoute } from 'app/shell/legal-page.route';
import { type RequestPage, requestEndGuard, requestRoutes, routeOf } from 'app/shell/request-routes';
import { IBAN_STEPS } from './rules/iban-steps';
import { IBAN_UPDATE_ROUTE, IbanState } from './state/iban.state';

/** Redirects to the settings if a step is opened by its URL, as the bank details aren't loaded then. The last step doesn't need them. */
const bankDetailsGuard: CanActivateFn = ({ data }) =>
  !!(data as RequestPage).isEnd ||
  !!inject(Store).selectSnapshot(CustomerInfoSelectors.bankDetails) ||
  inject(Router).createUrlTree(['/', AppConstants.SETTINGS_ROUTE]);

/**
 * Redirects to the first step if there is no accepted bank account. The browser's "back" and "forward" buttons can open a later step
 * although the bank account was already sent, refused or changed.
 */
const acceptedIbanGuard: CanActivateFn = () =>
  !!inject(Store).selectSnapshot(IbanState.getIbanValue) ||
  inject(Router).createUrlTree(['/', AppConstants.SETTINGS_ROUTE, IBAN_UPDATE_ROUTE, IBAN_STEPS.account.path]);

/** Opens the confirmation only if a request was sent, also after a reload. Otherwise redirects to the settings. */
const sentIbanGuard = requestEndGuard(
  (store) => !!store.selectSnapshot(IbanState.sentFor),
  () => ['/', AppConstants.SETTINGS_ROUTE],
);

/**
 * The router takes the first route that matches, so "**" has to stay last: it sends an unknown
 * address to the empty path, which is the settings page. An empty path is the beginning of any
 * address, so `pathMatch: 'full'` limits it to the case where nothing else follows. In the change
 * of the bank account, `canActivateChild` checks the steps themselves, also when moving from one
 * to the next. The first step has no guard of its own, as the IBAN is entered there and the guard
 * for the later steps redirects to it. Opening the change without a step leads there as well.
 */
export const routes: Routes = [
  {
    path: '',
    pathMatch: 'full',
    title: 'myprofil.navigation.title',
    loadComponent: later(() => import('./pages/parametres/settings.page').then((m) => m.SettingsPage)),
  },
  legalPageRoute,
  {
    path: AreaConstants.UPDATE_ADDRESS_ROUTE,
    title: 'settings.edit.address.title',
    loadComponent: later(() => import('./pages/modification-adresse/update-address.page').then((m) => m.UpdateAddressPage)),
  },
  {
    path: AreaConstants.UPDATE_LANDLINE_ROUTE,
    title: 'settings.edit.landline.title',
    loadComponent: later(() => import('./pages/modification-telephone-fixe/update-landline.page').then((m) => m.UpdateLandlinePage)),
  },
  {
    path: AreaConstants.CONTACT_PREFERENCES_ROUTE,
    title: 'settings.edit.contact.preferences.title',
    loadComponent: later(() =>
      import('./pages/modification-preferences-contact/update-contact-preferences.page').then((m) => m.UpdateContactPreferencesPage),
    ),
  },
  {
    path: AreaConstants.CHILDREN_COUNT_ROUTE,
    title: 'settings.edit.children.count.title',
    loadComponent: later(() =>
      import('./pages/modification-nombre-enfants/update-children-count.page').then((m) => m.UpdateChildrenCountPage),
    ),
  },
  {
    path: AreaConstants.MARITAL_STATUS_ROUTE,
    title: 'settings.edit.customerData.personal.maritalStatus.title',
    loadComponent: later(() => import('./pages/situation-maritale/update-marital-status.page').then((m) => m.UpdateMaritalStatusPage)),
  },
  {
    path: AreaConstants.OCCUPANT_QUALITY_ROUTE,
    title: 'settings.edit.customerData.personal.housingQuality.title',
    loadComponent: later(() => import('./pages/qualite-occupant/update-housing-quality.page').then((m) => m.UpdateHousingQualityPage)),
  },
  {
    path: AreaConstants.PROFESSION_ROUTE,
    title: 'settings.edit.customerData.personal.profession.title',
    loadComponent: later(() => import('./pages/profession/update-profession.page').then((m) => m.UpdateProfessionPage)),
  },
  {
    path: AreaConstants.INCOME_BRACKET_ROUTE,
    title: 'settings.edit.customerData.personal.homeIncome.title',
    loadComponent: later(() => import('./pages/tranche-revenu/update-home-income.page').then((m) => m.UpdateHomeIncomePage)),
  },
  {
    path: IBAN_UPDATE_ROUTE,
    title: IBAN_STEPS.account.text,
    loadComponent: later(() => import('./pages/modification-coordonnees-bancaires/iban-form.page').then((m) => m.IbanFormPage)),
    canActivateChild: [bankDetailsGuard],
    children: [
      ...requestRoutes(
        IBAN_UPDATE_ROUTE,
        [
          {
            ...routeOf(IBAN_STEPS.account),
            loadComponent: later(() =>
              import('./pages/modification-coordonnees-bancaires/saisie-iban/iban-update.page').then((m) => m.IbanUpdateStep),
            ),
          },
          {
            ...routeOf(IBAN_STEPS.contracts),
            canActivate: [acceptedIbanGuard],
            loadComponent: later(() =>
              import('./pages/modification-coordonnees-bancaires/choix-contrat/iban-contracts.page').then((m) => m.IbanContractsPage),
            ),
          },
          {
            ...routeOf(IBAN_STEPS.code),
            canActivate: [acceptedIbanGuard],
            loadComponent: later(() =>
              import('./pages/modification-coordonnees-bancaires/validation/iban-validation.page').then((m) => m.IbanValidationPage),
            ),
            children: [
              {
                path: STRONG_AUTH_ROUTE,
                loadChildren: later(() =>
                  import('app/authentication/strong-authentication.module').then((m) => m.StrongAuthenticationModule),
                ),
              },
            ],
          },
        ],
        [
          {
            ...routeOf(IBAN_STEPS.done),
            canActivate: [sentIbanGuard],
            loadComponent: later(() =>
              import('./pages/modification-coordonnees-bancaires/confirmation/iban-confirmation.page').then((m) => m.IbanConfirmationStep),
            ),
          },
        ],
      ),
      { path: '', pathMatch: 'full', redirectTo: IBAN_STEPS.account.path },
    ],
  },
  { path: '**', redirectTo: '' },
];
