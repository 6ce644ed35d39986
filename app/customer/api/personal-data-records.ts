import type { IbanEligibility, MovementType } from 'app/contracts/rules/enumerations';
import { Read, oneOf } from 'app/core/http/in-form';

export const POSTAL_ADDRESS = {
  /** Changed addresses have the number in `nomRue`. */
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

/** How the customer accepts to be contacted, and by which companies of the group for their offers. */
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
  /** Label of the customer's network. */
  reseau: 'text',
  adressePostale: POSTAL_ADDRESS,
  email: 'line',
  telephoneMobile: 'line',
  /** The customer may change the mobile number here. */
  isEligibleModificationMobile: 'flag',
  telephoneFixe: 'line',
  contacts: CONTACT_PREFERENCES,
  /** "DIRECTE" when the insurer itself manages the customer's contracts. */
  statutGestion: 'text',
} as const;
export type ContactInformation = Read<typeof CONTACT_INFORMATION>;

export interface ContactPreferencesUpdateRequest {
  consentements: ContactPreferences;
}

/** Lines of business whose documents the customer wants without paper; read and written as a whole. */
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
  /** Masked. */
  iban: 'text',
  libelleDomiciliation: 'text',
  /** "01" and "03" tell that a change is under way. */
  statutAffectation: {
    libelle: 'text',
    codeRetour: 'text',
    enAttente: 'flag',
  },
} as const;
export type BankAccountEntry = Read<typeof BANK_ACCOUNT_ENTRY>;

const CONTRACT_BANK_DETAILS = {
  'numContrat!': 'text',
  /** Here the family is a label ("Sante salarie"). */
  categorieFamille: {
    bloc: 'text',
    familleProduit: 'text',
    dematFilliere: 'text',
    libelleProduit: 'text',
  },
  contratEligibiliteModification: oneOf<IbanEligibility>(),
  coordonneesBancaires: [BANK_ACCOUNT_ENTRY],
  /** Shown after the number. */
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
  /** The holder. */
  nom: 'text',
  prenom: 'text',
  civilite: 'text',
  eligibiliteModification: oneOf<IbanEligibility>(),
  /** A change is under way for every contract that allows one. */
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
