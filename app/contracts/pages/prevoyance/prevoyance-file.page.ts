/*
 * Loads a claim file and page 1 of its payments on creation, then shows both from the store.
 * Turning a page goes through `payments.open`, which the pagination and the retry button share
 * with the constructor. The file and the payments have separate statuses, so a failed list of
 * payments leaves the file in view. Contract number and file number key the actions as well as the
 * selectors. The contract itself is needed for the page view and for the choice of whether to show
 * gross amounts.
 */
import { Component, computed, effect, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { contractPageView } from '../../rules/contract-page-view';
import { isContractUnderDirectManagement } from '../../rules/group-contracts';
import { ProductFamily } from '../../rules/product-family';
import { contractFromRoute } from '../../state/contract-from-route';
import { LoadPrevoyanceFile, LoadPrevoyanceFilePayments } from '../../state/prevoyance.actions';
import { PrevoyanceState } from '../../state/prevoyance.state';
import { PaginationComponent } from '../../widgets/pagination/pagination.component';
import { pagedList } from '../../widgets/provident/paged-list';
import { ProvidentFileComponent } from '../../widgets/provident/provident-file.component';
import { wayToFiles } from '../../widgets/provident/way-to-files';
import { PaymentDetailsComponent } from './payment-details.component';

/** Shows a claim file of a company's contract, with its payments page by page. */
@Component({
  selector: 'ecl-prevoyance-file-page',
  imports: [
    AccordionGroupDirective,
    PaginationComponent,
    PaymentDetailsComponent,
    ProvidentFileComponent,
    SectionComponent,
    StateBoxComponent,
  ],
  template: `
    <ecl-provident-file
      [contract]="route.contract()"
      [file]="file()"
      [loadStatus]="fileStatus()"
      [hasAffiliates]="true"
      notice="contract.prevoyance.file.information"
      (left)="backToFiles()"
      (retry)="loadFile()"
    >
      <ecl-state-box
        [status]="payments.isTurning() ? 'loading' : payments.status()"
        retryText="app.error.retry"
        (retry)="payments.open({ page: 1 })"
      >
        <div eclAccordionGroup>
          @for (payment of payments.page()?.reglements; track payment) {
            <ecl-section>
              <ecl-payment-details
                [contractNumber]="route.number"
                [payment]="payment"
                [index]="$index"
                [isDirectManagement]="isDirectManagement()"
                [isInFilesContext]="true"
              />
            </ecl-section>
          }
        </div>
        <ecl-pagination
          [pagesNumber]="payments.pagesNumber()"
          [currentPage]="payments.request().page"
          [isLoading]="payments.isTurning()"
          trackIdEvent="contracts.prevoyance.pagination.details"
          (currentPageChange)="payments.open({ page: $event })"
        />
      </ecl-state-box>
    </ecl-provident-file>
  `,
})
export class PrevoyanceFilePage {
  private readonly store = inject(Store);
  protected readonly route = contractFromRoute();
  /**
   * Needs `route`, and `names` needs `fileNumber`, too: field initializers run in the order
   * written, so these lines can't be swapped freely.
   */
  protected readonly backToFiles = wayToFiles(ProductFamily.PREVOYANCE, this.route.number);
  /**
   * Taken once from the snapshot, so this instance keeps showing the same file.
   */
  private readonly fileNumber = inject(ActivatedRoute).snapshot.params['fileNumber'] as string;
  private readonly names = { contractNumber: this.route.number, fileNumber: this.fileNumber };

  protected readonly file = this.store.selectSignal(PrevoyanceState.fileByNumber(this.route.number, this.fileNumber));
  protected readonly fileStatus = this.store.selectSignal(PrevoyanceState.fileStatus(this.route.number, this.fileNumber));
  /**
   * Keeps the requested page as well as the loaded one. While a page is being turned, the template
   * passes `loading` to the state box instead of the list's status. A retry opens page 1, even if
   * the user had asked for page 3.
   */
  protected readonly payments = pagedList(
    ({ page }) => new LoadPrevoyanceFilePayments({ ...this.names, page }),
    PrevoyanceState.paymentsByFileNumber(this.route.number, this.fileNumber),
  );
  /**
   * The empty object stands in until the contract is there, so the rule can be asked at any time.
   * The rows are updated when the real contract arrives.
   */
  protected readonly isDirectManagement = computed(() => isContractUnderDirectManagement(this.route.contract() ?? {}));

  constructor() {
    const tracking = inject(TrackingService);
    // Reads the contract before returning early, which is what makes the effect run again once
    // there is one. Each new contract value sends another page view.
    effect(() => {
      const contract = this.route.contract();
      if (!contract) return;
      const words = ['prevoyance_collective', 'mes_dossiers', 'details_dossier'];
      tracking.sendTrackRouteForData(contractPageView(contract, words, { page_cat4: null }));
    });
    this.loadFile();
    this.payments.open({ page: 1 });
  }

  /**
   * Also bound to the retry of the file, so it reloads the file alone and leaves the payments as
   * they are.
   */
  protected loadFile(): void {
    this.store.dispatch(new LoadPrevoyanceFile(this.names));
  }
}
