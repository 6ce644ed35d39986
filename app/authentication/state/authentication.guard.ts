/*
 * Decides whether a navigation may go on. Both router hooks lead to the same check, which first
 * asks for a session. Without one, it lets the login page open or redirects to it, and stops
 * there. With one, it waits for the customer checks and the customer states, which load side by
 * side, and leaves the decision to the checks.
 */
import { Injectable, Injector, inject, runInInjectionContext } from '@angular/core';
import { ActivatedRouteSnapshot, CanActivate, CanActivateChild, GuardResult, Router, RouterStateSnapshot } from '@angular/router';
import { lazyProvider } from '@ngxs/store';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { later, laterService } from 'app/core/platform/later';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { AuthenticationService } from './authentication.service';
import { WANTED_PAGE_KEY } from './session/storage-keys';

export const checksCode = later(() => import('./customer-checks').then((m) => m.CustomerChecks));
/** The states of the customer area, which the login page doesn't need. */
export const statesCode = later(() => import('app/customer-states'));

/**
 * Lets only logged-in customers into the customer area, and first shows them the pages that must come before, such as the password change.
 */
@Injectable({ providedIn: 'root' })
export class AuthenticationGuard implements CanActivate, CanActivateChild {
  private readonly authentication = inject(AuthenticationService);
  private readonly customerChecks = laterService(checksCode);
  private readonly injector = inject(Injector);
  private readonly router = inject(Router);
  private readonly session = inject(SessionStorageService).sessionStorage;

  canActivate(route: ActivatedRouteSnapshot, { url }: RouterStateSnapshot): Promise<GuardResult> {
    return this.check(route, url);
  }

  canActivateChild(route: ActivatedRouteSnapshot, { url }: RouterStateSnapshot): Promise<GuardResult> {
    return this.check(route, url);
  }

  private async check(route: ActivatedRouteSnapshot, url: string): Promise<GuardResult> {
    this.log('Trying to redirect to', url);
    // Cuts off query and fragment: /contrats?onglet=a gives /contrats. The full URL is still
    // passed on, as the login page needs it to lead back.
    const path = url.split('?')[0].split('#')[0];
    if (!this.authentication.isUserLoggedIn()) return this.askForLogin(path, url);
    // `lazyProvider` uses injection, which a method can't count on when it runs, so the stored
    // injector supplies the context.
    const states = runInInjectionContext(this.injector, lazyProvider(statesCode));
    // The checks start only when the states are registered too, though both load at the same time.
    const [checks] = await Promise.all([this.customerChecks(), states]);
    return checks.check(route, url, path);
  }

  private askForLogin(path: string, url: string): GuardResult {
    // Without a session, a page kept from earlier is out of date and must not steer the next
    // login.
    this.session.removeItem(WANTED_PAGE_KEY);
    // The login page itself has to be let through, or the redirect below would lead to itself
    // without end.
    if (path === `/${LOGIN_ROUTE}`) {
      this.log('The user is not logged in, going to login page');
      return true;
    }
    this.log('The user is not logged in, redirecting to login page');
    // The parameter holds the path without its leading "/", and the router encodes it:
    // /contrats?onglet=a becomes redirection=contrats%3Fonglet%3Da.
    return this.router.createUrlTree(['/', LOGIN_ROUTE], { queryParams: { redirection: url.slice(1) } });
  }

  private log(message: string, ...more: string[]): void {
    console.log(`[AuthenticationGuard] ${message}`, ...more);
  }
}
