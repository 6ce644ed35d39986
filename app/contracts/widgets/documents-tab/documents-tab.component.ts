import { Component, computed, effect, inject, input, untracked } from '@angular/core';
import { Store } from '@ngxs/store';
import type { Contract } from 'app/customer/api/customer-records';
import { ContractDocumentSectionOpenRPAModal, HomePageInitDocumentRPAs } from 'app/documents/state/documents.actions';
import { DocumentState } from 'app/documents/state/documents.state';
import { DocumentListComponent } from 'app/documents/widgets/documents-list/documents-list.component';
import type { ModalRPA } from '../../rules/certificate-requests';
import { formsOfContract } from '../../rules/contract-helper';
import { ContractDetailsService } from '../../state/contract-details.service';

/**
 * Shows the documents of a contract, the online forms of its family and the certificates that customers can request: `<ecl-documents-tab
 * [contract]="contract()" tracking="contracts.auto.act" />`.
 */
@Component({
  selector: 'ecl-documents-tab',
  imports: [DocumentListComponent],
  template: `
    @if (contract(); as contract) {
      <ecl-documents-list
        [contract]="contract"
        [fastItems]="forms()"
        [hideEmptyMessage]="forms().length > 0"
        [modalFastItem]="certificates()"
        (modalFastItemClicked)="ask($event, contract.numero)"
      />
    }
  `,
})
export class DocumentsTabComponent {
  private readonly details = inject(ContractDetailsService);
  private readonly store = inject(Store);

  readonly contract = input<Contract>();
  /** Analytics key, sent with the title of the form that is opened. */
  readonly tracking = input.required<string>();
  /** Translation keys of the forms' titles; by default, those of the contract's family. */
  readonly titles = input<readonly string[]>();

  /** Certificates that are issued after the customer has answered some questions. */
  protected readonly certificates = computed(() => {
    const number = this.contract()?.numero;
    return (number && this.store.selectSignal(DocumentState.documentsRPA(number))()) || [];
  });
  protected readonly forms = computed(() => {
    const contract = this.contract();
    if (!contract) return [];
    const titles = this.titles() ?? formsOfContract(contract).documents;
    return this.details.getFormsItems(titles, contract).map((item) => ({ ...item, tracking: this.tracking() }));
  });

  constructor() {
    effect(() => {
      const contract = this.contract();
      if (contract) untracked(() => this.store.dispatch(new HomePageInitDocumentRPAs({ contract })));
    });
  }

  protected ask(modal: ModalRPA, contractNumber: string): void {
    this.store.dispatch(new ContractDocumentSectionOpenRPAModal({ modal, contractNumber }));
  }
}
