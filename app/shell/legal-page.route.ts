import { inject } from '@angular/core';
import { CanActivateFn, Route, Router } from '@angular/router';
import { AuthenticationGuard } from 'app/authentication/state/authentication.guard';
import { LEGAL_NOTICES_ROUTE } from 'app/core/app-constants';
import { later } from 'app/core/platform/later';

/** The legal notices are available at the root and among the settings. */
export const legalPageRoute: Route = {
  path: LEGAL_NOTICES_ROUTE,
  title: 'app.side.menu.legal.link',
  loadComponent: later(() => import('./pages/mentions-legales/legal.page').then((m) => m.LegalPageComponent)),
};

/**
 * For a page that is open to everybody. If the app starts there, the authentication guard loads what the menus of a logged-in customer
 * need.
 */
export const takeUpSession: CanActivateFn = async (route, state) => {
  const isFirstPage = !inject(Router).lastSuccessfulNavigation();
  if (isFirstPage) await inject(AuthenticationGuard).canActivate(route, state);
  return true;
};
