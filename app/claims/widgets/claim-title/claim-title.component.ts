/*
 * Shows a claim as one list row, with the product's label, the claim's id inside a translated
 * text, and an icon derived from the contract.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { familyOf, getIconByFamily } from 'app/contracts/rules/contract-helper';
import type { Claim } from '../../api/claim-records';

/** Shows the product and the number of a claim. */
@Component({
  selector: 'ecl-claim-title',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { '[style.display]': "'block'" },
  template: `
    <lx-list-item-black-title-1
      [componentText]="claim().contrat.categorieFamille?.libelleProduitTranscode ?? ''"
      [subtitle1]="'contract.claim.numero' | translate: { numero: claim().id }"
      [iconLeftActive]="true"
      [iconLeft]="icon()"
      [iconRight]="false"
      [padding]="true"
    />
  `,
})
export class ClaimTitleComponent {
  readonly claim = input.required<Claim>();

  /**
   * Goes from the contract to its family, then to the family's icon name, placed under
   * "products/": a name "car" would give "products/car". Being computed, it is first read after
   * the required claim input is set.
   */
  protected readonly icon = computed(() => `products/${getIconByFamily(familyOf(this.claim().contrat))}`);
}
