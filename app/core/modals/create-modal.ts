import { EnvironmentInjector } from '@angular/core';
import { AngularDelegate } from '@ionic/angular/common';
import { ModalOptions, modalController } from '@ionic/core/components';
import { defineCustomElement } from '@ionic/core/components/ion-modal.js';

/** Loaded with the first modal that opens. Ionic's Angular controller does the same, but would bring its modals into the app's start. */
export function createModal(injector: EnvironmentInjector, options: ModalOptions): Promise<HTMLIonModalElement> {
  defineCustomElement();
  return modalController.create({ ...options, delegate: injector.get(AngularDelegate).create(injector, injector, 'modal') });
}
