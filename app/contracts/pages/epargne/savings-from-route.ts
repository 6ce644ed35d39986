import { computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { isWZSavingsEligible } from '../../rules/contract-helper';
import { rv3100SavingsContract, wzSavingsContract } from '../../rules/savings-contract';
import { contractFromRoute } from '../../state/contract-from-route';
import { savingsRv3100ContractDetail, savingsWzContractDetail } from '../../state/contract.selectors';

/** The savings contract in the address of a page or tab. Its details are there before it opens, from one of two back ends. */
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
    /** Managed on a site of its own. */
    isWz: computed(() => !!contract() && isWZSavingsEligible(contract()!)),
    wzDetail,
    savings: computed(() => {
      const [wz, rv3100] = [wzDetail(), rv3100Detail()];
      if (wz) return wzSavingsContract(wz, translate);
      return rv3100 && rv3100SavingsContract(rv3100);
    }),
  };
}
