/*
 * Maps the type of a question to the part of a form field that depends on this type: its kind,
 * limits and choices. `FormQuestionComponent` looks up the entry, calls it with the question and
 * adds what all fields share.
 */
import { numberMask } from 'app/core/formats/amounts';
import { yesNoItems } from 'app/design-system/yes-no-items';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import type { FastQuestion } from '../../api/fast-records';
import { FAST_TRUE_FALSE_VALUES, FAST_YES_NO_VALUES } from '../../rules/fast-constants';
import { QuestionInputType } from '../../rules/question-input-type';

/**
 * Leaves out `control`, which belongs to the asked question and is added later.
 */
type Field = Partial<Omit<FormField, 'control'>>;
type FieldOf = (question: FastQuestion) => Field;

const MAX_LENGTH = 200;

const text: FieldOf = ({ uniteReponse: unit }) => ({ input: { maxlength: MAX_LENGTH, unit } });
/**
 * These choices have a text but no value of their own, as a single choice is answered with its
 * label. Options with a missing or empty label are dropped: labels 'a', '' and 'b' give two
 * choices.
 */
const texts = ({ reponses }: FastQuestion) => (reponses ?? []).flatMap(({ libelle: text }) => (text ? { text } : []));

/** The field for each kind of question, by `typeReponse`. Only questions for files and those without an answer ("vide") have no entry. */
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
  // Unlike a single choice, the answer is a list of `idReponse`, so each choice carries its id as
  // value.
  [QuestionInputType.MultipleChoice]: ({ reponses }) => ({
    kind: 'choices',
    choices: (reponses ?? []).map(({ libelle = '', idReponse }) => ({ text: libelle, value: idReponse })),
  }),
  [QuestionInputType.YesNo]: () => ({ kind: 'choice', choices: yesNoItems(FAST_YES_NO_VALUES.yes, FAST_YES_NO_VALUES.no) }),
  // The name only forms the translation key. The value is the fixed word that the control holds
  // and that is compared with the answer of the rules service.
  [QuestionInputType.TrueFalse]: () => ({
    kind: 'choice',
    choices: Object.entries(FAST_TRUE_FALSE_VALUES).map(([name, value]) => ({ text: `fast.form.answer.${name}`, value })),
  }),
};
