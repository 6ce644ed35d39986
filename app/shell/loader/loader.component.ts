import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { WindowService } from 'app/core/device/window.service';
import { LoaderFacadeService } from 'app/core/feedback/loader.facade';

/**
 * Covers the page while the app is busy. The cover stops taps; what the keyboard and screen readers would set off behind it is stopped
 * here, so that nobody sends a form twice. The focus stays where it is.
 */
@Component({
  selector: 'ecl-loader',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `<lx-loader gif-icon="loading" [text]="text() | translate" [isActive]="isVisible()" />`,
})
export class LoaderComponent {
  private readonly loader = inject(LoaderFacadeService);
  protected readonly isVisible = toSignal(this.loader.isVisible$, { requireSync: true });
  protected readonly text = toSignal(this.loader.text$, { requireSync: true });

  constructor() {
    const { window } = inject(WindowService);
    window.addEventListener('click', (event) => this.stop(event), { capture: true });
    window.addEventListener('keydown', (event) => event.key === 'Enter' && this.stop(event), { capture: true });
  }

  /** Only what a person does: the app's own clicks, such as those that save a file, go on. */
  private stop(event: Event): void {
    if (!this.isVisible() || !event.isTrusted) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }
}
