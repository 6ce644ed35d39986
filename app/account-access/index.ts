export { ACTIVATION_ACCOUNT_ENDPOINT, VALIDATE_INFO_ENDPOINT } from './api/activation-endpoints';
export * from './state/account-access-navigation';
