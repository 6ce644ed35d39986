import { Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import type { Contract } from 'app/customer/api/customer-records';
import { DocumentListComponent } from 'app/documents/widgets/documents-list/documents-list.component';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { isHealthContractWithReimbursementCta } from '../rules/contract-helper';
import { contractFromRoute } from '../state/contract-from-route';
import { DocumentsTabComponent } from '../widgets/documents-tab/documents-tab.component';

interface Requests {
  /** Analytics key of the requests. */
  tracking: string;
  /** Translation keys of the requests' titles; by default, those of the contract's family. */
  titles?: (contract?: Contract) => readonly string[] | undefined;
}

/** Requests offered beside the documents, by the route's `contractTypeTrackId`. Other families only show their documents. */
const REQUESTS: Partial<Record<string, Requests>> = {
  auto: { tracking: 'contracts.auto.act' },
  // Contracts for buildings offer the same requests as those for homes.
  mrh: { tracking: 'contracts.mrh.act', titles: () => FAST_FORMS_BY_PRODUCT_FAMILY.habitation?.documents },
  prevoyance: { tracking: 'contracts.prevoyance.contract.act', titles: () => [] },
  'prevoyance-salarie': { tracking: 'contracts.prevoyance.employee.contract.act', titles: () => [] },
  'individual-retirement': { tracking: 'contracts.health.act' },
  'collective-retirement': { tracking: 'contracts.health.act' },
  health: {
    tracking: 'contracts.health.contract.act',
    // Employees can request the same documents as private customers if the insurer itself manages their contract.
    titles: (contract) =>
      contract && isHealthContractWithReimbursementCta(contract) ? (FAST_FORMS_BY_PRODUCT_FAMILY['sante']?.documents ?? []) : [],
  },
};

/** Shows the documents tab of a contract. */
@Component({
  selector: 'ecl-contract-documents-section',
  imports: [DocumentListComponent, DocumentsTabComponent],
  template: `
    @if (requests) {
      <ecl-documents-tab [contract]="contract()" [titles]="titles()" [tracking]="requests.tracking" />
    } @else if (contract()) {
      <ecl-documents-list [contract]="contract()" />
    }
  `,
})
export class ContractDocumentsSection {
  protected readonly contract = contractFromRoute().contract;
  protected readonly requests = REQUESTS[inject(ActivatedRoute).snapshot.data['contractTypeTrackId'] as string];
  protected readonly titles = computed(() => this.requests?.titles?.(this.contract()));
}
