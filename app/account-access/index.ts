export type { DocumentExample } from './modals/document-example-helper.modal';
export { ACTIVATION_ACCOUNT_ENDPOINT, VALIDATE_INFO_ENDPOINT } from './api/activation-endpoints';
export * from './state/account-access-navigation';

/** For `ModalService.open`. */
export const documentExampleHelper = () => import('./modals/document-example-helper.modal').then((m) => m.DocumentExampleHelperModal);
