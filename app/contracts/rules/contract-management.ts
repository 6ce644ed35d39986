import type { Contract } from '../api/customer-records';
import { familyOf, getClaimNavigationUrl } from './contract-helper';
import { CLAIMS_AVAILABLE_FAMILIES } from './claims-available-families';
import { CLAIMS_ROUTE } from 'app/core/app-constants';

const FOLLOWED_FAMILIES = ['protection-juridique', 'protection-juridique-pro', 'prevoyance', 'accidents-vie'];
export const CLAIM_DECLARATION = 'contract.sinister.declaration';
const FOLLOW = { label: 'contract.sinister.follow', navigationURL: CLAIMS_ROUTE };

/** A claim on this contract can be declared here. */
const canDeclareClaim = (contract: Contract): boolean => {
  const family = familyOf(contract);
  return !FOLLOWED_FAMILIES.includes(family) && CLAIMS_AVAILABLE_FAMILIES.includes(family);
};

/** Ways to the claims on a contract. */
export function claimLinks(contract: Contract) {
  if (FOLLOWED_FAMILIES.includes(familyOf(contract))) return [FOLLOW];
  if (!canDeclareClaim(contract)) return [];
  const { url, queryParam } = getClaimNavigationUrl(familyOf(contract));
  return [FOLLOW, { label: CLAIM_DECLARATION, navigationURL: url, queryParam: queryParam ?? undefined }];
}
