import type { Injector } from '@angular/core';

let held: Injector | undefined;

/** Keeps the app's root injector for code that has no other way to one; gives nothing until the app has started. */
export const appInjector = (injector?: Injector): Injector | undefined => (held = injector ?? held);
