import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, linkedSignal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { WindowService } from 'app/core/device/window.service';
import { LoaderFacadeService } from 'app/core/feedback/loader.facade';
import { isPageComing } from '../page-container/coming-pages';

/**
 * Covers the page while the app is busy and, if that leads to another page, until that page is shown. The cover blocks taps. Events from
 * the keyboard or a screen reader are blocked here, so that a form can't be sent twice. The focus stays where it is.
 */
@Component({
  selector: 'ecl-loader',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `<lx-loader gif-icon="loading" [text]="text() | translate" [isActive]="isVisible()" [class.waits]="isBusy()" />`,
})
export class LoaderComponent {
  private readonly loader = inject(LoaderFacadeService);
  private readonly router = inject(Router);
  protected readonly isBusy = toSignal(this.loader.isVisible$, { requireSync: true });
  protected readonly isVisible = linkedSignal<{ isBusy: boolean; isPageComing: boolean }, boolean>({
    source: () => ({ isBusy: this.isBusy(), isPageComing: !!this.router.currentNavigation() || isPageComing() }),
    computation: ({ isBusy, isPageComing }, previous) => isBusy || (isPageComing && !!previous?.value),
  });
  protected readonly text = toSignal(this.loader.text$, { requireSync: true });

  constructor() {
    const { window } = inject(WindowService);
    window.addEventListener('click', (event) => this.stop(event), { capture: true });
    window.addEventListener('keydown', (event) => event.key === 'Enter' && this.stop(event), { capture: true });
  }

  /**
   * Only blocks events caused by a person: the app's own clicks, such as one that saves a file, still work. Events outside the app pass, as
   * a cookie banner or the message about a failed start may lie over the loader.
   */
  private stop(event: Event): void {
    const isOutside = event.target instanceof Element && !event.target.closest('app-root');
    if (!this.isVisible() || !event.isTrusted || isOutside) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }
}
