import { buildEnvironment } from 'app/core/environment/build-environment';

/** Origin of the phone app's redirect URL at the identity provider. No page answers there: the hidden browser stops at this URL. */
export const APP_HOST: string = buildEnvironment.appHost;
