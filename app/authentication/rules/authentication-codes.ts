/** How a login attempt ended; up to 1009, the back end's own codes. */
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

/** Why a login failed, as the insurer's log of failed logins names it. */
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

/** The gateway's check of name and password; whoever calls it has no session yet. */
export const OAPI_AUTH_ENDPOINT = '/oapi-ws/api/public/connexion/v1/jeton-acces';

export const APPLICATION_ID_HEADER = 'x-application-id';
export const REQUEST_ID_HEADER = 'x-request-id';

/** The customer has no contract in force any more. */
export const NO_CONTRACTS_ERROR_CODE = 'no_contracts';

/** The notice on one-time codes that the back end asks for: with the known mobile number, or without one. */
export const OnboardingScreen = {
  ON_BOARDING_MFA_AVEC_TEL: 'ON_BOARDING_MFA_AVEC_TEL',
  ON_BOARDING_MFA_SANS_TEL: 'ON_BOARDING_MFA_SANS_TEL',
} as const;

/** The code that the back ends put into the body of a refusal. */
export const businessCodeOf = (failure: unknown): string | undefined =>
  (failure as { error?: { erreurMetier?: { code?: string } } } | undefined)?.error?.erreurMetier?.code;
