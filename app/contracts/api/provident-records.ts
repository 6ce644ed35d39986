// Amounts are texts. Any member may be missing.

export interface PrevoyancePaymentsPage {
  reglements?: PrevoyancePayment[];
  numDernierePage?: number;
  dateEffetContrat?: string;
}

export interface PrevoyancePayment {
  numeroDeDossier?: string;
  nomPrenom?: string;
  /** Names the receipt; "-" when there is none. */
  codeReglementDetail?: string;
  indicateurDeces?: number;
  /** 1 when paid to the company, which has no receipt. */
  indicateurVersementEntreprise?: number;
  dateDeReglement?: string;
  familleDeGarantie?: string;
  periodeReglementDateDebut?: string;
  periodeReglementDateFin?: string;
  montantBrut?: string;
  montantNet?: string;
  montantDeBase?: string;
  montantSS?: string;
  montantTiers?: string;
  nomPrenomDestinataire?: string;
  modeDePaiement?: string;
  periodeReferenceDebut?: string;
  periodeReferenceFin?: string;
  dateDeSurvenance?: string;
  revalorisation?: string;
}

export interface PrevoyanceFilesPage {
  dossiers?: PrevoyanceFile[];
  numDernierePage?: number;
  dateEffetContrat?: string;
}

export interface PrevoyanceFile {
  numeroDossier: string;
  nomPrenom?: string;
  familleDeGarantie?: string;
  dateDeSurvenanceDuSinistre?: string;
  /** "EN COURS" or "CLOS" */
  situationDuDossier?: string;
}

/** An employee's membership. */
export interface PrevoyanceEmployeeContractDetails {
  /** Number of the employer's contract. */
  contratEntreprise?: string;
  nomEntreprise?: string;
  dateEffetContrat?: string;
}
