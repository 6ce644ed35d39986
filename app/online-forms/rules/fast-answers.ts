import { shownNumber, typedNumber } from 'app/core/formats/amounts';
import type { FastAnswer, FastForm, FastQuestion, FastRubric } from '../api/fast-records';
import { mapQuestions } from './fast-helper';
import { QuestionInputType } from './question-input-type';

/** The value of a question's field: a text, the IDs of several choices, or files. */
export type AnswerValue = string | readonly string[] | readonly File[];

type Encoder = (question: FastQuestion, value: AnswerValue) => FastAnswer[];

const ofFiles: Encoder = (_, files) => [{ libelle: ((files || []) as readonly File[]).map(({ name }) => name).join(', ') }];
const ofChoice: Encoder = ({ reponses }, value) => [reponses?.find(({ libelle }) => libelle === value) ?? {}];

/**
 * Trims a text, as phones add a space after an e-mail address, and pasted numbers may contain one at the end. All other spaces become
 * single plain ones: an IBAN that was copied from a page may contain no-break spaces. A text that only consists of spaces stays unchanged.
 */
export const withoutBlanks = (text: string): string => text.trim().replace(/\s+/g, ' ') || text;

/** Converts a typed text before it is sent, by the kind of question. The texts of other kinds are sent unchanged. */
const SENT_TEXTS: Partial<Record<string, (text: string) => string>> = {
  [QuestionInputType.Text]: withoutBlanks,
  [QuestionInputType.Alphanumeric]: withoutBlanks,
  [QuestionInputType.Email]: withoutBlanks,
  /** The rules service expects a decimal point. */
  [QuestionInputType.Number]: typedNumber,
};
export const sentText = ({ typeReponse }: FastQuestion, text: string): string => SENT_TEXTS[typeReponse]?.(text) ?? text;

/**
 * Converts a field's value to the answers of its question, by the kind of question. For kinds that aren't listed, the answer is the text in
 * the field.
 */
const ENCODERS: Partial<Record<string, Encoder>> = {
  [QuestionInputType.File]: ofFiles,
  [QuestionInputType.MultipleFiles]: ofFiles,
  [QuestionInputType.SingleChoice]: ofChoice,
  [QuestionInputType.SingleChoiceList]: ofChoice,
  [QuestionInputType.MultipleChoice]: ({ reponses }, ids) =>
    [...ids].flatMap((id) => reponses?.find(({ idReponse }) => idReponse === id) ?? []),
};

/** Converts the value of a field to the answers of its question. */
export const getAnswers: Encoder = (question, value) =>
  ENCODERS[question.typeReponse]?.(question, value) ?? [{ libelle: sentText(question, value as string) }];

/** Returns the form with new answers to the question. */
export const addAnswersToForm = (form: FastForm, questionId: string, answers: FastAnswer[]): FastForm =>
  mapQuestions(form, (question) => (question.idQuestion === questionId ? { ...question, reponsesSelectionnees: answers } : question));

/** Returns the answers of a question as the customer reads them. */
export const answerText = ({ reponsesSelectionnees, typeReponse }: FastQuestion): string => {
  const text = (reponsesSelectionnees ?? []).map(({ libelle }) => libelle ?? '').join(', ');
  return typeReponse === QuestionInputType.Number ? shownNumber(text) : text;
};

export interface AnsweredRubric {
  titre?: string;
  questions: { libelle: string; typeReponse: string; reponsesSelectionnees: string }[];
}

/** Returns the sections of a form. The first one asks for the branch and the form. */
export const pagesOf = ({ questionnaire }: FastForm): FastRubric[] => questionnaire.rubriques?.[0]?.rubriques?.[0]?.rubriques ?? [];

/** Returns the answered questions by section. */
export const answeredRubrics = (form: FastForm): AnsweredRubric[] =>
  pagesOf(form)
    .slice(1)
    .map(({ titre, questions }) => ({
      titre,
      questions: (questions ?? [])
        .map((question) => ({ libelle: question.libelle, typeReponse: question.typeReponse, reponsesSelectionnees: answerText(question) }))
        .filter(({ reponsesSelectionnees }) => reponsesSelectionnees),
    }))
    .filter(({ questions }) => questions.length);
