import type { Contract } from 'app/customer/api/customer-records';

/**
 * Back office of group contracts for health and for provident cover (death, incapacity and disability). `contractType` has a meaning only
 * there.
 */
export const COMPANY_ORIGIN_SYSTEM = '04';

/** Types of group contracts: who is insured, and for what. */
export const AffiliateContractType = {
  CONTRAT_AFFILIE_SANTE_SOCLE: '1',
  CONTRAT_AFFILIE_SANTE_FACULTATIVE: '2',
  CONTRAT_AFFILIE_PREVOYANCE_SOCLE: '3',
  CONTRAT_SOCLE_AFFILIE_SANTE_PREVOYANCE: '5',
  CONTRAT_ENTREPRISE_SANTE: '7',
  CONTRAT_ENTREPRISE_PREVOYANCE: '9',
  CONTRAT_SALARIE_SANTE_SOCLE: '13',
  CONTRAT_SALARIE_PRVOYANCE_SOCLE: '15',
  CONTRAT_SOCLE_SALARIE_SANTE_PRVOYANCE: '17',
} as const;

/**
 * Types of contracts for an employee's health, in order of preference: if a customer has several such contracts, the app shows only one.
 */
export const AFFILIATE_HEALTH_CONTRACT_TYPES: readonly string[] = ['2', '1', '13', '5', '17'];
export const COMPANY_HEALTH_CONTRACT_TYPES: readonly string[] = ['7'];
export const AFFILIATE_PREVOYANCE_CONTRACT_TYPES: readonly string[] = ['3', '15'];
export const PREVOYANCE_CONTRACT_TYPES: readonly string[] = ['9', '3', '15'];
export const COMPANY_CONTRACT_TYPES: readonly string[] = Object.values(AffiliateContractType);

/** Returns a test for group contracts of the given types, for health or provident cover. */
export const isCompanyContract =
  (types: readonly string[]): ((contract: Contract) => boolean) =>
  ({ systemeOrigine, contractType }) =>
    systemeOrigine === COMPANY_ORIGIN_SYSTEM && types.includes(contractType ?? '');

const AFFILIATE_CONTRACT_TYPES = [...AFFILIATE_HEALTH_CONTRACT_TYPES, ...AFFILIATE_PREVOYANCE_CONTRACT_TYPES];

/** Returns whether the contract insures an employee through the employer. */
export const isHealthOrPrevoyanceAffiliatedContract = isCompanyContract(AFFILIATE_CONTRACT_TYPES);

/** Returns whether the insurer itself pays the benefits, not a delegate. */
export const isContractUnderDirectManagement = (contract: {
  enDelegationPrestation?: boolean;
  enDelegationFraisMedicaux?: boolean;
}): boolean => !contract.enDelegationPrestation && !contract.enDelegationFraisMedicaux;

export const isStatutGestionDeleguee = (contract: { statutGestion?: string }): boolean => contract.statutGestion === 'DELEGUEE';
