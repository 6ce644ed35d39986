// Constants of the app, such as routes, storage keys and time limits. Where two have the same value, use the one whose name fits your
// purpose.

// Values that the login page doesn't need are in `area-constants`, which is loaded with the first page that needs it.

// Colours and screen size
export const BRAND_RED_COLOR = '#c5281c';
export const RED_15_COLOR = '#af2219';
export const BLACK_COLOR = '#000000';
export const GREY_CONTENT_COLOR = '#6f7072';
/** A window wider than this many pixels counts as large. */
export const LARGE_SCREEN_MIN_WIDTH = 991;

// Storage keys
export const CURRENT_ENVIRONMENT_STORAGE_KEY = 'ORVANTIS_CURRENT_ENVIRONMENT';
export const LIGHT_CUSTOMER_INFO_STORAGE_KEY = 'ORVANTIS_LIGHT_CUSTOMER_INFO';
export const USERNAME_STORAGE_KEY = 'ORVANTIS_USER_USERNAME';
/** Not a secret: only the name under which installed apps keep the password. */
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

// Translation files: one prefix for each area, followed by the language and the suffix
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
/** The side menu is available if one of these patterns matches the whole URL, without the host. */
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

// Contact and help
export const CALLBACK_REQUEST_ROUTE = 'demande-rappel';
export const NEED_HELP_ROUTE = 'besoin-d-aide';
export const CONNECTION_PROBLEM_ROUTE = 'probleme-de-connexion';

// Account access, under the account route
export const ACTIVATION_ROUTE = 'activation';
export const ACTIVATION_IDENTIFICATION_ROUTE = 'identification';
export const FORGOTTEN_USERNAME_ROUTE = 'identifiant-oublie';
export const FORGOTTEN_USERNAME_IDENTIFICATION_ROUTE = 'identification';
export const FORGOTTEN_PASSWORD_ROUTE = 'mot-de-passe-oublie';
export const FORGOTTEN_PASSWORD_IDENTIFICATION_ROUTE = 'identification';

// Time limits, counters and the ID of the telemetry script's element
/**
 * Time limit of each part of a login: the check of the password, the identity provider's hidden page in the phone app, and the request for
 * the user's data.
 */
export const LOGIN_TIMEOUT_MS = 20000;
/** Default time limit of requests: long enough for a slow answer, but not too long for a customer who can only wait. */
export const ANSWER_TIMEOUT_MS = 60000;
/** How long informational logs stay on. */
export const LOGS_ENABLED_DURATION_MS = 3600000;
/** Number of the login at which biometrics are proposed once more if they aren't activated. */
export const BIOMETRICS_PROPOSAL_LOGIN_COUNT = 8;
/** Number of the login at which the app asks for a rating for the first time. */
export const EVALUATION_APP_NB_CONNECTION_BEFORE_SHOWING = 3;
/** Number of logins from the first request for a rating to the second one. */
export const EVALUATION_APP_NB_CONNECTION_BETWEEN_DISPLAYS = 2;
export const EVALUATION_APP_MAX_NB_OF_DISPLAYS = 2;
export const TELEMETRY_SCRIPT_ELEMENT_ID = 'telemetry_script';
