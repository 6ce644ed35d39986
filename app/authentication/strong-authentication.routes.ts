import type { Routes } from '@angular/router';
import { StrongAuthenticationErrorPage } from './pages/erreur-service-code/strong-authentication-error.page';
import { OtpRequestPage } from './pages/envoi-code/otp-request.page';
import { OtpConfirmationPage } from './pages/saisie-code/otp-confirmation.page';
import { OTP_CONFIRMATION_ROUTE, OTP_ERROR_ROUTE, OTP_REQUEST_ROUTE } from './state/strong-authentication.state';

/** Mounted by each flow at "auth", below the step that needs a code. */
export const strongAuthenticationRoutes: Routes = [
  { path: OTP_REQUEST_ROUTE, component: OtpRequestPage },
  { path: OTP_CONFIRMATION_ROUTE, component: OtpConfirmationPage },
  { path: OTP_ERROR_ROUTE, component: StrongAuthenticationErrorPage },
];
