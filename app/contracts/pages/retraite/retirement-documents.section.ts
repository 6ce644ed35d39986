/*
 * Shows the documents tab for the contract in the URL. The template reads the contract as a
 * signal, so the tab follows its changes.
 */
import { Component } from '@angular/core';
import { contractFromRoute } from '../../state/contract-from-route';
import { DocumentsTabComponent } from '../../widgets/documents-tab/documents-tab.component';

@Component({
  selector: 'ecl-retirement-documents-section',
  imports: [DocumentsTabComponent],
  template: `<ecl-documents-tab [contract]="contract()" tracking="contracts.health.act" />`,
})
export class RetirementDocumentsSectionComponent {
  protected readonly contract = contractFromRoute().contract;
}
