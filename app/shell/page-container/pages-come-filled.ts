import { ApplicationRef, inject } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { filter } from 'rxjs';

/**
 * Gives the design system's elements their texts and colours as soon as a page opens. Otherwise, they would show their example content for
 * a moment, and move when the real content comes.
 */
export function pagesComeFilled(): void {
  const app = inject(ApplicationRef);
  const opened$ = inject(Router).events.pipe(filter((event) => event instanceof NavigationEnd));
  opened$.subscribe(() => app.tick());
}
