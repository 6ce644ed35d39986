/*
 * Lists the cancellation forms by product family and opens the chosen one. The list is built once
 * from a static table when the module loads, so it doesn't depend on the customer. A click is
 * tracked first and then becomes a store action with the family and the translated name of the
 * form.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { CANCEL_CONTRACT_ROUTE } from 'app/core/app-constants';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { convertFamilyProductToBranchId } from '../../rules/fast-helper';
import { FAST_CANCELLATION_FORMS_BY_PRODUCT_FAMILY } from '../../rules/form-tables';
import { NavigateToFastFormPage } from '../../state/fast-form-navigation.actions';

/**
 * The icon path is made from the branch ID: the family `habitation` would get `fast/B06`. A family
 * in the table therefore needs a branch ID too, or its path ends in `undefined`.
 */
const FAMILIES = Object.entries(FAST_CANCELLATION_FORMS_BY_PRODUCT_FAMILY).map(([family, { linkName, forms }]) => ({
  family,
  name: linkName,
  icon: `fast/${convertFamilyProductToBranchId(family)}`,
  forms,
}));

/** Explains how to cancel a contract, and offers all forms for cancellations, whatever contracts the customer has. */
@Component({
  selector: 'ecl-cancel-contract',
  imports: [SCREEN_IMPORTS, RemarkComponent, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './cancel-contract.page.scss',
  templateUrl: './cancel-contract.page.html',
})
export class CancelContractPage {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();

  protected readonly families = FAMILIES;
  protected readonly explanations = ['how.its.work', 'complementary'];

  constructor() {
    this.tracking.sendTrackRouteForData({
      page_name: 'resilier_contrat',
      page_cat1: 'resilier_contrat',
      page_uri: `/${CANCEL_CONTRACT_ROUTE}`,
    });
  }

  protected navigateToCancelForm(familyProduct: string, form: string): void {
    // The translated text serves as the form's ID, so a changed translation also changes which
    // form is asked for.
    const formId = this.text(form);
    this.tracking.sendTrackEvent('cancel.contract.family.product.click', { familyProduct, formId });
    // `branchId` takes the product family here, not a code such as `B05`.
    this.store.dispatch(new NavigateToFastFormPage({ branchId: familyProduct, formId }));
  }
}
