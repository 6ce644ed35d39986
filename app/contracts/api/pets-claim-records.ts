import type { Read } from 'app/core/http/in-form';

/** Dates are "DDMMYYYY" texts. */
export const PETS_CLAIM = {
  'id!': 'text',
  dateDebut: 'text',
  /** Missing while the claim is open. */
  dateFin: 'text',
} as const;
export type PetsClaim = Read<typeof PETS_CLAIM>;

const REIMBURSEMENT_MOVEMENT = {
  montantFacture: 'number',
  montantRembourse: 'number',
  montantResteACharge: 'number',
  garantie: {
    code: 'text',
    libelle: 'text',
  },
  naturePaiement: {
    code: 'text',
    libelle: 'text',
  },
} as const;
export type ReimbursementMovement = Read<typeof REIMBURSEMENT_MOVEMENT>;

const PETS_REIMBURSEMENT_PAYMENT = {
  /** "YYYY-MM-DD" */
  date: 'text',
  /** Owner of the account that received the payment. */
  beneficiaire: 'text',
  /** Name of the animal. */
  victime: 'text',
  montantRembourse: 'number',
  mouvements: [REIMBURSEMENT_MOVEMENT],
} as const;
export type PetsReimbursementPayment = Read<typeof PETS_REIMBURSEMENT_PAYMENT>;

export const PETS_CLAIM_REIMBURSEMENT = {
  /** Identifier of the claim. */
  'id!': 'text',
  montantRembourse: 'number',
  remboursements: [PETS_REIMBURSEMENT_PAYMENT],
} as const;
export type PetsClaimReimbursement = Read<typeof PETS_CLAIM_REIMBURSEMENT>;
