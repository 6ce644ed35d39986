/*
 * Lets the customer pick one of the channels that the validation result allows for this process.
 * The choice goes to the store at once, both the preselected one and each change, so later steps
 * and a return to this page find it there. Submitting then either leads to the password step or
 * passes the captcha and sends the request. A link opens a dialog for customers whose contact data
 * is wrong.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { Store } from '@ngxs/store';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { getSingleLineAddress } from 'app/core/formats/string-utils';
import { ModalService } from 'app/core/modals/modal.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import type { ProposedChannel } from '../../api/account-access-records';
import { channelsFor } from '../../rules/account-requests';
import { PROCESSES, trackingPrefix } from '../../rules/processes';
import { NavigateToActivationPasswordPage } from '../../state/account-access-steps.actions';
import { KeepChannel, PostAccountRequest } from '../../state/account-access-processes.actions';
import { AccountAccessProcessesState } from '../../state/account-access-processes.state';
import { captchaGate } from '../../widgets/captcha-gate';
import { processFromRoute } from '../../widgets/process-from-route';

/** For each channel, the customer's phone number or address, and the translation key of the text below it. */
const CHANNELS = {
  MOBILE: { address: ({ tel }: ProposedChannel) => tel, subtext: 'channel.of.id.sending.sms' },
  EMAIL: { address: ({ email }: ProposedChannel) => email, subtext: 'channel.of.id.sending.email' },
  COURRIER: { address: ({ adresse }: ProposedChannel) => getSingleLineAddress(adresse), subtext: 'channel.of.id.sending.mail' },
};

/** Step where the customer chooses the channel for the identifier or the temporary password. */
@Component({
  selector: 'ecl-channel-choice-step',
  imports: [FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <h1>{{ title | translate }}</h1>
    <form class="sheet" (submit)="$event.preventDefault(); goToNextStep()">
      <ecl-form-fields [fields]="fields" />
      <button type="button" class="link" [trackEventClick]="events + 'wrong.data'" (click)="openWrongDataChannelModal()">
        {{ 'channel.of.id.sending.wrong.data' | translate }}
      </button>
      <lx-primary-button eclSubmitOnPress eclAction="account.access.processes.next.submitButton" [tracking]="events + 'next.step'" />
    </form>
  `,
})
export class ChannelChoiceStepComponent {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly passCaptcha = captchaGate();

  /**
   * The type leaves out `CREATION_AUTO`, which has no channel step. This lets `steps.channel`
   * compile below, but nothing is checked at run time.
   */
  private readonly process = processFromRoute<'ACTIVATION' | 'LOST_ID' | 'LOST_PWD'>();
  /**
   * For `LOST_PWD` the key is `channel.of.pwd.sending.title`, for the others
   * `channel.of.id.sending.title`. It also serves as the name of the choice field.
   */
  protected readonly title = `channel.of.${this.process === 'LOST_PWD' ? 'pwd' : 'id'}.sending.title`;
  protected readonly events = `${trackingPrefix(this.process)}.sending.channel.id.`;

  /**
   * Needs the validation result in the store. The guard of this route makes sure of it before the
   * page is created.
   */
  private readonly channels = channelsFor(this.process, this.store.selectSnapshot(AccountAccessProcessesState.activationValidationInfo));
  /**
   * An earlier choice wins, so a customer who comes back sees it again. Otherwise the first
   * channel is preselected, which means that `channelsFor` has to return at least one.
   */
  private readonly channel = new FormControl(
    this.store.selectSnapshot(AccountAccessProcessesState.forms).channelOfIdSendingForm?.channelOfSendingId ?? this.channels[0].typeCanal,
    { nonNullable: true },
  );
  protected readonly fields: FormField[] = [
    {
      kind: 'choice',
      control: this.channel,
      label: '',
      name: this.title,
      choices: this.channels.map((channel) => {
        // `typeCanal` selects both the contact detail to show and the text below it: `EMAIL` shows
        // the `email` of the channel with `channel.of.id.sending.email`.
        const { address, subtext } = CHANNELS[channel.typeCanal];
        // The contact details are optional in the record, hence the fallback to a string. The
        // value is the channel type, which is what `KeepChannel` stores.
        return { text: address(channel) ?? '', subtext, value: channel.typeCanal };
      }),
      hasLines: true,
    },
  ];

  constructor() {
    const tracking = inject(TrackingService);
    // `valueChanges` doesn't emit for the initial value. Without this dispatch, a customer who
    // simply accepts the preselected channel would go on with none in the store, and the guards of
    // the next steps would send them to the login page.
    this.store.dispatch(new KeepChannel(this.channel.value));
    // `takeUntilDestroyed` without an argument needs an injection context, so the subscription is
    // made in the constructor.
    this.channel.valueChanges.pipe(takeUntilDestroyed()).subscribe((channel) => {
      this.store.dispatch(new KeepChannel(channel));
      // Only a real change is tracked, not the preselection. `COURRIER` adds `courrier` to the
      // prefix in `events`.
      tracking.sendTrackEvent(this.events + channel.toLowerCase());
    });
  }

  /** For a new account, the customer chooses a password before the request is sent. */
  protected async goToNextStep(): Promise<void> {
    const isNew = this.process === 'ACTIVATION';
    // The captcha is awaited only in the second branch, before the action is created. `ACTIVATION`
    // passes it later, on the terms page.
    this.store.dispatch(isNew ? new NavigateToActivationPasswordPage() : new PostAccountRequest(this.process, await this.passCaptcha()));
  }

  protected openWrongDataChannelModal(): void {
    // The event names contain the path of this step as given in `PROCESSES`, so changing that path
    // changes them too.
    const { path } = PROCESSES[this.process].steps.channel;
    const events = `${trackingPrefix(this.process)}.${path}.wrong.contact.data.popin.clic.`;
    void this.modals.openText({
      title: 'popin.wrong.contact.data.title',
      paragraphs: ['popin.wrong.contact.data.text'],
      buttons: [{ text: 'popin.wrong.contact.data.modal.back.home', target: [LOGIN_ROUTE], tracking: `${events}back.to.home` }],
      closeTracking: `${events}on.close`,
      isAccountProcessModal: true,
    });
  }
}
