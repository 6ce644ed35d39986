/*
 * Shows the terms of use, shortened at first, and takes the customer on when the form is
 * submitted. The process from the route decides what follows the captcha: `CREATION_AUTO` goes on
 * to its password page, and any other process sends the account request. The page keeps no answer
 * of its own; it works through actions to the store.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { pageView } from '../../rules/processes';
import { NavigateToAutoCreationPasswordPage } from '../../state/account-access-steps.actions';
import { PostAccountRequest } from '../../state/account-access-processes.actions';
import { captchaGate } from '../../widgets/captcha-gate';
import { processFromRoute } from '../../widgets/process-from-route';

/** Step for the terms of use. For a new account, accepting them sends the request. */
@Component({
  selector: 'ecl-terms-of-use-step',
  imports: [SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './terms-of-use.page.scss',
  template: `
    <h1>{{ 'activation.path.terms-of-use.title' | translate }}</h1>
    <form class="sheet" (submit)="$event.preventDefault(); submitAccountActivation()">
      <h2>{{ 'activation.path.terms-of-use.read.title' | translate }}</h2>
      <div class="terms" [class.open]="areTermsOpen()">
        @for (paragraph of paragraphs; track $index) {
          <p>{{ paragraph }}</p>
        }
      </div>
      @if (!areTermsOpen()) {
        <button
          type="button"
          class="more"
          aria-label="Lire la suite"
          trackEventClick="activation.scrolling.arrow.terms"
          (click)="areTermsOpen.set(true)"
        >
          <img src="assets/img/icons/btn_scroll_down.svg" alt="" />
        </button>
      }
      <p>{{ 'activation.path.terms-of-use.confirm' | translate }}</p>
      <lx-primary-button
        eclSubmitOnPress
        eclAction="account.access.processes.validate.submitButton"
        [tracking]="'activation.terms.submit.' + process"
      />
    </form>
  `,
})
export class TermsOfUseStepComponent {
  private readonly store = inject(Store);
  private readonly passCaptcha = captchaGate();

  protected readonly process = processFromRoute();
  /**
   * `instant` reads the translations once and doesn't follow a later change of language. The entry
   * has to be an array, as the template makes a paragraph of each element.
   */
  protected readonly paragraphs = inject(TranslateService).instant('activation.path.terms-of-use.paragraphs') as string[];
  /**
   * Goes from false to true only: the button that sets it disappears once the text is open.
   */
  protected readonly areTermsOpen = signal(false);

  constructor() {
    inject(TrackingService).sendTrackRouteForData(pageView(this.process, 'conditions_d_utilisation', 2));
  }

  /** For an account that the insurer has prepared, the request is only sent on the next step. */
  protected async submitAccountActivation(): Promise<void> {
    // The captcha comes first for both kinds of process. If it rejects, nothing is dispatched and
    // the customer stays on this step.
    const token = await this.passCaptcha();
    const isPrepared = this.process === 'CREATION_AUTO';
    // Only `PostAccountRequest` takes the token. It also gets the process, while the answers of
    // the earlier steps aren't passed along from here.
    this.store.dispatch(isPrepared ? new NavigateToAutoCreationPasswordPage() : new PostAccountRequest(this.process, token));
  }
}
