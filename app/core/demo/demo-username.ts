/** Whoever logs in under this name sees the app with recorded data, without any back end. */
export const DEMO_USERNAME = 'DEMO2026';
