/*
 * Reports its own display to the store on creation, then waits for one of three choices. Rating
 * and writing an e-mail both finish through a shared method that stores the choice and closes the
 * dialog. Plain dismissal closes it and stores nothing. If no e-mail can be opened, a message
 * appears and the modal stays open, so the customer can still choose something else.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { AppEvaluationShown, DisableAppEvaluation } from 'app/authentication/state/user.actions';
import { UserState } from 'app/authentication/state/user.state';
import { EVALUATION_APP_MAX_NB_OF_DISPLAYS } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { translator } from 'app/core/i18n/translator';
import { PLATFORM } from 'app/core/platform/platform-port';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { ActionDirective } from 'app/design-system/action.directive';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';

/**
 * Asks whether the customer likes the phone app. Those who do can rate the app in the store, the others can send a suggestion by e-mail.
 */
@Component({
  selector: 'ecl-app-evaluation-modal',
  imports: [ActionDirective, ModalComponent, SharedModule, TRACK_EVENT_DIRECTIVES],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    lx-link-with-icon {
      display: flex;
      justify-content: center;
      margin-top: 1.2rem;
    }
  `,
  template: `
    <ecl-modal [title]="'app.evaluation.title' | translate" (closeButtonClicked)="dismiss()">
      <p>{{ 'app.evaluation.description' | translate }}</p>
      <lx-primary-button eclAction="app.evaluation.yes" tracking="evaluation-app.yes" (buttonClicked)="rateAppOnStore()" />
      <lx-primary-button eclAction="app.evaluation.no" secondary tracking="evaluation-app.no" (buttonClicked)="sendSuggestion()" />
      @if (nbOfDisplays(); as displays) {
        <lx-link-with-icon
          trackEventClick="evaluation-app.later"
          [componentText]="(displays < max ? 'app.evaluation.later' : 'app.evaluation.neverAsk') | translate"
          (click)="dismiss()"
        />
      }
    </ecl-modal>
  `,
})
export class AppEvaluationModal {
  private readonly device = inject(DeviceService);
  private readonly dialog = inject(IonModalToken);
  private readonly mail = inject(PLATFORM).mail;
  private readonly store = inject(Store);
  private readonly text = translator();

  protected readonly max = EVALUATION_APP_MAX_NB_OF_DISPLAYS;
  /**
   * The template hides its last link while this is 0 or undefined. If the maximum were 3, counts 1
   * and 2 would offer to ask later, and 3 would offer never to ask again.
   */
  protected readonly nbOfDisplays = this.store.selectSignal(UserState.appEvaluationNbOfDisplays);

  constructor() {
    // Dispatched on creation, so the display is reported even if the customer closes the modal
    // without an answer.
    this.store.dispatch(new AppEvaluationShown());
  }

  protected async rateAppOnStore(): Promise<void> {
    // The choice is stored only once this call has succeeded; if it rejects, the modal stays open.
    // hasRated therefore means that the store page was opened, not that a rating was given.
    await this.device.openStorePage();
    this.end({ hasRated: true });
  }

  protected async sendSuggestion(): Promise<void> {
    // Serves both the missing account and a rejected compose call below, so both cases show the
    // same message and skip the closing step.
    const fail = () => this.store.dispatch(new ShowStickyBox({ text: 'app.evaluation.mail.account.error' }));
    // Checked before the device and app details are collected, as they are needed only for the
    // text of the e-mail.
    if (!(await this.mail.hasAccount())) return void fail();
    const [device, app] = await Promise.all([this.device.getDeviceInfo(), this.device.getAppInfo()]);
    const { operatingSystem: os, osVersion, model } = device;
    const letter = {
      to: this.text('app.evaluation.mail.to'),
      subject: this.text('app.evaluation.mail.subject'),
      body: this.text('app.evaluation.mail.body', { os, osVersion, model, appVersion: app.version, buildVersion: app.build }),
    };
    // Android reports a mail account on every phone, so the e-mail may fail to open if there is no mail app.
    await this.mail.compose(letter).then(() => this.end({ hasSentSuggestion: true }), fail);
  }

  protected dismiss(): void {
    void this.dialog.dismiss(undefined, 'close');
  }

  /**
   * Stores the choice, which the caller passes as the payload of the action, and then closes the
   * dialog.
   */
  private end(choice: DisableAppEvaluation['payload']): void {
    this.store.dispatch(new DisableAppEvaluation(choice));
    this.dismiss();
  }
}
