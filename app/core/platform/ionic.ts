import { EnvironmentProviders, inject, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';
import { AngularDelegate, ConfigToken, provideComponentInputBinding } from '@ionic/angular/common';
import { initialize } from '@ionic/core/components';
import { DocumentRefService } from '../device/document-ref.service';

type IonicConfig = Parameters<typeof initialize>[0];

/**
 * Provides Ionic without its modals and popovers, which would be a tenth of the app's initial code. Modals are lazy-loaded, and the app has
 * no popovers.
 */
export const provideIonic = (config: IonicConfig): EnvironmentProviders =>
  makeEnvironmentProviders([
    // The app's modals have signals as inputs.
    { provide: ConfigToken, useValue: { ...config, useSetInputAPI: true } },
    AngularDelegate,
    provideComponentInputBinding(),
    provideAppInitializer(() => {
      // Tells Ionic that its elements are defined before their use, so that none stays hidden until it is drawn.
      inject(DocumentRefService).document.documentElement.classList.add('ion-ce');
      initialize(config);
    }),
  ]);
