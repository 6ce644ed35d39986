import { Directive, EnvironmentInjector, inject, input } from '@angular/core';
import { ActivatedRoute, ActivatedRouteSnapshot, Router, RouterOutlet } from '@angular/router';
import { isStepInHistory } from './step-in-history';

const isSamePage = (a: ActivatedRouteSnapshot, b: ActivatedRouteSnapshot) =>
  a.routeConfig === b.routeConfig && String(a.url) === String(b.url);

/**
 * The place of child pages, such as tabs or steps, in a page that stays in the document when it is left. The router would empty it at once:
 * the page would collapse before the next one shows, and have lost its place on the way back. Here, a child page stands until another one
 * takes its place.
 */
@Directive({ selector: 'router-outlet', exportAs: 'outlet' })
export class KeptOutletDirective extends RouterOutlet {
  private readonly router = inject(Router);
  private left?: ActivatedRouteSnapshot;

  /** On the way back, a child page shows as it was left. Otherwise it is built anew, as steps are: their request may have changed. */
  readonly isResumed = input(false);

  override deactivate(): void {
    if (this.isActivated) this.left = this.activatedRoute.snapshot;
  }

  override activateWith(route: ActivatedRoute, injector: EnvironmentInjector): void {
    const { left } = this;
    this.left = undefined;
    if (left && this.isResumed() && isStepInHistory(this.router) && isSamePage(left, route.snapshot)) return;
    super.deactivate();
    super.activateWith(route, injector);
  }
}
