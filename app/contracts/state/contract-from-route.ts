import { Signal, inject } from '@angular/core';
import { ActivatedRoute, ActivatedRouteSnapshot } from '@angular/router';
import { Store } from '@ngxs/store';
import type { Contract } from '../api/customer-records';
import { contractByNumber } from './contract.selectors';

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
export function contractFromRoute(): { number: string; contract: Signal<Contract | undefined> } {
  const number = contractNumberIn(inject(ActivatedRoute).snapshot);
  return { number, contract: inject(Store).selectSignal(contractByNumber(number)) };
}
