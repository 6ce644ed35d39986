/** Endpoints behind the API gateway that activate an account. Their requests carry no access token, as the customer can't log in yet. */
export const VALIDATE_INFO_ENDPOINT = '/oapi-eci-ws/api/users/accounts/activation/v6/validationInfo';
export const ACTIVATION_ACCOUNT_ENDPOINT = '/oapi-eci-ws/api/users/accounts/activation/v6/demande';
