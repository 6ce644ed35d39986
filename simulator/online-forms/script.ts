import { createHash } from 'node:crypto';
import type { FastAnswer, FastQuestion } from '../../app/online-forms/api/fast-records.ts';

/** Returns the answers to a question, which is given by its text. */
export type Answers = (question: string) => string[];

export interface Asked extends Partial<Omit<FastQuestion, 'reponses'>> {
  typeReponse: string;
  libelle: string;
  choices?: string[] | ((answers: Answers) => string[]);
  /** Whether the question is asked; always if not set. */
  when?: (answers: Answers) => boolean;
}

export interface Section {
  title: string;
  questions?: Asked[];
  sections?: Section[];
}

export interface Script {
  section: Section;
  /** Size limit for attachments, in megabytes. */
  limit?: number;
  hasSummary?: boolean;
}

const identifier = (text: string): string => createHash('sha256').update(text).digest('hex');

export const answerOf = (libelle: string, more: Partial<FastAnswer> = {}): FastAnswer => ({
  idReponse: identifier(libelle),
  libelle,
  infos: undefined,
  infosBulle: undefined,
  regroupement: null,
  ...more,
});

export const ask = (typeReponse: string, libelle: string, more: Partial<Asked> = {}): Asked => ({ typeReponse, libelle, ...more });
export const need = (typeReponse: string, libelle: string, more: Partial<Asked> = {}): Asked =>
  ask(typeReponse, libelle, { obligatoire: true, ...more });

export const is =
  (question: string, ...texts: string[]) =>
  (answers: Answers): boolean =>
    answers(question).some((text) => texts.includes(text));

/** Returns a question in the format of the rules service, with the posted answer. */
export function questionOf(
  form: string,
  { when: _, choices = [], ...asked }: Asked,
  answers: Answers,
  posted: FastQuestion[],
): FastQuestion {
  const idQuestion = asked.idQuestion ?? identifier(`${form}/${asked.libelle}`);
  const texts = typeof choices === 'function' ? choices(answers) : choices;
  return {
    idQuestion,
    uniteReponse: '',
    controlesReponse: [],
    obligatoire: false,
    attribut: null,
    ...asked,
    reponses: texts.map((text) => answerOf(text)),
    reponsesSelectionnees:
      posted.find((question) => question.idQuestion === idQuestion)?.reponsesSelectionnees ?? asked.reponsesSelectionnees ?? [],
  };
}
