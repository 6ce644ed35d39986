import { Signal, computed, effect, inject, untracked } from '@angular/core';
import { ActivatedRoute, ActivatedRouteSnapshot } from '@angular/router';
import { Store } from '@ngxs/store';
import { start } from 'app/core/state/start';
import type { Contract } from 'app/customer/api/customer-records';
import { familyOf } from '../rules/contract-helper';
import { contractByNumber, contractDetail, contractDetailStatus } from './contract.selectors';

/**
 * A number in the address of a page or of the page around it. The router has decoded it; older links have it encoded twice.
 * Nothing for an address without one.
 */
export function numberIn(route: ActivatedRouteSnapshot, parameter: 'contractNumber' | 'annuityNumber'): string {
  const number = route.pathFromRoot.map(({ paramMap }) => paramMap.get(parameter)).findLast(Boolean) ?? '';
  try {
    return decodeURIComponent(number);
  } catch {
    return number;
  }
}

export const contractNumberIn = (route: ActivatedRouteSnapshot): string => numberIn(route, 'contractNumber');

/** For a contract's page or tab: `private readonly route = contractFromRoute()`. The guard has made sure that it is the customer's. */
export function contractFromRoute(): { number: string; contract: Signal<Contract | undefined>; family: Signal<string> } {
  const number = contractNumberIn(inject(ActivatedRoute).snapshot);
  const contract = inject(Store).selectSignal(contractByNumber(number));
  return { number, contract, family: computed(() => (contract() ? familyOf(contract()!) : '')) };
}

export type LoadDetails = new (payload: { contract: Contract }) => object;

/**
 * The same with the details of a home, a professional or a motor contract, which the action loads: `contractDetailsFromRoute(AutoContractPageGetContractDetails)`.
 * Whoever asks first loads them. The page shows `status` in an `ecl-state-box`, whose `retry` calls `load()`.
 */
export function contractDetailsFromRoute(Load: LoadDetails) {
  const store = inject(Store);
  const { number, contract, family } = contractFromRoute();
  const detail = store.selectSignal(contractDetail(number));
  const status = store.selectSignal(contractDetailStatus(number));

  const load = (): void => {
    const current = contract();
    // The status tells a failure.
    if (current) start(store, new Load({ contract: current }));
  };
  effect(() => {
    if (contract()) untracked(load);
  });

  return { number, contract, family, detail, status: computed(() => (detail() ? 'loaded' : status())), load };
}
