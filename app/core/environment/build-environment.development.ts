export const buildEnvironment = { production: false, useFakeApp: false, appHost: 'https://application.orvantis.example' };

export const phoneStandIn = undefined;

export const developerRoutes = [
  { path: 'blocs', loadComponent: () => import('app/shell/pages/blocs/blocks.page').then((m) => m.BlocksPage) },
];
