/*
 * Breaks the cost of one treatment down by payer and shows the shares in a chart with amounts and
 * percentages. All texts and figures are computed from the acte input, with missing amounts
 * counted as 0. The dialog only informs, so closing it returns nothing.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { euro, plainNumber } from 'app/core/formats/amounts';
import { capitalizeFirstWord } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { ActionDirective } from 'app/design-system/action.directive';
import type { ReimbursementCare } from 'app/health/api/health-records';
import { beneficiaryNames, remainingAmount, wholePercentage } from 'app/health/rules/reimbursements';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { COST_COLORS } from '../rules/share-chart';
import { ShareChartComponent } from '../widgets/share-chart/share-chart.component';

/** Shows who has paid for a treatment: social security, the insurer, others and the insured. */
@Component({
  selector: 'ecl-reimbursement-details-modal',
  imports: [ActionDirective, ModalComponent, ShareChartComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: 'ecl-share-chart { padding-inline: 0; }',
  template: `
    <ecl-modal [title]="title()" (closeButtonClicked)="dismiss()">
      <p>{{ beneficiary() }}</p>
      <ecl-share-chart
        chartId="reimbursement-details-chart"
        [shares]="shares()"
        [total]="'health.reimbursements.list.details.modal.sum' | translate: { value: cost() }"
      />
      <lx-primary-button eclAction="health.reimbursements.list.details.modal.button" (buttonClicked)="dismiss()" />
    </ecl-modal>
  `,
})
export class ReimbursementDetailsModal {
  private readonly dialog = inject(IonModalToken);
  private readonly text = translator();

  readonly acte = input.required<ReimbursementCare>();

  /**
   * The fallback covers a treatment for which no label can be formed; the title is then empty.
   */
  protected readonly title = computed(() => capitalizeFirstWord(this.acte().libelleActe) ?? '');
  protected readonly beneficiary = computed(() =>
    this.text('health.reimbursements.list.details.item.subtitle', beneficiaryNames(this.acte())),
  );
  /**
   * Formatted without a currency here, as the value goes into a translated sentence for the total.
   */
  protected readonly cost = computed(() => plainNumber(this.acte().montantFraisReels ?? 0));

  protected readonly shares = computed(() => {
    const { montantFraisReels, montantSecuSociale, montantPrestationsReglees, montantAutresOrganismes } = this.acte();
    // Order matters twice: the index picks the colour, and the filter below recognises the other
    // organisations by index 2. An entry inserted before them would make that filter drop the
    // wrong share.
    const parts: [string, number][] = [
      ['securitySocial', montantSecuSociale ?? 0],
      ['complementary', montantPrestationsReglees ?? 0],
      ['additionalComplementary', montantAutresOrganismes ?? 0],
      ['remaining', remainingAmount(this.acte())],
    ];
    // Colours are assigned before filtering, so they stay with their payer: when index 2 is
    // dropped, the remaining cost still has COST_COLORS[3]. The chart's amount is held at 0 or
    // above, while the text uses the unclamped figure. The share of other organisations disappears
    // when it is 0 or missing; the other three stay even at 0. The no-break space keeps the
    // percent sign on the number's line.
    return parts
      .map(([name, amount], at) => ({
        label: this.text(`health.reimbursements.list.details.modal.legend.${name}`),
        color: COST_COLORS[at],
        amount: Math.max(0, amount),
        value: `${euro(amount)} (${wholePercentage(montantFraisReels ?? 0, amount)}\u00a0%)`,
      }))
      .filter((_, at) => at !== 2 || !!montantAutresOrganismes);
  });

  protected dismiss(): void {
    void this.dialog.dismiss();
  }
}
