import { later } from '../platform/later';

// The simulated phone app itself is at `localhost`. Its logins end with a redirect to `127.0.0.1`, where the same port serves the back
// ends.
export const buildEnvironment = { production: true, useFakeApp: true, appHost: `http://127.0.0.1:${location.port}` };

export { simulatedPhone as phoneStandIn } from '../platform/simulated-phone';

export const developerRoutes = [
  { path: 'blocs', loadChildren: later(() => import('app/shell/pages/blocs/blocks.routes').then((m) => m.routes)) },
];
