/*
 * Builds the card and the tabs of a savings contract from the contract of the route and leaves
 * their display to the contract frame. Both are computed signals and follow the contract.
 */
import { Component, computed } from '@angular/core';
import { contractCard } from '../../rules/contract-card';
import { contractTabs } from '../../rules/contract-tabs';
import { contractFromRoute } from '../../state/contract-from-route';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';

/** Shows a savings contract, for retirement or any other purpose. */
@Component({
  selector: 'ecl-savings-contract-page',
  imports: [ContractFrameComponent],
  template: `<ecl-contract-frame [card]="card()" [tabs]="tabs()" />`,
})
export class SavingsContractPage {
  private readonly contract = contractFromRoute().contract;

  /**
   * Without a contract no card is built; contractTabs below accepts a missing one.
   */
  protected readonly card = computed(() => this.contract() && contractCard(this.contract()!));
  protected readonly tabs = computed(() =>
    contractTabs(this.contract(), { key: 'savings', words: 'epargne' }, ['contract', 'operations', 'documents']),
  );
}
