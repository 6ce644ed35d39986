import { EnvironmentProviders, inject, makeEnvironmentProviders, provideAppInitializer } from '@angular/core';
import { AngularDelegate, ConfigToken, provideComponentInputBinding } from '@ionic/angular/common';
import { DocumentRefService } from 'app/core/device/document-ref.service';
import { initialize } from '@ionic/core/components';

type MobileKitConfig = Parameters<typeof initialize>[0];

/** The kit of mobile controls without its modals and popovers, which are a tenth of the app's start: they come when one is opened. */
export const provideMobileKit = (config: MobileKitConfig): EnvironmentProviders =>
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
