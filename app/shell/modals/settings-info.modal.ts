import { Component, computed, input } from '@angular/core';
import { TextModal } from './text.modal';

/**
 * Says what can't be done here, and may offer a button that leads on. The modal closes with the role "close", unless the customer has
 * pressed that button.
 */
@Component({
  selector: 'ecl-settings-info-modal',
  imports: [TextModal],
  template: `<ecl-text-modal [title]="modalTitle()" [paragraphs]="[modalText()]" [buttons]="buttons()" />`,
})
export class SettingsInfoModal {
  /** Translation keys. */
  readonly modalTitle = input('');
  readonly modalText = input('');
  /** Without this text, there is no button. */
  readonly buttonText = input('');
  readonly modalTrackEventName = input('');

  protected readonly buttons = computed(() =>
    this.buttonText() ? [{ text: this.buttonText(), tracking: this.modalTrackEventName() }] : [],
  );
}
