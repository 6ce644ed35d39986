/*
 * Shows the reimbursements of the contract in the current route and starts a telemetry action when
 * the section is created. The list does its own loading from the contract number, which is read
 * once and passed as a plain value.
 */
import { Component, inject } from '@angular/core';
import { TELEMETRY_ACTION_REIMBURSEMENTS } from 'app/core/telemetry/telemetry-names';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { contractFromRoute } from '../../state/contract-from-route';
import { ReimbursementListComponent } from './reimbursement-list.component';

@Component({
  selector: 'ecl-health-reimbursements-section',
  imports: [ReimbursementListComponent],
  template: `<ecl-reimbursement-list [contractNumber]="number" />`,
})
export class HealthReimbursementsSectionComponent {
  protected readonly number = contractFromRoute().number;

  constructor() {
    inject(TelemetryService).startAction(TELEMETRY_ACTION_REIMBURSEMENTS);
  }
}
