/*
 * Shows the documents tab for the contract of the current route and picks the document forms that
 * the tab offers. Both inputs are signals, so the tab follows the contract when it arrives or
 * changes.
 */
import { Component, computed } from '@angular/core';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { isHealthContractWithReimbursementCta } from '../../rules/contract-helper';
import { contractFromRoute } from '../../state/contract-from-route';
import { DocumentsTabComponent } from '../../widgets/documents-tab/documents-tab.component';

@Component({
  selector: 'ecl-health-documents-section',
  imports: [DocumentsTabComponent],
  template: `<ecl-documents-tab [contract]="contract()" [titles]="titles()" tracking="contracts.health.contract.act" />`,
})
export class HealthDocumentsSectionComponent {
  protected readonly contract = contractFromRoute().contract;

  /** Employees ask for the same documents as everybody, where the insurer itself manages their contract. */
  protected readonly titles = computed(() => {
    // Yields an empty list in three cases: no contract yet, a contract without online forms, or no
    // document forms in the table for this product family.
    const contract = this.contract();
    return contract && isHealthContractWithReimbursementCta(contract) ? (FAST_FORMS_BY_PRODUCT_FAMILY['sante']?.documents ?? []) : [];
  });
}
