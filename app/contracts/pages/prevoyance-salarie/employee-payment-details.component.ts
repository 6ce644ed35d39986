/*
 * Presents one payment and, where there is one, the way to its receipt. The recipient decides both
 * the wording and the receipt row. The component only reports that the receipt was chosen; opening
 * it is left to the parent, which also supplies the payment.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { PrevoyancePayment } from '../../api/provident-records';
import { hasReceipt } from '../../rules/provident-lines';
import { ReceiptRowComponent } from '../../widgets/receipt-row/receipt-row.component';

/** Shows a payment to an employee, or to the employer on the employee's behalf. */
@Component({
  selector: 'ecl-employee-payment-details',
  imports: [ReceiptRowComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'rows', '[style.display]': "'block'" },
  template: `
    <lx-list-item-black-title-1
      [componentText]="'contract.prevoyance.payments.date' | translate: { date: payment().dateDeReglement ?? '-' }"
      [subtitle1]="
        isInFilesContext()
          ? undefined
          : ('contract.prevoyance.payments.guaranty' | translate: { guaranty: payment().familleDeGarantie ?? '-' })
      "
      [subtitle2]="
        'contract.prevoyance.employee.payments.timeframe'
          | translate: { start: payment().periodeReglementDateDebut ?? '-', end: payment().periodeReglementDateFin ?? '-' }
      "
      [subtitle3]="'contract.prevoyance.employee.payment.' + (isPaidToEmployer() ? 'withoutPDF' : 'withPDF') | translate"
      [iconRight]="false"
      [unclickable]="true"
      [padding]="true"
    />
    @if (!isPaidToEmployer() && hasReceipt()) {
      <ecl-receipt-row tracking="contracts.prevoyance.employee.payment.downloadDetail" (opened)="openReceiptDocumentClicked.emit()" />
    }
  `,
})
export class EmployeePaymentDetailsComponent {
  readonly payment = input.required<PrevoyancePayment>();
  /** Hides the guarantee, which the page of a claim file already shows. */
  readonly isInFilesContext = input(false);

  /**
   * Carries no payment, so the parent has to know which one this component was given.
   */
  readonly openReceiptDocumentClicked = output<void>();

  /**
   * Only the number 1 means the employer. With any other value, or none, the payment counts as
   * paid to the employee.
   */
  protected readonly isPaidToEmployer = computed(() => this.payment().indicateurVersementEntreprise === 1);
  /**
   * Calls the imported rule of the same name, not itself, as there is no "this" before it. The
   * template also requires that the employer wasn't paid: with an indicator of 1 the row stays
   * hidden even if this is true.
   */
  protected readonly hasReceipt = computed(() => hasReceipt(this.payment()));
}
