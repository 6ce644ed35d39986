export * from './state/help-navigation';

/** For `ModalService.open`. */
export const emergencyModal = () => import('./modals/emergency.modal').then((m) => m.EmergencyModal);
