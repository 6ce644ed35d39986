import { Component, computed } from '@angular/core';
import { CONTRACT_DETAIL_ROUTE, CONTRACT_DOCUMENTS_ROUTE, CONTRACT_GUARANTEES_ROUTE } from 'app/core/area-constants';
import { ContractTabId } from '../../rules/contract-tabs';
import { contractPageView } from '../../state/contract-page-view';
import { ContractFrameComponent, ContractTabRow } from '../../widgets/contract-frame/contract-frame.component';
import { motorContractFromRoute } from './motor-contract';

/** The insurance of one vehicle or several. */
@Component({
  selector: 'ecl-auto-contract-page',
  imports: [ContractFrameComponent],
  template: `<ecl-contract-frame [card]="card()" [tabs]="tabs()" />`,
})
export class AutoContractPage {
  private readonly motor = motorContractFromRoute();

  protected readonly card = this.motor.cardWith('-');
  protected readonly tabs = computed<ContractTabRow[]>(() => [
    this.tabRow(ContractTabId.CONTRACT, CONTRACT_DETAIL_ROUTE, 'mon_contrat'),
    {
      ...this.tabRow(ContractTabId.GUARANTIES, CONTRACT_GUARANTEES_ROUTE, 'mes_garanties'),
      hidden: !this.motor.detail()?.informationGenerale.listVehicule?.length,
    },
    this.tabRow(ContractTabId.DOCUMENTS, CONTRACT_DOCUMENTS_ROUTE, 'mes_documents'),
  ]);

  private tabRow(namedId: ContractTabId, route: string, word: string): ContractTabRow {
    const contract = this.motor.contract();
    return {
      namedId,
      route,
      label: `contract.tab.${namedId}`,
      tracking: `contracts.auto.${route === CONTRACT_DETAIL_ROUTE ? 'contract' : route}`,
      pageView: contract && contractPageView(contract, ['mon_assurance_auto_moto', word]),
    };
  }
}
