import { once } from 'node:events';
import { createServer, type AddressInfo } from 'node:net';
import { defineConfig } from '@playwright/test';
import { findChromium } from './tools/chromium.js';

// The end-to-end tests start their own simulator on free ports. Playwright runs this file in every process, and each one inherits the
// ports.
const names = ['SITE_PORT', 'PHONE_PORT', 'BACK_ENDS_PORT'];
const servers = names.map(() => createServer().listen(0, '127.0.0.1'));
await Promise.all(servers.map((server) => once(server, 'listening')));
servers.forEach((server, at) => {
  process.env[names[at]] ??= String((server.address() as AddressInfo).port);
  server.close();
});
const { SITE } = await import('./simulator/addresses.ts');

// Playwright only stops the simulator on SIGINT.
for (const signal of ['SIGTERM', 'SIGHUP'] as const) process.once(signal, () => process.emit('SIGINT'));

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: !!process.env['CI'],
  reporter: 'list',
  // Only `pictures.config.ts` takes pictures.
  ignoreSnapshots: true,
  timeout: 180_000,
  expect: { timeout: 60_000 },
  use: {
    baseURL: SITE,
    // Less than the time of a test, so that a click on a button that stays disabled reports its line and the button.
    actionTimeout: 60_000,
    // Turns animations off, so that pages change at once.
    contextOptions: { reducedMotion: 'reduce' },
    locale: 'fr-FR',
    timezoneId: 'Europe/Paris',
    trace: 'on-first-retry',
    launchOptions: { executablePath: findChromium() },
  },
  // Waits for the simulator's output, as a request to its URL might go through a proxy.
  webServer: { command: 'node simulator/server.ts', cwd: import.meta.dirname, wait: { stdout: /The back ends: / } },
});
