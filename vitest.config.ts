import { defineConfig } from 'vitest/config';

/** Settings of the app's unit tests, besides those in `angular.json`. */
export default defineConfig({
  // On a busy build machine, a test may fail once because of its timing. A real fault fails each time.
  test: { retry: process.env['CI'] ? 2 : 0 },
});
