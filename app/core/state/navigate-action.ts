import type { NavigationExtras } from '@angular/router';

/** The family of the actions that open a page; their types begin with "[Navigate] ". */
export abstract class NavigateAction {}

/** Marks the way out of a request that is given up, or ends without a page that says so: no way leads back into it. */
export const GIVING_UP = { info: 'givingUp' } satisfies NavigationExtras;
