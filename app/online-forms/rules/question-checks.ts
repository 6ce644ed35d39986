import { AbstractControl, ValidatorFn, Validators } from '@angular/forms';
import { ALPHANUMERIC_PATTERN, EMAIL_PATTERN } from 'app/core/area-constants';
import { isExistingDate } from 'app/core/formats/date-utils';
import type { Translator } from 'app/core/i18n/translator';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';
import type { FastAnswerValidator, FastQuestion } from '../api/fast-records';
import { sentText, withoutBlanks } from './fast-answers';
import { FAST_DEFAULT_ATTACHMENT_SIZE_LIMIT_MO } from './fast-constants';
import { isFileTooBig } from './fast-helper';
import { FastQuestionAttribute } from './fast-request';
import { QuestionInputType, asksForFiles } from './question-input-type';

/** A check of an answer, with its error and the message for the customer. */
export interface AnswerCheck {
  error: string;
  /** Without a rule, the message is never shown. */
  rule?: ValidatorFn;
  /** Translation key, or the text itself. */
  message: string;
  values?: Record<string, unknown>;
}

const check =
  (error: string, passes: (value: unknown) => boolean): ValidatorFn =>
  ({ value }: AbstractControl<unknown>) =>
    passes(value) ? null : { [error]: true };

const isEmpty = (value: unknown): boolean => String(value ?? '') === '';

/** Accepts an empty answer, as only `required` checks whether an answer is missing. */
const unlessEmpty = (error: string, passes: (text: string) => boolean) => check(error, (value) => isEmpty(value) || passes(String(value)));

const pattern = (error: string, expression: string) => unlessEmpty(error, (text) => new RegExp(expression).test(withoutBlanks(text)));

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** Reads a number with a decimal point, like the rules service. */
const numberIn = (text: string): number => (text.trim() && !DECIMAL.test(text.trim()) ? NaN : Number(text));

const FORMATS: Partial<Record<string, { error: string; rule: ValidatorFn }>> = {
  [QuestionInputType.Email]: { error: 'email', rule: pattern('email', EMAIL_PATTERN) },
  [QuestionInputType.Alphanumeric]: { error: 'alphanumeric', rule: pattern('alphanumeric', ALPHANUMERIC_PATTERN) },
  [QuestionInputType.Date]: { error: 'date', rule: unlessEmpty('date', isExistingDate) },
};

const FILLED_IN: string[] = Object.values(FastQuestionAttribute);

/**
 * Whether the app fills in the answer to this alphanumeric question. Stored numbers can contain spaces and slashes, so they aren't checked
 * for letters and digits.
 */
const isFilledIn = ({ attribut, typeReponse }: FastQuestion): boolean =>
  typeReponse === QuestionInputType.Alphanumeric && FILLED_IN.includes(attribut ?? '');

const byNumber =
  (isRight: (value: number, bound: number) => boolean) =>
  (text: string, bound: string): boolean =>
    isRight(numberIn(text), numberIn(bound));

const byLength =
  (isRight: (length: number, bound: number) => boolean) =>
  (text: string, bound: string): boolean =>
    isRight(text.length, numberIn(bound));

/** The checks that the rules service can request, by `typeControle`. `TailleMax` and `TailleMin` exclude the limit itself. */
export const ANSWER_VALIDATORS: Partial<Record<string, (text: string, bound: string) => boolean>> = {
  Egal: (text, expression) => new RegExp(`^(?:${expression})$`).test(text),
  PasEgal: (text, refused) => text !== refused,
  Inf: byNumber((value, bound) => value < bound),
  InfEgal: byNumber((value, bound) => value <= bound),
  Sup: byNumber((value, bound) => value > bound),
  SupEgal: byNumber((value, bound) => value >= bound),
  Taille: byLength((length, bound) => length === bound),
  TailleMax: byLength((length, bound) => length < bound),
  TailleMin: byLength((length, bound) => length > bound),
};

/** Returns the rule for a check of the rules service. The rule checks the text that will be sent. */
function ruleOf({ typeControle, valeur }: FastAnswerValidator, question: FastQuestion): ValidatorFn | undefined {
  const passes = ANSWER_VALIDATORS[typeControle];
  try {
    if (!passes) throw new Error(`Answer Validator of type ${typeControle} doesn't exist`);
    passes('', valeur);
    return unlessEmpty(typeControle, (text) => passes(sentText(question, text), valeur));
  } catch (error) {
    console.error(error);
    return undefined;
  }
}

/** Returns all checks of an answer, in the order of their messages. `limitInMo` is the maximum size of a file, in megabytes. */
export function checksOf(question: FastQuestion, limitInMo?: number): AnswerCheck[] {
  const { obligatoire, typeReponse, controlesReponse } = question;
  const format = isFilledIn(question) ? undefined : FORMATS[typeReponse];
  return [
    ...(obligatoire ? [{ error: 'required', rule: Validators.required, message: 'fast.form.error.required' }] : []),
    ...(format ? [{ ...format, message: `fast.form.error.${format.error}` }] : []),
    ...(asksForFiles(question) ? [fileSizeCheck(limitInMo || FAST_DEFAULT_ATTACHMENT_SIZE_LIMIT_MO)] : []),
    ...(controlesReponse ?? []).map((validator) => ({
      error: validator.typeControle,
      rule: ruleOf(validator, question),
      message: validator.messageKO,
    })),
  ];
}

const fileSizeCheck = (maxSize: number): AnswerCheck => ({
  error: 'maxFileSize',
  rule: check('maxFileSize', (files) => !((files || []) as File[]).some((file) => isFileTooBig(file, maxSize))),
  message: 'fast.form.error.maxFileSize',
  values: { maxSize },
});

/** Returns the error messages for a field. All that apply are shown. If two checks have the same error, the last message is used. */
export const messagesOf = (checks: AnswerCheck[], translate: Translator): FormErrorsConfig => ({
  errors: Object.fromEntries(
    checks.map(({ error, message, values }) => [error, { errorMessage: translate(message, values), priority: 0 }]),
  ),
});
