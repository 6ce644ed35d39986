import { Signal, computed, effect, inject, untracked } from '@angular/core';
import { ActivatedRoute, ActivatedRouteSnapshot } from '@angular/router';
import { Store } from '@ngxs/store';
import { start } from 'app/core/state/start';
import type { Contract } from 'app/customer/api/customer-records';
import { familyOf } from '../rules/contract-helper';
import { contractByNumber, contractDetail, contractDetailStatus } from './contract.selectors';

/**
 * Returns the contract or annuity number in a page's URL, or "" if there is none. The router has decoded it once, but older links contain
 * it encoded twice.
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

/**
 * Returns the contract to which the URL of a page or tab belongs: `private readonly route = contractFromRoute()`. A guard has checked that
 * it's the customer's own.
 */
export function contractFromRoute(): { number: string; contract: Signal<Contract | undefined>; family: Signal<string> } {
  const number = contractNumberIn(inject(ActivatedRoute).snapshot);
  const contract = inject(Store).selectSignal(contractByNumber(number));
  return { number, contract, family: computed(() => (contract() ? familyOf(contract()!) : '')) };
}

export type LoadDetails = new (payload: { contract: Contract }) => object;

/**
 * Like `contractFromRoute`, but also loads the details of a home, professional or motor contract, with the action passed to it:
 * `contractDetailsFromRoute(AutoContractPageGetContractDetails)`.
 * The page shows `status` in an `ecl-state-box`, whose `retry` calls `load()`.
 */
export function contractDetailsFromRoute(Load: LoadDetails) {
  const store = inject(Store);
  const { number, contract, family } = contractFromRoute();
  const detail = store.selectSignal(contractDetail(number));
  const status = store.selectSignal(contractDetailStatus(number));

  const load = (): void => {
    const current = contract();
    // A failure needs no handling here: the page learns of it from `status`.
    if (current) start(store, new Load({ contract: current }));
  };
  effect(() => {
    if (contract()) untracked(load);
  });

  return { number, contract, family, detail, status: computed(() => (detail() ? 'loaded' : status())), load };
}
