import { isCustomerBusy } from 'app/core/modals/is-customer-busy';
import type { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { AndroidPromptModal, type BeforeInstallPromptEvent } from '../modals/android-prompt.modal';

/** Invites a visitor to install the web site, but not one who is busy: the browser makes its offer again at the next start. */
export async function invite(modals: ModalService, beforeInstallEvent: BeforeInstallPromptEvent): Promise<void> {
  // Loaded first, as the visitor may become busy meanwhile.
  await later(() => import('app/core/modals/create-modal'))();
  if (!isCustomerBusy()) await modals.open(async () => AndroidPromptModal, { beforeInstallEvent }, { isUnasked: true });
}
