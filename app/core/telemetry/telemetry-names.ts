// Names of the actions and timers that the insurer's telemetry measures.
export const TELEMETRY_ACTION_LOGIN_CONNECT = 'login-page_connect';
export const TELEMETRY_ACTION_REIMBURSEMENTS = 'remboursements';
export const TELEMETRY_TIMER_THIRD_PARTY_CARD = 'telechargement_tp';
