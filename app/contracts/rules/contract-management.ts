import { UpdateClaimDeclaration } from 'app/claims/state/claims.actions';
import { CLAIMS_ROUTE } from 'app/core/app-constants';
import type { Contract } from 'app/customer/api/customer-records';
import { CLAIMS_AVAILABLE_FAMILIES } from './claims-available-families';
import { familyOf, getClaimNavigationUrl } from './contract-helper';
import { ManageItem, openAddress } from './manage-item';
import { CLAIMS_FOLLOW_ONLY_FAMILIES } from './product-family';

const FOLLOW: ManageItem = { label: 'contract.sinister.follow', open: openAddress(CLAIMS_ROUTE) };

/**
 * Returns the links to the claims of a contract. A new declaration replaces the one in progress, so it only begins when its link is
 * clicked.
 */
export function claimLinks(contract: Contract): ManageItem[] {
  const family = familyOf(contract);
  if (CLAIMS_FOLLOW_ONLY_FAMILIES.includes(family)) return [FOLLOW];
  if (!CLAIMS_AVAILABLE_FAMILIES.includes(family)) return [];
  const { url, queryParam } = getClaimNavigationUrl(family);
  const begin = new UpdateClaimDeclaration({ declaration: { product: contract, documents: [] } });
  return [FOLLOW, { label: 'contract.sinister.declaration', open: [begin, openAddress(url, queryParam ?? { contrat: contract.numero })] }];
}
