import { computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { isRunningRetirement } from '../../rules/contract-helper';
import { ProductFamily } from '../../rules/product-family';
import { contractFromRoute } from '../../state/contract-from-route';
import { retirementGeneralContractDetail } from '../../state/contract.selectors';

/** Returns the retirement contract to which the URL of a page or tab belongs. Its general details are loaded before the tab opens. */
export function retirementFromRoute() {
  const { number, contract, family } = contractFromRoute();
  const general = inject(Store).selectSignal(retirementGeneralContractDetail(number));
  return {
    number,
    contract,
    general,
    family,
    /** Whether the contract is the customer's own, not a company's. */
    isIndividual: computed(() => family() === ProductFamily.RETRAITE_INDIVIDUELLE),
    isRunning: computed(() => !!contract() && isRunningRetirement(contract()!, general())),
  };
}
