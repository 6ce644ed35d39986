import { inject } from '@angular/core';
import { NavigationError, RedirectCommand, Router } from '@angular/router';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { isConnected } from 'app/core/platform/browser';
import { failureReporter } from 'app/core/state/report-failure';
import { showStartFailure } from './start-up/start-failure';

/** Angular's error NG04002: no route matches the URL. */
const NO_ROUTE = 4002;

/**
 * Tells the customer that the next page can't be opened, and stays on the current one. If no page is open yet, or if no route matches the
 * URL, opens the login page, which sends a logged-in customer home. If that fails, too, and no page is open, a message says that the app
 * could not start.
 */
export function afterFailedNavigation({ error }: NavigationError): RedirectCommand | undefined {
  const text = isConnected() ? undefined : 'app.error.network.unavailable';
  failureReporter('failed-navigation')('1', 'The page cannot be opened', text)(error);
  const router = inject(Router);
  const hasPage = !!router.lastSuccessfulNavigation();
  const isSecondFailure = router.currentNavigation()?.extras.info === afterFailedNavigation;
  if (isSecondFailure && !hasPage) showStartFailure();
  if (isSecondFailure || (hasPage && (error as { code?: number }).code !== NO_ROUTE)) return undefined;
  return new RedirectCommand(router.createUrlTree(['/', LOGIN_ROUTE]), { info: afterFailedNavigation });
}
