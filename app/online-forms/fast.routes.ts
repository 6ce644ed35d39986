/*
 * Maps the URLs of the online forms to their pages, each loaded on demand. The list of branches
 * serves both the empty path and a path with a single branch. One route definition is spread into
 * two paths, with and without a contract. Guards decide whether the summary and the confirmation
 * may open, based on the form held in the state.
 */
import type { ResolveFn, Route, Routes } from '@angular/router';
import { ONLINE_REQUEST_ROUTE } from 'app/core/app-constants';
import { ONLINE_REQUEST_CONFIRMATION_ROUTE, ONLINE_REQUEST_SUMMARY_ROUTE } from 'app/core/area-constants';
import { capitalizeFirstWord } from 'app/core/formats/string-utils';
import { later } from 'app/core/platform/later';
import { requestRoutes } from 'app/shell/request-routes';
import { formConfirmationGuard, formRecapitulatifGuard, formResolver } from './fast.guards';

const forms: Route = {
  title: 'app.footer.nav.onlineRequests',
  loadComponent: later(() => import('./pages/actes/forms.page').then((m) => m.FormsPage)),
};

/** The page title comes from the URL, which contains the title of the form. */
const formTitle: ResolveFn<string> = ({ params }) => capitalizeFirstWord(params['formId'] as string);

/**
 * The resolver returns `true` at once and only starts the loading, so the page can open before its
 * form has arrived.
 */
const form: Route = {
  title: formTitle,
  resolve: { form: formResolver },
  loadComponent: later(() => import('./pages/formulaire/form.page').then((m) => m.FormPage)),
};

/**
 * The router takes the first match, so `:branchId` comes last: placed earlier, it would take a
 * fixed path of one segment for a branch.
 */
export const routes: Routes = [
  { ...forms, path: '', pathMatch: 'full' },
  ...requestRoutes(
    ONLINE_REQUEST_ROUTE,
    [
      {
        path: ONLINE_REQUEST_SUMMARY_ROUTE,
        title: 'claims.recap.progressbar.title',
        canActivate: [formRecapitulatifGuard],
        loadComponent: later(() => import('./pages/recapitulation/form-recapitulatif.page').then((m) => m.FormRecapitulatifPage)),
      },
      { ...form, path: ':branchId/:formId' },
      { ...form, path: ':branchId/:formId/:contractId' },
    ],
    [
      {
        path: ONLINE_REQUEST_CONFIRMATION_ROUTE,
        title: 'fast.form.confirmation.title',
        canActivate: [formConfirmationGuard],
        loadComponent: later(() => import('./pages/confirmation/form-confirmation.page').then((m) => m.FormConfirmationPage)),
      },
    ],
  ),
  { ...forms, path: ':branchId' },
];
