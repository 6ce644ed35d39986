/** With this user name, the app shows recorded data and needs no back end. */
export const DEMO_USERNAME = 'DEMO2026';
