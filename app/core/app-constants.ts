// Values that several areas share. Some are equal and stand apart on purpose: use the one that names your role.

// Colours and screen size
export const BRAND_RED_COLOR = '#c5281c';
export const RED_15_COLOR = '#af2219';
export const BLACK_COLOR = '#000000';
export const GREY_CONTENT_COLOR = '#6f7072';
/** A window is large when it is wider than this. */
export const LARGE_SCREEN_MIN_WIDTH = 991;

// Storage keys
export const CURRENT_ENVIRONMENT_STORAGE_KEY = 'ORVANTIS_CURRENT_ENVIRONMENT';
export const LIGHT_CUSTOMER_INFO_STORAGE_KEY = 'ORVANTIS_LIGHT_CUSTOMER_INFO';
export const USERNAME_STORAGE_KEY = 'ORVANTIS_USER_USERNAME';
export const PASSWORD_STORAGE_KEY = 'MHDXHZRO_QEIC_TKEJGJJY';
export const APP_EVALUATION_DATA_STORAGE_KEY = 'ORVANTIS_APP_EVALUATION_DATA';
export const BIOMETRIC_PAGE_SHOWN_STORAGE_KEY = 'ORVANTIS_STATE_BIOMETRIC_SHOWN';
export const BIOMETRICS_SETTING_STORAGE_KEY = 'ORVANTIS_SETTINGS_BIOMETRICS';
export const NOTIFICATIONS_SETTING_STORAGE_KEY = 'ORVANTIS_SETTINGS_NOTIFICATIONS';
export const SESSION_START_TIME_STORAGE_KEY = 'ORVANTIS_SESSION_START_TIME';
export const LOGGED_START_TIME_STORAGE_KEY = 'ORVANTIS_LOGGED_START_TIME';
export const SESSION_VISITED_PAGES_STORAGE_KEY = 'ORVANTIS_SESSION_VISITED_PAGES';
export const LOGGED_VISITED_PAGES_STORAGE_KEY = 'ORVANTIS_LOGGED_VISITED_PAGES';
export const LOGGED_COUNT_STORAGE_KEY = 'ORVANTIS_LOGGED_COUNT';
export const ANDROID_PROMPT_BLOCKED_STORAGE_KEY = 'ANDROID_PROMPT_BLOCKED';
export const LOGS_STATUS_STORAGE_KEY = 'LOGS_STATUS_KEY';

// Text tables: one prefix for each area, followed by the language and the suffix
export const I18N_ASSETS_PATH = 'assets/i18n/';
export const I18N_FILE_SUFFIX = '.json';
export const I18N_FAST_PREFIX = 'assets/i18n/fast.';
export const I18N_SERVICES_PREFIX = 'assets/i18n/services.';
export const I18N_LCBFT_DATA_COLLECTION_PREFIX = 'assets/i18n/lcbft-data-collection.';
export const I18N_ACCOUNT_ACCESS_PROCESSES_PREFIX = 'assets/i18n/account-access-processes.';
export const I18N_STRONG_AUTHENTICATION_PREFIX = 'assets/i18n/strong-authentication.';
export const I18N_CLAIMS_PREFIX = 'assets/i18n/claims.';
export const I18N_SETTINGS_PREFIX = 'assets/i18n/settings.';
export const I18N_CONTRACT_PREFIX = 'assets/i18n/contract.';
export const I18N_MRH_PREFIX = 'assets/i18n/mrh.';
export const I18N_AUTO_PREFIX = 'assets/i18n/auto.';
export const I18N_DOCUMENTS_PREFIX = 'assets/i18n/documents.';
export const I18N_HEALTH_PREFIX = 'assets/i18n/health.';
export const I18N_INTERMEDIARY_PREFIX = 'assets/i18n/intermediary.';
export const I18N_PROFILE_PREFIX = 'assets/i18n/profile.';
export const I18N_IBAN_PREFIX = 'assets/i18n/iban.';
export const I18N_FAQ_PREFIX = 'assets/i18n/faq.';
export const I18N_ATELIO_PREFIX = 'assets/i18n/atelio.';
export const I18N_MRC_PREFIX = 'assets/i18n/mrc.';
export const I18N_PETS_PREFIX = 'assets/i18n/pets.';
export const I18N_CANCEL_CONTRACT_PREFIX = 'assets/i18n/cancel-contract.';
export const I18N_INDIVIDUAL_RETIREMENT_PREFIX = 'assets/i18n/individual-retirement.';

// Root routes
export const LOGIN_ROUTE = 'connexion';
export const PULSARIA_LOGIN_ROUTE = 'pulsaria/connexion';
export const HOME_ROUTE = 'accueil';
export const CONTRACTS_ROUTE = 'contrats';
export const HEALTH_ROUTE = 'sante';
export const SETTINGS_ROUTE = 'parametres';
export const CONTACT_ROUTE = 'contact';
export const CLAIMS_ROUTE = 'sinistres';
export const FAQ_ROUTE = 'faq';
export const ONLINE_REQUEST_ROUTE = 'demande-en-ligne';
export const REQUESTS_ROUTE = 'demandes';
export const SERVICES_ROUTE = 'services';
export const LEGAL_NOTICES_ROUTE = 'mentions-legales';
export const ACCOUNT_ROUTE = 'compte';
export const CUSTOMER_AREA_HELP_ROUTE = 'aide-ec';
export const CANCEL_CONTRACT_ROUTE = 'resilier-contrat';
/** The side menu is there when one of these matches the whole address. */
export const SIDE_MENU_ROUTE_PATTERNS = [
  '/accueil',
  '/contrats.*',
  '/contact',
  '/parametres',
  '/sinistres',
  '/demande-en-ligne.*',
  '/services',
  '/aide-ec',
];

