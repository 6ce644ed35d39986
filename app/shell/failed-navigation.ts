import { inject } from '@angular/core';
import { NavigationError, RedirectCommand, Router } from '@angular/router';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { isConnected } from 'app/core/platform/browser';
import { failureReporter } from 'app/core/state/report-failure';
import { showStartFailure } from './start-up/start-failure';

/** The framework's NG04002: no route has the address. */
const NO_ROUTE = 4002;

/**
 * A customer whose next page can't be opened is told, and stays on the one before it. Where there is none, or no page has the address, the
 * login page opens in its place: who is logged in gets home from there. If that fails too, only loading the app again can help.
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
