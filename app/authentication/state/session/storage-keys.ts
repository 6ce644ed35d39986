/** Session storage: the name of the gateway's token, which a password change must send back. */
export const COOKIE_NAME_KEY = 'cookie_name';
/**
 * Session storage: the page that the customer wants to open. Other pages may come first after the login: biometrics, password, e-mail and
 * mobile number.
 */
export const WANTED_PAGE_KEY = 'wanted_page';
/** Session storage: the user whose session has expired, until the next login. */
export const FORMER_LOGIN_KEY = 'former_login';
/** Session storage: the URL of the identity provider's logout, as the provider has named it at the login. Empty if it has none. */
export const LOGOUT_ADDRESS_KEY = 'logout_address';
/** Session storage, after the customer's own prefix: the claim that is being declared. */
export const CLAIM_KEY = 'claimDeclaration';
/** Local storage: the time of the last logout, which has ended all sessions that began before it. */
export const ENDED_SESSIONS_KEY = 'ended_sessions';
