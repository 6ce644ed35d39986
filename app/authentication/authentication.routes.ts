/*
 * Pairs each page around the login with its path and its title key. The login page is imported
 * directly, so its code comes along with these routes, while the other pages sit behind dynamic
 * imports wrapped in `later` and can be loaded apart from it.
 */
import type { Routes } from '@angular/router';
import * as AppConstants from 'app/core/app-constants';
import { later } from 'app/core/platform/later';
import { LoginPage } from './pages/connexion/login.page';

/**
 * `pathMatch: 'full'` keeps the empty path for a URL with nothing left to match: with 'prefix', an
 * empty path would match the start of the other pages' URLs too.
 */
export const authenticationRoutes: Routes = [
  // The guard must also run when the same URL is opened again: it sends a logged-in customer on to the wanted page.
  { path: '', title: 'login.connectionButton', component: LoginPage, pathMatch: 'full', runGuardsAndResolvers: 'always' },
  {
    path: AppConstants.BIOMETRIC_ROUTE,
    title: 'biometric.navigation.title',
    loadComponent: later(() => import('./pages/connexion-biometrique/biometric.page').then((m) => m.BiometricPage)),
  },
  {
    path: AppConstants.CHANGE_PASSWORD_ROUTE,
    title: 'updatePassword.expired.update',
    loadComponent: later(() => import('./pages/changement-code/update-password.page').then((m) => m.UpdatePasswordPage)),
  },
  {
    path: AppConstants.MOBILE_COLLECTION_ROUTE,
    title: 'updateMobile.title',
    loadComponent: later(() => import('./pages/collecte-mobile/update-mobile.page').then((m) => m.UpdateMobilePage)),
  },
  {
    path: AppConstants.EMAIL_COLLECTION_ROUTE,
    title: 'updateEmail.page.title',
    loadComponent: later(() => import('./pages/collecte-email/update-email.page').then((m) => m.UpdateEmailPage)),
  },
  {
    path: AppConstants.STRONG_AUTHENTICATION_ONBOARDING_ROUTE,
    title: 'strong.auth.onboarding.page.title',
    loadComponent: later(() =>
      import('./pages/securisation/strong-authentication-onboarding.page').then((m) => m.StrongAuthenticationOnboardingPage),
    ),
  },
];
