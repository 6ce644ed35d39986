import type { Read } from 'app/core/http/in-form';
// Except in `ANNUITY_DETAIL`, dates are "DD/MM/YYYY" texts, and the app itself sets `numeroContrat`. Amounts are in euros. Any member may
// be missing.

export const RETIREMENT_GENERAL_CONTRACT_DETAILS = {
  numeroContrat: 'text',
  /** The customer's role in the contract. "S" allows no online actions. */
  role: 'text',
  reduitContrat: 'flag',
  totalVersementNetFromOuvertureContrat: 'number',
  datePrevueDepartRetraite: 'text',
  optionSortie: 'text',
  tauxSortieRente: 'value',
  optionReversion: 'text',
  conjoint: {
    nom: 'text',
    prenom: 'text',
  },
  fiscalite: 'text',
  regimeFiscal: 'text',
  dateOuvertureFiscale: 'text',
  souscripteur: {
    nom: 'text',
    prenom: 'text',
    raisonSociale: 'text',
  },
  adherent: {
    nom: 'text',
    prenom: 'text',
    dateNaissance: 'text',
  },
  clauseBeneficiaire: {
    type: 'text',
    contenu: 'text',
  },
  cotisationBrute: 'number',
  periodiciteLibelle: 'text',
  planInvestissement: 'text',
  modePaiement: 'text',
  dateProchainPrelevement: 'text',
  coordonneesBancaires: {
    iban: 'text',
    nomTitulaireCompte: 'text',
    domiciliation: 'text',
  },
  repartitionFonds: [
    {
      codeISINFonds: 'text',
      nomFonds: 'text',
      numeroFonds: 'number',
      pourcentageRepartition: 'number',
    },
  ],
} as const;
export type RetirementGeneralContractDetails = Read<typeof RETIREMENT_GENERAL_CONTRACT_DETAILS>;

export const RETIREMENT_SUPPORT = {
  nomSupport: 'text',
  codeIsin: 'text',
  montantSupport: 'number',
  pourcentageSupport: 'number',
  nombrePart: 'number',
  valeurPart: 'number',
  valeurMoyenneAchatPart: 'number',
  tendanceValeur: 'number',
  tendancePourcentage: 'number',
  dateValorisation: 'text',
} as const;
export type RetirementSupport = Read<typeof RETIREMENT_SUPPORT>;

export const RETIREMENT_SAVINGS_DISTRIBUTION = {
  numeroContrat: 'text',
  montantEpargneAdate: 'number',
  supportUC: 'number',
  supportEuro: 'number',
  montantTransfert: 'number',
  totalVersementNetFromOuvertureContrat: 'number',
  listeSupportsEuro: [RETIREMENT_SUPPORT],
  listeSupportsUC: [RETIREMENT_SUPPORT],
} as const;
export type RetirementSavingsDistribution = Read<typeof RETIREMENT_SAVINGS_DISTRIBUTION>;

/** Yearly pensions from the ages of 62, 65 and 67. */
export const RETIREMENT_PENSION_PROJECTION = {
  numeroContrat: 'text',
  rente62: 'number',
  rente65: 'number',
  rente67: 'number',
  /** Whether the customer is older than 65. */
  contratProroge: 'flag',
} as const;
export type RetirementPensionProjection = Read<typeof RETIREMENT_PENSION_PROJECTION>;

export const RETIREMENT_OPERATION = {
  origineOperation: 'text',
  dateValeur: 'text',
  typeOperation: 'text',
  montantBrut: 'number',
  montantNet: 'number',
  frais: 'number',
  ventilations: [
    {
      nomFonds: 'text',
      montantNet: 'number',
      nombreDeParts: 'number',
      valeurPart: 'number',
    },
  ],
} as const;
export type RetirementOperation = Read<typeof RETIREMENT_OPERATION>;

export const RETIREMENT_OPERATIONS_LIST = {
  numeroContrat: 'text',
  listeOperations: [RETIREMENT_OPERATION],
} as const;
export type RetirementOperationsList = Read<typeof RETIREMENT_OPERATIONS_LIST>;

export const RETIREMENT_FUND = {
  libelle: 'text',
  codeIsin: 'text',
  /** "01" for the euro fund. */
  codeFamille: 'text',
  numeroFonds: 'number',
} as const;
export type RetirementFund = Read<typeof RETIREMENT_FUND>;

export const RETIREMENT_FUNDS_LIST = {
  numeroContrat: 'text',
  listeFonds: [RETIREMENT_FUND],
} as const;
export type RetirementFundsList = Read<typeof RETIREMENT_FUNDS_LIST>;

/** Whether an exceptional deposit is allowed, and within which limits. */
export const EXCEPTIONAL_DEPOSIT_ELIGIBILITY = {
  eligible: 'flag',
  causeInegibilite: {
    codeMotifIneligibilite: 'text',
    motifIneligibilite: 'text',
  },
  reglesCotisations: {
    montantPlafondAnneeFiscale: 'number',
    montantRestantPossibleAnneeFiscale: 'number',
    tauxFraisVersementExceptionnel: 'number',
  },
  reglesRepartitions: {
    modeGestion: 'text',
    repartitionUCEuro: 'text',
  },
  fiscaliteDTO: {
    eligibiliteDeductionRevenus: 'flag',
  },
} as const;
export type ExceptionalDepositEligibility = Read<typeof EXCEPTIONAL_DEPOSIT_ELIGIBILITY>;

/** Dates are "YYYY-MM-DD" texts. */
export const ANNUITY_DETAIL = {
  /** Set by the app. */
  numeroRente: 'text',
  indGestion: 'text',
  codeStatutReglement: 'text',
  /** A label, or a code if the back end sends reduced data (`reduitRente`). */
  libelleCodeFractionnement: 'text',
  reduitRente: 'flag',
  montantRevalorisation: 'number',
  numeroContrat: 'text',
  numeroRentier: 'text',
  numeroSS: 'text',
  dateEffetContrat: 'text',
  dateEffetRente: 'text',
  dateFinRente: 'text',
  role: 'text',
  quotePart: 'number',
  montantDernierReglement: 'number',
  tauxReversion: 'number',
  nomPrenomBeneficiaire: 'text',
  libelleModeReglement: 'text',
  modePaiement: 'text',
  dateProchaineEcheance: 'text',
  /** Whether the back office for annuities is closed at this time of the day. */
  servicePendixOff: 'flag',
} as const;
export type AnnuityDetail = Read<typeof ANNUITY_DETAIL>;
