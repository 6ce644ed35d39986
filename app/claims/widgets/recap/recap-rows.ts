import type { ClaimsPathPayload, ClaimsPathQuestion } from '../../api/claims-path-records';
import { getSelectedResponses, questionsOf } from '../../rules/claims-path';
import { ANSWER_KINDS } from '../answers/answer-kinds';
import type { RecapRule } from '../answers/asked-question';

/** An answer of the declaration, under the question's short name. */
export interface RecapRow {
  label: string;
  /** As the customer reads them. */
  texts: string[];
  place: NonNullable<RecapRule['place']> | 'answers';
  /** It belongs to a block that can be repeated, under the block's heading. */
  isRepeated: boolean;
}

function rowOf(question: ClaimsPathQuestion): RecapRow {
  const { place = 'answers', read = String } = ANSWER_KINDS[question.typeReponse]?.recap ?? {};
  return {
    label: question.libelleRecap ?? '',
    texts: getSelectedResponses(question).flatMap(({ libelle }) => read(String(libelle)) || []),
    place,
    isRepeated: !!question.iteration || !!question.idQParent?.includes('CACHE'),
  };
}

/** All that the customer has declared, in the order of the questions; what happened has its own section before them. */
export const recapRows = ({ questionnaire }: ClaimsPathPayload): RecapRow[] =>
  questionsOf(questionnaire.rubriques[1]?.rubriques)
    .filter(({ aRecapituler }) => aRecapituler)
    .map(rowOf)
    .filter(({ texts, place, isRepeated }) => texts.length || place === 'heading' || (isRepeated && place === 'answers'));
