/*
 * Turns one payment record into an accordion row: a summary for the closed row, and the benefit
 * and basis figures for the open one. Everything shown is computed from the inputs, so a changed
 * payment or flag updates the row without further calls. The component loads nothing itself; its
 * one action is to dispatch the opening of the receipt. The index becomes part of the row's block
 * id, such as `payment-0`, so rows shown together need different indexes.
 */
import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import type { PrevoyancePayment } from '../../api/provident-records';
import { hasReceipt, isDeathPayment, paymentLines } from '../../rules/provident-lines';
import { OpenPrevoyanceReceipt } from '../../state/prevoyance.actions';
import { ReceiptRowComponent } from '../../widgets/receipt-row/receipt-row.component';

/** Shows a payment of a company's contract. In an `eclAccordionGroup`, it opens to show the figures from which it was calculated. */
@Component({
  selector: 'ecl-payment-details',
  imports: [AccordionRowComponent, InfoLinesComponent, ReceiptRowComponent, RemarkComponent, TranslatePipe],
  host: { class: 'rows', '[style.display]': "'block'" },
  template: `
    <ecl-accordion-row
      [blockId]="'payment-' + index()"
      [title]="'contract.prevoyance.payments.date' | translate: { date: payment().dateDeReglement ?? '-' }"
      [lines]="summary()"
      tracking="contracts.prevoyance.payments.accordion.enabled"
      trackingClose="contracts.prevoyance.payments.accordion.disabled"
    >
      @if (hasReceipt()) {
        <ecl-receipt-row underRow tracking="contracts.health.reimbursement.downloadDetail" (opened)="openReceiptDocument()" />
      }
      <ecl-info-lines [lines]="figures().benefit" colorBg="grey" />
      @if (!isDeceased()) {
        <ecl-remark text="contract.prevoyance.payments.base.information" />
      }
      <ecl-info-lines [lines]="figures().basis" colorBg="grey" />
    </ecl-accordion-row>
  `,
})
export class PaymentDetailsComponent {
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * Required inputs can't be read before Angular has set them. The fields below may refer to them
   * because a computed runs only when it is first read.
   */
  readonly contractNumber = input.required<string>();
  readonly payment = input.required<PrevoyancePayment>();
  /** Whether the insurer itself pays: the gross amount is shown then. */
  readonly isDirectManagement = input(false);
  /** Index of the payment in its list. */
  readonly index = input.required<number>();
  /** Hides the guarantee, which the page of a claim file already shows. */
  readonly isInFilesContext = input(false);

  /**
   * Leaves out the remark between the two blocks of figures; the figures themselves are shown
   * either way.
   */
  protected readonly isDeceased = computed(() => isDeathPayment(this.payment()));
  /**
   * Inside the function, `hasReceipt` is the imported rule, not this field. A payment flagged with
   * `indicateurDeces` gets no receipt row, even if the rule finds a receipt.
   */
  protected readonly hasReceipt = computed(() => hasReceipt(this.payment()) && !this.payment().indicateurDeces);
  protected readonly figures = computed(() => paymentLines(this.payment(), (key, values) => this.text(key, values)));

  /**
   * Builds one to three lines. With direct management outside a claim file there are three:
   * guarantee, period and gross amount. Inside a claim file without direct management only the
   * period is left. Missing values show as `-`.
   */
  protected readonly summary = computed(() => {
    const { familleDeGarantie, periodeReglementDateDebut: start, periodeReglementDateFin: end, montantBrut } = this.payment();
    const texts = 'contract.prevoyance.payments';
    return [
      ...(this.isInFilesContext() ? [] : [this.text(`${texts}.guaranty`, { guaranty: familleDeGarantie ?? '-' })]),
      this.text(`${texts}.timeframe`, { start: start ?? '-', end: end ?? '-' }),
      ...(this.isDirectManagement() ? [this.text(`${texts}.brutAmount`, { amount: montantBrut ?? '-' })] : []),
    ];
  });

  /**
   * The contract number comes from the input, the other two from the payment, where a default
   * replaces an undefined field.
   */
  protected openReceiptDocument(): void {
    const { numeroDeDossier: fileNumber = '', codeReglementDetail: paymentId = '' } = this.payment();
    this.store.dispatch(new OpenPrevoyanceReceipt({ contractNumber: this.contractNumber(), fileNumber, paymentId }));
  }
}
