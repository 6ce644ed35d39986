import './core/platform/stand-ins';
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
import { showPage } from './shell/start-up/show-page';
import { showStartFailure } from './shell/start-up/start-failure';
import { wholePage } from './shell/start-up/whole-page';

renewPageOfFormerSession();
passLoginOnWayBack();
dropStraySecondTaps();
dropRepeatedEnter();
dropPictureDrags();
keepFields();
if (buildEnvironment.production) enableProdMode();

// Called early, as the browser may translate a text as soon as it is shown.
followTranslator();

// The elements and the app load in parallel. Without the elements, the pages have no fields.
const elements = loadDesignSystemPolyfills().then(registerDesignSystemComponents);
const app = loadPhone()
  .then(() => platformBrowser().bootstrapModule(AppModule))
  .then(({ injector }) => setAppInjector(injector));

Promise.all([app, elements])
  .then(wholePage)
  .then(showPage)
  .catch((error: unknown) => {
    console.error(error);
    // Only once the app's own start has ended, as "Réessayer" would cut off a login that has led back to this page.
    return app.then(showStartFailure, showStartFailure);
  });
