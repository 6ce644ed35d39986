import type { Router } from '@angular/router';

/** The page being opened was open before: "Retour", or the browser's own buttons, lead to it. */
export const isStepInHistory = (router: Router): boolean => router.currentNavigation()?.trigger === 'popstate';
