import { Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { first } from 'rxjs';
import { start } from 'app/core/state/start';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { type FunnelStep, FunnelFrameComponent } from 'app/shell/frames/funnel-frame/funnel-frame.component';
import { HealthDataProtectionClauseComponent } from './health-data-protection-clause.component';
import { currentRequest } from './request-flow';

/** Frame around the steps of a request about a health contract, for a reimbursement or a quotation. */
@Component({
  selector: 'ecl-health-request-page',
  imports: [FunnelFrameComponent],
  template: `<ecl-funnel-frame [header]="flow.header" [steps]="steps" [exit]="exit" [tracking]="tracking" />`,
})
export class HealthRequestPage {
  private readonly destroyRef = inject(DestroyRef);
  private readonly router = inject(Router);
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

  private isBegun = false;

  /**
   * Begins a new request, but not on the confirmation page. When Ionic shows this page again, only does so if the request was sent, or
   * replaced by one about another contract.
   */
  ionViewWillEnter(): void {
    const { contractNumber, isSent } = this.current.request();
    const isHeld = this.isBegun && contractNumber === this.current.contractNumber && !isSent;
    if (isHeld || this.router.url.endsWith(`/${this.flow.steps.done.path}`)) return;
    this.isBegun = true;
    // A new request needs the customer's data, which arrive late after a reload.
    this.store
      .select(CustomerInfoState.customerInfo)
      .pipe(
        first(({ infosGeneralesClient }) => !!infosGeneralesClient),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe(() => start(this.store, this.flow.start(this.current.contractNumber)));
  }
}
