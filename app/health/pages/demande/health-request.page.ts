import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { first } from 'rxjs';
import { CustomerInfoState } from 'app/contracts/state/customer-info.state';
import { start } from 'app/core/state/start';
import { type FunnelStep, FunnelFrameComponent } from 'app/shell/frames/funnel-frame/funnel-frame.component';
import { HealthDataProtectionClauseComponent } from './health-data-protection-clause.component';
import { currentRequest } from './request-flow';

/** A request to the health insurance in steps, with the customer's papers: for a reimbursement or for a quotation. */
@Component({
  selector: 'ecl-health-request-page',
  imports: [FunnelFrameComponent],
  template: `<ecl-funnel-frame [header]="flow.header" [steps]="steps" [exit]="exit" [tracking]="tracking" />`,
})
export class HealthRequestPage {
  private readonly store = inject(Store);
  private readonly current = currentRequest();
  protected readonly flow = this.current.flow;

  protected readonly steps: FunnelStep[] = Object.values({
    ...this.flow.steps,
    documents: { ...this.flow.steps.documents, notice: HealthDataProtectionClauseComponent },
  });
  protected readonly exit = {
    title: 'health.request.cancel.title',
    message: 'health.request.cancel.message',
    stay: 'health.back.request.label',
    leave: 'health.cancel.request.label',
  };
  protected readonly tracking = {
    back: `${this.flow.tracking}.request.step{step}.back`,
    cancel: `${this.flow.tracking}.request.step{step}.cancel`,
    stay: `health.${this.flow.path}.cancel.popin.clic.on.close`,
    leave: `health.${this.flow.path}.cancel.popin.clic.on.confirm`,
  };

  constructor() {
    const { contractNumber, isSent } = this.current.request();
    const opened = inject(ActivatedRoute).snapshot.firstChild?.routeConfig?.path;
    // Who went elsewhere while the request was being sent is led back to its end.
    if (isSent && contractNumber === this.current.contractNumber && opened === this.flow.steps.done.path) return;
    // After a reload of the page, the customer's name and address come late.
    this.store
      .select(CustomerInfoState.customerInfo)
      .pipe(
        first(({ infosGeneralesClient }) => !!infosGeneralesClient),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.begin());
  }

  /** A page that was left by a link may come back after a request for another contract. */
  ionViewWillEnter(): void {
    const { contractNumber } = this.current.request();
    if (contractNumber && contractNumber !== this.current.contractNumber) this.begin();
  }

  private begin(): void {
    start(this.store, this.flow.start(this.current.contractNumber));
  }
}
