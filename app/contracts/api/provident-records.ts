import type { Read } from 'app/core/http/in-form';
// Data of provident contracts, which cover death, incapacity and disability. Amounts are texts. Only members whose names end in "!" are
// always there.

export const PREVOYANCE_PAYMENT = {
  numeroDeDossier: 'text',
  nomPrenom: 'text',
  /** Code of the receipt; "-" if there is none. */
  codeReglementDetail: 'text',
  indicateurDeces: 'number',
  /** 1 for a payment to the company, which has no receipt. */
  indicateurVersementEntreprise: 'number',
  dateDeReglement: 'text',
  familleDeGarantie: 'text',
  periodeReglementDateDebut: 'text',
  periodeReglementDateFin: 'text',
  montantBrut: 'text',
  montantNet: 'text',
  montantDeBase: 'text',
  montantSS: 'text',
  montantTiers: 'text',
  nomPrenomDestinataire: 'text',
  modeDePaiement: 'text',
  periodeReferenceDebut: 'text',
  periodeReferenceFin: 'text',
  dateDeSurvenance: 'text',
  revalorisation: 'text',
} as const;
export type PrevoyancePayment = Read<typeof PREVOYANCE_PAYMENT>;

export const PREVOYANCE_PAYMENTS_PAGE = {
  reglements: [PREVOYANCE_PAYMENT],
  numDernierePage: 'number',
  dateEffetContrat: 'text',
} as const;
export type PrevoyancePaymentsPage = Read<typeof PREVOYANCE_PAYMENTS_PAGE>;

export const PREVOYANCE_FILE = {
  'numeroDossier!': 'text',
  nomPrenom: 'text',
  familleDeGarantie: 'text',
  dateDeSurvenanceDuSinistre: 'text',
  /** "EN COURS" or "CLOS" */
  situationDuDossier: 'text',
} as const;
export type PrevoyanceFile = Read<typeof PREVOYANCE_FILE>;

export const PREVOYANCE_FILES_PAGE = {
  dossiers: [PREVOYANCE_FILE],
  numDernierePage: 'number',
  dateEffetContrat: 'text',
} as const;
export type PrevoyanceFilesPage = Read<typeof PREVOYANCE_FILES_PAGE>;

/** An employee's membership in the employer's contract. */
export const PREVOYANCE_EMPLOYEE_CONTRACT_DETAILS = {
  /** Number of the employer's contract. */
  contratEntreprise: 'text',
  nomEntreprise: 'text',
  dateEffetContrat: 'text',
} as const;
export type PrevoyanceEmployeeContractDetails = Read<typeof PREVOYANCE_EMPLOYEE_CONTRACT_DETAILS>;
