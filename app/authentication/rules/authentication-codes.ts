/** Outcome of a login attempt. 1, 2 and 1009 are the back end's codes, the others are the app's own. */
export const AuthenticationErrorCode = {
  Success: 0,
  AccountSuspended: 1,
  WrongPassword: 2,
  WrongPasswordNewCode: 1009,
  UnknownError: 99,
  TimeoutError: 100,
  ErrorLoadDiscoveryDocument: 101,
  OAuthTryLoginError: 102,
} as const;

/** Reason of a failed login, as written into the back end's log of failed logins. */
export const CONNECTION_FAILURE_REASONS: Record<number, string | undefined> = {
  [AuthenticationErrorCode.AccountSuspended]: 'AccountSuspended',
  [AuthenticationErrorCode.WrongPassword]: 'WrongPassword',
  [AuthenticationErrorCode.WrongPasswordNewCode]: 'WrongPassword',
  [AuthenticationErrorCode.UnknownError]: 'UnknownError',
  [AuthenticationErrorCode.TimeoutError]: 'TimeoutError',
  [AuthenticationErrorCode.ErrorLoadDiscoveryDocument]: 'ErrorLoadDiscoveryDocument',
  [AuthenticationErrorCode.OAuthTryLoginError]: 'OAuthTryLoginError',
};

export const ApplicationOrigin = { APP_MOBILE: 'APP_MOBILE', KVO: 'KVO' } as const;
export type ApplicationOrigin = keyof typeof ApplicationOrigin;

/** The gateway's check of user name and password, which is called without a session. */
export const OAPI_AUTH_ENDPOINT = '/oapi-ws/api/public/connexion/v1/jeton-acces';

export const APPLICATION_ID_HEADER = 'x-application-id';
export const REQUEST_ID_HEADER = 'x-request-id';

/** Error code for a customer who has no contract in force any more. */
export const NO_CONTRACTS_ERROR_CODE = 'no_contracts';

/** The pages about one-time codes. The back end names the one to show: for a customer with a known mobile number, or for one without. */
export const OnboardingScreen = {
  ON_BOARDING_MFA_AVEC_TEL: 'ON_BOARDING_MFA_AVEC_TEL',
  ON_BOARDING_MFA_SANS_TEL: 'ON_BOARDING_MFA_SANS_TEL',
} as const;

/** Returns the error code that the back ends put into the body of a failed answer. */
export const businessCodeOf = (failure: unknown): string | undefined =>
  (failure as { error?: { erreurMetier?: { code?: string } } } | undefined)?.error?.erreurMetier?.code;
