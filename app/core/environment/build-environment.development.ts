export const buildEnvironment = { production: false, useFakeApp: false, appHost: 'https://application.orvantis.example' };

export const phoneStandIn = undefined;
