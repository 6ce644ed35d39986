import { inject } from '@angular/core';
import { CanDeactivateFn, Router } from '@angular/router';
import type { ClaimSurveyFormPage } from './claim-survey-form.page';

/** The browser's or the phone's way back leads to the section before, and out of the questionnaire from the first one only. */
export const SectionBeforeGuard: CanDeactivateFn<ClaimSurveyFormPage> = (page) =>
  inject(Router).currentNavigation()?.trigger !== 'popstate' || !page.goBackInside();
