/** Session storage: the name of the gateway's token, which a password change must send back. */
export const COOKIE_NAME_KEY = 'cookie_name';
/** Session storage: the page resumed after the password, e-mail and mobile pages, also when one of them is loaded anew. */
export const WANTED_PAGE_KEY = 'wanted_page';
/** Session storage: who was logged in as the session ran out, until the next login. */
export const FORMER_LOGIN_KEY = 'former_login';
/** Local storage: the last sessions that have ended, by the time at which they began. */
export const ENDED_SESSIONS_KEY = 'ended_sessions';
