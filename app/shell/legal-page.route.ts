import type { Route } from '@angular/router';
import { LEGAL_NOTICES_ROUTE } from 'app/core/app-constants';
import { later } from 'app/core/platform/later';

/** The legal notices stand at the root and among the settings. */
export const legalPageRoute: Route = {
  path: LEGAL_NOTICES_ROUTE,
  title: 'app.side.menu.legal.link',
  loadComponent: later(() => import('./pages/mentions-legales/legal.page').then((m) => m.LegalPageComponent)),
};
