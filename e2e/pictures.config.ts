// Takes a picture of every screen and every element, and compares it with the one from before a change. README.md, "Upgrading
// dependencies", explains how.
import { defineConfig } from '@playwright/test';
import config from '../playwright.config.ts';

export default defineConfig(config, {
  testDir: '.',
  testMatch: ['screens.spec.ts', 'elements.pictures.ts'],
  ignoreSnapshots: false,
  snapshotPathTemplate: '../dist/pictures/{arg}{ext}',
  expect: { toHaveScreenshot: { stylePath: 'pictures.css', threshold: 0.005 } },
  reporter: [['list'], ['html', { open: 'never' }]],
});
