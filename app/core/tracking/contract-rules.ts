/** What the rules read of a contract. */
export interface ManagedContract {
  systemeOrigine?: string;
  contractType?: string;
  enDelegationPrestation?: boolean;
  enDelegationFraisMedicaux?: boolean;
}

/** In order of preference, where a customer has several. */
export const AFFILIATE_HEALTH_CONTRACT_TYPES = ['2', '1', '13', '5', '17'];
export const AFFILIATE_PREVOYANCE_CONTRACT_TYPES = ['3', '15'];

const AFFILIATE_CONTRACT_TYPES = [...AFFILIATE_HEALTH_CONTRACT_TYPES, ...AFFILIATE_PREVOYANCE_CONTRACT_TYPES];

/** An employee insured by a contract of the employer. */
export const isHealthOrPrevoyanceAffiliatedContract = ({ systemeOrigine, contractType = '' }: ManagedContract): boolean =>
  systemeOrigine === '04' && AFFILIATE_CONTRACT_TYPES.includes(contractType);

/** The insurer itself pays the benefits, and no delegate does. */
export const isContractUnderDirectManagement = ({ enDelegationPrestation, enDelegationFraisMedicaux }: ManagedContract): boolean =>
  !enDelegationPrestation && !enDelegationFraisMedicaux;
