import { CLAIMS_RUBRIC_STEPS } from 'app/claims/rules/rubric-steps';
import type { ProgressStep } from 'app/shell/frames/progress-bar-helper';

interface SurveyStep extends ProgressStep {
  id: number;
  /** Translation key; a number for a step that is not the current one. */
  text: string;
}

/** The steps of the event to which the section belongs, and the summary after them; none for a section without a step. */
export function surveySteps(idRubrique: string | undefined, isRecap = false): SurveyStep[] {
  const step = CLAIMS_RUBRIC_STEPS.get(idRubrique ?? '');
  if (!step) return [];
  const { stepCount, stepName, stepOrder } = step;
  const steps = Array.from({ length: stepCount }, (_, id): SurveyStep => {
    if (isRecap) return { id, text: String(id), status: 'compiled' };
    return id === stepOrder - 1 ? { id, text: stepName, status: 'active' } : { id, text: String(id) };
  });
  return [...steps, { id: stepCount + 1, text: 'claims.recap.progressbar.title', ...(isRecap && { status: 'active' }) }];
}
