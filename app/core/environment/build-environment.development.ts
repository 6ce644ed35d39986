import { later } from '../platform/later';

export const buildEnvironment = { production: false, useFakeApp: false, appHost: 'https://application.orvantis.example' };

export const phoneStandIn = undefined;

export const developerRoutes = [
  { path: 'blocs', loadChildren: later(() => import('app/shell/pages/blocs/blocks.routes').then((m) => m.routes)) },
];
