import { ApplicationRef, inject } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { filter } from 'rxjs';

/**
 * Fills a page in the moment that it opens. The design system's elements draw themselves at once: without their texts and colours they would
 * show for a moment as their own examples do, and push each other around when these come.
 */
export function pagesComeFilled(): void {
  const app = inject(ApplicationRef);
  const opened$ = inject(Router).events.pipe(filter((event) => event instanceof NavigationEnd));
  opened$.subscribe(() => app.tick());
}
