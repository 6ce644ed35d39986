// Dates are "DDMMYYYY" texts unless told otherwise, and amounts are euros.

/** Whose payments are asked for. */
export type RecipientType = 'ASSURE' | 'TIERS';

/** Somebody whom the contract covers, or covered lately. */
export interface HealthBeneficiary {
  identifiantTQR: string;
  nom?: string;
  prenom?: string;
  dateNaissance?: string;
  numeroSecuriteSociale?: string;
  /** A `FamilyLink`. */
  lienFamilial?: string;
  /** A `RecipientStatus`. */
  status?: string;
  dateFinDroits?: string;
}

export interface HealthPlan {
  nomCommercialiseDeLaFormule?: string;
}

export interface Reimbursement {
  identifiant: string;
  montant: number;
  dateCreation: string;
  /** A `ReimbursementRecipientType`. */
  typeDestinataireRemboursement: string;
}

export interface ReimbursementsAnswer {
  personne?: object | null;
  reglements?: Reimbursement[] | null;
}

/** What a contract has paid in two years, as far as it is known. */
export interface ReimbursementsInformations {
  personne?: object;
  reglements: Reimbursement[];
  /** Some payments are missing. */
  isAnyAPICallKO: boolean;
  isLoading: boolean;
}

export interface ReimbursementDetail {
  frais?: ReimbursementCare[];
  montantTotal?: number;
  paiement?: { typePaiement?: string; datePaiement?: string; numeroCompte?: string; designationCompte?: string | null };
}

export interface ReimbursementCare {
  personne?: { nom?: string | null; prenom?: string };
  dateSoins?: string;
  libelleActe?: string;
  nbActes?: number;
  montantFraisReels?: number;
  montantSecuSociale?: number;
  montantAutresOrganismes?: number;
  montantPrestationsReglees?: number;
}

/** Days are epoch milliseconds here. */
export interface ThirdPartyCard {
  entete?: {
    /** "N°Adhérent " and the member's number. */
    ligneCartouche42?: string;
    numeroAMC?: string;
    typeConv?: string;
    lignesFinEdition?: string[];
    /** Text of the card's code. */
    dataMatrix?: string | null;
  };
  numCarte?: string;
  dateDebut?: number;
  dateFin?: number;
  details?: ThirdPartyCardHolder[];
}

export interface ThirdPartyCardHolder {
  beneficiaire?: { prenom?: string; nom?: string; dateNaissance?: number; numINSEE?: string; libelleBenef?: string };
  /** Kinds of care, each with its rate: "100%". */
  colonnes: { nom?: string; code?: string; taux?: string }[];
}

/** Guarantees that follow the collective agreements. */
export interface AniGuaranties {
  produit?: { code?: string; libelle?: string; formules?: AniFormula[] };
}

export interface AniFormula {
  code?: string;
  libelle?: string;
  regroupement?: AniGuaranteeGroup[];
  grilleOptique?: AniGuaranteeGroup[];
}

export interface AniGuaranteeGroup {
  libelle?: string;
  remboursement?: string;
  niveauConventionnement?: { code?: number; libelle?: string; garanties?: AniGuarantee[] }[];
  /** Footnotes. */
  noticeConditionsParticulieres?: string[];
}

export interface AniGuarantee {
  code?: number;
  libelle?: string;
  /** "100% FR" or "60 €" */
  remboursement?: string;
  libelleExempleChiffreDeRemboursement?: string;
  indicateurAffichageGarantieEspaceClient?: boolean;
}

export interface NotAniGuaranties {
  garanties?: { code?: string; libelle?: string; details?: string }[];
}
