import type { Router } from '@angular/router';

/** The page for which the customer logs in. The address tells it at any time: a link may change it under the open login page. */
export const wantedPage = (router: Router): string | undefined => router.parseUrl(router.url).queryParamMap.get('redirection') ?? undefined;
