/*
 * Hands the contract of the route to the shared documents tab, with an empty list of titles and
 * the tracking name of this product.
 */
import { Component } from '@angular/core';
import { contractFromRoute } from '../../state/contract-from-route';
import { DocumentsTabComponent } from '../../widgets/documents-tab/documents-tab.component';

@Component({
  selector: 'ecl-prevoyance-documents-section',
  imports: [DocumentsTabComponent],
  template: `<ecl-documents-tab [contract]="contract()" [titles]="[]" tracking="contracts.prevoyance.contract.act" />`,
})
export class PrevoyanceDocumentsSectionComponent {
  protected readonly contract = contractFromRoute().contract;
}
