import { defineConfig } from '@playwright/test';
import { SITE } from './simulator/addresses.ts';
import { findChromium } from './tools/chromium.js';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: !!process.env['CI'],
  // A machine that builds for others at the same time may lose a race once; what is broken fails each time.
  retries: process.env['CI'] ? 2 : 0,
  reporter: 'list',
  timeout: 180_000,
  expect: { timeout: 60_000 },
  use: {
    baseURL: SITE,
    // Pages change at once.
    contextOptions: { reducedMotion: 'reduce' },
    locale: 'fr-FR',
    timezoneId: 'Europe/Paris',
    trace: process.env['CI'] ? 'on-first-retry' : 'retain-on-failure',
    launchOptions: { executablePath: await findChromium() },
  },
  webServer: { command: 'node simulator/server.ts', url: SITE, reuseExistingServer: !process.env['CI'] },
});
