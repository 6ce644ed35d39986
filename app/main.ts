import './core/platform/stand-ins';
import { registerLocaleData } from '@angular/common';
import french from '@angular/common/locales/fr';
import { enableProdMode } from '@angular/core';
import { platformBrowser } from '@angular/platform-browser';
import { AppModule } from './app.module';
import { passLoginOnWayBack } from './authentication/state/session/pass-login';
import { renewPageOfFormerSession } from './authentication/state/session/renew-page';
import { buildEnvironment } from './core/environment/build-environment';
import { setAppInjector } from './core/platform/app-injector';
import { followTranslator } from './core/platform/follow-translator';
import { keepFields } from './core/platform/keep-fields';
import { loadPhone } from './core/platform/platform-port';
import { loadDesignSystemPolyfills, registerDesignSystemComponents } from './design-system/register-elements';
import { dropPictureDrags, dropRepeatedEnter, dropStraySecondTaps } from './shell/second-taps';
import { reloadOnce } from './shell/start-up/reload-once';
import { showPage } from './shell/start-up/show-page';
import { showStartFailure } from './shell/start-up/start-failure';
import { wholePage } from './shell/start-up/whole-page';

renewPageOfFormerSession();
passLoginOnWayBack();
dropStraySecondTaps();
dropRepeatedEnter();
dropPictureDrags();
keepFields();
registerLocaleData(french, 'fr-FR');
if (buildEnvironment.production) enableProdMode();

// The elements and the app load in parallel. If the elements can't be loaded, the page is reloaded once. If that doesn't help, it must still
// be shown.
const elements = loadDesignSystemPolyfills()
  .then(registerDesignSystemComponents)
  .catch((error: unknown) => {
    console.error(error);
    return reloadOnce;
  });

// Called early, as the browser may translate a text as soon as it is shown.
followTranslator();

loadPhone()
  .then(() => platformBrowser().bootstrapModule(AppModule))
  .then(({ injector }) => setAppInjector(injector))
  // Only now, as a reload would cut off a login that has led back to this page.
  .then(() => elements)
  .then((reload) => reload?.())
  .then(wholePage)
  .then(showPage)
  .catch((error: unknown) => {
    console.error(error);
    showStartFailure();
  });
