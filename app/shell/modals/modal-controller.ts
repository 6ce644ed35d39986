import { EnvironmentInjector, InjectionToken, createEnvironmentInjector, inject } from '@angular/core';
import { ModalController } from '@ionic/angular';
import { AngularDelegate, ConfigToken } from '@ionic/angular/common';

/** In a file of its own, for the kit's modals are loaded with the first one that opens. The inputs of ours are signals. */
export const MODAL_CONTROLLER = new InjectionToken('The modals of the mobile kit', {
  factory: () =>
    createEnvironmentInjector(
      [ModalController, AngularDelegate, { provide: ConfigToken, useValue: { useSetInputAPI: true } }],
      inject(EnvironmentInjector),
    ).get(ModalController),
});
