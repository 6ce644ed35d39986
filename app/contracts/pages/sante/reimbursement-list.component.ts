/*
 * Loads the reimbursements of a contract and shows them filtered, a limited number at a time. Data
 * flows one way: the store's record gives the payments, the recipient and period filters reduce
 * them, and only the rows to draw are formatted. An effect reloads when the contract number
 * changes, and another sets the professionals filter once loading has finished. Details and files
 * of a single payment are requested on demand, by contract number and reimbursement identifier.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, input, signal, untracked } from '@angular/core';
import { Store } from '@ngxs/store';
import { euro } from 'app/core/formats/amounts';
import { CalendarDate, shortDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { loadElements } from 'app/design-system/register-elements';
import type { Reimbursement } from 'app/health/api/health-records';
import { ReimbursementRecipientType } from 'app/health/rules/health-codes';
import { ReimbursementFilter, filteredReimbursements, hasPaymentToInsured } from 'app/health/rules/reimbursements';
import { DownloadReimbursementDetailsFile, FetchReimbursements, GetReimbursementDetails } from 'app/health/state/health.actions';
import { HealthState } from 'app/health/state/health.state';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { drawnRows } from '../../widgets/drawn-rows';
import { ReceiptRowComponent } from '../../widgets/receipt-row/receipt-row.component';
import { ReimbursementDetailsComponent } from './reimbursement-details.component';

/**
 * Serves both as the starting number of rows and as the threshold for offering more, so the two
 * cannot drift apart.
 */
const INITIAL_MAX_NUMBER_OF_REIMBURSEMENTS = 10;

/**
 * Lists the payments of a health contract in the last two years, to the insured and to health professionals, with the treatments that each
 * one covers.
 */
