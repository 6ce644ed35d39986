// Runs journeys in the site that `npm start` serves, so that it needn't be built first.
Object.assign(process.env, { SITE_PORT: '4200', BACK_ENDS_PORT: '4301', PHONE_PORT: '4302' });
const { default: config } = await import('../playwright.config.ts');

export default { ...config, testDir: '.', webServer: undefined };