// Pages under the login route
export const BIOMETRIC_ROUTE = 'connexion-biometrique';
export const CHANGE_PASSWORD_ROUTE = 'changement-code';
export const MOBILE_COLLECTION_ROUTE = 'collecte-mobile';
export const EMAIL_COLLECTION_ROUTE = 'collecte-email';
export const STRONG_AUTHENTICATION_ONBOARDING_ROUTE = 'securisation';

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
/** An address that holds it belongs to the deposit. */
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
export const CALLBACK_REQUEST_ROUTE = 'demande-rappel';
export const NEED_HELP_ROUTE = 'besoin-d-aide';
export const CONNECTION_PROBLEM_ROUTE = 'probleme-de-connexion';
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
export const ACTIVATION_ROUTE = 'activation';
export const ACTIVATION_IDENTIFICATION_ROUTE = 'identification';
export const ACTIVATION_USERNAME_ROUTE = 'identifiant';
export const ACTIVATION_PASSWORD_ROUTE = 'mot-de-passe';
export const ACTIVATION_TERMS_ROUTE = 'conditions-utilisation';
export const ACTIVATION_CONFIRMATION_ROUTE = 'confirmation';
export const FORGOTTEN_USERNAME_ROUTE = 'identifiant-oublie';
export const FORGOTTEN_USERNAME_IDENTIFICATION_ROUTE = 'identification';
export const FORGOTTEN_USERNAME_USERNAME_ROUTE = 'identifiant';
export const FORGOTTEN_USERNAME_CONFIRMATION_ROUTE = 'confirmation';
export const FORGOTTEN_PASSWORD_ROUTE = 'mot-de-passe-oublie';
export const FORGOTTEN_PASSWORD_IDENTIFICATION_ROUTE = 'identification';
export const FORGOTTEN_PASSWORD_PASSWORD_ROUTE = 'mot-de-passe';
export const FORGOTTEN_PASSWORD_CONFIRMATION_ROUTE = 'confirmation';
export const AUTO_ACTIVATION_ROUTE = 'activation-automatique';
export const AUTO_ACTIVATION_IDENTIFICATION_ROUTE = 'identification';
export const AUTO_ACTIVATION_TERMS_ROUTE = 'conditions-d-utilisation';
export const AUTO_ACTIVATION_PASSWORD_ROUTE = 'mot-de-passe';
export const AUTO_ACTIVATION_CONFIRMATION_ROUTE = 'confirmation';
export const ACCOUNT_ACCESS_ERROR_ROUTE = 'erreur';

// Time limits and counters
/** For the whole login, the identity provider's hidden browser included. */
export const LOGIN_TIMEOUT_MS = 20000;

/** Long enough for a slow answer, not for a customer who can do nothing else meanwhile. */
export const ANSWER_TIMEOUT_MS = 60000;
/** Photos may be large, and the phone far from everything. */
export const UPLOAD_TIMEOUT_MS = 600000;
/** Without a touch, click, key or scroll, the app logs out. */
export const INACTIVITY_TIMEOUT_MS = 300000;
/** How long informational logs stay on. */
export const LOGS_ENABLED_DURATION_MS = 3600000;
/** Wait before a typed answer of an online request is used. */
export const FORM_ANSWER_DEBOUNCE_MS = 1000;
/** Wait before a contract page is tracked and loads its tab. */
export const CONTRACT_PAGE_WAIT_MS = 500;
export const PASSWORD_MIN_LENGTH = 8;
/** At this login without biometrics, they are proposed once more. */
export const BIOMETRICS_PROPOSAL_LOGIN_COUNT = 8;
/** Logins before the app asks for a rating the first time. */
export const EVALUATION_APP_NB_CONNECTION_BEFORE_SHOWING = 3;
/** Logins before it asks again. */
export const EVALUATION_APP_NB_CONNECTION_BETWEEN_DISPLAYS = 2;
export const EVALUATION_APP_MAX_NB_OF_DISPLAYS = 2;
export const HEALTH_REQUEST_COMMENT_MAX_LENGTH = 300;
export const VEHICLE_REQUEST_COMMENT_MAX_LENGTH = 300;
export const HOME_DOCUMENTS_COUNT = 3;
export const TELEMETRY_SCRIPT_ELEMENT_ID = 'telemetry_script';

// Input patterns
export const EMAIL_PATTERN = '^\\w[\\.\\+-\\w+]*@\\w[\\.-\\w+]*(\\.\\w{2,})$';
/** A French number in pairs of digits. */
export const PHONE_NUMBER_PATTERN = '^0[12345679].{12,}';
export const ALPHANUMERIC_PATTERN = '^[a-zA-Z0-9]*$';
/** "DD/MM/YYYY"; whether the day exists is checked elsewhere. */
export const DATE_PATTERN = '^([0-2][0-9]|(3)[0-1])(\\/)(((0)[0-9])|((1)[0-2]))(\\/)\\d{4}$';
/** Marks such as (1) or (*) in contract texts, for all of them at once. */
export const FOOTNOTE_MARK_PATTERN = '\\((\\d+|\\*+)\\)';

// Placeholders of the date inputs
export const INPUT_DATE_PLACEHOLDER = { day: 'jj', month: 'mm', year: 'aaaa', hour: 'hh', minute: 'mm' } as const;
