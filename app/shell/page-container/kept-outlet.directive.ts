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
 * The place of child pages, such as tabs or steps, in a page that stays in the document when it is left. The router would empty it at once:
 * the page would collapse before the next one shows, and have lost its place on the way back. Here, a child page stands until another one
 * is drawn in its place.
 */
@Directive({ selector: 'router-outlet', exportAs: 'outlet' })
export class KeptOutletDirective extends RouterOutlet {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly app = inject(ApplicationRef);
  private readonly router = inject(Router);
  private left?: ActivatedRouteSnapshot;
  /** What still shows of the child page before: nothing in it lives any more. */
  private picture?: HTMLElement;

  /** On the way back, a child page shows as it was left. Otherwise it is built anew, as steps are: their request may have changed. */
  readonly isResumed = input(false);
  /** The child page has taken its place. */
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
