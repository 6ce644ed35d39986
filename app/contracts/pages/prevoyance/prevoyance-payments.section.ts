/*
 * Loads the payments of a contract across its claim files and shows each one under the name and
 * file number of the person concerned. Page 1 is opened on creation; the shared provident list
 * receives the same paged list and the filter dialog. Each loaded record is paired with its
 * heading lines, while the record itself goes on to the payment row. That row isn't told that it
 * is inside a claim file, so it shows the guarantee, too.
 */
import { Component, computed } from '@angular/core';
import { later } from 'app/core/platform/later';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { isContractUnderDirectManagement } from '../../rules/group-contracts';
import type { PrevoyancePaymentFilterType } from '../../rules/provident-codes';
import { contractFromRoute } from '../../state/contract-from-route';
import { LoadPrevoyancePaymentsPage } from '../../state/prevoyance.actions';
import { PrevoyanceState } from '../../state/prevoyance.state';
import { pagedList } from '../../widgets/provident/paged-list';
import { ProvidentListComponent, ProvidentListSettings } from '../../widgets/provident/provident-list.component';
import { PaymentDetailsComponent } from './payment-details.component';

@Component({
  selector: 'ecl-prevoyance-payments-section',
  imports: [AccordionGroupDirective, InfoLinesComponent, PaymentDetailsComponent, ProvidentListComponent, SectionComponent],
  template: `
    <ecl-provident-list [settings]="settings" [list]="list" [isEmpty]="!payments().length">
      <div eclAccordionGroup>
        @for (payment of payments(); track payment.record) {
          <ecl-section data-accordion-top>
            <ecl-info-lines [lines]="payment.lines" />
            <ecl-payment-details
              [contractNumber]="route.number"
              [payment]="payment.record"
              [index]="$index"
              [isDirectManagement]="isDirectManagement()"
            />
          </ecl-section>
        }
      </div>
    </ecl-provident-list>
  `,
})
export class PrevoyancePaymentsSectionComponent {
  protected readonly route = contractFromRoute();

  protected readonly settings: ProvidentListSettings = {
    texts: 'contract.prevoyance.payments',
    tracking: 'contracts.prevoyance.pagination.payments',
    loadFilter: later(() => import('../../modals/prevoyance-payments-filtering.modal').then((m) => m.PrevoyancePaymentsFilteringModal)),
  };
  /**
   * The cast only informs the type checker: a filter type that this action doesn't know would
   * still be sent. Filter and page travel in one request, next to the contract number.
   */
  protected readonly list = pagedList(
    ({ filterType, ...request }) =>
      new LoadPrevoyancePaymentsPage({
        contractNumber: this.route.number,
        filterType: filterType as PrevoyancePaymentFilterType,
        ...request,
      }),
    PrevoyanceState.currentPaymentsPage(this.route.number),
  );
  /**
   * Makes new wrapper objects on each run. The template therefore tracks `payment.record`: rows
   * whose record is still the same object are kept, while tracking the wrapper would rebuild them
   * all. Without a loaded page the result is an empty list, which the template reports as
   * `isEmpty`.
   */
  protected readonly payments = computed(() =>
    (this.list.page()?.reglements ?? []).map((record) => ({
      record,
      lines: [
        {
          label: 'contract.prevoyance.payments.affiliate',
          value: record.nomPrenom ?? '-',
          beside: { label: 'contract.prevoyance.payments.file', value: record.numeroDeDossier },
        },
      ],
    })),
  );
  /**
   * Falls back to an empty object while there is no contract, and is worked out again when it
   * arrives.
   */
  protected readonly isDirectManagement = computed(() => isContractUnderDirectManagement(this.route.contract() ?? {}));

  constructor() {
    this.list.open({ page: 1 });
  }
}
