import type { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import { NavigateToFastFormPage } from 'app/online-forms/state/fast-form-navigation.actions';

type Dispatch = (action: object) => unknown;

const openSettingsInfoModal = (modals: ModalService, [modalTitle, modalText, buttonText, modalTrackEventName]: string[]) =>
  modals.open(
    later(() => import('app/shell/modals/settings-info.modal').then((m) => m.SettingsInfoModal)),
    {
      modalTitle,
      modalText,
      buttonText,
      modalTrackEventName,
    },
  );

/** Tells that the bank details can't be changed directly, and leads to the online forms, for the contract if one is given. */
export async function openNoEligibilityForIbanUpdateModal(
  modals: ModalService,
  dispatch: Dispatch,
  contract?: { fastProductFamilly: string; idProduct: string },
): Promise<void> {
  const texts = ['title', 'content', 'button'].map((part) => `iban.update.not.eligible.modal.${part}`);
  const tracking = `iban.${contract ? 'contract' : 'profile'}.no.eligibility.update.iban`;
  const { role } = await openSettingsInfoModal(modals, [...texts, tracking]);
  if (role === 'close') return;
  dispatch(new NavigateToFastFormPage(contract ? { branchId: contract.fastProductFamilly, contractId: contract.idProduct } : {}));
}

/** Tells that a change of bank details needs a mobile number, and leads to the contact page. */
export async function openEligibilityWithoutMobileForIbanUpdateModal(modals: ModalService, dispatch: Dispatch): Promise<void> {
  const { role } = await openSettingsInfoModal(modals, [
    'settings.modal.auth.renf.title',
    'settings.modal.auth.unknowMobile.content',
    'settings.modal.auth.renf.button',
    'iban.unknown.mobile.popup',
  ]);
  if (role !== 'close') dispatch(new NavigateContactPage());
}
