import { AxeBuilder } from '@axe-core/playwright';
import { type Page, expect, test } from '@playwright/test';

/** The browser offers to install the site; tells whether the app has taken the matter over. */
const offer = (page: Page) => page.evaluate(() => !dispatchEvent(new Event('beforeinstallprompt', { cancelable: true })));

test('a visitor is invited to install the app, until they never want to be asked again', async ({ page }) => {
  await page.goto('/connexion');
  const link = page.getByRole('button', { name: 'Mentions légales' });
  await link.focus();
  await expect.poll(() => offer(page)).toBe(true);
  const invitation = page.getByRole('dialog', { name: 'Installer Mon Orvantis' });
  await expect(invitation).toBeFocused();
  expect((await new AxeBuilder({ page }).analyze()).violations).toEqual([]);
  await page.keyboard.press('Escape');
  await expect(invitation).toHaveCount(0);
  await expect(link).toBeFocused();

  await offer(page);
  await page.getByRole('button', { name: 'Ne plus me le proposer' }).click();
  await expect(invitation).toHaveCount(0);
  await page.reload();
  // The tag containers start before the app takes any offer over.
  await page.waitForFunction(() => window.tagRecords?.length);
  expect(await offer(page)).toBe(false);
});
