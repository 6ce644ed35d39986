export const buildEnvironment = { production: true, useFakeApp: true };

export { simulatedPhone as phoneStandIn } from './core/platform/simulated-phone';
