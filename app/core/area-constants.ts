// Values that the login page doesn't need. All others are in `app-constants`.

// Settings pages
export const UPDATE_LANDLINE_ROUTE = 'modification-telephone-fixe';
export const MARITAL_STATUS_ROUTE = 'situation-maritale';
export const OCCUPANT_QUALITY_ROUTE = 'qualite-occupant';
export const PROFESSION_ROUTE = 'profession';
export const INCOME_BRACKET_ROUTE = 'tranche-revenu';
export const CONTACT_PREFERENCES_ROUTE = 'modification-preferences-contact';
export const CHILDREN_COUNT_ROUTE = 'modification-nombre-enfants';
export const UPDATE_ADDRESS_ROUTE = 'modification-adresse';

// Health requests
export const HEALTH_REIMBURSEMENT_REQUEST_ROUTE = 'demande-remboursement';
export const HEALTH_QUOTATION_REQUEST_ROUTE = 'demande-devis';
export const HEALTH_STEP_1_ROUTE = 'etape-1';
export const HEALTH_STEP_2_ROUTE = 'etape-2';
export const HEALTH_STEP_3_ROUTE = 'etape-3';
export const HEALTH_STEP_4_ROUTE = 'etape-4';
export const THIRD_PARTY_CARD_ROUTE = 'carte-tiers-payant';

// Exceptional deposit
/** URLs that contain this word belong to the deposit. */
export const EXCEPTIONAL_DEPOSIT_ROUTE = 'versement-exceptionnel';
export const EXCEPTIONAL_DEPOSIT_BASE_PATH = 'retraite-individuelle/versement-exceptionnel/:contractNumber/';
export const DEPOSIT_CHECKS_ROUTE = 'verifications';
export const DEPOSIT_STEP_1_ROUTE = 'etape-1';
export const DEPOSIT_STEP_2_ROUTE = 'etape-2';
export const DEPOSIT_STEP_3_ROUTE = 'etape-3';
export const DEPOSIT_STEP_4_ROUTE = 'etape-4';
export const DEPOSIT_STEP_5_ROUTE = 'etape-5';
export const DEPOSIT_STEP_6_ROUTE = 'etape-6';
export const DEPOSIT_ERROR_ROUTE = 'erreur';

// Contact, help and claims
export const EMERGENCY_ROUTE = 'urgence';
export const CLAIM_DECLARATION_ROUTE = 'declaration';
export const CLAIM_DETAIL_ROUTE = 'detail';
export const LEGAL_PROTECTION_ROUTE = 'protection-juridique';
export const CLAIM_EXIT_ROUTE = 'sortie-declaration';
export const CLAIM_GENERIC_EXIT_ROUTE = 'sortie-declaration-generique';
export const CLAIM_CONTACT_ROUTE = 'contact-indemnisation';

// Steps of a claim's declaration
export const CLAIM_GOODS_DECLARATION_PATH = 'declaration-sinistre/bien';
export const CLAIM_INSURED_INFO_PATH = 'declaration-sinistre/bien/infos-assure';
export const CLAIM_EVENT_PATH = 'declaration-sinistre/bien/evenement';
export const CLAIM_QUESTIONNAIRE_PATH = 'declaration-sinistre/bien/questionnaire';
export const CLAIM_CONFIRMATION_PATH = 'declaration-sinistre/bien/confirmation';
export const CLAIM_GREEN_CARD_PATH = 'declaration-sinistre/bien/carte-verte';
export const CLAIM_REPAIRS_PATH = 'declaration-sinistre/bien/reparations';
export const CLAIM_DURATION_DOCUMENTS_PATH = 'declaration-sinistre/bien/duree-doc-necessaires';
export const CLAIM_GLASS_PARTNERS_PATH = 'declaration-sinistre/bien/partenaires-bris-de-glace';

// Online request forms
export const ONLINE_REQUEST_CONFIRMATION_ROUTE = 'confirmation';
export const ONLINE_REQUEST_SUMMARY_ROUTE = 'recapitulation';

// Contract pages
export const CONTRACT_DETAIL_ROUTE = 'detail';
export const CONTRACT_DOCUMENTS_ROUTE = 'documents';
export const CONTRACT_GUARANTEES_ROUTE = 'garanties';
export const CONTRACT_OPERATIONS_ROUTE = 'operations';
export const CONTRACT_PAYMENTS_ROUTE = 'reglements';
export const CONTRACT_REIMBURSEMENTS_ROUTE = 'remboursements';
export const CONTRACT_FILES_ROUTE = 'dossiers';
export const CONTRACT_FUNDS_DETAIL_ROUTE = 'detail-fonds';
export const CONTRACT_FILE_ROUTE = 'dossier';
export const INFORMATION_STATEMENT_REQUEST_ROUTE = 'demande-releve-information';
export const REQUEST_CONFIRMATION_ROUTE = 'confirmation';
export const APPROVED_GARAGE_SEARCH_ROUTE = 'recherche-garage-agree';
export const ANNUITY_ROUTE = 'rente';
export const ANNUITY_DETAIL_ROUTE = 'detail';
export const ANNUITY_DOCUMENTS_ROUTE = 'documents';

