import { StateToken, createSelector } from '@ngxs/store';
import { LoadStatus, WithLoads, loadStatus } from 'app/core/state/loading';
import { selectorOf } from 'app/core/state/selector-of';
import type { FastAnswer, FastForm, FastIvoDocument, FastQuestion } from '../api/fast-records';
import { answeredRubrics, pagesOf } from '../rules/fast-answers';
import { extractBranches, extractForms, questionsIn } from '../rules/fast-helper';

/** The files that the customer has chosen for a question. */
export interface FastFileToUpload {
  question: FastQuestion;
  files: readonly File[];
}

export interface FastCurrentForm {
  form: FastForm;
  title: string;
  subtitle?: string;
  /** Number of a contract or an annuitant, or an empty text. */
  contractId: string;
  /** The branch and the title of the form, as in the URL. */
  formContext: { branchId: string; formId: string };
  /** Files by question ID. If a question is no longer asked, its files are kept in case it is asked again. */
  filesToUpload: Record<string, FastFileToUpload>;
  /** Whether the rules service hasn't evaluated the last answer yet. */
  isOutdated?: boolean;
  /** Whether the answers are unchanged since the customer went on to the summary. */
  isSummedUp?: boolean;
  isSent?: boolean;
}

export interface FastStateModel extends WithLoads {
  /** The questionnaire without any answer, which asks for the branch. */
  defaultForm?: FastForm;
  /** The questionnaires that ask for the form, by the code of the branch. */
  formsByBranch: Record<string, FastForm>;
  ivoDocuments?: FastIvoDocument[];
  currentForm?: FastCurrentForm;
  formStatus: 'none' | 'loading' | 'shown' | 'notFound' | 'failed';
  /** In megabytes. */
  currentFormAttachmentSizeLimit: number;
}

export const FAST = new StateToken<FastStateModel>('fast');
const select = selectorOf(FAST);

export const branches = select(({ defaultForm }) => (defaultForm ? extractBranches(defaultForm) : []));
export const branchesStatus = select((state): LoadStatus => loadStatus(state, 'defaultForm'));

export const branchStatus = (code: string) => select((state): LoadStatus => loadStatus(state, ['formsByBranch', code]));

export type FormGroups = { title: string; forms: FastAnswer[] }[];

/** Returns the forms of a branch, grouped by heading. Forms without a heading aren't offered. */
export const branchById = (code: string) =>
  select(({ formsByBranch }): FormGroups => {
    const groups = new Map<string, FastAnswer[]>();
    for (const form of formsByBranch[code] ? extractForms(formsByBranch[code]) : []) {
      if (form.regroupement) groups.set(form.regroupement, [...(groups.get(form.regroupement) ?? []), form]);
    }
    return Array.from(groups, ([title, forms]) => ({ title, forms }));
  });

export const currentForm = select((state) => state.currentForm);
export const formStatus = select((state) => state.formStatus);
export const currentFormAttachmentSizeLimit = select((state) => state.currentFormAttachmentSizeLimit);

/** The files that are sent with the request. Those of questions that are no longer asked are left out. */
export const filesToUploads = createSelector([currentForm], (held: FastCurrentForm | undefined): FastFileToUpload[] => {
  const asked = new Set(questionsIn(held?.form.questionnaire.rubriques).map(({ idQuestion }) => idQuestion));
  return Object.values(held?.filesToUpload ?? {}).filter(({ question }) => asked.has(question.idQuestion));
});

/** The answers for the summary, or undefined without a form. */
export const getCurrentFormRubriques = createSelector([currentForm], (held: FastCurrentForm | undefined) =>
  held ? answeredRubrics(held.form) : undefined,
);

/** Whether a summary is shown before the request is sent. */
export const presenceRecap = createSelector(
  [currentForm],
  (held: FastCurrentForm | undefined) => !!held && !!pagesOf(held.form)[2]?.presenceRecap,
);

export const ivoDocument = (address: string | undefined) =>
  select(({ ivoDocuments }) => ivoDocuments?.find(({ urlFast }) => urlFast === address));
