import { inject } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Observable, filter } from 'rxjs';

/** Tells when the customer goes back by the browser: all that they can do while the loader covers the page. */
export const wentBack = (): Observable<unknown> =>
  inject(Router).events.pipe(filter((event) => event instanceof NavigationStart && event.navigationTrigger === 'popstate'));
