import type { Injector } from '@angular/core';

let held: Injector | undefined;

/** Returns the app's root injector, for code that can't use `inject()`, or `undefined` until the app has started. */
export const appInjector = (): Injector | undefined => held;

export const setAppInjector = (injector: Injector): void => void (held = injector);
