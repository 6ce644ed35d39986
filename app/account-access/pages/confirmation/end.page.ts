/*
 * Confirms the end of an account process and offers the way back to the login page. The texts
 * depend on the process and the channel on the answer kept in the store. Both are read while the
 * fields are initialized, because the constructor then clears the store. From there on, the page
 * lives on its own copies.
 */
import { Component, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { pageView, trackingPrefix } from '../../rules/processes';
import { ClearStateOnEndStep } from '../../state/account-access-processes.actions';
import { AccountAccessProcessesState } from '../../state/account-access-processes.state';
import { processFromRoute } from '../../widgets/process-from-route';

/**
 * Read with the process as the key, so a new process needs an entry here. `texts` may be empty, as
 * for `LOST_ID`, which shows its title alone.
 */
const TEXTS = {
  ACTIVATION: { title: 'activation.path.end.title', texts: ['activation.path.end.subtext'] },
  CREATION_AUTO: { title: 'creation.path.end.title', texts: ['creation.path.end.subtext'] },
  LOST_ID: { title: 'lost.id.path.end.title', texts: [] },
  LOST_PWD: { title: 'lost.pwd.path.end.title', texts: ['lost.pwd.path.end.subtext'] },
};

/**
 * Has a key for each `SendingChannel`. `NA`, which an account request may also carry, isn't one of
 * them.
 */
const CHANNELS = {
  MOBILE: 'activation.path.end.channel.sms',
  EMAIL: 'activation.path.end.channel.email',
  COURRIER: 'activation.path.end.channel.mail',
};

/** Last step of every account process: tells what is sent to the customer, and through which channel. */
@Component({
  selector: 'ecl-end-step',
  imports: [ResultBlockComponent],
  template: `
    <ecl-result-block
      class="sheet"
      picture="green-rocket.svg"
      [heading]="words.title"
      [texts]="words.texts"
      [values]="{ channel }"
      [buttonText]="'end.step.button.' + process"
      [buttonTracking]="events + '.confirmation.back.home'"
      (buttonClicked)="goToLogin()"
    />
  `,
})
export class EndStepComponent {
  private readonly store = inject(Store);

  protected readonly process = processFromRoute();
  protected readonly events = trackingPrefix(this.process);
  protected readonly words = TEXTS[this.process];
  /**
   * Has to be read before the constructor body runs: field initializers come first, and the action
   * dispatched there clears the forms.
   */
  private readonly chosen = this.store.selectSnapshot(AccountAccessProcessesState.forms).channelOfIdSendingForm;
  /**
   * Without a stored choice, as in `CREATION_AUTO`, which has no channel step, the text for
   * `MOBILE` is used. A stored `EMAIL` gives the translation of
   * `activation.path.end.channel.email`, which the block gets as the value `channel`.
   */
  protected readonly channel = translator()(CHANNELS[this.chosen?.channelOfSendingId ?? 'MOBILE']);

  constructor() {
    inject(TrackingService).sendTrackRouteForData(pageView(this.process, 'confirmation', 4));
    // Clears the customer's data now, so that none is left however the customer leaves the page.
    this.store.dispatch(new ClearStateOnEndStep());
  }

  /**
   * Needs no clean-up of its own, as the constructor has already dispatched it.
   */
  protected goToLogin(): void {
    this.store.dispatch(new Navigate(['/', LOGIN_ROUTE]));
  }
}
