import { registerLocaleData } from '@angular/common';
import french from '@angular/common/locales/fr';
import { enableProdMode } from '@angular/core';
import { platformBrowser } from '@angular/platform-browser';
import { AppModule } from './app.module';
import { appInjector } from './core/demo/app-injector';
import { buildEnvironment } from './core/environment/build-environment';
import { loadDesignSystemPolyfills, registerDesignSystemComponents } from './design-system/register-elements';
import { showStartFailure } from './shell/start-up/start-failure';

registerLocaleData(french, 'fr-FR');
if (buildEnvironment.production) enableProdMode();

platformBrowser()
  .bootstrapModule(AppModule)
  .then(({ injector }) => appInjector(injector))
  .catch((error: unknown) => {
    console.error(error);
    showPage();
    showStartFailure();
  });

// The page waits for its elements, to draw itself once; without them it must show all the same.
loadDesignSystemPolyfills()
  .then(registerDesignSystemComponents)
  .catch((error: unknown) => console.error(error))
  .finally(showPage);

function showPage(): void {
  document.documentElement.classList.add('hydrated');
}
