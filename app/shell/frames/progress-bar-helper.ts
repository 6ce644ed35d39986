import { getLastChildFromRouteUrl } from 'app/core/formats/string-utils';

export interface ProgressStep {
  status?: 'compiled' | 'active';
}

/** Returns a funnel's steps with their status for the progress bar: the open one is active, those before it are completed. */
export function updateProgressBar<T extends ProgressStep>(currentStepName: string, stepURIs: string[], steps: T[]): T[] {
  const current = stepURIs.indexOf(currentStepName);
  return steps.map((step, at) => ({ ...step, status: at < current ? 'compiled' : at === current ? 'active' : undefined }));
}

export const getStepNameFromUrl = getLastChildFromRouteUrl;

export const isLastStep = (steps: ProgressStep[]): boolean => steps.at(-1)?.status === 'active';
