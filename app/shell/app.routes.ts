/*
 * Maps the URLs of the app to its areas. Nearly everything is a child of one route with an empty
 * path, so the pages share `PageContainerComponent`. Most areas are loaded on their first visit;
 * the login is imported directly and belongs to the first download. An empty or unknown path leads
 * to the login.
 */
import type { Route, Routes } from '@angular/router';
import { AuthenticationGuard } from 'app/authentication';
import { AuthenticationModule } from 'app/authentication/authentication.module';
import * as AppConstants from 'app/core/app-constants';
import { AreaPageComponent } from './area-page/area-page.component';
import { legalPageRoute } from './legal-page/legal-page.route';
import { PageContainerComponent } from './page-container/page-container.component';
import { WellnessLoginRedirectGuard } from './wellness-login-redirect.guard';

/**
 * An area whose routes come from a module of its own. No guard is set here, so use it only for
 * pages that visitors may open.
 */
const area = (path: string, loadChildren: Route['loadChildren']): Route => ({ path, loadChildren });
/**
 * Like `area`, but the guard runs before a child route is activated. It doesn't hold back the
 * download, since the router has to load the child routes before it can check them. The login is
 * declared this way too, so the guard also decides about its pages.
 */
const customerArea = (path: string, loadChildren: Route['loadChildren']): Route => ({
  ...area(path, loadChildren),
  canActivateChild: [AuthenticationGuard],
});

/**
 * The router takes the first match, so the wildcard has to stay last: an unknown URL enters the
 * empty path, finds no child there, and falls through to it. Routes that show `AreaPageComponent`
 * need a `title`, because that page uses it as its heading.
 */
export const appRoutes: Routes = [
  {
    path: '',
    component: PageContainerComponent,
    children: [
      { path: '', redirectTo: AppConstants.LOGIN_ROUTE, pathMatch: 'full' },
      legalPageRoute,
      { path: AppConstants.CUSTOMER_AREA_HELP_ROUTE, component: AreaPageComponent, title: 'app.side.menu.aide.link' },
      {
        ...customerArea(AppConstants.CANCEL_CONTRACT_ROUTE, () => import('app/online-forms/fast.module').then((m) => m.FastModule)),
        component: AreaPageComponent,
        title: 'app.footer.nav.resiliation',
      },
      customerArea(AppConstants.HOME_ROUTE, () => import('app/home/home-page.module').then((m) => m.HomePageModule)),
      customerArea(AppConstants.CONTRACTS_ROUTE, () => import('app/contracts/contracts.module').then((m) => m.ContractsModule)),
      customerArea(AppConstants.HEALTH_ROUTE, () => import('app/health/health.module').then((m) => m.HealthModule)),
      customerArea('retraite-individuelle', () =>
        import('app/individual-retirement/individual-retirement.module').then((m) => m.IndividualRetirementModule),
      ),
      customerArea(AppConstants.SETTINGS_ROUTE, () => import('app/settings/settings.module').then((m) => m.SettingsModule)),
      customerArea(AppConstants.LOGIN_ROUTE, () => AuthenticationModule),
      { path: AppConstants.PULSARIA_LOGIN_ROUTE, canActivate: [WellnessLoginRedirectGuard], children: [] },
      customerArea(AppConstants.CONTACT_ROUTE, () => import('app/home/intermediary.module').then((m) => m.IntermediaryModule)),
      customerArea(AppConstants.CLAIMS_ROUTE, () => import('app/claims/claims.module').then((m) => m.ClaimsModule)),
      customerArea(AppConstants.ONLINE_REQUEST_ROUTE, () => import('app/online-forms/fast.module').then((m) => m.FastModule)),
      customerArea(AppConstants.REQUESTS_ROUTE, () => import('app/home/demandes.module').then((m) => m.DemandesModule)),
      customerArea(AppConstants.SERVICES_ROUTE, () => import('app/services/services.module').then((m) => m.ServicesModule)),
      area(AppConstants.ACCOUNT_ROUTE, () =>
        import('app/account-access/account-access-processes.module').then((m) => m.AccountAccessProcessesModule),
      ),
      area(AppConstants.FAQ_ROUTE, () => import('app/home/faq.module').then((m) => m.FAQModule)),
    ],
  },
  { path: '**', redirectTo: AppConstants.LOGIN_ROUTE, pathMatch: 'full' },
];