// Services
export const PULSARIA_SERVICE_ROUTE = 'pulsaria';
export const DIGITAL_PROTECTION_SERVICE_ROUTE = 'protection_numerique';
export const INDIVIDUAL_TELECONSULTATION_ROUTE = 'teleconsultation-individuelle';
export const COMPANY_TELECONSULTATION_ROUTE = 'teleconsultation-entreprise';
export const INDIVIDUAL_WHITE_CARD_ROUTE = 'carte-blanche-individuelle';
export const COMPANY_WHITE_CARD_ROUTE = 'carte-blanche-entreprise';
export const FOUND_IT_SERVICE_ROUTE = 'jovira';

// Regulatory data collection
export const REGULATORY_DATA_COLLECTION_ROUTE = 'collecte-donnees-reglementaires';
export const REGULATORY_DATA_HOME_ROUTE = 'accueil';
export const REGULATORY_DATA_CIVILITY_ROUTE = 'civilite';
export const REGULATORY_DATA_SITUATION_ROUTE = 'situation-personnelle-et-professionnelle';
export const REGULATORY_DATA_ASSETS_ROUTE = 'patrimoine';
export const REGULATORY_DATA_COMPLEMENTS_ROUTE = 'complements';
export const REGULATORY_DATA_THANKS_ROUTE = 'merci';

// Account access, under the account route
export const ACTIVATION_USERNAME_ROUTE = 'identifiant';
export const ACTIVATION_PASSWORD_ROUTE = 'mot-de-passe';
export const ACTIVATION_TERMS_ROUTE = 'conditions-utilisation';
export const ACTIVATION_CONFIRMATION_ROUTE = 'confirmation';
export const FORGOTTEN_USERNAME_USERNAME_ROUTE = 'identifiant';
export const FORGOTTEN_USERNAME_CONFIRMATION_ROUTE = 'confirmation';
export const FORGOTTEN_PASSWORD_PASSWORD_ROUTE = 'mot-de-passe';
export const FORGOTTEN_PASSWORD_CONFIRMATION_ROUTE = 'confirmation';
export const AUTO_ACTIVATION_ROUTE = 'activation-automatique';
export const AUTO_ACTIVATION_IDENTIFICATION_ROUTE = 'identification';
export const AUTO_ACTIVATION_TERMS_ROUTE = 'conditions-d-utilisation';
export const AUTO_ACTIVATION_PASSWORD_ROUTE = 'mot-de-passe';
export const AUTO_ACTIVATION_CONFIRMATION_ROUTE = 'confirmation';
export const ACCOUNT_ACCESS_ERROR_ROUTE = 'erreur';

// Time limits and counters
/** Long, as photos may be large and the phone's connection slow. */
export const UPLOAD_TIMEOUT_MS = 600000;
/** The phone app logs the customer out after this time without a touch, click, key press or scroll. */
export const INACTIVITY_TIMEOUT_MS = 300000;
/** Debounce time of a typed answer in an online form. */
export const FORM_ANSWER_DEBOUNCE_MS = 1000;
/** Minimum time for which a contract's summary page shows placeholders. */
export const CONTRACT_PAGE_WAIT_MS = 500;
export const PASSWORD_MIN_LENGTH = 8;
export const HEALTH_REQUEST_COMMENT_MAX_LENGTH = 300;
export const VEHICLE_REQUEST_COMMENT_MAX_LENGTH = 300;
export const HOME_DOCUMENTS_COUNT = 3;

// Input patterns
export const EMAIL_PATTERN = '^\\w[\\.\\+-\\w+]*@\\w[\\.-\\w+]*(\\.\\w{2,})$';
/** A French phone number in pairs of digits. */
export const PHONE_NUMBER_PATTERN = '^0[12345679].{12,}';
export const ALPHANUMERIC_PATTERN = '^[a-zA-Z0-9]*$';
/** Footnote marks in contract texts, such as (1) or (*). */
export const FOOTNOTE_MARK_PATTERN = '\\((\\d+|\\*+)\\)';

// Placeholders of the date inputs
export const INPUT_DATE_PLACEHOLDER = { day: 'jj', month: 'mm', year: 'aaaa', hour: 'hh', minute: 'mm' } as const;
