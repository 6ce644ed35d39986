import { inject } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Observable, filter } from 'rxjs';

/** Emits when the customer goes back or forward in the browser, which is all that they can do while the loader covers the page. */
export const wentBack = (): Observable<unknown> =>
  inject(Router).events.pipe(filter((event) => event instanceof NavigationStart && event.navigationTrigger === 'popstate'));
