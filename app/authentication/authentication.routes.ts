import type { Routes } from '@angular/router';
import * as AppConstants from 'app/core/app-constants';
import { LoginPage } from './pages/connexion/login.page';

export const authenticationRoutes: Routes = [
  // A login may lead back here, by an address that no page has: the guard then leads on.
  { path: '', component: LoginPage, pathMatch: 'full', runGuardsAndResolvers: 'always' },
  {
    path: AppConstants.BIOMETRIC_ROUTE,
    loadComponent: () => import('./pages/connexion-biometrique/biometric.page').then((m) => m.BiometricPage),
  },
  {
    path: AppConstants.CHANGE_PASSWORD_ROUTE,
    loadComponent: () => import('./pages/changement-code/update-password.page').then((m) => m.UpdatePasswordPage),
  },
  {
    path: AppConstants.MOBILE_COLLECTION_ROUTE,
    loadComponent: () => import('./pages/collecte-mobile/update-mobile.page').then((m) => m.UpdateMobilePage),
  },
  {
    path: AppConstants.EMAIL_COLLECTION_ROUTE,
    loadComponent: () => import('./pages/collecte-email/update-email.page').then((m) => m.UpdateEmailPage),
  },
  {
    path: AppConstants.STRONG_AUTHENTICATION_ONBOARDING_ROUTE,
    loadComponent: () =>
      import('./pages/securisation/strong-authentication-onboarding.page').then((m) => m.StrongAuthenticationOnboardingPage),
  },
];
