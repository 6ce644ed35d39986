/*
 * Maps the empty path to the intermediary page and a second path to the callback request form.
 * Both are dynamic imports, so importing these routes does not pull in the code of the pages.
 */
import type { Routes } from '@angular/router';
import { CALLBACK_REQUEST_ROUTE } from 'app/core/app-constants';
import { later } from 'app/core/platform/later';

export const routes: Routes = [
  {
    path: '',
    pathMatch: 'full',
    title: 'app.side.menu.contacts.button',
    loadComponent: later(() => import('./pages/contact/intermediary.page').then((m) => m.IntermediaryPage)),
    data: { opensAnew: true },
  },
  {
    path: CALLBACK_REQUEST_ROUTE,
    title: 'callbackRequest.form.page.title',
    loadComponent: later(() => import('./pages/demande-rappel/callback-request.page').then((m) => m.CallbackRequestPage)),
    data: { opensAnew: true },
  },
];
