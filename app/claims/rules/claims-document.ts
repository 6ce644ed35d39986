import { getAddressNormalized } from 'app/core/formats/string-utils';
import type { ClaimsPathAnswer, ClaimsPathPayload, ClaimsPathQuestion, ClaimsPathRubric } from '../api/claims-path-records';

/** The first document of a declaration: the engine answers it with the events to choose from. */
export const initODMPayload = (family: string): ClaimsPathPayload => ({
  __DecisionID__: '1',
  parcoursIndemnisation: { elements: [{ typeElement: 'TYPEPRODUIT', valeurElement: family }], garanties: [] },
  questionnaire: { complet: false, compteurAppel: 0, modePrecedent: false, niveauAffichage: 3, rubriques: [] },
});

export const getActiveRubric = (rubrics: readonly ClaimsPathRubric[]): ClaimsPathRubric | undefined => rubrics.find(({ actif }) => actif);

/** The active section of the second level, whose children are the sections that are asked one after the other. */
function activeBranch({ questionnaire }: ClaimsPathPayload) {
  const part = getActiveRubric(questionnaire.rubriques);
  return { part, branch: part && getActiveRubric(part.rubriques) };
}

/**
 * The section that is being asked: the one in the document, so that what is written into it is sent.
 * An empty record when the engine asks no branch, null when the branch asks none of its sections.
 */
export function getTargetRubric(payload: ClaimsPathPayload): Partial<ClaimsPathRubric> | null {
  const { branch } = activeBranch(payload);
  return branch ? (getActiveRubric(branch.rubriques) ?? null) : {};
}

/** Which section of its branch is being asked, from 0 on; -1 when none is. */
export const getActiveRubricIndex = (payload: ClaimsPathPayload): number =>
  activeBranch(payload).branch?.rubriques.findIndex(({ actif }) => actif) ?? -1;

/** The same for analytics: 0 before the first branch, nothing between two. */
export function getActiveRubricFormStep(payload: ClaimsPathPayload): number | undefined {
  const { part, branch } = activeBranch(payload);
  if (!part) return 0;
  return branch && getActiveRubricIndex(payload);
}

/** The engine sends a list, a single answer, or none. */
export const getSelectedResponses = ({ reponsesSelectionnees }: Pick<ClaimsPathQuestion, 'reponsesSelectionnees'>): ClaimsPathAnswer[] =>
  [reponsesSelectionnees ?? []].flat();

export type AnswerValue = string | number | readonly (string | number | null | undefined)[] | null | undefined;

/** Answers in the form in which the engine wants them: one for each value, none for an empty one. */
export const toSelectedResponses = ({ idQuestion }: ClaimsPathQuestion, value: AnswerValue): ClaimsPathAnswer[] =>
  (Array.isArray(value) ? value : [value === '' ? undefined : (value as string | number | null | undefined)])
    .filter((libelle) => libelle !== null && libelle !== undefined)
    .map((libelle) => ({ idReponse: idQuestion, libelle }));

/** Writes the answer to a question of the section that is being asked; `isComplete` when the customer has finished the section. */
export function fillTargetRubric(payload: ClaimsPathPayload, value: AnswerValue, position: number, isComplete: boolean): void {
  const rubric = getTargetRubric(payload) as ClaimsPathRubric;
  const question = rubric.questions[position];
  question.reponsesSelectionnees = toSelectedResponses(question, value);
  rubric.complete = isComplete;
  payload.questionnaire.modePrecedent = false;
}

/** Asks for the section before, with the next post. */
export function setPreviousMode({ questionnaire }: ClaimsPathPayload): void {
  questionnaire.modePrecedent = true;
}

/** An address as the postal reference writes it. */
export type PlaceOfAddress = Pick<ClaimsPathQuestion, 'ad3' | 'ad4' | 'codePostal' | 'localite'>;

export const getFormattedAddresList = (places: readonly PlaceOfAddress[]): string[] =>
  places.map(({ ad3, codePostal, localite }) => `${ad3} ${codePostal} ${localite}`);

/** The place that the text names among those that were suggested. */
export const findPlace = <Place extends PlaceOfAddress>(places: readonly Place[], text: string): Place | undefined =>
  places[getFormattedAddresList(places).findIndex((name) => getAddressNormalized(name) === getAddressNormalized(text))];

/** Notes where a chosen address lies, or that nobody knows. */
export function fillAddress(question: ClaimsPathQuestion, place?: PlaceOfAddress): void {
  const { ad3 = null, ad4 = null, codePostal = null, localite = null } = place ?? {};
  Object.assign(question, { ad3, ad4, codePostal, localite });
}
