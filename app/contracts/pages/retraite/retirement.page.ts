/*
 * Builds the frame around a retirement contract: its card, its tabs and, for a running individual
 * contract, a button that starts an exceptional deposit. The values are computed from
 * `retirementFromRoute`, so they change with the contract and its general details in the store.
 * The tabs start from the shared `contractTabs` and get the tracking names of this product family
 * on top.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ExceptionalDepositFacadeService } from 'app/individual-retirement/state/deposit.facade';
import { contractCard } from '../../rules/contract-card';
import { ContractTabId, ContractTabRow, contractTabs } from '../../rules/contract-tabs';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';
import { retirementFromRoute } from './retirement-from-route';

/** Page view names of the tabs that don't use the default one. */
const PAGE_NAMES: Partial<Record<ContractTabId, string>> = {
  operations: 'mon_assurance_retraite_mes_operations',
  funds: 'mon_assurance_retraite_ma_liste_des_fonds',
};

/** Shows a retirement plan of the customer or of the customer's employer. */
@Component({
  selector: 'ecl-retirement-contract-page',
  imports: [ContractFrameComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-contract-frame [card]="card()" [tabs]="tabs()">
      @if (quickActions().length) {
        <lx-quick-action-bar underCard [ctas]="quickActions()" (clickedCta)="startDeposit()" />
      }
    </ecl-contract-frame>
  `,
})
export class RetirementContractPage {
  private readonly deposit = inject(ExceptionalDepositFacadeService);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly retirement = retirementFromRoute();

  protected readonly card = computed(() => {
    const contract = this.retirement.contract();
    const kind = this.retirement.isIndividual() ? 'individual' : 'collective';
    return contract && contractCard(contract, { numberLabel: `contract.${kind}.retirement.infos` });
  });

  protected readonly tabs = computed<ContractTabRow[]>(() => {
    const [family, isRunning] = [this.retirement.family(), this.retirement.isRunning()];
    const names = { key: family, words: family.replace('-', '_') };
    // `operations` and `funds` are asked for only if the contract is running; otherwise `false`
    // stands in their place.
    const tabs = contractTabs(this.retirement.contract(), names, [
      'contract',
      isRunning && 'operations',
      'documents',
      isRunning && 'funds',
    ]);
    // The spread comes first, so `tracking` replaces the default one. A tab without a page view
    // stays without one, and a tab that isn't in `PAGE_NAMES` keeps its default page name.
    return tabs.map(({ pageView, ...tab }) => ({
      ...tab,
      tracking: `${family}.${tab.namedId}`,
      pageView: pageView && { ...pageView, page_name: PAGE_NAMES[tab.namedId] ?? pageView.page_name },
    }));
  });

  protected readonly quickActions = computed(() => {
    if (!this.retirement.isRunning() || !this.retirement.isIndividual()) return [];
    // The handler doesn't look at the id, as this is the only action. A second one would need
    // `startDeposit` to tell them apart.
    return [{ id: 1, icon: 'assets/img/icons/icon_versement.svg', text: this.depositText }];
  });

  /**
   * Gives the button and the tracking event the same words.
   */
  private get depositText(): string {
    return this.text('contract.retirement.exceptional_deposit.quick_action');
  }

  protected startDeposit(): void {
    this.tracking.sendTrackEvent('contracts.summary.act', { act_label: this.depositText, product_category: this.retirement.family() });
    this.deposit.startExceptionalDeposit(this.retirement.number);
  }
}
