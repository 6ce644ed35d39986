import { numberMask } from 'app/core/formats/amounts';
import type { Translator } from 'app/core/i18n/translator';
import { yesNoItems } from 'app/design-system/yes-no-items';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import type { FastQuestion } from '../../api/fast-records';
import { FAST_YES_NO_VALUES } from '../../rules/fast-constants';
import { QuestionInputType } from '../../rules/question-input-type';

type Field = Partial<Omit<FormField, 'control'>>;
type FieldOf = (question: FastQuestion, translate: Translator) => Field;

const MAX_LENGTH = 200;

const text: FieldOf = ({ uniteReponse: unit }) => ({ input: { maxlength: MAX_LENGTH, unit } });
const texts = ({ reponses }: FastQuestion) => (reponses ?? []).map(({ libelle = '' }) => ({ text: libelle, value: libelle }));

/** How each kind of question is asked, by its `typeReponse`. A new kind is a new row. */
export const QUESTION_FIELDS: Readonly<Partial<Record<string, FieldOf>>> = {
  [QuestionInputType.Alphanumeric]: text,
  [QuestionInputType.Text]: text,
  [QuestionInputType.Email]: () => ({ kind: 'email', input: { type: 'text', maxlength: MAX_LENGTH } }),
  [QuestionInputType.Number]: ({ uniteReponse: unit }) => ({
    input: { inputMode: 'decimal', maxlength: MAX_LENGTH, unit, mask: numberMask },
  }),
  [QuestionInputType.NotEditable]: () => ({ input: { maxlength: MAX_LENGTH } }),
  [QuestionInputType.BigText]: () => ({ kind: 'longText', maxLength: 1000 }),
  [QuestionInputType.Date]: () => ({ kind: 'date' }),
  [QuestionInputType.SingleChoice]: (question) => ({ kind: 'choice', choices: texts(question) }),
  [QuestionInputType.SingleChoiceList]: (question) => ({ kind: 'list', choices: texts(question) }),
  [QuestionInputType.MultipleChoice]: ({ reponses }) => ({
    kind: 'choices',
    choices: (reponses ?? []).map(({ libelle = '', idReponse }) => ({ text: libelle, value: idReponse })),
  }),
  [QuestionInputType.YesNo]: () => ({ kind: 'choice', choices: yesNoItems(FAST_YES_NO_VALUES.yes, FAST_YES_NO_VALUES.no) }),
  /** Answered with the word that is shown. */
  [QuestionInputType.TrueFalse]: (_, translate) => ({
    kind: 'choice',
    choices: ['fast.form.answer.true', 'fast.form.answer.false'].map((key) => ({ text: key, value: translate(key) })),
  }),
};
