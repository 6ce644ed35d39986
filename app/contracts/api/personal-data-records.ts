import type { IbanEligibility, MovementType } from '../rules/enumerations';

export interface ContactInformation {
  profil?: string;
  /** Label of the customer's network. */
  reseau?: string;
  adressePostale?: PostalAddress;
  email?: string;
  telephoneMobile?: string;
  /** The customer may change the mobile number here. */
  isEligibleModificationMobile?: boolean;
  telephoneFixe?: string;
  contacts?: ContactPreferences;
  /** "DIRECTE" when the insurer itself manages the customer's contracts. */
  statutGestion?: string;
}

/** How the customer accepts to be contacted, and by which companies of the group for their offers. */
export interface ContactPreferences {
  contactCourrier?: boolean;
  contactTel?: boolean;
  contactSms?: boolean;
  contactEmail?: boolean;
  demarchageTavrel?: boolean;
  demarchageVelnor?: boolean;
  demarchageVelsam?: boolean;
}

export interface ContactPreferencesUpdateRequest {
  consentements: ContactPreferences;
}

export interface PostalAddress {
  /** Changed addresses have the number in `nomRue`. */
  numeroRue?: string | null;
  nomRue?: string | null;
  codePostal?: string | null;
  localite?: string | null;
  pays?: string | null;
  ligne3?: string | null;
  complementIdentite?: string | null;
  ligne5?: string | null;
}

/** Lines of business whose documents the customer wants without paper; read and written as a whole. */
export interface DematerializationStatus {
  dematerialisation: { dematIARD: boolean; dematSante: boolean; dematPrevoyanceRetraite: boolean; dematFinancier: boolean };
}

export interface BankDetails {
  /** The holder. */
  nom?: string;
  prenom?: string;
  civilite?: string;
  eligibiliteModification?: IbanEligibility;
  /** A change is under way for every contract that allows one. */
  affectationsEnCoursSurTousLesContratsEligibles?: boolean;
  contrats?: ContractBankDetails[];
  rentes?: AnnuityBankDetails[];
}

export interface ContractBankDetails {
  numContrat: string;
  /** Here the family is a label ("Sante salarie"). */
  categorieFamille?: { bloc?: string; familleProduit?: string; dematFilliere?: string; libelleProduit?: string };
  contratEligibiliteModification?: IbanEligibility;
  coordonneesBancaires?: BankAccountEntry[];
  /** Shown after the number. */
  precisionContrat?: string;
}

export interface AnnuityBankDetails {
  numRente: string;
  renteEligibleModification?: IbanEligibility;
  coordonneesBancaires?: BankAccountEntry[];
  precisionRente?: string;
}

export interface BankAccountEntry {
  type: MovementType;
  titulaire?: string;
  /** Masked. */
  iban?: string;
  libelleDomiciliation?: string;
  /** "01" and "03" tell that a change is under way. */
  statutAffectation?: { libelle?: string; codeRetour?: string; enAttente?: boolean } | null;
}

export interface CompanyHealthBankDetails {
  hasRibPrelevement?: boolean;
  hasRibRemboursement?: boolean;
  numeroAdhesion?: string;
  dateEffetAdhesion?: string;
  numeroPersonne?: string;
  listeRib?: { libelleTitulaire?: string; libelleDomiciliation?: string; iban?: string; typeRib?: MovementType }[];
}
