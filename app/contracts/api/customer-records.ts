import type { AnnuityDematChannel, AnnuityStatusCode } from '../rules/annuity-codes';

// Dates are "DDMMYYYY" texts unless told otherwise, and amounts are euros. Any member may be missing.

/** The customer's global view, as the back end sends it. */
export interface VisionClient {
  clientReferent: ClientReferent;
  /** Active and ended ones, of every back office. */
  listeContrats?: Contract[];
  listeRentes?: Annuity[] | null;
  listeIntermediaires?: Intermediary[];
  /** The customer's other files. */
  listeClientsDoublons?: Pick<ClientReferent, 'donneesAffilie'>[] | null;
  /** The customer may change personal data. */
  modificationInfosPerso?: boolean;
}

export interface ClientReferent {
  infosGeneralesClient?: GeneralCustomerData;
  contactPerso?: { mail?: string | null; telPortable?: string | null; telFixe?: string | null };
  contactPro?: { mail?: string | null } | null;
  /** For claims. The address that customers see and change is read on its own; a change is written here, too. */
  adresse?: CustomerAddress | null;
  donneesAffilie?: AffiliateData | null;
  /** The adviser of a customer of the salaried network. */
  conseillerCommercial?: CommercialAdviser | null;
}

export interface CustomerAddress {
  complementAdresse1?: string | null;
  complementAdresse2?: string | null;
  adresseData?: string | null;
  lieuDitBp?: string | null;
  codePostal?: string | null;
  ville?: string | null;
  pays?: string | null;
}

export interface GeneralCustomerData {
  /** The customer's identifier in the group's repository. */
  idRce?: string;
  nom?: string | null;
  prenom?: string | null;
  /** Code of the title; misspelt by the back end. */
  civiliteCient?: string;
  raisonSociale?: string;
  dateNaissance?: string;
  /** "PART" a private person, "PRO" a professional, "PE" a small company, "ENT" a company. */
  profil?: string;
  reseau?: Network;
  /** The main intermediary. */
  codeIntermediaire?: string;
  situationPerso?: PersonalSituation | null;
  situationPro?: ProfessionalSituation | null;
}

/** Codes of the reference tables. */
export interface PersonalSituation {
  situationMaritale?: string;
  codeQualiteOccupant?: string;
  codeProfession?: string;
  codeTrancheRevenu?: string;
  nbEnfants?: number;
}

export interface ProfessionalSituation {
  codeApe?: string;
  siretNumber?: string;
  formeJuridique?: string;
  finExerciceComptable?: string;
  /** Code of the turnover's bracket. */
  ca?: string;
}

export interface Network {
  code: string;
  libelle: string;
}

export interface AffiliateData {
  /** A collaborator of the insurer's group. */
  flagAffilieUES?: boolean;
  gestionDeleguee?: boolean;
  idsRceEntreprisesAffilie?: string[];
  /** The customer's company may join the wellness programme. */
  eligiblePulsariaEntreprise?: boolean | null;
  /** 1 active, 2 being cancelled, 3 being activated, anything else inactive. */
  statutPulsariaEntreprise?: number | null;
  statutPulsariaAffilie?: number | null;
  /** Member number of the wellness programme. */
  identifiantAffiliePulsaria?: string | null;
}

export interface CommercialAdviser {
  nom?: string;
  prenom?: string;
  numeroTelephone?: string;
  telephoneMobile?: string;
}

export interface Contract {
  numero: string;
  actif: boolean;
  /** The back office that manages the contract. */
  systemeOrigine: string;
  /** Tells the kinds of group contracts apart; means nothing in other back offices. */
  contractType?: string;
  codeCie?: string;
  codePtf?: string;
  csd?: string;
  codeProduit?: string;
  dateEffet?: string;
  /** May lie in the future. */
  dateResiliation?: string | null;
  /** "MMDD" */
  dateEcheancePrincipale?: string;
  periodicite?: string;
  /** Day of the month of the direct debit. */
  jourPrelevement?: number | string | null;
  modePaiement?: string;
  /** Yearly premium. */
  cotisation?: number | null;
  enDelegationPrestation?: boolean;
  enDelegationFraisMedicaux?: boolean;
  libelle1Contrat?: string;
  libelle2Contrat?: string;
  libelle3Contrat?: string;
  categorieFamille?: ProductCategory | null;
  listSinistre?: ContractClaim[] | null;
  /** State of a retirement contract. */
  etatContrat?: string | null;
}

export interface ProductCategory {
  /** Heading under which the contract is listed. */
  bloc?: string;
  /** Family code, and the segment of the contract's address. */
  familleProduit: string;
  dematFiliere?: 'IARD' | 'SANTE' | 'PREVOYANCE' | 'RETRAITE' | 'EPARGNE' | null;
  libelleProduitTranscode?: string;
  idImageFamille?: string;
  sphere?: 'PERSO' | 'PRO' | '';
}

export interface ContractClaim {
  id: string;
  dateSurvenance?: string | null;
  dateSaisie?: string | null;
  dateCloture?: string | null;
  statut?: string;
  cdeNature?: string | null;
  codeBilan?: string | null;
  codeResponsabiliteAssureDroitCommun?: string | null;
  cumulReglementsAssure?: number;
  montantTotalDesReglements?: number;
  /** May be padded with blanks. */
  numeroImmatriculation?: string;
  systemeOrigine?: string;
}

export interface Annuity {
  idRente: string;
  idRentier?: string;
  /** The contract from which the annuity arises. */
  idContrat?: string;
  /** Running or deferred. */
  active: boolean;
  statutCode?: AnnuityStatusCode;
  dematFiliere?: AnnuityDematChannel;
  /** The company that pays. */
  societeRente?: string;
  dateEffet?: string;
  dateFin?: string;
}

export interface Intermediary {
  codeIntermediaire: string;
  email?: string | null;
  reseau?: Network;
  urlPhotoAgence?: string | null;
  /** Calls customers back. */
  flagDemandeDeRappel?: boolean;
  bureau?: IntermediaryOffice | null;
}

export interface IntermediaryOffice {
  /** The point of sale. */
  idPointVente?: string;
  nom?: string;
  telephone1?: string | null;
  email?: string | null;
  adresse?: Partial<Record<`ligne${1 | 2 | 3 | 4 | 5 | 6}`, string | null>> | null;
  horaires?: Partial<Record<WeekdayName, OpeningHours | null>> | null;
}

export type WeekdayName = 'lundi' | 'mardi' | 'mercredi' | 'jeudi' | 'vendredi' | 'samedi' | 'dimanche';

/** "HH:MM", or "ND" where not available. */
export type OpeningHours = Partial<Record<`heure${'Ouverture' | 'Fermeture'}${1 | 2}`, string | null>>;
