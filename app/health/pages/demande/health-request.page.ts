import { Component, inject } from '@angular/core';
import { Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { start } from 'app/core/state/start';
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

  private isShownAgain = false;

  /**
   * Begins a new request at the first step, but not when Ionic shows this page again. At a later step, for example after the browser's
   * "back" button, the request goes on. If it was sent, or replaced by one about another contract, a new one begins at any step except the
   * confirmation.
   */
  ionViewWillEnter(): void {
    const { recipient, done } = this.flow.steps;
    const isAt = ({ path }: FunnelStep) => this.router.url.endsWith(`/${path}`);
    const { contractNumber, isSent } = this.current.request();
    const isHeld = contractNumber === this.current.contractNumber && !isSent;
    const goesOn = isHeld && (this.isShownAgain || !isAt(recipient));
    this.isShownAgain = true;
    if (goesOn || isAt(done)) return;
    start(this.store, this.flow.start(this.current.contractNumber));
  }
}
