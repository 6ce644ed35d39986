import type { Routes } from '@angular/router';
import type { PlatformPort } from '../platform/platform-port';

/** Settings that are fixed when the app is built. */
export const buildEnvironment = { production: true, useFakeApp: false, appHost: 'https://application.orvantis.example' };

/** Replaces the phone's plugins in a build that simulates the phone app in a browser. */
export const phoneStandIn: PlatformPort | undefined = undefined;

/** Pages for developers only. */
export const developerRoutes: Routes = [];
