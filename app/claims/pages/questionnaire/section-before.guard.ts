import { inject } from '@angular/core';
import { CanDeactivateFn, Router } from '@angular/router';
import type { ClaimSurveyFormPage } from './claim-survey-form.page';

/** The back button of the browser or phone leads to the previous section. Only from the first one does it leave the questionnaire. */
export const SectionBeforeGuard: CanDeactivateFn<ClaimSurveyFormPage> = (page) =>
  inject(Router).currentNavigation()?.trigger !== 'popstate' || !page.goBackInside();
