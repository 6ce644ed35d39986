import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/** The text of a key, with its values filled in. */
export type Translator = (key: string, values?: Record<string, unknown>) => string;

/** `private readonly text = translator()`, then `this.text('home.greeting', { name })`. */
export function translator(): Translator {
  const translate = inject(TranslateService);
  return (key, values) => translate.instant(key, values) as string;
}
