import { translator } from 'app/core/i18n/translator';
import { errorMessages } from 'app/design-system/error-messages';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';

/**
 * Returns a function that makes the error messages of a field. The one for a missing answer is always included, and only the first error is
 * shown.
 */
export function collectionErrors(): (texts?: Record<string, string>) => FormErrorsConfig {
  const translate = translator();
  return (texts) => ({
    ...errorMessages(translate, { required: 'lcbftDataCollection.form.error.required', ...texts }),
    showOnlyFirstError: true,
  });
}
