/*
 * Prepares the card, the tabs and the page view for the shared contract frame, all derived from
 * the contract of the route. While there is no contract, card and page view stay empty, and they
 * follow once the signal has a value. The documents tab is the one tab that keeps a page view of
 * its own.
 */
import { Component, computed, inject } from '@angular/core';
import { WindowService } from 'app/core/device/window.service';
import { contractCard } from '../../rules/contract-card';
import { contractPageView } from '../../rules/contract-page-view';
import { ContractTabId, contractTabs } from '../../rules/contract-tabs';
import { contractFromRoute } from '../../state/contract-from-route';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';

const DOCUMENTS = '/contrats/prevoyance/documents';

/** Shows a company's contract that covers its employees against death, incapacity and disability. */
@Component({
  selector: 'ecl-prevoyance-contract-page',
  imports: [ContractFrameComponent],
  template: `<ecl-contract-frame [card]="card()" [tabs]="tabs()" [pageView]="pageView()" />`,
})
export class PrevoyanceContractPage {
  private readonly contract = contractFromRoute().contract;
  /** Analytics track the documents under a URL without the contract's number. */
  private readonly documentsAddress = {
    page_url: inject(WindowService).window.location.origin + DOCUMENTS,
    page_uri: DOCUMENTS,
  };

  protected readonly card = computed(() => {
    const contract = this.contract();
    return contract && contractCard(contract);
  });
  /**
   * Spreads the address last so that it replaces the `page_url` and `page_uri` of the tab's own
   * page view. The other tabs get undefined, even if `contractTabs` gave them a page view.
   */
  protected readonly tabs = computed(() =>
    contractTabs(this.contract(), { key: 'prevoyance', words: 'prevoyance_collective' }, [
      'contract',
      'payments',
      'files',
      'documents',
    ]).map((tab) => ({
      ...tab,
      pageView: tab.pageView && tab.namedId === ContractTabId.DOCUMENTS ? { ...tab.pageView, ...this.documentsAddress } : undefined,
    })),
  );
  /**
   * The `!` holds because `&&` stops before the second read when there is no contract.
   */
  protected readonly pageView = computed(
    () => this.contract() && contractPageView(this.contract()!, ['prevoyance_collective', 'mon_contrat']),
  );
}
