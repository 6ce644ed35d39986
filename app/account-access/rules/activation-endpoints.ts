/** Under the API gateway; whoever calls them has no account yet, so they carry no token. */
export const VALIDATE_INFO_ENDPOINT = '/oapi-eci-ws/api/users/accounts/activation/v6/validationInfo';
export const ACTIVATION_ACCOUNT_ENDPOINT = '/oapi-eci-ws/api/users/accounts/activation/v6/demande';
