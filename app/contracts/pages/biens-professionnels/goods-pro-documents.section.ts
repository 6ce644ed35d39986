/*
 * Lists the documents of the contract found through the route, and renders nothing until there is
 * one.
 */
import { Component } from '@angular/core';
import { DocumentListComponent } from 'app/documents/widgets/documents-list/documents-list.component';
import { contractFromRoute } from '../../state/contract-from-route';

@Component({
  selector: 'ecl-goods-pro-documents-section',
  imports: [DocumentListComponent],
  template: `
    @if (contract(); as contract) {
      <ecl-documents-list [contract]="contract" />
    }
  `,
})
export class GoodsProDocumentsSectionComponent {
  /**
   * The contract itself is enough for the list, so no details action is passed.
   */
  protected readonly contract = contractFromRoute().contract;
}
