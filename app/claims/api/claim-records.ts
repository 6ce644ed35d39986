import type { Contract, ContractClaim } from 'app/contracts/api/customer-records';

/** A claim with the contract to which it belongs. */
export type Claim = ContractClaim & { contrat: Contract };

/** How far a claim has come. */
export interface ClaimWorkflowDetail {
  workflow?: { label?: string; step?: ClaimWorkflowStep[] };
  extra?: ClaimWorkflowExtra;
}

export interface ClaimWorkflowStep {
  label: string;
  order: number;
  /** "ACTIVE" once the claim has come to the step. */
  status: string;
  stepEventList?: ClaimWorkflowEvent[];
}

export interface ClaimWorkflowEvent {
  label: string;
  order?: number;
  status: 'TERMINATED' | 'IN_PROGRESS' | 'NOT_REACHED';
  attribute?: ClaimWorkflowAttribute[];
}

export interface ClaimWorkflowAttribute {
  label: string;
  type: 'Date' | 'String';
  /** For a date, its ISO text without a time zone. Nobody may know it yet. */
  value?: string;
  /** Attributes that were recorded together share it. */
  timestamp: string;
}

export interface ClaimWorkflowExtra {
  /** "BANDEAU_CORPOREL" when somebody was hurt, and the customer is to be told more; other codes say why not. */
  afficherMessage?: string;
  /** "DDMMYYYY" */
  dateOuverture?: string;
  idSinistre?: string;
  telephoneToDisplay?: 'TELEPHONE_GESTIONNAIRE' | 'TELEPHONE_SERVICE' | 'TELEPHONE_ABSENT';
  telephoneGestionnaire?: string | null;
  telephoneService?: string | null;
  /** Names the guide for the claim. */
  typeGarantie?: string;
}

/** Which site handles the claims of a contract. */
export interface IntermediaryPowersAnswer {
  calculPouvoirsIntermediaireV2Response?: { calculPouvoirsIntermediaireV2Result?: { Sortie?: HandlingSite } };
}

export interface HandlingSite {
  /** 0 and 1: the site itself is the customer's contact. */
  Pouvregint?: number;
  Mailsite?: string;
  Telsite?: string;
}

export interface InsuranceCompanyListAnswer {
  ListageCompagniesAdversesResponse?: {
    ListageCompagniesAdversesResult?: { Ou_ulg8co0?: { Ou_ulg8co0_fonc?: { Ou_ulg8co0_tab?: InsuranceCompany[] } } };
  };
}

export interface InsuranceCompany {
  Acamciec?: string;
  Gtaciec?: string;
  /** The name. */
  Acamnoml?: string;
  Acamburl?: string;
}

/** A dispute that the legal-protection contract pays for. */
export interface JuridicProtectionClaimDetail {
  reduitSinistre: Pick<Claim, 'id'>;
  sinistreEPJ?: Partial<Record<ClaimContactRole, ClaimContactPerson | null>> | null;
  reglementsEPJ?: JuridicProtectionPayment[] | null;
  actionsEPJ?: JuridicProtectionAction[] | null;
}

export type ClaimContactRole =
  | 'assure'
  | 'tiers'
  | 'gestionnaire'
  | 'avocatAssure'
  | 'avocatPostulant'
  | 'avocatTiers'
  | 'avocatCassation'
  | 'avoue'
  | 'expert1'
  | 'expert2'
  | 'huissier1'
  | 'huissier2';

/** A missing value is empty or null. */
export interface ClaimContactPerson {
  nom?: string | null;
  prenom?: string | null;
  telephone?: string | null;
  fax?: string | null;
  courriel?: string | null;
  adresse?: string | null;
  cp?: string | null;
  ville?: string | null;
  pays?: string | null;
}

export interface JuridicProtectionPayment {
  /** "DD/MM/YYYY" */
  dateReglement?: string;
  destinataireNom?: string;
  montant?: number;
}

/** What was done in the case, and the document that came of it. */
export interface JuridicProtectionAction {
  commentaire?: string | null;
  /** "DDMMYYYY" */
  dateAction?: string | null;
  document?: string | null;
  /** Not for the customer. */
  confidentielle?: boolean | null;
}
