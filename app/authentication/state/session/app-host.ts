import { buildEnvironment } from 'app/core/environment/build-environment';

/** The phone app's address at the identity provider: no page answers there, the hidden browser's way back ends at it. */
export const APP_HOST: string = buildEnvironment.appHost;
