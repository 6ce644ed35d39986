/*
 * Gives the contract frame its card and its tabs, both derived from the motor contract of the
 * route. They are recomputed when the detail arrives, so the tab of guarantees can appear after
 * the others.
 */
import { Component, computed } from '@angular/core';
import { contractTabs } from '../../rules/contract-tabs';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';
import { motorContractFromRoute } from './motor-contract';

/** Shows the insurance of one or several vehicles. */
@Component({
  selector: 'ecl-auto-contract-page',
  imports: [ContractFrameComponent],
  template: `<ecl-contract-frame [card]="card()" [tabs]="tabs()" />`,
})
export class AutoContractPage {
  private readonly motor = motorContractFromRoute();

  protected readonly card = this.motor.cardWith('-');
  protected readonly tabs = computed(() => {
    // False both while the detail is missing and when its vehicle list is empty; the tab list then
    // holds false instead of "guaranties".
    const hasVehicles = !!this.motor.detail()?.informationGenerale.listVehicule?.length;
    const names = { key: 'auto', words: 'mon_assurance_auto_moto' };
    return contractTabs(this.motor.contract(), names, ['contract', hasVehicles && 'guaranties', 'documents']);
  });
}
