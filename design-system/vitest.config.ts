/*
 * Runs the elements' tests in a headless Chromium, with real layout and shadow roots. Style sheets
 * that elements import are caught by the `scss` plugin before Vite's own handling, in two steps:
 * `resolveId` gives them a private name, and `load` compiles the file behind it.
 */
import { dirname, resolve } from 'node:path';
import { stencilVitestPlugin } from '@stencil/vitest/plugin';
import { defineVitestConfig } from '@stencil/vitest/config';
import { playwright } from '@vitest/browser-playwright';
import { compile } from 'sass';
import { findChromium } from '../tools/chromium.js';

/** Compiles the elements' style sheets into the functions that the element plugin expects. */
const scss = {
  name: 'scss',
  enforce: 'pre' as const,
  // From `/a/x.tsx`, the import `./x.scss?tag=x` becomes `\0scss:/a/x`. Without the ending, Vite
  // doesn't treat the module as a style sheet.
  resolveId: (id: string, from?: string) =>
    id.includes('.scss?tag=') ? '\0scss:' + resolve(dirname(from!), id.split('?')[0]).replace(/\.scss$/, '') : undefined,
  // The prefix `\0scss:` is six characters long, as `\0` is one.
  load: (id: string) =>
    id.startsWith('\0scss:') ? 'export default () => ' + JSON.stringify(compile(id.slice(6) + '.scss').css) : undefined,
};

export default defineVitestConfig({
  plugins: [scss, stencilVitestPlugin({ css: true })],
  optimizeDeps: {
    include: [
      '@stencil/core',
      '@stencil/core/internal/client',
      '@stencil/router',
      '@stencil/vitest',
      'chart.js',
      'imask',
      'swiper',
      'swiper/modules',
    ],
  },
  test: {
    root: import.meta.dirname,
    include: ['src/**/*.spec.tsx'],
    setupFiles: ['test-setup.ts'],
    retry: process.env['CI'] ? 2 : 0,
    testTimeout: 60_000,
    browser: {
      enabled: true,
      headless: true,
      connectTimeout: 300_000,
      screenshotFailures: false,
      // The customers' time zone, in which some days have 23 or 25 hours.
      provider: playwright({ launchOptions: { executablePath: findChromium() }, contextOptions: { timezoneId: 'Europe/Paris' } }),
      instances: [{ browser: 'chromium' }],
    },
  },
});
