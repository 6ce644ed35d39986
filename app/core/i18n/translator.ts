import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/** The text of a key, with its values filled in. */
export type Translator = (key: string, values?: Record<string, unknown>) => string;

/** `private readonly text = translator()`, then `this.text('home.greeting', { name })`. */
export function translator(): Translator {
  const translate = inject(TranslateService);
  return (key, values) => translate.instant(key, values) as string;
}

/** The text of a key that ends in a back end's code: some codes have none. */
export function textOr(read: Translator, key: string, other = ''): string {
  const text = read(key);
  return text === key ? other : text;
}
