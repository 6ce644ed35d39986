import { globSync, readFileSync } from 'node:fs';
import { AxeBuilder } from '@axe-core/playwright';
import { type Page, expect } from '@playwright/test';

const families = new Set(
  globSync('assets/i18n/*.json').flatMap((file) => Object.keys(JSON.parse(readFileSync(file, 'utf8'))).map((key) => key.split('.')[0])),
);
/** Returns the translation keys in a text. A missing translation is shown as its key. */
const rawKeys = (text: string) => (text.match(/[\w-]+(\.[\w-]+)+/g) ?? []).filter((word) => families.has(word.split('.')[0]));

const brokenPictures = (pictures: (HTMLElement | SVGElement)[]) =>
  (pictures as HTMLImageElement[])
    .filter((picture) => picture.complete && !picture.naturalWidth && picture.checkVisibility())
    .map(({ outerHTML }) => outerHTML);

/**
 * Checks that the page is accessible, once late content is there. To take only a third of the time, leaves out the frames of other sites
 * and the list of passed checks.
 */
export async function expectUsable(page: Page): Promise<void> {
  await expect(async () => {
    const { violations } = await new AxeBuilder({ page })
      .setLegacyMode(true)
      .options({ resultTypes: ['violations'] })
      .analyze();
    expect(violations).toEqual([]);
  }).toPass({ timeout: 60_000 });
}

/** Checks that the visible page has all its texts and pictures, fits the window and is accessible. */
export async function expectWhole(page: Page): Promise<void> {
  await expect(page.getByRole('status')).toHaveCount(0);
  // Waits for the footer's links, which come last. Pages below this one only get theirs later.
  await expect(page.locator(':is(.marks-place, h2:empty):not(.ion-page-hidden *)')).toHaveCount(0);
  expect(rawKeys(await page.locator('body').innerText())).toEqual([]);
  // Browsers show the page's title in the tab, and the attribute `title` under the mouse.
  const titles = await page.locator('[title]').evaluateAll((named) => named.map((each) => each.getAttribute('title')));
  expect(rawKeys([await page.title(), ...titles].join('\n'))).toEqual([]);
  expect(await page.locator('img').evaluateAll(brokenPictures)).toEqual([]);
  expect(await page.evaluate(() => document.documentElement.scrollWidth - innerWidth)).toBeLessThanOrEqual(0);
  await expectUsable(page);
}
