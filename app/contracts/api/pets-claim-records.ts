/** Days are "DDMMYYYY" texts. */
export interface PetsClaim {
  id: string;
  dateDebut?: string;
  /** None while the claim is open. */
  dateFin?: string | null;
}

export interface PetsClaimReimbursement {
  /** That of the claim. */
  id: string;
  montantRembourse?: number;
  remboursements?: PetsReimbursementPayment[];
}

export interface PetsReimbursementPayment {
  /** "YYYY-MM-DD" */
  date?: string;
  /** Whose account was paid. */
  beneficiaire?: string;
  /** The animal. */
  victime?: string | null;
  montantRembourse?: number;
  mouvements?: ReimbursementMovement[];
}

export interface ReimbursementMovement {
  montantFacture?: number;
  montantRembourse?: number;
  montantResteACharge?: number;
  garantie?: { code?: string; libelle?: string };
  naturePaiement?: { code?: string; libelle?: string };
}
