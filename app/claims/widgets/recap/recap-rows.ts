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
  /** Without an answer, nothing but the title of its place shows. */
  keepsTitle: boolean;
  /** It belongs to a block that can be repeated, under the block's heading. */
  isRepeated: boolean;
}

function rowOf(question: ClaimsPathQuestion): RecapRow {
  const { place = 'answers', read = String, keepsTitle = false } = ANSWER_KINDS[question.typeReponse]?.recap ?? {};
  return {
    label: question.libelleRecap ?? '',
    texts: getSelectedResponses(question).flatMap(({ libelle }) => read(String(libelle)) || []),
    place,
    keepsTitle,
    isRepeated: !!question.iteration || !!question.idQParent?.includes('CACHE'),
  };
}

/** All that the customer has declared, in the order of the questions; what happened has its own section before them. */
export const recapRows = ({ questionnaire }: ClaimsPathPayload): RecapRow[] =>
  questionsOf(questionnaire.rubriques[1]?.rubriques)
    .filter(({ aRecapituler }) => aRecapituler)
    .map(rowOf)
    .filter(
      ({ texts, place, isRepeated, keepsTitle }) => texts.length || place === 'heading' || (place === 'answers' ? isRepeated : keepsTitle),
    );
