import {
  ApplicationRef,
  ComponentRef,
  Directive,
  ElementRef,
  EnvironmentInjector,
  afterNextRender,
  inject,
  input,
  output,
} from '@angular/core';
import { ActivatedRoute, ActivatedRouteSnapshot, Router, RouterOutlet } from '@angular/router';
import { pageComes, pageShows } from './coming-pages';
import { isStepInHistory } from './step-in-history';
import { whenDrawn } from './when-drawn';

const isSamePage = (a: ActivatedRouteSnapshot, b: ActivatedRouteSnapshot) =>
  a.routeConfig === b.routeConfig && String(a.url) === String(b.url);

/**
 * Outlet for child pages, such as tabs or steps. A child page stays until another one is drawn in its place, even if the customer leaves
 * the surrounding page. Angular's outlet would be emptied at once: the surrounding page would collapse and lose its scroll position.
 */
@Directive({ selector: 'router-outlet', exportAs: 'outlet' })
export class KeptOutletDirective extends RouterOutlet {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly app = inject(ApplicationRef);
  private readonly router = inject(Router);
  private left?: ActivatedRouteSnapshot;
  /** The previous child page while it is still visible. Its component is already destroyed. */
  private picture?: HTMLElement;

  /**
   * Whether a customer who goes back to the surrounding page finds the child page as it was. If not, the child page is created anew. Steps
   * need this, as their request may have changed.
   */
  readonly isResumed = input(false);
  /** Emits when a new child page has become visible. */
  readonly shown = output();

  override deactivate(): void {
    if (this.isActivated) this.left = this.activatedRoute.snapshot;
  }

  override activateWith(route: ActivatedRoute, injector: EnvironmentInjector): void {
    const { left } = this;
    this.left = undefined;
    if (left && this.isResumed() && isStepInHistory(this.router) && isSamePage(left, route.snapshot)) return;
    const former = this.page;
    super.deactivate();
    if (former && !this.picture) {
      this.picture = former;
      former.inert = true;
      this.element.after(former);
    }
    super.activateWith(route, injector);
    if (this.page) this.show(this.page);
  }

  private get page(): HTMLElement | undefined {
    return (this['activated'] as ComponentRef<unknown> | null)?.location.nativeElement as HTMLElement | undefined;
  }

  private show(page: HTMLElement): void {
    page.classList.toggle('coming-page', !!this.picture);
    pageComes(page);
    afterNextRender(
      async () => {
        await whenDrawn(page);
        pageShows(page);
        if (page !== this.page || !page.isConnected) return;
        this.picture?.remove();
        this.picture = undefined;
        page.classList.remove('coming-page');
        this.shown.emit();
      },
      { injector: this.app.injector },
    );
  }
}
