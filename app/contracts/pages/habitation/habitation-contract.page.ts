/*
 * Builds the card and the tabs of a home contract for the contract frame. The card combines the
 * contract with its separate detail record, so it is computed again when either changes.
 */
import { Component, computed } from '@angular/core';
import { contractCard } from '../../rules/contract-card';
import { contractTabs } from '../../rules/contract-tabs';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';
import { homeContractFromRoute } from './home-contract';

/** Shows the insurance of a home. */
@Component({
  selector: 'ecl-habitation-contract-page',
  imports: [ContractFrameComponent],
  template: `<ecl-contract-frame [card]="card()" [tabs]="tabs()" />`,
})
export class HabitationContractPage {
  private readonly home = homeContractFromRoute();

  protected readonly card = computed(() => {
    const [contract, type] = [this.home.contract(), this.home.type()];
    // There is a type only if there is a contract, so the residence is looked up only once both
    // are known.
    const residence = type && this.home.view.residenceOf(this.home.detail(), type);
    // The card needs only the contract: without a residence its title stays undefined.
    return (
      contract &&
      contractCard(contract, {
        overline: contract.libelle1Contrat?.toUpperCase(),
        title: residence && this.home.view.getMainResidenceValue(residence, type)?.toUpperCase(),
        numberLabel: 'contract.myContract',
      })
    );
  });
  protected readonly tabs = computed(() =>
    contractTabs(this.home.contract(), { key: 'mrh', words: 'mon_assurance_habitation' }, ['contract', 'guaranties', 'documents']),
  );
}
