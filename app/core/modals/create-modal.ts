import { EnvironmentInjector } from '@angular/core';
import { AngularDelegate } from '@ionic/angular/common';
import { ModalOptions, modalController } from '@ionic/core/components';
import { defineCustomElement } from '@ionic/core/components/ion-modal.js';

/**
 * Creates a modal. This file is lazy-loaded, so that Ionic's code for modals isn't part of the app's initial code, as it would be with
 * Ionic's own Angular controller.
 */
export function createModal(injector: EnvironmentInjector, options: ModalOptions): Promise<HTMLIonModalElement> {
  defineCustomElement();
  return modalController.create({ ...options, delegate: injector.get(AngularDelegate).create(injector, injector, 'modal') });
}
