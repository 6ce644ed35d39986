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

/** These bank details can't be changed here: the way on is an online request, for the contract when there is one. */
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

/** A change of bank details needs a mobile number: the way on is the customer's contact. */
export async function openEligibilityWithoutMobileForIbanUpdateModal(modals: ModalService, dispatch: Dispatch): Promise<void> {
  const { role } = await openSettingsInfoModal(modals, [
    'settings.modal.auth.renf.title',
    'settings.modal.auth.unknowMobile.content',
    'settings.modal.auth.renf.button',
    'iban.unknown.mobile.popup',
  ]);
  if (role !== 'close') dispatch(new NavigateContactPage());
}
