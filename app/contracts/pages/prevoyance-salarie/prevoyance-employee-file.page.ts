/*
 * Dispatches the loads of one claim file and of page 1 of its payments as soon as the page is
 * created, then renders what the store's selectors return. The file and its payments have separate
 * statuses, so each can be retried without the other. The contract number and file number from the
 * route key both the load actions and the selectors, which is how a result finds its way back to
 * this page. The page view waits in an effect until the contract is there.
 */
import { Component, effect, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { WindowService } from 'app/core/device/window.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import type { PrevoyancePayment } from '../../api/provident-records';
import { contractPageView } from '../../rules/contract-page-view';
import { ProductFamily } from '../../rules/product-family';
import { contractFromRoute } from '../../state/contract-from-route';
import {
  LoadPrevoyanceEmployeeFile,
  LoadPrevoyanceEmployeeFilePayments,
  OpenPrevoyanceEmployeeReceipt,
} from '../../state/prevoyance.actions';
import { PrevoyanceState } from '../../state/prevoyance.state';
import { pagedList } from '../../widgets/provident/paged-list';
import { ProvidentFileComponent } from '../../widgets/provident/provident-file.component';
import { wayToFiles } from '../../widgets/provident/way-to-files';
import { EmployeePaymentDetailsComponent } from './employee-payment-details.component';
import { withEmployeeAddress } from './page-address';

/** Shows a claim file of an employee, with its latest payments. */
@Component({
  selector: 'ecl-prevoyance-employee-file-page',
  imports: [EmployeePaymentDetailsComponent, ProvidentFileComponent, SectionComponent, StateBoxComponent],
  template: `
    <ecl-provident-file
      [contract]="route.contract()"
      [file]="file()"
      [loadStatus]="fileStatus()"
      notice="contract.prevoyance.employee.file.information"
      tracking="contracts.prevoyance.employee.file.detail.link"
      (left)="backToFiles()"
      (retry)="loadFile()"
    >
      <ecl-state-box
        [status]="payments.status()"
        errorText="contract.prevoyance.employee.payments.load.error"
        retryText="app.error.retry"
        (retry)="payments.open({ page: 1 })"
      >
        @for (payment of payments.page()?.reglements; track payment) {
          <ecl-section>
            <ecl-employee-payment-details
              [payment]="payment"
              [isInFilesContext]="true"
              (openReceiptDocumentClicked)="openReceipt(payment)"
            />
          </ecl-section>
        }
      </ecl-state-box>
    </ecl-provident-file>
  `,
})
export class PrevoyanceEmployeeFilePage {
  private readonly store = inject(Store);
  protected readonly route = contractFromRoute();
  /**
   * Reads `this.route`, as do the fields below. Field initializers run from top to bottom, so
   * `route` and `fileNumber` have to stay above their users.
   */
  protected readonly backToFiles = wayToFiles(ProductFamily.PREVOYANCE_SALARIE, this.route.number);
  /**
   * Read once from the snapshot: the number stays the same for the life of this instance, even if
   * the route's parameters change later.
   */
  private readonly fileNumber = inject(ActivatedRoute).snapshot.params['fileNumber'] as string;
  private readonly names = { adhesionNumber: this.route.number, fileNumber: this.fileNumber };

  protected readonly file = this.store.selectSignal(PrevoyanceState.fileByNumber(this.route.number, this.fileNumber));
  protected readonly fileStatus = this.store.selectSignal(PrevoyanceState.fileStatus(this.route.number, this.fileNumber));
  /**
   * The function turns a requested page into a load action, and the selector reads the result.
   * Both must use the same contract and file number, or the list would wait for data stored under
   * another key.
   */
  protected readonly payments = pagedList(
    ({ page }) => new LoadPrevoyanceEmployeeFilePayments({ ...this.names, page }),
    PrevoyanceState.paymentsByFileNumber(this.route.number, this.fileNumber),
  );

  constructor() {
    const tracking = inject(TrackingService);
    const { origin } = inject(WindowService).window.location;
    // Runs again whenever the contract signal gives a new value, and sends nothing while there is
    // no contract. The services are injected above because the callback runs outside the injection
    // context.
    effect(() => {
      const contract = this.route.contract();
      const words = ['prevoyance_salarie', 'mes_dossiers', 'details_dossier'];
      if (contract) tracking.sendTrackRouteForData(withEmployeeAddress(contractPageView(contract, words), origin));
    });
    this.loadFile();
    this.payments.open({ page: 1 });
  }

  protected loadFile(): void {
    this.store.dispatch(new LoadPrevoyanceEmployeeFile(this.names));
  }

  /**
   * Takes the file number from the payment rather than from the route. The defaults apply to
   * undefined fields, not to null.
   */
  protected openReceipt({ numeroDeDossier: fileNumber = '', codeReglementDetail: paymentId = '' }: PrevoyancePayment): void {
    this.store.dispatch(new OpenPrevoyanceEmployeeReceipt({ adhesionNumber: this.route.number, fileNumber, paymentId }));
  }
}
