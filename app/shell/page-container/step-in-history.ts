import type { Router } from '@angular/router';

/** Returns whether the current navigation goes back or forward in the browser's history, such as by the button "Retour". */
export const isStepInHistory = (router: Router): boolean => router.currentNavigation()?.trigger === 'popstate';
