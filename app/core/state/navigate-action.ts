import type { NavigationExtras } from '@angular/router';

/** Base class of the actions that open a page. Their types begin with "[Navigate] ". */
export abstract class NavigateAction {}

/**
 * Navigation extras for leaving a request for good: "back" must not lead into it again. For a request that was given up, or that has ended
 * without a final page. Also for beginning a request that takes the place of an earlier one.
 */
export const GIVING_UP = { info: 'givingUp' } satisfies NavigationExtras;
