import { inject } from '@angular/core';
import { CanActivateFn, Route, Router } from '@angular/router';
import { AuthenticationGuard } from 'app/authentication/state/authentication.guard';
import { LEGAL_NOTICES_ROUTE } from 'app/core/app-constants';
import { later } from 'app/core/platform/later';

/** The legal notices stand at the root and among the settings. */
export const legalPageRoute: Route = {
  path: LEGAL_NOTICES_ROUTE,
  title: 'app.side.menu.legal.link',
  loadComponent: later(() => import('./pages/mentions-legales/legal.page').then((m) => m.LegalPageComponent)),
};

/** For a page that is open to everybody: whoever is logged in, and begins there, has the menus of a customer. */
export const takeUpSession: CanActivateFn = async (route, state) => {
  const isFirstPage = !inject(Router).lastSuccessfulNavigation();
  if (isFirstPage) await inject(AuthenticationGuard).canActivate(route, state);
  return true;
};
