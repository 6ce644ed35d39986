import type { Injector } from '@angular/core';

let held: Injector | undefined;

/** Stores the app's root injector and returns it, for code that can't use `inject()`. Returns `undefined` until the app has started. */
export const appInjector = (injector?: Injector): Injector | undefined => (held = injector ?? held);
