import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, linkedSignal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { WindowService } from 'app/core/device/window.service';
import { LoaderFacadeService } from 'app/core/feedback/loader.facade';
import { isPageComing } from '../page-container/coming-pages';

/**
 * Covers the page while the app is busy, and where that leads to another page, until that one shows. The cover stops taps; what the keyboard
 * and screen readers would set off behind it is stopped here, so that nobody sends a form twice. The focus stays where it is.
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

  /** Only what a person does: the app's own clicks, such as those that save a file, go on. So does the way out of a start that has failed. */
  private stop(event: Event): void {
    const isWayOut = event.target instanceof Element && !!event.target.closest('#start-failure');
    if (!this.isVisible() || !event.isTrusted || isWayOut) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }
}
