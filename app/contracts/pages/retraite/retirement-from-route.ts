import { computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { isRunningRetirement } from '../../rules/contract-helper';
import { ProductFamily } from '../../rules/product-family';
import { contractFromRoute } from '../../state/contract-from-route';
import { retirementGeneralContractDetail } from '../../state/contract.selectors';

/** The retirement contract in the address of a page or tab, whose general details are there before it opens. */
export function retirementFromRoute() {
  const { number, contract, family } = contractFromRoute();
  const general = inject(Store).selectSignal(retirementGeneralContractDetail(number));
  return {
    number,
    contract,
    general,
    family,
    /** In a contract of the customer's own; a company's otherwise. */
    isIndividual: computed(() => family() === ProductFamily.RETRAITE_INDIVIDUELLE),
    isRunning: computed(() => !!contract() && isRunningRetirement(contract()!, general())),
  };
}
