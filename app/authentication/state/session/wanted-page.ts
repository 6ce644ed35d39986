import type { Router } from '@angular/router';

/** Returns the page to open after the login. Reads it from the URL each time, as a link may change it while the login page is open. */
export const wantedPage = (router: Router): string | undefined => router.parseUrl(router.url).queryParamMap.get('redirection') ?? undefined;
