import type { Read } from 'app/core/http/in-form';
// Dates are "DDMMYYYY" texts unless noted otherwise. Amounts are in euros.

/** Which payments are requested: those to the insured or those to health professionals. */
export type RecipientType = 'ASSURE' | 'TIERS';

/** A person whom the contract covers, or has covered within the last two years. */
export const HEALTH_BENEFICIARY = {
  identifiantTQR: 'text',
  nom: 'text',
  prenom: 'text',
  dateNaissance: 'text',
  numeroSecuriteSociale: 'text',
  /** A `FamilyLink`. */
  lienFamilial: 'text',
  /** A `RecipientStatus`. */
  status: 'text',
  dateFinDroits: 'text',
} as const;
export type HealthBeneficiary = Read<typeof HEALTH_BENEFICIARY>;

export const HEALTH_PLAN = {
  nomCommercialiseDeLaFormule: 'text',
} as const;
export type HealthPlan = Read<typeof HEALTH_PLAN>;

const REIMBURSEMENT = {
  'identifiant!': 'text',
  montant: 'number',
  dateCreation: 'text',
  /** A `ReimbursementRecipientType`. */
  'typeDestinataireRemboursement!': 'text',
} as const;
export type Reimbursement = Read<typeof REIMBURSEMENT>;

export const REIMBURSEMENTS_ANSWER = {
  personne: 'any',
  reglements: [REIMBURSEMENT],
} as const;
export type ReimbursementsAnswer = Read<typeof REIMBURSEMENTS_ANSWER>;

/** Payments of a contract in the last two years, as far as they are loaded. */
export interface ReimbursementsInformations {
  personne?: object;
  reglements: Reimbursement[];
  /** Whether payments are missing because a request has failed. */
  isAnyAPICallKO: boolean;
  isLoading: boolean;
}

const REIMBURSEMENT_CARE = {
  personne: {
    nom: 'text',
    prenom: 'text',
  },
  dateSoins: 'text',
  libelleActe: 'text',
  nbActes: 'number',
  montantFraisReels: 'number',
  montantSecuSociale: 'number',
  montantAutresOrganismes: 'number',
  montantPrestationsReglees: 'number',
} as const;
export type ReimbursementCare = Read<typeof REIMBURSEMENT_CARE>;

export const REIMBURSEMENT_DETAIL = {
  frais: [REIMBURSEMENT_CARE],
  montantTotal: 'number',
  paiement: {
    typePaiement: 'text',
    datePaiement: 'text',
    numeroCompte: 'text',
    designationCompte: 'text',
  },
} as const;
export type ReimbursementDetail = Read<typeof REIMBURSEMENT_DETAIL>;

const THIRD_PARTY_CARD_HOLDER = {
  beneficiaire: {
    prenom: 'text',
    nom: 'text',
    dateNaissance: 'number',
    numINSEE: 'text',
    libelleBenef: 'text',
  },
  /** Kinds of care with their rates, such as "100%". */
  colonnes: [
    {
      nom: 'text',
      code: 'text',
      taux: 'text',
    },
  ],
} as const;
export type ThirdPartyCardHolder = Read<typeof THIRD_PARTY_CARD_HOLDER>;

/** The dates of a card and of its holders are epoch milliseconds. */
const THIRD_PARTY_CARD = {
  entete: {
    /** "N°Adhérent " followed by the member's number. */
    ligneCartouche42: 'text',
    numeroAMC: 'text',
    typeConv: 'text',
    lignesFinEdition: ['text'],
    /** Text that the card's DataMatrix code contains. */
    dataMatrix: 'text',
  },
  numCarte: 'text',
  dateDebut: 'number',
  dateFin: 'number',
  details: [THIRD_PARTY_CARD_HOLDER],
} as const;
export type ThirdPartyCard = Read<typeof THIRD_PARTY_CARD>;

/**
 * The cards as records (`eCarteTPs`) or as Base64 PDFs (`datas`). A card's PDF is found by the card's index, so empty entries must be kept.
 */
export const THIRD_PARTY_CARDS = { 'resultat!': { eCarteTPs: [THIRD_PARTY_CARD], datas: ['any'] } } as const;
export type ThirdPartyCards = Read<typeof THIRD_PARTY_CARDS>;

const ANI_GUARANTEE = {
  code: 'number',
  libelle: 'text',
  /** Such as "100% FR" or "60 €". */
  remboursement: 'text',
  libelleExempleChiffreDeRemboursement: 'text',
  indicateurAffichageGarantieEspaceClient: 'flag',
} as const;

const ANI_GUARANTEE_GROUP = {
  libelle: 'text',
  remboursement: 'text',
  niveauConventionnement: [
    {
      code: 'number',
      libelle: 'text',
      garanties: [ANI_GUARANTEE],
    },
  ],
  /** Footnotes. */
  noticeConditionsParticulieres: ['text'],
} as const;
export type AniGuaranteeGroup = Read<typeof ANI_GUARANTEE_GROUP>;

const ANI_FORMULA = {
  code: 'text',
  libelle: 'text',
  regroupement: [ANI_GUARANTEE_GROUP],
  grilleOptique: [ANI_GUARANTEE_GROUP],
} as const;
export type AniFormula = Read<typeof ANI_FORMULA>;

/** Guarantees of a contract under a collective agreement. */
export const ANI_GUARANTIES = {
  produit: {
    code: 'text',
    libelle: 'text',
    formules: [ANI_FORMULA],
  },
} as const;
export type AniGuaranties = Read<typeof ANI_GUARANTIES>;

export const NOT_ANI_GUARANTIES = {
  garanties: [
    {
      code: 'text',
      libelle: 'text',
      details: 'text',
    },
  ],
} as const;
export type NotAniGuaranties = Read<typeof NOT_ANI_GUARANTIES>;
