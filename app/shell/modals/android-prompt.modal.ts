/*
 * Puts the app's own question before the browser's install prompt. The opener passes in the
 * browser event, and the modal calls its `prompt` only if the visitor agrees. Each of the answers
 * closes the modal; the refusal for good also dispatches an action to the store.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { BlockAndroidPrompt } from 'app/authentication/state/user.actions';
import { ModalComponent } from '../frames/modal/modal.component';
import { SharedModule } from '../shared.module';

/** The browser's offer to install the web site, held back until the visitor agrees. */
export interface BeforeInstallPromptEvent extends Event {
  /**
   * Declared here because TypeScript's DOM types don't include this event.
   */
  prompt(): Promise<unknown>;
}

/** Invites a visitor to install the web site as an app. */
@Component({
  selector: 'ecl-android-prompt-modal',
  imports: [ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './android-prompt.modal.scss',
  template: `
    <ecl-modal [title]="'app.android.prompt.title' | translate" (closeButtonClicked)="dialog.dismiss()">
      <p>
        <img src="assets/img/store-logo.svg" alt="" />
        {{ 'app.android.prompt.description' | translate }}
      </p>
      <lx-primary-button eclAction="app.android.prompt.yes" tracking="evaluation-app.yes" (buttonClicked)="install()" />
      <lx-primary-button eclAction="app.android.prompt.no" secondary tracking="evaluation-app.no" (buttonClicked)="dialog.dismiss()" />
      <lx-link-with-icon
        [alignLink]="'center'"
        [componentText]="'app.android.prompt.neverAsk' | translate"
        trackEventClick="evaluation-app.later"
        (click)="neverAsk()"
      />
    </ecl-modal>
  `,
})
export class AndroidPromptModal {
  private readonly store = inject(Store);
  protected readonly dialog = inject(IonModalToken);

  /**
   * The opener must pass the event: reading a required input that was never set throws an error.
   */
  readonly beforeInstallEvent = input.required<BeforeInstallPromptEvent>();

  protected install(): void {
    // Called directly in the click's handler, as browsers show the prompt only in response to a
    // user's gesture. Waiting for something else first could lose that. The modal closes without
    // waiting for the visitor's answer to the browser.
    void this.beforeInstallEvent().prompt();
    void this.dialog.dismiss();
  }

  protected neverAsk(): void {
    // Closes without a role or data, just like a plain "no"; only the action below tells the two
    // apart.
    void this.dialog.dismiss();
    this.store.dispatch(new BlockAndroidPrompt());
  }
}
