import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/** Returns the text of a key, with its placeholders filled in. */
export type Translator = (key: string, values?: Record<string, unknown>) => string;

/** Returns a function that translates keys: `private readonly text = translator()`, then `this.text('home.greeting', { name })`. */
export function translator(): Translator {
  const translate = inject(TranslateService);
  return (key, values) => translate.instant(key, values) as string;
}

/** Returns the text of a key, or `other` if it has none, as for some of the back ends' codes. */
export function textOr(read: Translator, key: string, other = ''): string {
  const text = read(key);
  return text === key ? other : text;
}
