import { LOCATION_INITIALIZED } from '@angular/common';
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { lastValueFrom } from 'rxjs';

/** Loads the French texts. Without them the app starts all the same, and the log says why there are none. */
export async function initializeLanguage(): Promise<void> {
  const translate = inject(TranslateService);
  await inject(LOCATION_INITIALIZED, { optional: true });
  translate.setFallbackLang('fr');
  try {
    await lastValueFrom(translate.use('fr'), { defaultValue: undefined });
    console.log("Successfully initialized 'fr' language.'");
  } catch (error) {
    console.error("Problem with 'fr' language initialization.'", error);
  }
}
