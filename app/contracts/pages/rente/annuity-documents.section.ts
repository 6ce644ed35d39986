import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { DocumentListComponent } from 'app/documents/widgets/documents-list/documents-list.component';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { ContractDetailsService } from '../../state/contract-details.service';
import { numberIn } from '../../state/contract-from-route';
import { ContractFacade } from '../../state/contract.facade';

/** The documents of an annuity, and the request for a certificate. */
@Component({
  selector: 'ecl-annuity-documents-section',
  imports: [DocumentListComponent],
  template: `<ecl-documents-list [annuity]="annuity" [annuityNumber]="number" [fastItems]="forms" />`,
})
export class AnnuityDocumentsSectionComponent {
  protected readonly number = numberIn(inject(ActivatedRoute).snapshot, 'annuityNumber');
  protected readonly annuity = inject(ContractFacade).annuityByNumberSnapshot(this.number);
  protected readonly forms = this.annuity
    ? inject(ContractDetailsService)
        .getFormsItemsForAnnuity(FAST_FORMS_BY_PRODUCT_FAMILY.rentes?.documents, this.annuity)
        .map((item) => ({ ...item, trackingCode: 'contracts.annuity.get_attestation' }))
    : [];
}
