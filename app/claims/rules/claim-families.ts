import { CLAIMS_AVAILABLE_FAMILIES } from 'app/contracts/rules/claims-available-families';
import type { Contract } from 'app/customer/api/customer-records';

/** What a claim is about: a home, a vehicle, or a dispute. */
export const CLAIMS_FAMILY_MRH = 'MRH';
export const CLAIMS_FAMILY_AUTO = 'AUTO';
export const CLAIMS_FAMILY_JURIDIC = 'JURIDIC';

/** The contract can have claims, be they declared here or elsewhere. */
export const isClaimsFamilyEligible = ({ categorieFamille }: Contract): boolean =>
  CLAIMS_AVAILABLE_FAMILIES.includes(categorieFamille?.familleProduit ?? '');
