import { Component, input } from '@angular/core';
import { PrevoyancePaymentFilterType as Type } from '../rules/provident-codes';
import { ProvidentFilterComponent } from '../widgets/provident/provident-filter.component';

/** Filters the payments of a company's contract, also by their date and by the compensated period. */
@Component({
  selector: 'ecl-prevoyance-payments-filtering-modal',
  imports: [ProvidentFilterComponent],
  template: `
    <ecl-provident-filter
      texts="contract.prevoyance.payments.filtering"
      [types]="types"
      [filterType]="filterType()"
      [filterValue]="filterValue()"
    />
  `,
})
export class PrevoyancePaymentsFilteringModal {
  readonly filterType = input<string>();
  readonly filterValue = input<string>();

  protected readonly types = [Type.NAME, Type.DATE_RANGE, Type.COMPENSATION_DATE_RANGE, Type.GUARANTY, Type.FILE];
}
