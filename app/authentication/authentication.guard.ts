import { Injectable, inject } from '@angular/core';
import { ActivatedRouteSnapshot, CanActivateChild, GuardResult, Router, RouterStateSnapshot } from '@angular/router';
import { LOGIN_ROUTE } from 'app/core/app-constants';

/** Leads a customer who is not logged in to the login page, and from there on to the page asked for. */
@Injectable({ providedIn: 'root' })
export class AuthenticationGuard implements CanActivateChild {
  private readonly router = inject(Router);

  canActivateChild(_route: ActivatedRouteSnapshot, { url }: RouterStateSnapshot): GuardResult {
    if (url.startsWith(`/${LOGIN_ROUTE}`)) return true;
    return this.router.createUrlTree(['/', LOGIN_ROUTE], { queryParams: { redirection: url.slice(1) } });
  }
}