@Component({
  selector: 'ecl-reimbursement-list',
  imports: [
    SCREEN_IMPORTS,
    AccordionGroupDirective,
    AccordionRowComponent,
    ReimbursementDetailsComponent,
    ReceiptRowComponent,
    SectionComponent,
    StateBoxComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './reimbursement-list.component.scss',
  templateUrl: './reimbursement-list.component.html',
})
export class ReimbursementListComponent {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly text = translator();

  readonly contractNumber = input.required<string>();

  /**
   * Undefined until the store holds something for this contract, which status treats as loading
   * and payments as an empty list.
   */
  private readonly held = computed(() => this.store.selectSignal(HealthState.reimbursementByContractNumber(this.contractNumber()))());
  private readonly payments = computed(() => this.held()?.reglements ?? []);

  /**
   * The order of the tests matters. Payments already received are shown even if other calls are
   * still running or have failed: with three payments and isAnyAPICallKO set, the status is
   * "loaded". "failed" therefore needs no payments, loading finished and a failed call. No
   * payments without a failure is "loaded" as well, and isEmpty tells that case apart.
   */
  protected readonly status = computed(() => {
    const held = this.held();
    if (held?.reglements.length) return 'loaded';
    if (!held || held.isLoading) return 'loading';
    return held.isAnyAPICallKO ? 'failed' : 'loaded';
  });
  protected readonly isEmpty = computed(() => !this.payments().length);

  protected readonly isFilteredByInsured = signal(true);
  protected readonly isFilteredByThirdParty = signal(false);
  protected readonly rows = drawnRows(INITIAL_MAX_NUMBER_OF_REIMBURSEMENTS, () => this.filtered().length);
  private readonly period = signal<ReimbursementFilter['period']>(undefined);
  /**
   * Holds one tag or none, as a list. The placeholder texts built without a period are never used,
   * because the empty list is returned then.
   */
  protected readonly periodTag = computed(() => {
    const period = this.period();
    const values = { beginDate: `${period?.begin}`, endDate: `${period?.end}` };
    return period ? [{ tag: this.text('health.reimbursements.list.filterByDate.tag', values) }] : [];
  });

  protected readonly filtered = computed(() =>
    filteredReimbursements(this.payments(), {
      toInsured: this.isFilteredByInsured(),
      toProfessionals: this.isFilteredByThirdParty(),
      period: this.period(),
    }),
  );
  /**
   * With exactly 10 filtered payments there is nothing more to offer; with 11 there is, until the
   * rows are drawn whole.
   */
  protected readonly hasMore = computed(() => !this.rows.isWhole() && this.filtered().length > INITIAL_MAX_NUMBER_OF_REIMBURSEMENTS);
  /**
   * Cuts the list before formatting, so dates and amounts are worked out only for the rows on
   * display.
   */
  protected readonly shown = computed(() =>
    this.filtered()
      .slice(0, this.rows.count())
      .map((payment) => ({
        id: payment.identifiant,
        date: shortDate(payment.dateCreation),
        recipient: `health.reimbursements.list.paiement.${isToInsured(payment) ? 'insured' : 'third'}`,
        amount: euro(payment.montant),
      })),
  );

  constructor() {
    // Loads the checkbox in advance: if it appeared after the payments, it would push them down.
    loadElements('lx-circular-checkbox');
    // A required input cannot be read yet in the constructor, but the effect runs after it is set.
    // Reading the number registers it as the only dependency; untracked keeps signals read during
    // load from triggering another load.
    effect(() => {
      this.contractNumber();
      untracked(() => this.load());
    });
    // Without payments to the insured, shows those to health professionals.
    const isComplete = computed(() => this.held()?.isLoading === false && !this.isEmpty());
    // Depends on a boolean, so it runs when loading becomes complete and not at each change of the
    // payments, which are read untracked. A choice the customer makes afterwards is thus not
    // overwritten by such changes. If the payments all go to professionals, the filter is switched
    // on; if one goes to the insured, it is switched off.
    effect(() => {
      if (isComplete()) this.isFilteredByThirdParty.set(!hasPaymentToInsured(untracked(this.payments)));
    });
  }

  protected load(): void {
    this.store.dispatch(new FetchReimbursements(this.contractNumber()));
  }

  /**
   * Offers the two years up to today as the default range, and opens with the period already
   * chosen if there is one. The defaults are passed separately as well, so the dialog knows them
   * even when another period is filled in.
   */
  protected async showFilterByDateModal(): Promise<void> {
    const defaultFilterMaxDate = CalendarDate.today();
    const defaultFilterMinDate = defaultFilterMaxDate.plus({ years: -2 });
    const { begin: beginDate = defaultFilterMinDate, end: endDate = defaultFilterMaxDate } = this.period() ?? {};
    const { data } = await this.modals.open(
      later(() => import('../../modals/reimbursement-list-filtering-by-date.modal').then((m) => m.ReimbursementListFilteringByDateModal)),
      { beginDate, endDate, defaultFilterMinDate, defaultFilterMaxDate },
    );
    const { beginDate: begin, endDate: end } = (data ?? {}) as { beginDate?: CalendarDate; endDate?: CalendarDate };
    // Closing the dialog without data keeps the current period. Data that lacks either date clears
    // it, since the expression then gives undefined.
    if (data) this.period.set(begin && end && { begin, end });
  }

  protected resetFilterDate(): void {
    this.period.set(undefined);
  }

  /**
   * The answer goes to the store under this identifier, where the details component reads it;
   * nothing is returned here.
   */
  protected onReimbursementTap(reimbursementId: string): void {
    this.store.dispatch(new GetReimbursementDetails({ contractNumber: this.contractNumber(), reimbursementId }));
  }

  protected downloadDetailFile(reimbursementId: string): void {
    this.store.dispatch(new DownloadReimbursementDetailsFile({ contractNumber: this.contractNumber(), reimbursementId }));
  }
}

/**
 * Decides only the wording of the recipient in a row. Filtering by recipient is done by
 * filteredReimbursements.
 */
const isToInsured = ({ typeDestinataireRemboursement }: Reimbursement) =>
  typeDestinataireRemboursement === ReimbursementRecipientType.ASSURE;
