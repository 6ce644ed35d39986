import type { Routes } from '@angular/router';
import type { PlatformPort } from '../platform/platform-port';

/** What is fixed when the app is built. */
export const buildEnvironment = { production: true, useFakeApp: false, appHost: 'https://application.orvantis.example' };

/** Takes the place of the phone's plugins in a build that behaves as the phone app in a browser. */
export const phoneStandIn: PlatformPort | undefined = undefined;

/** Pages for developers alone. */
export const developerRoutes: Routes = [];
