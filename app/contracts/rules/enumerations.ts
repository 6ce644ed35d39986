/** Whether the bank details of a contract can be changed online; with "SANS_TEL", only once the customer's mobile number is known. */
export const IbanEligibility = {
  ELIGIBLE_MODIF_IBAN_AVEC_TEL: 'ELIGIBLE_MODIF_IBAN_AVEC_TEL',
  ELIGIBLE_MODIF_IBAN_SANS_TEL: 'ELIGIBLE_MODIF_IBAN_SANS_TEL',
  NON_ELIGIBLE: 'NON_ELIGIBLE',
} as const;
export type IbanEligibility = (typeof IbanEligibility)[keyof typeof IbanEligibility];

/** Types of payments for which a contract has a bank account. */
export const MovementType = { PRELEVEMENT: 'PRELEVEMENT', REMBOURSEMENT: 'REMBOURSEMENT', VERSEMENT: 'VERSEMENT' } as const;
export type MovementType = (typeof MovementType)[keyof typeof MovementType];

export const PropositionStatus = {
  WAITING_FOR_PROCESS: 'EN_ATTENTE_DE_TRAITEMENT',
  ACCEPTED: 'ACCEPTEE',
  REJECTED: 'REFUSEE',
  EXPIRED: 'EXPIREE',
} as const;
export type PropositionStatus = (typeof PropositionStatus)[keyof typeof PropositionStatus];
