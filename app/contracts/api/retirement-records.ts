// Dates are "DD/MM/YYYY" texts, and amounts are euros. Any member may be missing; the app writes `numeroContrat`.

export interface RetirementGeneralContractDetails {
  numeroContrat: string;
  /** "S" may do nothing online. */
  role?: string;
  reduitContrat?: boolean;
  totalVersementNetFromOuvertureContrat?: number;
  datePrevueDepartRetraite?: string;
  optionSortie?: string;
  tauxSortieRente?: string | number;
  optionReversion?: string;
  conjoint?: { nom?: string; prenom?: string } | null;
  fiscalite?: string;
  regimeFiscal?: string;
  dateOuvertureFiscale?: string;
  souscripteur?: { nom?: string; prenom?: string; raisonSociale?: string };
  adherent?: { nom?: string; prenom?: string; dateNaissance?: string };
  clauseBeneficiaire?: { type?: string; contenu?: string };
  cotisationBrute?: number;
  periodiciteLibelle?: string;
  planInvestissement?: string;
  modePaiement?: string;
  dateProchainPrelevement?: string;
  coordonneesBancaires?: { iban?: string; nomTitulaireCompte?: string; domiciliation?: string };
  repartitionFonds?: { codeISINFonds?: string | null; nomFonds?: string; numeroFonds?: number; pourcentageRepartition?: number }[];
}

export interface RetirementSavingsDistribution {
  numeroContrat: string;
  montantEpargneAdate?: number;
  supportUC?: number;
  supportEuro?: number;
  montantTransfert?: number;
  totalVersementNetFromOuvertureContrat?: number;
  listeSupportsEuro?: RetirementSupport[];
  listeSupportsUC?: RetirementSupport[];
}

export interface RetirementSupport {
  nomSupport?: string;
  codeIsin?: string;
  montantSupport?: number;
  pourcentageSupport?: number;
  nombrePart?: number;
  valeurPart?: number;
  valeurMoyenneAchatPart?: number;
  tendanceValeur?: number;
  tendancePourcentage?: number;
  dateValorisation?: string;
}

/** Yearly pensions from the ages of 62, 65 and 67. */
export interface RetirementPensionProjection {
  numeroContrat: string;
  rente62?: number | null;
  rente65?: number | null;
  rente67?: number | null;
  /** The customer has passed the age of 65. */
  contratProroge?: boolean;
}

export interface RetirementOperationsList {
  numeroContrat: string;
  listeOperations?: RetirementOperation[];
}

export interface RetirementOperation {
  origineOperation?: string;
  dateValeur?: string;
  typeOperation?: string;
  montantBrut?: number | null;
  montantNet?: number | null;
  frais?: number | null;
  ventilations?: { nomFonds?: string; montantNet?: number; nombreDeParts?: number | null; valeurPart?: number | null }[] | null;
}

export interface RetirementFundsList {
  numeroContrat: string;
  listeFonds?: RetirementFund[];
}

export interface RetirementFund {
  libelle?: string;
  codeIsin?: string | null;
  /** "01" is the family of the euro fund. */
  codeFamille?: string;
  numeroFonds?: number;
}

/** Whether, and within which limits, the customer may pay in more than agreed. */
export interface ExceptionalDepositEligibility {
  eligible: boolean;
  causeInegibilite?: { codeMotifIneligibilite?: string; motifIneligibilite?: string } | null;
  reglesCotisations?: {
    montantPlafondAnneeFiscale?: number;
    montantRestantPossibleAnneeFiscale?: number;
    tauxFraisVersementExceptionnel?: number;
  };
  reglesRepartitions?: { modeGestion?: string; repartitionUCEuro?: string };
  fiscaliteDTO?: { eligibiliteDeductionRevenus?: boolean };
}

/** Dates are "YYYY-MM-DD" texts. */
export interface AnnuityDetail {
  /** The app writes it. */
  numeroRente: string;
  indGestion?: string;
  codeStatutReglement?: string;
  /** A label, or a code for a reduced annuity. */
  libelleCodeFractionnement?: string;
  reduitRente?: boolean;
  montantRevalorisation?: number;
  numeroContrat?: string;
  numeroRentier?: string;
  numeroSS?: string;
  dateEffetContrat?: string;
  dateEffetRente?: string;
  dateFinRente?: string;
  role?: string;
  quotePart?: string;
  montantDernierReglement?: number;
  tauxReversion?: number;
  nomPrenomBeneficiaire?: string;
  libelleModeReglement?: string;
  modePaiement?: string;
  dateProchaineEcheance?: string;
  /** The back office for annuities can't be reached. */
  servicePendixOff?: boolean;
}
