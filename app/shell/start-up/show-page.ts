import { Router } from '@angular/router';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { appInjector } from 'app/core/platform/app-injector';
import { focusTitle } from '../page-container/focus-title';
import { loadAhead } from './load-ahead';

/**
 * Wait on the login page before the code for logged-in customers is loaded. It only goes into the browser's cache, as the web site's login
 * loads the page again.
 */
const PREFETCH_DELAY_MS = 3000;

/** Shows the first page, even if its start took so long that a failure was already shown. */
export function showPage(): void {
  document.documentElement.classList.remove('failed');
  document.documentElement.classList.add('hydrated');
  // Lets screen readers announce the page. On the login page, customers and password managers begin to type at once.
  if (location.pathname !== `/${LOGIN_ROUTE}`) focusTitle(document.body);
  else setTimeout(() => loadAhead(appInjector()!.get(Router), 'cache'), PREFETCH_DELAY_MS);
}
