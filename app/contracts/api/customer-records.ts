/** The customer's global view, as the back end sends it. Any member may be missing. */
export interface VisionClient {
  clientReferent: ClientReferent;
  listeContrats?: Contract[];
  listeRentes?: Annuity[] | null;
  listeIntermediaires?: Intermediary[];
  /** The customer's other files. */
  listeClientsDoublons?: ClientReferent[];
  /** The customer may change personal data. */
  modificationInfosPerso?: boolean;
}

export interface ClientReferent {
  infosGeneralesClient?: GeneralCustomerData;
  contactPerso?: { mail?: string | null; telPortable?: string | null; telFixe?: string | null };
  donneesAffilie?: AffiliateData | null;
}

export interface GeneralCustomerData {
  /** The customer's identifier in the group's repository. */
  idRce?: string;
  nom?: string | null;
  prenom?: string | null;
  raisonSociale?: string;
  /** DDMMYYYY */
  dateNaissance?: string;
  /** "PART" a private person, "PRO" a professional, "PE" a small company, "ENT" a company. */
  profil?: string;
  reseau?: Network;
  codeIntermediaire?: string;
}

export interface Network {
  code: string;
  libelle: string;
}

export interface AffiliateData {
  flagAffilieUES?: boolean;
  gestionDeleguee?: boolean;
  /** Member number of the wellness programme. */
  identifiantAffiliePulsaria?: string | null;
}

export interface Contract {
  numero: string;
  actif: boolean;
  /** The back office that manages the contract. */
  systemeOrigine: string;
  contractType?: string;
  codeCie?: string;
  codePtf?: string;
  csd?: string;
  codeProduit?: string;
  /** DDMMYYYY */
  dateEffet?: string;
  dateResiliation?: string | null;
  enDelegationPrestation?: boolean;
  enDelegationFraisMedicaux?: boolean;
  libelle1Contrat?: string;
  libelle2Contrat?: string;
  libelle3Contrat?: string;
  categorieFamille?: ProductCategory | null;
}

export interface ProductCategory {
  bloc?: string;
  /** Family code, and the segment of the contract's address. */
  familleProduit: string;
  libelleProduitTranscode?: string;
}

export interface Annuity {
  idRente: string;
  idContrat?: string;
  active: boolean;
}

export interface Intermediary {
  codeIntermediaire: string;
  email?: string;
  bureau?: { idPointVente?: string; nom?: string; telephone1?: string } | null;
}
