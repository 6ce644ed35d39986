import { Component, computed } from '@angular/core';
import { contractCard } from '../../rules/contract-card';
import { contractTabs } from '../../rules/contract-tabs';
import { contractFromRoute } from '../../state/contract-from-route';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';

/** What a company has for its employees against incapacity, invalidity and death. */
@Component({
  selector: 'ecl-prevoyance-contract-page',
  imports: [ContractFrameComponent],
  template: `<ecl-contract-frame [card]="card()" [tabs]="tabs()" />`,
})
export class PrevoyanceContractPage {
  private readonly contract = contractFromRoute().contract;

  protected readonly card = computed(() => {
    const contract = this.contract();
    return (
      contract && contractCard(contract, { overline: contract.categorieFamille?.libelleProduitTranscode, title: contract.libelle1Contrat })
    );
  });
  protected readonly tabs = computed(() =>
    contractTabs(this.contract(), { key: 'prevoyance', words: 'prevoyance_collective' }, ['contract', 'payments', 'files', 'documents']),
  );
}
