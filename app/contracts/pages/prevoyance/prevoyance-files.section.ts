/*
 * Connects the shared provident list to the claim files of one contract: it supplies the texts,
 * the filter dialog and the paged list, and draws the files inside. The constructor opens page 1
 * without a filter; later requests may carry a filter type, which goes into the load action. The
 * result comes back through the selector for the same contract. `isEmpty` is also true before the
 * first page has arrived, so by itself it doesn't mean that there are no files.
 */
import { Component, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { CONTRACT_FILE_ROUTE } from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import { contractPath } from '../../rules/contract-path';
import type { PrevoyanceFilterType } from '../../rules/provident-codes';
import { ProductFamily } from '../../rules/product-family';
import { contractFromRoute } from '../../state/contract-from-route';
import { LoadPrevoyanceFilesPage } from '../../state/prevoyance.actions';
import { PrevoyanceState } from '../../state/prevoyance.state';
import { pagedList } from '../../widgets/provident/paged-list';
import { ProvidentFilesComponent } from '../../widgets/provident/provident-files.component';
import { ProvidentListComponent, ProvidentListSettings } from '../../widgets/provident/provident-list.component';

@Component({
  selector: 'ecl-prevoyance-files-section',
  imports: [ProvidentFilesComponent, ProvidentListComponent],
  template: `
    <ecl-provident-list [settings]="settings" [list]="list" [isEmpty]="!list.page()?.dossiers?.length">
      <ecl-provident-files [files]="list.page()?.dossiers ?? []" [hasAffiliates]="true" (opened)="navigateToFile($event.numeroDossier)" />
    </ecl-provident-list>
  `,
})
export class PrevoyanceFilesSectionComponent {
  private readonly store = inject(Store);
  private readonly contractNumber = contractFromRoute().number;

  /**
   * The dialog's module is imported inside a function, so it isn't fetched until that function is
   * called.
   */
  protected readonly settings: ProvidentListSettings = {
    texts: 'contract.prevoyance.files',
    tracking: 'contracts.prevoyance.pagination.files',
    loadFilter: later(() => import('../../modals/prevoyance-files-filtering.modal').then((m) => m.PrevoyanceFilesFilteringModal)),
  };
  /**
   * `filterType` is taken out of the request just to narrow its type; the rest passes through
   * unchanged. A request for page 2 with a filter becomes an action with the contract number, that
   * filter and page 2.
   */
  protected readonly list = pagedList(
    ({ filterType, ...request }) =>
      new LoadPrevoyanceFilesPage({ contractNumber: this.contractNumber, filterType: filterType as PrevoyanceFilterType, ...request }),
    PrevoyanceState.currentFilesPage(this.contractNumber),
  );

  constructor() {
    this.list.open({ page: 1 });
  }

  protected navigateToFile(file: string): void {
    const path = contractPath(ProductFamily.PREVOYANCE, this.contractNumber, CONTRACT_FILE_ROUTE, file);
    this.store.dispatch(new Navigate(['/', ...path]));
  }
}
