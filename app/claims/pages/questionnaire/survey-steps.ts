import { CLAIMS_RUBRIC_STEPS } from 'app/claims/rules/rubric-steps';
import type { ProgressStep } from 'app/shell/frames/progress-bar-helper';

interface SurveyStep extends ProgressStep {
  id: number;
  /** Translation key of the current step and of the summary; a number for the other steps. */
  text: string;
}

/**
 * Returns all steps of the declaration to which this section belongs, followed by the summary. The list is empty for a section without a
 * step.
 */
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
