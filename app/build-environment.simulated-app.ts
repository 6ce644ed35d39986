/**
 * Combines production mode with the fake app on the local machine.
 */
export const buildEnvironment = { production: true, useFakeApp: true, appHost: 'http://127.0.0.1:4301' };

export { simulatedPhone as phoneStandIn } from './core/platform/simulated-phone';
