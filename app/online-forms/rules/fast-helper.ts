import { ProductFamily } from 'app/contracts/rules/product-family';
import { ONLINE_REQUEST_ROUTE } from 'app/core/app-constants';
import type { FastAnswer, FastForm, FastQuestion, FastRubric } from '../api/fast-records';
import { BYTES_PER_MO, FAST_BRANCH_QUESTION_ID, FAST_DEFAULT_ATTACHMENT_SIZE_LIMIT_MO, FAST_FORM_QUESTION_ID } from './fast-constants';
import { FAST_BRANCH_ID_BY_PRODUCT_FAMILY } from './form-tables';

/**
 * Returns the unencoded path segments of a page: the list of all forms, the forms of a branch, or one form, which may be for a contract.
 */
export function fastSegments(branch?: string, form?: string, contract?: string): string[] {
  const given = [branch?.toLowerCase(), form?.toLowerCase(), contract];
  const missing = given.findIndex((segment) => !segment);
  return [ONLINE_REQUEST_ROUTE, ...(given.slice(0, missing < 0 ? undefined : missing) as string[])];
}

/** Returns the path of the same page as `fastSegments`, encoded and without a leading slash. */
export const createFastURL = (branch?: string, form?: string, contract?: string): string =>
  fastSegments(branch, form, contract).map(encodeURIComponent).join('/');

/** Whether the form belongs to the URL with these parameters. */
export const isFormOf = (
  { branchId, formId, contractId }: Record<string, string | undefined>,
  form: { formContext: { branchId: string; formId: string }; contractId: string },
): boolean =>
  createFastURL(branchId, formId, contractId) === createFastURL(form.formContext.branchId, form.formContext.formId, form.contractId);

export const extractBranches = (form: FastForm): FastAnswer[] => getQuestionFromFormById(form, FAST_BRANCH_QUESTION_ID)?.reponses ?? [];

export const extractForms = (form: FastForm): FastAnswer[] => getQuestionFromFormById(form, FAST_FORM_QUESTION_ID)?.reponses ?? [];

export const getQuestionFromFormById = ({ questionnaire }: FastForm, id: string): FastQuestion | undefined =>
  lastQuestionOf(questionnaire.rubriques, id);

/**
 * Returns the question with this ID. Looks among the section's own questions first, then in its subsections. If several of these have the
 * question, the last one counts.
 */
export const getQuestionFromRubricById = ({ questions, rubriques }: FastRubric, id: string): FastQuestion | undefined =>
  questions?.find(({ idQuestion }) => idQuestion === id) ?? lastQuestionOf(rubriques, id);

const lastQuestionOf = (rubrics: FastRubric[] | null | undefined, id: string): FastQuestion | undefined =>
  (rubrics ?? []).map((rubric) => getQuestionFromRubricById(rubric, id)).findLast(Boolean);

/** Returns the form with every question, also those in subsections, replaced by the result of `change`. */
export function mapQuestions({ questionnaire, ...rest }: FastForm, change: (question: FastQuestion) => FastQuestion): FastForm {
  const mapped = (rubric: FastRubric): FastRubric => ({
    ...rubric,
    ...(rubric.questions && { questions: rubric.questions.map(change) }),
    ...(rubric.rubriques && { rubriques: rubric.rubriques.map(mapped) }),
  });
  return { ...rest, questionnaire: { ...questionnaire, rubriques: questionnaire.rubriques?.map(mapped) } };
}

/** Returns all questions of the sections and their subsections, in the order in which they are asked. */
export const questionsIn = (rubrics?: FastRubric[] | null): FastQuestion[] =>
  (rubrics ?? []).flatMap(({ questions, rubriques }) => [...(questions ?? []), ...questionsIn(rubriques)]);

const BRANCH_IDS = new Map<string, string | undefined>([
  ...Object.entries(FAST_BRANCH_ID_BY_PRODUCT_FAMILY),
  // Contracts for buildings use the forms for homes.
  [ProductFamily.HABITATION_MULTIRISQUES_IMMEUBLE, FAST_BRANCH_ID_BY_PRODUCT_FAMILY.habitation],
]);

export const convertFamilyProductToBranchId = (family: string): string | undefined => BRANCH_IDS.get(family);

const isSameText = (one: string | undefined, other: string | undefined) => one?.toLowerCase() === other?.toLowerCase();

const isNamed =
  (text: string) =>
  ({ idReponse, libelle }: FastAnswer): boolean =>
    isSameText(idReponse, text) || isSameText(libelle, text);

/** Returns the branch that a URL names by its product family, its code or its title. */
export function searchBranch(branches: FastAnswer[], text: string): FastAnswer | undefined {
  const familyBranch = convertFamilyProductToBranchId(text);
  return branches.find((branch) => (familyBranch && isSameText(branch.idReponse, familyBranch)) || isNamed(text)(branch));
}

export const searchQuestionAnswer = (form: FastForm, questionId: string, text: string): FastAnswer | undefined =>
  getQuestionFromFormById(form, questionId)?.reponses?.find(isNamed(text));

/**
 * Returns the size limit for attachments. It is set on the section of the request, whose ID consists of the branch's code and three more
 * characters.
 */
export function searchAttachmentLimitSizeInMo({ questionnaire }: FastForm, branchId: string): number {
  const pages = questionnaire.rubriques?.[0]?.rubriques?.[0]?.rubriques;
  const request = pages?.find(({ idRubrique }) => idRubrique.startsWith(branchId) && idRubrique.length === 6);
  return request?.limiteTaillePj || FAST_DEFAULT_ATTACHMENT_SIZE_LIMIT_MO;
}

export const isFileTooBig = (file: { size: number }, limitInMo: number): boolean => file.size > limitInMo * BYTES_PER_MO;
