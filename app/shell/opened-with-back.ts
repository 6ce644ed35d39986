import { inject } from '@angular/core';
import { Router } from '@angular/router';

/** Whether the page being created was opened as a detail of another one, with a way back to it. */
export const isOpenedWithBack = (router = inject(Router)): boolean => router.currentNavigation()?.extras.state?.['allowBack'] === true;
