/** Names of the tabs on the pages of contracts. */
export const ContractTabId = {
  CONTRACT: 'contract',
  REIMBURSEMENTS: 'reimbursements',
  GUARANTIES: 'guaranties',
  OPERATIONS: 'operations',
  DOCUMENTS: 'documents',
  PAYMENTS: 'payments',
  FILES: 'files',
  FUNDS: 'funds',
} as const;
export type ContractTabId = (typeof ContractTabId)[keyof typeof ContractTabId];
