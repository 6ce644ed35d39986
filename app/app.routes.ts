/*
 * Maps the top-level addresses to their areas. The pages are children of one route with an empty
 * path, so `PageContainerComponent` stays in place while the areas in it change. An area's code is
 * fetched when it is first opened, except for the login, whose module is imported directly and so
 * is there from the start. Areas built with `customerArea` get the login guard for their child
 * routes.
 */
import type { Route, Routes } from '@angular/router';
import { AuthenticationModule } from './authentication/authentication.module';
import { AuthenticationGuard } from './authentication/state/authentication.guard';
import * as AppConstants from './core/app-constants';
import { developerRoutes } from './core/environment/build-environment';
import { later } from './core/platform/later';
import { legalPageRoute, takeUpSession } from './shell/legal-page.route';
import { PageContainerComponent } from './shell/page-container/page-container.component';
import { WellnessLoginRedirectGuard } from './shell/wellness-login-redirect.guard';

/**
 * Adds no guard, as for the account processes, which serve customers who can't log in yet.
 */
const area = (path: string, loadChildren: Route['loadChildren']): Route => ({ path, loadChildren });
/**
 * `canActivateChild` is asked about the child routes as they are opened, so it also runs on a move
 * from one page of the area to another. The login area is built this way too, so
 * `AuthenticationGuard` also decides about the login pages.
 */
const customerArea = (path: string, loadChildren: Route['loadChildren']): Route => ({
  ...area(path, loadChildren),
  canActivateChild: [AuthenticationGuard],
});

/**
 * The router takes the first match, so `**` must stay last. An unknown address matches no child of
 * the first route, falls through to `**` and ends at the login. The empty child path needs
 * `pathMatch: 'full'`, since it would otherwise match the start of any address. The route that
 * cancels a contract has its own page and also loads children from `FastModule`, which serves the
 * online requests too. The route with `WellnessLoginRedirectGuard` shows nothing itself: its empty
 * `children` only make it a valid route.
 */
export const appRoutes: Routes = [
  {
    path: '',
    component: PageContainerComponent,
    children: [
      { path: '', redirectTo: AppConstants.LOGIN_ROUTE, pathMatch: 'full' },
      { ...legalPageRoute, canActivate: [takeUpSession] },
      ...developerRoutes,
      {
        path: AppConstants.CUSTOMER_AREA_HELP_ROUTE,
        title: 'app.side.menu.aide.link',
        canActivate: [AuthenticationGuard],
        loadComponent: later(() => import('./home/pages/aide-ec/more-help.page').then((m) => m.MoreHelpComponent)),
      },
      {
        ...customerArea(
          AppConstants.CANCEL_CONTRACT_ROUTE,
          later(() => import('./online-forms/fast.module').then((m) => m.FastModule)),
        ),
        loadComponent: later(() => import('./online-forms/pages/resilier-contrat/cancel-contract.page').then((m) => m.CancelContractPage)),
        title: 'app.footer.nav.resiliation',
      },
      customerArea(
        AppConstants.HOME_ROUTE,
        later(() => import('./home/home-page.module').then((m) => m.HomePageModule)),
      ),
      customerArea(
        AppConstants.CONTRACTS_ROUTE,
        later(() => import('./contracts/contracts.module').then((m) => m.ContractsModule)),
      ),
      customerArea(
        AppConstants.HEALTH_ROUTE,
        later(() => import('./health/health.module').then((m) => m.HealthModule)),
      ),
      customerArea(
        'retraite-individuelle',
        later(() => import('./individual-retirement/individual-retirement.module').then((m) => m.IndividualRetirementModule)),
      ),
      customerArea(
        AppConstants.SETTINGS_ROUTE,
        later(() => import('./settings/settings.module').then((m) => m.SettingsModule)),
      ),
      customerArea(AppConstants.LOGIN_ROUTE, () => AuthenticationModule),
      { path: AppConstants.PULSARIA_LOGIN_ROUTE, canActivate: [WellnessLoginRedirectGuard], children: [] },
      customerArea(
        AppConstants.CONTACT_ROUTE,
        later(() => import('./home/intermediary.module').then((m) => m.IntermediaryModule)),
      ),
      customerArea(
        AppConstants.CLAIMS_ROUTE,
        later(() => import('./claims/claims.module').then((m) => m.ClaimsModule)),
      ),
      customerArea(
        AppConstants.ONLINE_REQUEST_ROUTE,
        later(() => import('./online-forms/fast.module').then((m) => m.FastModule)),
      ),
      customerArea(
        AppConstants.REQUESTS_ROUTE,
        later(() => import('./home/demandes.module').then((m) => m.DemandesModule)),
      ),
      customerArea(
        AppConstants.SERVICES_ROUTE,
        later(() => import('./services/services.module').then((m) => m.ServicesModule)),
      ),
      area(
        AppConstants.ACCOUNT_ROUTE,
        later(() => import('./account-access/account-access-processes.module').then((m) => m.AccountAccessProcessesModule)),
      ),
      area(
        AppConstants.FAQ_ROUTE,
        later(() => import('./home/faq.module').then((m) => m.FAQModule)),
      ),
    ],
  },
  { path: '**', redirectTo: AppConstants.LOGIN_ROUTE, pathMatch: 'full' },
];
