import { StateToken, createSelector } from '@ngxs/store';
import { LoadStatus, WithLoads, loadStatus } from 'app/core/state/loading';
import { selectorOf } from 'app/core/state/selector-of';
import type { FastAnswer, FastForm, FastIvoDocument, FastQuestion } from '../api/fast-records';
import { answeredRubrics, pagesOf } from '../rules/fast-answers';
import { extractBranches, extractForms, questionsIn } from '../rules/fast-helper';

/** The documents that were chosen for a question. */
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
  /** How the address names the form. */
  formContext: { branchId: string; formId: string };
  /** By question; those of a question that is no longer asked wait for its return. */
  filesToUpload: Record<string, FastFileToUpload>;
  /** The rules service has not told yet what to ask after the last answer. */
  isOutdated?: boolean;
  /** What stands in the form was complete when the customer went on to the summary, and still does. */
  isSummedUp?: boolean;
  isSent?: boolean;
}

export interface FastStateModel extends WithLoads {
  /** The questionnaire before any answer: it asks for the branch. */
  defaultForm?: FastForm;
  /** By the branch's code: the questionnaire that asks for the form. */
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

/** The forms of a branch under their headings, by the branch's code. One without a heading isn't offered. */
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

/** The documents that go with the request: those of the questions that are still asked. */
export const filesToUploads = createSelector([currentForm], (held: FastCurrentForm | undefined): FastFileToUpload[] => {
  const asked = new Set(questionsIn(held?.form.questionnaire.rubriques).map(({ idQuestion }) => idQuestion));
  return Object.values(held?.filesToUpload ?? {}).filter(({ question }) => asked.has(question.idQuestion));
});

/** What was answered, for the summary; nothing without a form. */
export const getCurrentFormRubriques = createSelector([currentForm], (held: FastCurrentForm | undefined) =>
  held ? answeredRubrics(held.form) : undefined,
);

/** Whether the answers are shown once more before they are sent. */
export const presenceRecap = createSelector(
  [currentForm],
  (held: FastCurrentForm | undefined) => !!held && !!pagesOf(held.form)[2]?.presenceRecap,
);

export const ivoDocument = (address: string | undefined) =>
  select(({ ivoDocuments }) => ivoDocuments?.find(({ urlFast }) => urlFast === address));
