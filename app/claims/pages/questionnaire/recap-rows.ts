import type { ClaimsPathPayload, ClaimsPathQuestion } from '../../api/claims-path-records';
import { getSelectedResponses, questionsOf } from '../../rules/claims-path';
import { ANSWER_KINDS } from '../../widgets/answers/answer-kinds';
import type { RecapRule } from '../../widgets/answers/asked-question';

/** A question in the summary of the declaration, with its answers. */
export interface RecapRow {
  label: string;
  /** The answers as the customer reads them. */
  texts: string[];
  place: NonNullable<RecapRule['place']> | 'answers';
  /** Whether the section of this row, such as "Vos documents", is shown with its title even without an answer. */
  keepsTitle: boolean;
  /** Whether the question belongs to a block of questions that can be repeated. */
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

/**
 * Returns the rows of the summary, in the order of the questions. Leaves out the questionnaire's first section, in which the customer has
 * chosen what happened.
 */
export const recapRows = ({ questionnaire }: ClaimsPathPayload): RecapRow[] =>
  questionsOf(questionnaire.rubriques[1]?.rubriques)
    .filter(({ aRecapituler }) => aRecapituler)
    .map(rowOf)
    .filter(
      ({ texts, place, isRepeated, keepsTitle }) => texts.length || place === 'heading' || (place === 'answers' ? isRepeated : keepsTitle),
    );
