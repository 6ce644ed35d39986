/**
 * Switches off production mode and the fake app.
 */
export const buildEnvironment = { production: false, useFakeApp: false };

/**
 * Keeps the export that the simulated build fills with `simulatedPhone`.
 */
export const phoneStandIn = undefined;
