/*
 * Passes the contract of the current route to the shared document list unchanged, as a signal, so
 * the list follows it when it changes.
 */
import { Component } from '@angular/core';
import { DocumentListComponent } from 'app/documents/widgets/documents-list/documents-list.component';
import { contractFromRoute } from '../../state/contract-from-route';

@Component({
  selector: 'ecl-savings-documents-section',
  imports: [DocumentListComponent],
  template: `<ecl-documents-list [contract]="contract()" />`,
})
export class SavingsDocumentsSectionComponent {
  protected readonly contract = contractFromRoute().contract;
}
