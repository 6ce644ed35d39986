// Dates are "DDMMYYYY" texts unless told otherwise, and amounts are euros. Any member may be missing.

interface PersonName {
  nom?: string;
  prenom?: string;
}

/** A contract of the savings platform. */
export interface WzSavingsContractDetails {
  statut?: string;
  contrat: {
    numContrat: string;
    epargneAtteinte?: { montantEpargneAtteinte?: number; repartition?: WzSavingsFund[] };
    versements?: { totalInvesti?: number };
    rachats?: { montantTotalRachete?: number };
    caracteristiques?: {
      dateEffetAdhesion?: string;
      dateEffetFiscale?: string;
      dureeAdhesion?: number | string;
      dureeAdhesionLibelle?: string;
      fiscalite?: string;
      modeGestion?: string;
    };
    assures?: Partial<Record<'assure' | 'coAssure', (PersonName & { dateNaissance?: string }) | null>>;
    contractants?: Partial<Record<'contractant' | 'coContractant', (PersonName & { adresse?: { codePostal?: string } }) | null>>;
    optionPrevoyance?: { libelleOptionPrevoyance?: string } | null;
    indicateurs?: { existenceVersementProgramme?: boolean };
    infoVLP?: { suspendu?: boolean; periodicite?: string; dateProchainPrelevement?: string; fonds?: unknown[] } | null;
    listeMouvements?: SavingsMovement[];
    listeAvenants?: { dateEnvoi?: string; groupe?: string; typeAvenant?: string; url?: string }[];
    listeEtatsSituation?: { dateEtatSituation?: string; url?: string }[];
    listeIFU?: { dateIFU?: string; libelle?: string; url?: string }[];
  };
}

export interface WzSavingsFund {
  libelle?: string;
  codeIsin?: string;
  montant?: number;
  nbrPart?: number;
  valeurPart?: number;
  dateValeur?: string;
  prixRevient?: number;
  latence?: number;
  /** A fraction. */
  tauxLatence?: number;
}

export interface SavingsMovement {
  dateEffet?: string;
  libelle?: string;
  montantBrut?: number;
  montantNet?: number;
  groupe?: string;
  url?: string;
}

/** An operation that the customer may ask for. */
export interface WzTransaction {
  code: string;
  libelle?: string;
}

/** A contract of the other savings products. */
export interface Rv3100SavingsContractDetails {
  disclaimer?: string;
  epargne?: {
    epargneAtteinte?: { montantEpargneAtteinte?: number };
    /** Numbers are French texts ("1894,36") or "-". */
    repartitions?: { libelle?: string; montant?: string; nbrPart?: string; valeurPart?: string; dateValeur?: string }[];
    epargneCumul?: { montantTotalVersementsNet?: number; montantTotalRetraitsBrut?: number };
    mouvements?: SavingsMovement[];
  };
  /** An answer without it is of no use. */
  informationsGenerales?: { dateEffetAdhesion?: string; dateTerme?: string; dureeAdhesion?: number | string; fiscalite?: string } | null;
  assure?: PersonName;
  retours?: { codeRetour?: string; libelleRetour?: string }[];
}

/** Opens the site that follows the funds. */
export interface GefToken {
  urlIvo: string;
  /** Good for one visit. */
  jetonId: string;
  transactionId?: string;
  retours?: { codeRetour?: string; libelleRetour?: string; typeRetour?: string }[];
}
