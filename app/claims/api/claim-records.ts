import { Read, oneOf } from 'app/core/http/in-form';
import type { Contract, ContractClaim } from 'app/customer/api/customer-records';

/** A claim with the contract to which it belongs. */
export type Claim = ContractClaim & { contrat: Contract };

const CLAIM_WORKFLOW_ATTRIBUTE = {
  label: 'text',
  type: oneOf<'Date' | 'String'>(),
  /** A date is an ISO text without a time zone. Missing while the value isn't known yet. */
  value: 'text',
  /** Attributes with the same timestamp were recorded together. */
  timestamp: 'text',
} as const;
export type ClaimWorkflowAttribute = Read<typeof CLAIM_WORKFLOW_ATTRIBUTE>;

const CLAIM_WORKFLOW_EVENT = {
  label: 'text',
  order: 'number',
  status: oneOf<'TERMINATED' | 'IN_PROGRESS' | 'NOT_REACHED'>(),
  attribute: [CLAIM_WORKFLOW_ATTRIBUTE],
} as const;
export type ClaimWorkflowEvent = Read<typeof CLAIM_WORKFLOW_EVENT>;

const CLAIM_WORKFLOW_STEP = {
  label: 'text',
  order: 'number',
  /** "ACTIVE" once the claim has reached the step. */
  status: 'text',
  stepEventList: [CLAIM_WORKFLOW_EVENT],
} as const;
export type ClaimWorkflowStep = Read<typeof CLAIM_WORKFLOW_STEP>;

const CLAIM_WORKFLOW_EXTRA = {
  /** "BANDEAU_CORPOREL" if somebody was hurt and the page must show a message about it. Other codes tell why there is none. */
  afficherMessage: 'text',
  /** "DDMMYYYY" */
  dateOuverture: 'text',
  idSinistre: 'text',
  telephoneToDisplay: oneOf<'TELEPHONE_GESTIONNAIRE' | 'TELEPHONE_SERVICE' | 'TELEPHONE_ABSENT'>(),
  telephoneGestionnaire: 'text',
  telephoneService: 'text',
  /** Code of the guarantee, which selects the PDF guide for the claim. */
  typeGarantie: 'text',
} as const;
export type ClaimWorkflowExtra = Read<typeof CLAIM_WORKFLOW_EXTRA>;

/** The progress of a claim, step by step. */
export const CLAIM_WORKFLOW_DETAIL = {
  workflow: {
    label: 'text',
    step: [CLAIM_WORKFLOW_STEP],
  },
  extra: CLAIM_WORKFLOW_EXTRA,
} as const;
export type ClaimWorkflowDetail = Read<typeof CLAIM_WORKFLOW_DETAIL>;

const HANDLING_SITE = {
  /**
   * With 0 or 1, the page of a claim shows the e-mail address `Mailsite` and the phone number `Telsite`; with any other value, it hides
   * them.
   */
  Pouvregint: 'number',
  Mailsite: 'text',
  Telsite: 'text',
} as const;
export type HandlingSite = Read<typeof HANDLING_SITE>;

/** The claims office for a contract. */
export const INTERMEDIARY_POWERS_ANSWER = {
  calculPouvoirsIntermediaireV2Response: {
    calculPouvoirsIntermediaireV2Result: {
      Sortie: HANDLING_SITE,
    },
  },
} as const;
export type IntermediaryPowersAnswer = Read<typeof INTERMEDIARY_POWERS_ANSWER>;

const INSURANCE_COMPANY = {
  Acamciec: 'text',
  Gtaciec: 'text',
  /** Name of the insurer. */
  Acamnoml: 'text',
  /** Only insurers with this member are offered, whatever its value. */
  Acamburl: 'any',
} as const;
export type InsuranceCompany = Read<typeof INSURANCE_COMPANY>;

export const INSURANCE_COMPANY_LIST_ANSWER = {
  ListageCompagniesAdversesResponse: {
    ListageCompagniesAdversesResult: {
      Ou_ulg8co0: {
        Ou_ulg8co0_fonc: {
          Ou_ulg8co0_tab: [INSURANCE_COMPANY],
        },
      },
    },
  },
} as const;
export type InsuranceCompanyListAnswer = Read<typeof INSURANCE_COMPANY_LIST_ANSWER>;

const JURIDIC_PROTECTION_PAYMENT = {
  /** "DD/MM/YYYY" */
  dateReglement: 'text',
  destinataireNom: 'text',
  montant: 'number',
} as const;
export type JuridicProtectionPayment = Read<typeof JURIDIC_PROTECTION_PAYMENT>;

/** An action taken in the dispute, and the name of its document. */
const JURIDIC_PROTECTION_ACTION = {
  commentaire: 'text',
  /** "DDMMYYYY" */
  dateAction: 'text',
  document: 'text',
  /** Whether the action must be hidden from the customer. */
  confidentielle: 'flag',
} as const;
export type JuridicProtectionAction = Read<typeof JURIDIC_PROTECTION_ACTION>;

/** Unknown values are missing or empty. */
const CLAIM_CONTACT_PERSON = {
  nom: 'text',
  prenom: 'text',
  telephone: 'text',
  fax: 'text',
  courriel: 'text',
  adresse: 'text',
  cp: 'text',
  ville: 'text',
  pays: 'text',
} as const;
export type ClaimContactPerson = Read<typeof CLAIM_CONTACT_PERSON>;

/** The people involved in the dispute. */
const CLAIM_CONTACTS = {
  assure: CLAIM_CONTACT_PERSON,
  tiers: CLAIM_CONTACT_PERSON,
  gestionnaire: CLAIM_CONTACT_PERSON,
  avocatAssure: CLAIM_CONTACT_PERSON,
  avocatPostulant: CLAIM_CONTACT_PERSON,
  avocatTiers: CLAIM_CONTACT_PERSON,
  avocatCassation: CLAIM_CONTACT_PERSON,
  avoue: CLAIM_CONTACT_PERSON,
  expert1: CLAIM_CONTACT_PERSON,
  expert2: CLAIM_CONTACT_PERSON,
  huissier1: CLAIM_CONTACT_PERSON,
  huissier2: CLAIM_CONTACT_PERSON,
} as const;
export type ClaimContactRole = keyof typeof CLAIM_CONTACTS;

/** A claim on a legal-protection contract: the people involved, payments and actions. */
export const JURIDIC_PROTECTION_CLAIM_DETAIL = {
  sinistreEPJ: CLAIM_CONTACTS,
  reglementsEPJ: [JURIDIC_PROTECTION_PAYMENT],
  actionsEPJ: [JURIDIC_PROTECTION_ACTION],
} as const;
export type JuridicProtectionClaimDetail = Read<typeof JURIDIC_PROTECTION_CLAIM_DETAIL>;
