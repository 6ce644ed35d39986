import { CLAIMS_AVAILABLE_FAMILIES } from 'app/contracts/rules/claims-available-families';
import type { Contract } from 'app/customer/api/customer-records';

/** The claim families: home, vehicle and legal dispute. */
export const CLAIMS_FAMILY_MRH = 'MRH';
export const CLAIMS_FAMILY_AUTO = 'AUTO';
export const CLAIMS_FAMILY_JURIDIC = 'JURIDIC';

/** Returns whether the contract can have claims, even if they can't be declared online. */
export const isClaimsFamilyEligible = ({ categorieFamille }: Contract): boolean =>
  CLAIMS_AVAILABLE_FAMILIES.includes(categorieFamille?.familleProduit ?? '');
