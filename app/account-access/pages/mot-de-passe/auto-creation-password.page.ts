import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { channelsFor } from '../../rules/account-requests';
import { pageView } from '../../rules/processes';
import { PostAccountRequest } from '../../state/account-access-processes.actions';
import { AccountAccessProcessesState } from '../../state/account-access-processes.state';
import { captchaGate } from '../../widgets/captcha-gate';

/** Step for an account that the insurer has prepared. Shows to which mobile number the password is sent, and requests the password. */
@Component({
  selector: 'ecl-auto-creation-password-step',
  imports: [SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <h1>{{ 'autocreation.path.step3.name' | translate }}</h1>
    <form class="sheet" (submit)="$event.preventDefault(); goToNextStep()">
      <p [innerHTML]="'creation.path.pwd.text' | translate: { mobileNumber } | safeHtml"></p>
      <p [innerHTML]="'creation.path.pwd.subtext' | translate | safeHtml"></p>
      <lx-primary-button
        eclSubmitOnPress
        eclAction="account.access.processes.next.submitButton"
        tracking="activation.password.submit.next"
      />
    </form>
  `,
})
export class AutoCreationPasswordStepComponent {
  private readonly store = inject(Store);
  private readonly passCaptcha = captchaGate();

  private readonly info = this.store.selectSnapshot(AccountAccessProcessesState.activationValidationInfo);
  protected readonly mobileNumber = channelsFor('CREATION_AUTO', this.info)[0]?.tel;

  constructor() {
    inject(TrackingService).sendTrackRouteForData(pageView('CREATION_AUTO', 'mot_de_passe', 3));
  }

  protected async goToNextStep(): Promise<void> {
    this.store.dispatch(new PostAccountRequest('CREATION_AUTO', await this.passCaptcha()));
  }
}
