/*
 * Shows the result of a request and, if the state still marks it as sent, reports the confirmation
 * to the marketing service and the analytics. Both reports take their content from the flow in the
 * route's data, so one page serves reimbursements and quotations.
 */
import { Component, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { contractByNumber } from 'app/contracts/state/contract.selectors';
import { HOME_ROUTE } from 'app/core/app-constants';
import { MarketingCloudService } from 'app/core/notifications/marketing-cloud.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { currentRequest } from './request-flow';

/** Confirms that the request has been sent. */
@Component({
  selector: 'ecl-health-request-step-confirmation-page',
  imports: [ResultBlockComponent],
  template: `
    <ecl-result-block
      class="sheet"
      picture="green-rocket.svg"
      heading="health.request.step.confirmation.name"
      buttonText="health.request.step.confirmation.goToHome"
      [texts]="['health.request.step.confirmation.title']"
      [buttonTracking]="current.tracking + '.home'"
      (buttonClicked)="goToHome()"
    />
  `,
})
export class HealthRequestStepConfirmationPage {
  private readonly store = inject(Store);
  protected readonly current = currentRequest();

  constructor() {
    // After a reload, the request is no longer in the state, and its analytics have already been sent.
    if (!this.current.request().isSent) return;
    // The values differ by flow: `form_step` is 4 for a reimbursement and 3 for a quotation.
    const { event, pageView } = this.current.flow.confirmation;
    // `inject` works here because the constructor is an injection context; in a later callback it
    // would throw.
    inject(MarketingCloudService).trackEvent(event);
    // If the contract isn't found, the page view is still sent, with empty strings for these three
    // values.
    const { csd = '', codeCie = '', systemeOrigine = '' } = this.store.selectSnapshot(contractByNumber(this.current.contractNumber)) ?? {};
    inject(TrackingService).sendTrackRouteForData({ ...pageView, csd, code_cie: codeCie, code_sys_origine: systemeOrigine });
  }

  protected goToHome(): void {
    this.store.dispatch(new Navigate([HOME_ROUTE]));
  }
}
