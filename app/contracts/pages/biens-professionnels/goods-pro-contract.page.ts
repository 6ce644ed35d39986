/*
 * Supplies the frame around a business contract with its card, tabs and page view. All three are
 * computed from the one contract signal, so they follow it when the contract arrives or changes.
 * Until then the card and the page view have no value, while the tabs are built from whatever the
 * signal holds.
 */
import { Component, computed } from '@angular/core';
import { contractCard } from '../../rules/contract-card';
import { contractPageView } from '../../rules/contract-page-view';
import { contractTabs } from '../../rules/contract-tabs';
import { contractDetailsFromRoute } from '../../state/contract-from-route';
import { GoodsProContractPageGetContractDetails } from '../../state/contract.actions';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';

/** Shows the insurance of a business: its premises, goods and activity. */
@Component({
  selector: 'ecl-goods-pro-contract-page',
  imports: [ContractFrameComponent],
  template: `<ecl-contract-frame [card]="card()" [tabs]="tabs()" [pageView]="pageView()" />`,
})
export class GoodsProContractPage {
  private readonly contract = contractDetailsFromRoute(GoodsProContractPageGetContractDetails).contract;

  /**
   * The three labels are put in upper case here; a missing one stays undefined because of the
   * optional chaining.
   */
  protected readonly card = computed(() => {
    const contract = this.contract();
    return (
      contract &&
      contractCard(contract, {
        overline: contract.libelle1Contrat?.toUpperCase(),
        title: contract.libelle2Contrat?.toUpperCase(),
        detail: contract.libelle3Contrat?.toUpperCase(),
        numberLabel: undefined,
        number: undefined,
      })
    );
  });
  protected readonly tabs = computed(() => contractTabs(this.contract(), { key: 'mrc' }, ['contract', 'guaranties', 'documents']));
  /** Analytics count all tabs as one page. */
  protected readonly pageView = computed(() => {
    // The contract is the only signal read here, so opening another tab does not produce a new
    // page view.
    const [contract, page_name] = [this.contract(), 'ma_multirisque_commerce_mon_contrat'];
    return contract && contractPageView(contract, ['ma_multirisque_commerce'], { page_name });
  });
}
