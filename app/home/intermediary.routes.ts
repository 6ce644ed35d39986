import type { Routes } from '@angular/router';
import { CALLBACK_REQUEST_ROUTE } from 'app/core/app-constants';

export const routes: Routes = [
  {
    path: '',
    pathMatch: 'full',
    title: 'app.side.menu.contacts.button',
    loadComponent: () => import('./pages/contact/intermediary.page').then((m) => m.IntermediaryPage),
  },
  {
    path: CALLBACK_REQUEST_ROUTE,
    title: 'callbackRequest.form.page.title',
    loadComponent: () => import('./pages/demande-rappel/callback-request.page').then((m) => m.CallbackRequestPage),
  },
];
