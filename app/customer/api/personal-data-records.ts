import type { IbanEligibility, MovementType } from 'app/contracts/rules/enumerations';
import { Read, oneOf } from 'app/core/http/in-form';

export const POSTAL_ADDRESS = {
  /** Street number. In an address that the customer has changed, it is part of `nomRue`. */
  numeroRue: 'text',
  nomRue: 'text',
  codePostal: 'text',
  localite: 'text',
  pays: 'text',
  ligne3: 'text',
  complementIdentite: 'text',
  ligne5: 'text',
} as const;
export type PostalAddress = Read<typeof POSTAL_ADDRESS>;

/** How the customer agrees to be contacted, and which companies of the group may send offers. */
const CONTACT_PREFERENCES = {
  contactCourrier: 'flag',
  contactTel: 'flag',
  contactSms: 'flag',
  contactEmail: 'flag',
  demarchageTavrel: 'flag',
  demarchageVelnor: 'flag',
  demarchageVelsam: 'flag',
} as const;
export type ContactPreferences = Read<typeof CONTACT_PREFERENCES>;

export const CONTACT_INFORMATION = {
  profil: 'text',
  /** Label of the customer's sales network. */
  reseau: 'text',
  adressePostale: POSTAL_ADDRESS,
  email: 'line',
  telephoneMobile: 'line',
  /** Whether the customer may change the mobile number online. */
  isEligibleModificationMobile: 'flag',
  telephoneFixe: 'line',
  contacts: CONTACT_PREFERENCES,
  /** "DIRECTE" if the insurer itself manages the customer's contracts. */
  statutGestion: 'text',
} as const;
export type ContactInformation = Read<typeof CONTACT_INFORMATION>;

export interface ContactPreferencesUpdateRequest {
  consentements: ContactPreferences;
}

/** The lines of business for which the customer receives documents online instead of on paper. All flags are read and written together. */
export const DEMATERIALIZATION_STATUS = {
  'dematerialisation!': {
    dematIARD: 'flag',
    dematSante: 'flag',
    dematPrevoyanceRetraite: 'flag',
    dematFinancier: 'flag',
  },
} as const;
export type DematerializationStatus = Read<typeof DEMATERIALIZATION_STATUS>;

const BANK_ACCOUNT_ENTRY = {
  type: oneOf<MovementType>(),
  titulaire: 'text',
  /** The IBAN with most of its characters masked. */
  iban: 'text',
  libelleDomiciliation: 'text',
  /** State of a change of the account. The change is in progress if `codeRetour` is "01" or "03". */
  statutAffectation: {
    libelle: 'text',
    codeRetour: 'text',
    enAttente: 'flag',
  },
} as const;
export type BankAccountEntry = Read<typeof BANK_ACCOUNT_ENTRY>;

const CONTRACT_BANK_DETAILS = {
  'numContrat!': 'text',
  /** Unlike elsewhere, `familleProduit` is a label here ("Sante salarie"). */
  categorieFamille: {
    bloc: 'text',
    familleProduit: 'text',
    dematFilliere: 'text',
    libelleProduit: 'text',
  },
  contratEligibiliteModification: oneOf<IbanEligibility>(),
  coordonneesBancaires: [BANK_ACCOUNT_ENTRY],
  /** Text shown after the contract's number. */
  precisionContrat: 'text',
} as const;
export type ContractBankDetails = Read<typeof CONTRACT_BANK_DETAILS>;

const ANNUITY_BANK_DETAILS = {
  'numRente!': 'text',
  renteEligibleModification: oneOf<IbanEligibility>(),
  coordonneesBancaires: [BANK_ACCOUNT_ENTRY],
  precisionRente: 'text',
} as const;

export const BANK_DETAILS = {
  /** Last name of the account holder; `prenom` and `civilite` belong to the same person. */
  nom: 'text',
  prenom: 'text',
  civilite: 'text',
  eligibiliteModification: oneOf<IbanEligibility>(),
  /** Whether a change is in progress for all contracts that allow one. */
  affectationsEnCoursSurTousLesContratsEligibles: 'flag',
  contrats: [CONTRACT_BANK_DETAILS],
  rentes: [ANNUITY_BANK_DETAILS],
} as const;
export type BankDetails = Read<typeof BANK_DETAILS>;

export const COMPANY_HEALTH_BANK_DETAILS = {
  hasRibPrelevement: 'flag',
  hasRibRemboursement: 'flag',
  numeroAdhesion: 'text',
  dateEffetAdhesion: 'text',
  numeroPersonne: 'text',
  listeRib: [
    {
      libelleTitulaire: 'text',
      libelleDomiciliation: 'text',
      iban: 'text',
      typeRib: oneOf<MovementType>(),
    },
  ],
} as const;
export type CompanyHealthBankDetails = Read<typeof COMPANY_HEALTH_BANK_DETAILS>;
