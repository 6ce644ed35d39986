import type { ClaimsPathQuestion } from 'app/claims/api/claims-path-records';
import { ANSWER_KINDS } from 'app/claims/widgets/answers/answer-kinds';

export const isBlockHeading = ({ typeReponse }: ClaimsPathQuestion): boolean => !!ANSWER_KINDS[typeReponse]?.opensBlock;

const lastNumber = (id: string): number => Number(/_(\d+)$/.exec(id)?.[1] ?? 0);

const withNumber = (id: string, number: number): string => `${id.replace(/_[^_]*$/, '')}_${number}`;

/** Returns the highest number of a block in the section, at least 1. */
export const highestBlock = (questions: readonly ClaimsPathQuestion[]): number =>
  Math.max(
    1,
    ...questions.filter((question) => isBlockHeading(question) && !question.iteration).map(({ idQuestion }) => lastNumber(idQuestion)),
  );

/** Returns whether a question must be answered. A copied question lacks `obligatoire`, but is required if its original is. */
export const mustBeAnswered = (question: ClaimsPathQuestion, questions: readonly ClaimsPathQuestion[]): boolean =>
  !!question.obligatoire ||
  copyBlock(
    questions.filter(({ obligatoire }) => obligatoire),
    lastNumber(question.idQuestion),
  ).some(({ idQuestion, idQParent }) => idQuestion === question.idQuestion && idQParent === question.idQParent);

/** Returns a new copy, without answers, of the questions that can be repeated. */
export const copyBlock = (questions: readonly ClaimsPathQuestion[], number: number): ClaimsPathQuestion[] =>
  questions
    .filter(({ iteration }) => iteration)
    .map((question) => {
      const { idQuestion, idQParent, entite, libelleRecap, libelle, typeReponse, attribut, reponses, infos, aRecapituler } = question;
      const isHeading = isBlockHeading(question);
      return {
        idQuestion: isHeading ? `${idQuestion}_${number}` : withNumber(idQuestion, number),
        idQParent: `${isHeading ? idQuestion : idQParent}_${number}`,
        entite: entite && (/_\d+$/.test(entite) ? withNumber(entite, number) : `${entite}_${number}`),
        libelleRecap: libelleRecap && `${libelleRecap} ${number}`,
        ...{ libelle, typeReponse, attribut, reponses, infos, aRecapituler },
        reponsesSelectionnees: [],
        iteration: false,
      };
    });
