/*
 * Compares the main part of each showcase page, opened at one of its elements, with a stored
 * picture, at a narrow and a wide width.
 */
import { expect, test } from '@playwright/test';
import { pages } from '../design-system/showcase/pages.js';

for (const { address, elements } of pages) {
  for (const element of elements) {
    for (const width of [390, 1280]) {
      test(`${element} at ${width} px`, async ({ page }) => {
        await page.setViewportSize({ width, height: 844 });
        // Calendars, countdowns and the like must look the same each time.
        await page.clock.setFixedTime('2026-03-10T10:00:00');
        // Fixing the time does not stop repeating timers, which could still change the page
        // between two shots.
        await page.addInitScript('setInterval = () => 0');
        await page.goto(`/elements/ui-showcase/${address}#${element}`);
        await expect(page.getByRole('heading', { name: 'États', exact: true })).toBeVisible();
        await expect(page.locator('main')).toHaveScreenshot();
      });
    }
  }
}
