import type { Translator } from 'app/core/i18n/translator';
import type { FormErrorsConfig } from './form-errors-config';

/**
 * Returns a field's messages in the order in which they are shown: `errorMessages(translate, { required: 'login.error.usernameEmpty' })`.
 */
export const errorMessages = (translate: Translator, texts: Record<string, string>): FormErrorsConfig => ({
  errors: Object.fromEntries(
    Object.entries(texts).map(([error, text], at) => [error, { errorMessage: translate(text), priority: at + 1 }]),
  ),
});
