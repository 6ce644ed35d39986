import { LOCATION_INITIALIZED } from '@angular/common';
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { lastValueFrom } from 'rxjs';

/** Loads the French texts. If this fails, the app starts without them, and the reason is logged. */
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
