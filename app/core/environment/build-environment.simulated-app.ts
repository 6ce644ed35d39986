import { later } from '../platform/later';

// By this name, the simulated phone's port answers as the back ends do.
export const buildEnvironment = { production: true, useFakeApp: true, appHost: `http://127.0.0.1:${location.port}` };

export { simulatedPhone as phoneStandIn } from '../platform/simulated-phone';

export const developerRoutes = [
  { path: 'blocs', loadChildren: later(() => import('app/shell/pages/blocs/blocks.routes').then((m) => m.routes)) },
];
