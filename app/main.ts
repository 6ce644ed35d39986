import './core/platform/stand-ins';
import { registerLocaleData } from '@angular/common';
import french from '@angular/common/locales/fr';
import { enableProdMode } from '@angular/core';
import { platformBrowser } from '@angular/platform-browser';
import { Router } from '@angular/router';
import { AppModule } from './app.module';
import { passLoginOnWayBack } from './authentication/state/session/pass-login';
import { renewPageOfFormerSession } from './authentication/state/session/renew-page';
import { LOGIN_ROUTE } from './core/app-constants';
import { buildEnvironment } from './core/environment/build-environment';
import { appInjector } from './core/platform/app-injector';
import { followTranslator } from './core/platform/follow-translator';
import { keepFields } from './core/platform/keep-fields';
import { loadDesignSystemPolyfills, registerDesignSystemComponents } from './design-system/register-elements';
import { focusTitle } from './shell/page-container/focus-title';
import { whenDrawn } from './shell/page-container/when-drawn';
import { dropStraySecondTaps } from './shell/second-taps';
import { loadAhead } from './shell/start-up/app-initializer';
import { showStartFailure } from './shell/start-up/start-failure';
import { wholePage } from './shell/start-up/whole-page';

/**
 * Wait on the login page before the code for logged-in customers is loaded. It only goes into the browser's cache, as the web site's login
 * loads the page again.
 */
const PREFETCH_DELAY_MS = 3000;

renewPageOfFormerSession();
passLoginOnWayBack();
dropStraySecondTaps();
keepFields();
registerLocaleData(french, 'fr-FR');
if (buildEnvironment.production) enableProdMode();

// The elements and the app load in parallel. If the elements can't be loaded, the page must still be shown.
const elements = loadDesignSystemPolyfills()
  .then(registerDesignSystemComponents)
  .catch((error: unknown) => console.error(error));

// Called early, as the browser may translate a text as soon as it is shown.
followTranslator();

platformBrowser()
  .bootstrapModule(AppModule)
  .then(({ injector }) => appInjector(injector))
  .then(() => elements)
  .then(wholePage)
  // Data that come quickly don't move the page after it is shown.
  .then(() => whenDrawn(document))
  .then(showPage)
  .catch((error: unknown) => {
    console.error(error);
    showStartFailure();
  });

/** Shows the page, even if its start took so long that a failure was already shown. */
function showPage(): void {
  document.documentElement.classList.remove('failed');
  document.documentElement.classList.add('hydrated');
  // Lets screen readers announce the page. On the login page, customers and password managers begin to type at once.
  if (location.pathname !== `/${LOGIN_ROUTE}`) focusTitle(document.body);
  else setTimeout(() => loadAhead(appInjector()!.get(Router), 'cache'), PREFETCH_DELAY_MS);
}
