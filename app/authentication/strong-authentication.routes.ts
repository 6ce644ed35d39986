import { inject } from '@angular/core';
import { type CanDeactivateFn, Router, type Routes } from '@angular/router';
import { Store } from '@ngxs/store';
import { LoaderState } from 'app/core/feedback/loader.state';
import { StrongAuthenticationErrorPage } from './pages/erreur-service-code/strong-authentication-error.page';
import { OtpRequestPage } from './pages/envoi-code/otp-request.page';
import { OtpConfirmationPage } from './pages/saisie-code/otp-confirmation.page';
import { OTP_CONFIRMATION_ROUTE, OTP_ERROR_ROUTE, OTP_REQUEST_ROUTE } from './state/strong-authentication.state';

/**
 * While an operation is being carried out, the browser's "back" and "forward" buttons stay on the page with its code. Otherwise, the
 * customer could change the operation, and send it again, before the answer to the first request.
 */
const staysDuringOperation: CanDeactivateFn<unknown> = () =>
  inject(Router).currentNavigation()?.trigger !== 'popstate' || !inject(Store).selectSnapshot(LoaderState.isVisible);

/** Mounted by each flow at "auth", below the step that needs a code. */
export const strongAuthenticationRoutes: Routes = [
  { path: OTP_REQUEST_ROUTE, component: OtpRequestPage },
  { path: OTP_CONFIRMATION_ROUTE, component: OtpConfirmationPage, canDeactivate: [staysDuringOperation] },
  { path: OTP_ERROR_ROUTE, component: StrongAuthenticationErrorPage },
];
