import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, effect, inject, viewChild } from '@angular/core';
import { Store } from '@ngxs/store';
import { ChangeStickyBoxHiddenProperty } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';

/** Hands the message of the `sticky_box` state to the element that shows it. */
@Component({
  selector: 'ecl-sticky-box',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <lx-sticky-box
      #box
      id="sticky-box"
      [closeIcon]="options().closeIcon"
      [padding]="options().padding"
      [icon]="options().icon"
      [timerOn]="options().timerOn"
      [timer]="options().timer"
      [top]="options().top"
      [bottom]="options().bottom"
      [green]="options().green"
      [hidden]="isHidden()"
      [hideNotification]="true"
      (hideEvent)="makeRoom()"
    />
  `,
})
export class StickyBoxComponent {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly box = viewChild.required<ElementRef<HTMLLxStickyBoxElement>>('box');

  protected readonly options = this.store.selectSignal(StickyBoxState.stickyBox);
  protected readonly isHidden = this.store.selectSignal(StickyBoxState.isHidden);

  constructor() {
    // A new message may come in the moment in which the last one has closed: then only the message itself has changed.
    const message = this.store.selectSignal(StickyBoxState.message);
    effect(() => {
      if (message() && !this.isHidden()) void this.present();
    });
  }

  private async present(): Promise<void> {
    const { text, options } = this.store.selectSnapshot(StickyBoxState.message);
    await customElements.whenDefined('lx-sticky-box');
    const box = this.box().nativeElement;
    // Without a new text, the box shows its last one.
    if (!text) box.text = '';
    await box.present(text && this.text(text, options));
    this.report('show', this.store.selectSnapshot(StickyBoxState.trackLabel) || text);
  }

  protected makeRoom(): void {
    this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    const { text } = this.store.selectSnapshot(StickyBoxState.message);
    if (text) this.report('close', text);
  }

  private report(event: 'show' | 'close', label: string): void {
    this.tracking.sendTrackEvent(`stickybox.${event}.${this.options().green ? 'success' : 'error'}`, { label });
  }
}
