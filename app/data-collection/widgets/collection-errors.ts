import { translator } from 'app/core/i18n/translator';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';

/** Makes the messages of a field; each can at least be missing. Only the first that applies shows. */
export function collectionErrors(): (texts?: Record<string, string>) => FormErrorsConfig {
  const translate = translator();
  return (texts) => ({
    ...errorMessages(translate, { required: 'lcbftDataCollection.form.error.required', ...texts }),
    showOnlyFirstError: true,
  });
}
