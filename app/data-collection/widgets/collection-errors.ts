import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';

/** Makes the messages of a field; each can at least be missing. Only the first that applies shows. */
export function collectionErrors(): (texts?: Record<string, string>) => FormErrorsConfig {
  const translate = inject(TranslateService);
  return (texts) => ({
    ...errorMessages(translate, { required: 'lcbftDataCollection.form.error.required', ...texts }),
    showOnlyFirstError: true,
  });
}
