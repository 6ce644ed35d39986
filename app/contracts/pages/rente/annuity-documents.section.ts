/*
 * Reads the annuity number from the route, looks up that annuity in the store and passes both,
 * with the matching online forms, to the documents list. The values are snapshots taken when the
 * component is created, so they don't follow later changes in the store.
 */
import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { DocumentListComponent } from 'app/documents/widgets/documents-list/documents-list.component';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { ContractDetailsService } from '../../state/contract-details.service';
import { numberIn } from '../../state/contract-from-route';
import { annuityByNumber } from '../../state/contract.selectors';

/** Shows the documents of an annuity and the request for a certificate. */
@Component({
  selector: 'ecl-annuity-documents-section',
  imports: [DocumentListComponent],
  template: `<ecl-documents-list [annuity]="annuity" [annuityNumber]="number" [fastItems]="forms" />`,
})
export class AnnuityDocumentsSectionComponent {
  protected readonly number = numberIn(inject(ActivatedRoute).snapshot, 'annuityNumber');
  protected readonly annuity = inject(Store).selectSnapshot(annuityByNumber(this.number));
  /**
   * Without an annuity in the store there are no forms. The spread comes first, so `tracking`
   * replaces one that the item may already have.
   */
  protected readonly forms = this.annuity
    ? inject(ContractDetailsService)
        .getFormsItemsForAnnuity(FAST_FORMS_BY_PRODUCT_FAMILY.rentes?.documents, this.annuity)
        .map((item) => ({ ...item, tracking: 'contracts.annuity.get_attestation' }))
    : [];
}
