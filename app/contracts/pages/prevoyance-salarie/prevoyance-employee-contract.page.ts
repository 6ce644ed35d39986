/*
 * Builds the card, the tabs and the page views of an employee's membership for the contract frame.
 * Creating the page requests the first page of claim files, and the store passes the answer to the
 * tabs through the files signal. The tabs are thus computed again when the files arrive. Page
 * views of tabs get an address made from their categories, whereas that of the page itself is
 * passed on as built.
 */
import { Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { WindowService } from 'app/core/device/window.service';
import { start } from 'app/core/state/start';
import { contractCard } from '../../rules/contract-card';
import { contractPageView } from '../../rules/contract-page-view';
import { contractTabs } from '../../rules/contract-tabs';
import { contractFromRoute } from '../../state/contract-from-route';
import { LoadPrevoyanceEmployeeFilesPage } from '../../state/prevoyance.actions';
import { PrevoyanceState } from '../../state/prevoyance.state';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';
import { withEmployeeAddress } from './page-address';

/**
 * Shows an employee's membership in the employer's provident contract (cover for death, incapacity and disability). The tab for claim files
 * exists only if there are any.
 */
@Component({
  selector: 'ecl-prevoyance-employee-contract-page',
  imports: [ContractFrameComponent],
  template: `<ecl-contract-frame [card]="card()" [tabs]="tabs()" [pageView]="pageView()" />`,
})
export class PrevoyanceEmployeeContractPage {
  private readonly store = inject(Store);
  /**
   * Read once; it becomes the first part of the full URL in the page views of the tabs.
   */
  private readonly origin = inject(WindowService).window.location.origin;
  private readonly route = contractFromRoute();
  /**
   * Selected by the same number that the constructor loads, so the two must stay in step.
   */
  private readonly files = this.store.selectSignal(PrevoyanceState.currentFilesPage(this.route.number));

  protected readonly card = computed(() => {
    const contract = this.route.contract();
    return contract && contractCard(contract, { numberLabel: 'contract.adhesion' });
  });

  protected readonly tabs = computed(() => {
    // False while the files are missing as well as for an empty list, so the tab can only appear
    // after loading.
    const hasFiles = !!this.files()?.dossiers?.length;
    const names = { key: 'prevoyance.employee', words: 'prevoyance_salarie' };
    // Without files the list contains false in place of a name. Each page view is copied with its
    // new address, in which underscores become hyphens: the categories "prevoyance_salarie" and
    // "mon_contrat" would give "/prevoyance-salarie/mon-contrat". A tab without a page view is
    // left without one.
    return contractTabs(this.route.contract(), names, ['contract', hasFiles && 'files', 'documents']).map((tab) => ({
      ...tab,
      pageView: tab.pageView && withEmployeeAddress(tab.pageView, this.origin),
    }));
  });

  /** Page view of the page itself. Each tab sends its own, with its own URL. */
  protected readonly pageView = computed(
    () => this.route.contract() && contractPageView(this.route.contract()!, ['prevoyance_salarie', 'mon_contrat']),
  );

  constructor() {
    // The first page is enough to decide whether there are any files.
    start(this.store, new LoadPrevoyanceEmployeeFilesPage({ adhesionNumber: this.route.number, page: 1 }));
  }
}
