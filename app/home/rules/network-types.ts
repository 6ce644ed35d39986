/** Through whom the insurer serves a customer: the label of a network. */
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

/** A private person, a professional, a small company, a company. The first two are called by their name. */
export const UserProfileType = { PART: 'PART', PRO: 'PRO', PE: 'PE', ENT: 'ENT' } as const;
export type UserProfileType = (typeof UserProfileType)[keyof typeof UserProfileType];
