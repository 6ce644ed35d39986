import { computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { isWZSavingsEligible } from '../../rules/contract-helper';
import { rv3100SavingsContract, wzSavingsContract } from '../../rules/savings-contract';
import { contractFromRoute } from '../../state/contract-from-route';
import { savingsRv3100ContractDetail, savingsWzContractDetail } from '../../state/contract.selectors';

/**
 * Returns the savings contract to which the URL of a page or tab belongs. Its details come from one of two back ends and are loaded before
 * the tab opens.
 */
export function savingsFromRoute() {
  const store = inject(Store);
  const translate = translator();
  const { number, contract, family } = contractFromRoute();
  const wzDetail = store.selectSignal(savingsWzContractDetail(number));
  const rv3100Detail = store.selectSignal(savingsRv3100ContractDetail(number));
  return {
    number,
    contract,
    family,
    /** Whether the contract is managed on the savings platform. */
    isWz: computed(() => !!contract() && isWZSavingsEligible(contract()!)),
    wzDetail,
    savings: computed(() => {
      const [wz, rv3100] = [wzDetail(), rv3100Detail()];
      if (wz) return wzSavingsContract(wz, translate);
      return rv3100 && rv3100SavingsContract(rv3100);
    }),
  };
}
