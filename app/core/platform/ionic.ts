import { EnvironmentProviders, inject, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';
import { AngularDelegate, ConfigToken, provideComponentInputBinding } from '@ionic/angular/common';
import { initialize } from '@ionic/core/components';
import { DocumentRefService } from '../device/document-ref.service';

type IonicConfig = Parameters<typeof initialize>[0];

/** Ionic without its modals and popovers, which are a tenth of the app's start: they come when one is opened. */
export const provideIonic = (config: IonicConfig): EnvironmentProviders =>
  makeEnvironmentProviders([
    // The inputs of our modals are signals.
    { provide: ConfigToken, useValue: { ...config, useSetInputAPI: true } },
    AngularDelegate,
    provideComponentInputBinding(),
    provideAppInitializer(() => {
      // Elements are defined as they are used here, so none has to stay hidden until it is drawn.
      inject(DocumentRefService).document.documentElement.classList.add('ion-ce');
      initialize(config);
    }),
  ]);
