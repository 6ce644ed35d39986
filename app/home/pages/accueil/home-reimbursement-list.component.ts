/*
 * Shows health payments as rows with date and amount, and reports a tap with the number of the
 * contract behind the row. The component neither sorts nor filters: the parent decides on content
 * and order. The section heading is also rendered for an empty list, so the parent has to leave
 * the block out in that case.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { euro } from 'app/core/formats/amounts';
import { shortDate } from 'app/core/formats/calendar-date';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import type { Reimbursement } from 'app/health/api/health-records';
import { SectionComponent } from 'app/shell/blocks/section/section.component';

/** The latest payments from health contracts to the insured. */
@Component({
  selector: 'ecl-home-reimboursement-list',
  imports: [SectionComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-section heading="home.reimboursement.title">
      @for (item of reimbursementsList(); track $index) {
        <lx-list-item-black-title-1
          trackEventClick="contracts.health.reimbursement.detailAccordeon"
          [componentText]="shortDate(item.reglements.dateCreation)"
          [subtitle1]="'health.reimbursements.list.paiement.insured' | translate"
          [textRight]="euro(item.reglements.montant)"
          icon-left="products/b02-health-insurance"
          [iconLeftActive]="true"
          [iconRight]="false"
          [padding]="true"
          [pointer]="true"
          (checkEvent)="reimbursementClick.emit(item.contractNumber)"
        />
      }
    </ecl-section>
  `,
})
export class HomeReimboursementListComponent {
  /**
   * Pairs each payment with its contract number, because a tap emits just that number.
   */
  readonly reimbursementsList = input.required<{ reglements: Reimbursement; contractNumber: string }[]>();

  /** Emits the number of the contract that has paid. */
  readonly reimbursementClick = output<string>();

  /**
   * A template reaches only members of its class, so the imported formatting functions are exposed
   * as fields.
   */
  protected readonly euro = euro;
  protected readonly shortDate = shortDate;
}
