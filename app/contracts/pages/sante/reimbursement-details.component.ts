/*
 * Shows the treatments behind one reimbursement, read from the store by its identifier. The
 * component does not load anything: its parent has to dispatch the request, and a retry is passed
 * up to it as an event. Status and rows come from two selectors on the same identifier, and the
 * state box uses the status to choose what to display. A click on a row passes the original
 * record, not the formatted row, to a dialog.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, output } from '@angular/core';
import { Store } from '@ngxs/store';
import { euro } from 'app/core/formats/amounts';
import { shortDate } from 'app/core/formats/calendar-date';
import { capitalizeFirstWord } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import type { ReimbursementCare } from 'app/health/api/health-records';
import { beneficiaryNames } from 'app/health/rules/reimbursements';
import { HealthState } from 'app/health/state/health.state';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Lists the treatments that a payment covers. A click on one shows who has paid for it. */
@Component({
  selector: 'ecl-reimbursement-details',
  imports: [SCREEN_IMPORTS, StateBoxComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-state-box
      [status]="status()"
      errorText="contracts.health.reimbursement.details.serviceError"
      retryText="app.error.retry"
      [skeletons]="1"
      (retry)="retry.emit()"
    >
      <div class="rows">
        @for (act of acts(); track $index) {
          <lx-list-item-6
            trackEventClick="contracts.health.reimbursement.detailModal"
            color-bg="grey"
            [componentText]="act.title"
            [subtitle]="act.beneficiary"
            [date]="act.date"
            [value]="act.amount"
            [iconRightActive]="true"
            icon-right="g55-info-circle"
            [isIonicIcon]="false"
            [padding]="true"
            (checkEvent)="openDetailsModal(act.care)"
          />
        }
      </div>
    </ecl-state-box>
  `,
})
export class ReimbursementDetailsComponent {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly text = translator();

  readonly reimbursementId = input.required<string>();
  /**
   * Carries no value, as the parent already knows which reimbursement it has bound.
   */
  readonly retry = output<void>();

  /**
   * The selector depends on an input, which cannot be read while fields are initialised, so it is
   * built inside the computed value. The final call reads the resulting signal, which makes this
   * follow both a new identifier and new data in the store.
   */
  protected readonly status = computed(() => this.store.selectSignal(HealthState.reimbursementDetailsStatus(this.reimbursementId()))());
  /**
   * Details that are not in the store yet give an empty list. The record stays in each row for the
   * dialog. A missing amount counts as 0 and is still formatted as euros, whereas a missing title
   * reads "-".
   */
  protected readonly acts = computed(() =>
    (this.store.selectSignal(HealthState.reimbursementDetails(this.reimbursementId()))()?.frais ?? []).map((care) => ({
      care,
      title: capitalizeFirstWord(care.libelleActe) ?? '-',
      beneficiary: this.text('health.reimbursements.list.details.item.subtitle', beneficiaryNames(care)),
      date: shortDate(care.dateSoins),
      amount: euro(care.montantPrestationsReglees ?? 0),
    })),
  );

  /**
   * The dialog's code is imported only when it is first needed. Its result is not used, hence the
   * void in front of the promise.
   */
  protected openDetailsModal(acte: ReimbursementCare): void {
    void this.modals.open(
      later(() => import('../../modals/reimbursement-details.modal').then((m) => m.ReimbursementDetailsModal)),
      { acte },
    );
  }
}
