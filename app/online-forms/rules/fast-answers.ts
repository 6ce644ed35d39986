import { shownNumber, typedNumber } from 'app/core/formats/amounts';
import type { FastAnswer, FastForm, FastQuestion, FastRubric } from '../api/fast-records';
import { mapQuestions } from './fast-helper';
import { QuestionInputType } from './question-input-type';

/** What the field of a question holds: a text, the identifiers of several choices, or files. */
export type AnswerValue = string | readonly string[] | readonly File[];

type Encoder = (question: FastQuestion, value: AnswerValue) => FastAnswer[];

const ofFiles: Encoder = (_, files) => [{ libelle: ((files || []) as readonly File[]).map(({ name }) => name).join(', ') }];
const ofChoice: Encoder = ({ reponses }, value) => [reponses?.find(({ libelle }) => libelle === value) ?? {}];

/** Phones add a blank behind an address, and a number may be pasted with one. Blanks alone stay. */
export const withoutBlanks = (text: string): string => text.trim() || text;

/** How a typed text goes out, by the kind of its question; all others as they are. */
const SENT_TEXTS: Partial<Record<string, (text: string) => string>> = {
  [QuestionInputType.Text]: withoutBlanks,
  [QuestionInputType.Alphanumeric]: withoutBlanks,
  [QuestionInputType.Email]: withoutBlanks,
  /** With a point, as the rules service reads it. */
  [QuestionInputType.Number]: typedNumber,
};
export const sentText = ({ typeReponse }: FastQuestion, text: string): string => SENT_TEXTS[typeReponse]?.(text) ?? text;

/** All others are answered with their text. */
const ENCODERS: Partial<Record<string, Encoder>> = {
  [QuestionInputType.File]: ofFiles,
  [QuestionInputType.MultipleFiles]: ofFiles,
  [QuestionInputType.SingleChoice]: ofChoice,
  [QuestionInputType.SingleChoiceList]: ofChoice,
  [QuestionInputType.MultipleChoice]: ({ reponses }, ids) =>
    [...ids].flatMap((id) => reponses?.find(({ idReponse }) => idReponse === id) ?? []),
};

/** From a field to the answers of its question. */
export const getAnswers: Encoder = (question, value) =>
  ENCODERS[question.typeReponse]?.(question, value) ?? [{ libelle: sentText(question, value as string) }];

/** The form in which the question has these answers and no others. */
export const addAnswersToForm = (form: FastForm, questionId: string, answers: FastAnswer[]): FastForm =>
  mapQuestions(form, (question) => (question.idQuestion === questionId ? { ...question, reponsesSelectionnees: answers } : question));

/** The answers of a question as customers read them. */
export const answerText = ({ reponsesSelectionnees, typeReponse }: FastQuestion): string => {
  const text = (reponsesSelectionnees ?? []).map(({ libelle }) => libelle ?? '').join(', ');
  return typeReponse === QuestionInputType.Number ? shownNumber(text) : text;
};

export interface AnsweredRubric {
  titre?: string;
  questions: { libelle: string; typeReponse: string; reponsesSelectionnees: string }[];
}

/** The sections in which a form stands; the first asks which form it is. */
export const pagesOf = ({ questionnaire }: FastForm): FastRubric[] => questionnaire.rubriques?.[0]?.rubriques?.[0]?.rubriques ?? [];

/** What was answered, section by section. */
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
