/*
 * Maps two paths to the help pages and redirects other paths to the home route. FaqPage is behind
 * the AuthenticationGuard, the connection problem page is not. The wildcard must stay last, since
 * the router takes the first match.
 */
import type { Routes } from '@angular/router';
import { AuthenticationGuard } from 'app/authentication/state/authentication.guard';
import { CONNECTION_PROBLEM_ROUTE, HOME_ROUTE, NEED_HELP_ROUTE } from 'app/core/app-constants';
import { ConnectionProblemPage } from './pages/probleme-de-connexion/connection-problem.page';
import { FaqPage } from './pages/besoin-d-aide/faq.page';

const title = 'app.footer.nav.faq';
const opensAnew = true;

export const routes: Routes = [
  { path: NEED_HELP_ROUTE, title, component: FaqPage, canActivate: [AuthenticationGuard], data: { opensAnew } },
  { path: CONNECTION_PROBLEM_ROUTE, title, component: ConnectionProblemPage, data: { opensAnew } },
  { path: '**', redirectTo: `/${HOME_ROUTE}` },
];
