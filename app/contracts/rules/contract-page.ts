/*
 * Picks the page that shows a contract by running it through an ordered table of tests. Each row
 * pairs a test with a family name, or with a function that works the name out from the contract.
 * Because the search stops at the first test that passes, moving a row can change the page of a
 * contract that passes several.
 */
import type { Contract } from 'app/customer/api/customer-records';
import * as ContractHelper from './contract-helper';
import { HABITATION_FAMILIES, ProductFamily } from './product-family';

type Test = (contract: Contract) => boolean;

/** The first matching row decides which page is used. */
const FAMILY_PAGES: [Test, string | ((contract: Contract) => string)][] = [
  [(contract) => HABITATION_FAMILIES.includes(ContractHelper.familyOf(contract)), ProductFamily.HABITATION],
  [ContractHelper.isHealthContractUnderDirectManagement, ProductFamily.SANTE],
  [ContractHelper.isAutoDetailsEligible, ProductFamily.AUTO_MOTO],
  [(contract) => ContractHelper.isWZSavingsEligible(contract) || ContractHelper.isRV3100SavingsEligible(contract), ProductFamily.EPARGNE],
  [ContractHelper.isPrevoyanceEligible, ProductFamily.PREVOYANCE],
  [ContractHelper.isPrevoyanceEmployeeEligible, ProductFamily.PREVOYANCE_SALARIE],
  [ContractHelper.isPetsDetailsEligible, ProductFamily.ASSURANCE_ANIMAUX_COMPAGNIE],
  [ContractHelper.isGoodsProDetailsEligible, ProductFamily.BIENS_PROFESSIONNELS],
  [ContractHelper.isRetirementDetailsEligible, ContractHelper.familyOf],
];

/** Returns the family whose page shows the contract, or undefined if the contract only has a summary. */
export function familyPageOf(contract: Contract): string | undefined {
  // When no test passes, the empty array leaves `page` undefined, and that becomes the result.
  const [, page] = FAMILY_PAGES.find(([test]) => test(contract)) ?? [];
  // Only the retirement row holds a function, so its contracts keep their own family.
  return typeof page === 'function' ? page(contract) : page;
}
