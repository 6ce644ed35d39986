/*
 * Connects the contract of the route and the document form titles of the home product family to
 * the shared documents tab.
 */
import { Component } from '@angular/core';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { contractFromRoute } from '../../state/contract-from-route';
import { DocumentsTabComponent } from '../../widgets/documents-tab/documents-tab.component';

@Component({
  selector: 'ecl-habitation-documents-section',
  imports: [DocumentsTabComponent],
  template: `<ecl-documents-tab [contract]="contract()" [titles]="titles" tracking="contracts.mrh.act" />`,
})
export class HabitationDocumentsSectionComponent {
  /**
   * Stays a signal, so the tab follows the contract; the titles below are read once.
   */
  protected readonly contract = contractFromRoute().contract;
  /** A building's contract has the same. */
  protected readonly titles = FAST_FORMS_BY_PRODUCT_FAMILY.habitation?.documents;
}
