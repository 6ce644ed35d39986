/*
 * Splits the cost of one reimbursement movement into two shares and draws them in a chart, with
 * the billed amount as the total. Everything shown derives from the two inputs, and the dialog
 * closes without returning a value. The line with the animal's name is left out when victim is
 * empty.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { euro } from 'app/core/formats/amounts';
import { translator } from 'app/core/i18n/translator';
import { ActionDirective } from 'app/design-system/action.directive';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import type { ReimbursementMovement } from '../api/pets-claim-records';
import { COST_COLORS } from '../rules/share-chart';
import { ShareChartComponent } from '../widgets/share-chart/share-chart.component';

const TEXTS = 'pets.claims.reimbursements.details.modal';

/** Shows which part of a cost the insurer has paid and which part the customer pays. */
@Component({
  selector: 'ecl-pets-claims-reimbursement-modal',
  imports: [ActionDirective, ModalComponent, ShareChartComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: 'ecl-share-chart { padding-inline: 0; }',
  template: `
    <ecl-modal [title]="reimbursementMovement().garantie?.libelle ?? ''" (closeButtonClicked)="dismiss()">
      @if (victim(); as victim) {
        <p>{{ 'pets.claims.reimbursements.details.item.subtitle' | translate }} : {{ victim }}</p>
      }
      <ecl-share-chart
        chartId="reimbursement-details-chart"
        [shares]="shares()"
        [total]="'pets.claims.reimbursements.details.modal.sum' | translate: { value: reimbursementMovement().montantFacture ?? 0 }"
      />
      <lx-primary-button eclAction="pets.claims.reimbursements.details.modal.button" (buttonClicked)="dismiss()" />
    </ecl-modal>
  `,
})
export class PetsClaimsReimbursementModal {
  private readonly dialog = inject(IonModalToken);
  private readonly text = translator();

  readonly reimbursementMovement = input.required<ReimbursementMovement>();
  /** The animal's name. */
  readonly victim = input<string | null>();

  /**
   * Recomputed when the movement changes. The total in the template is montantFacture and not the
   * sum of these shares, so the two can differ if the record's amounts don't add up.
   */
  protected readonly shares = computed(() => {
    const { montantResteACharge, montantRembourse } = this.reimbursementMovement();
    // The position in this list picks the colour, so reordering the entries also swaps their
    // colours. With 20 remaining and 80 reimbursed, the shares are 20 in COST_COLORS[0] and 80 in
    // COST_COLORS[1]; a missing amount counts as 0.
    const parts: [string, number][] = [
      ['remaining', montantResteACharge ?? 0],
      ['orvantis', montantRembourse ?? 0],
    ];
    // The name completes the legend's translation key, so a new entry above also needs a text
    // under that key.
    return parts.map(([name, amount], at) => ({
      label: this.text(`${TEXTS}.legend.${name}`),
      color: COST_COLORS[at],
      amount,
      value: euro(amount),
    }));
  });

  protected dismiss(): void {
    void this.dialog.dismiss();
  }
}
