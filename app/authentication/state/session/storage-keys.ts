/** Session storage: the name of the gateway's token, which a password change must send back. */
export const COOKIE_NAME_KEY = 'cookie_name';
