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

/** A request to the health insurance in steps, with the customer's papers: for a reimbursement or for a quotation. */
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

  /** The page that was left after one request comes back for the next, maybe after one for another contract. */
  ionViewWillEnter(): void {
    const { contractNumber, isSent } = this.current.request();
    const isHeld = this.isBegun && contractNumber === this.current.contractNumber && !isSent;
    if (isHeld || this.router.url.endsWith(`/${this.flow.steps.done.path}`)) return;
    this.isBegun = true;
    // After a reload of the page, the customer's name and address come late.
    this.store
      .select(CustomerInfoState.customerInfo)
      .pipe(
        first(({ infosGeneralesClient }) => !!infosGeneralesClient),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe(() => start(this.store, this.flow.start(this.current.contractNumber)));
  }
}
