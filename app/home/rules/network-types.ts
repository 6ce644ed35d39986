/** Labels of the sales networks through which the insurer serves its customers. */
export const NetworkType = {
  AGENT: 'AGENT',
  BROKER: 'COURTIER',
  LFA: 'LFA',
  CGPI: 'CGPI',
  EMPLOYEE: 'SALARIE',
  COLLABORATOR: 'COLLABORATEUR',
  DIRECT: 'DIRECT',
  PMC_IARD: 'PMC_IARD',
  AGENT_QB: 'AGENT HALVERY',
} as const;
export type NetworkType = (typeof NetworkType)[keyof typeof NetworkType];

/** Types of customers: private person, professional, small company and company. The first two are addressed by their personal name. */
export const UserProfileType = { PART: 'PART', PRO: 'PRO', PE: 'PE', ENT: 'ENT' } as const;
export type UserProfileType = (typeof UserProfileType)[keyof typeof UserProfileType];
