import { type Page, expect, test } from '@playwright/test';
import { type } from './customer.ts';
import { expectUsable } from './whole.ts';

/** Simulates the browser's offer to install the site. Returns whether the app has taken the offer over. */
const offer = (page: Page) => page.evaluate(() => !dispatchEvent(new Event('beforeinstallprompt', { cancelable: true })));

test('a visitor is invited to install the app until they decline for good', async ({ page }) => {
  await page.goto('/connexion');
  const link = page.getByRole('button', { name: 'Mentions légales' });
  await link.focus();
  await expect.poll(() => offer(page)).toBe(true);
  const invitation = page.getByRole('dialog', { name: 'Installer Mon Orvantis' });
  await expect(invitation).toBeFocused();
  await expectUsable(page);
  // With the keyboard, the focus moves through the buttons in a circle.
  for (const [key, name] of [
    ['Tab', 'Fermer'],
    ['Shift+Tab', 'Ne plus me le proposer'],
    ['Shift+Tab', 'Plus tard'],
    ['Tab', 'Ne plus me le proposer'],
    ['Tab', 'Fermer'],
  ]) {
    await page.keyboard.press(key);
    await expect(page.getByRole('button', { name })).toBeFocused();
  }
  await page.keyboard.press('Escape');
  await expect(invitation).toHaveCount(0);
  await expect(link).toBeFocused();

  // Two offers in a row only open one modal.
  await offer(page);
  await offer(page);
  await page.getByRole('button', { name: 'Ne plus me le proposer' }).click();
  await expect(invitation).toHaveCount(0);
  await page.reload();
  // Waits until the app has started: from then on, it would take over an offer.
  await page.waitForFunction(() => window.tagRecords?.length);
  expect(await offer(page)).toBe(false);
});

test('a tap at the same moment as the invitation still works', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/connexion');
  await expect.poll(() => offer(page)).toBe(true);
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('button', { name: 'Urgence' }).evaluate((button: HTMLElement) => {
    button.click();
    dispatchEvent(new Event('beforeinstallprompt', { cancelable: true }));
  });
  await expect(page.getByText('Assistance habitation')).toBeVisible();
});

test('a visitor who is typing or has a modal open is not invited', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/connexion');
  await expect.poll(() => offer(page)).toBe(true);
  // From now on, the invitation's code is loaded, so it could open at once.
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const name = page.getByLabel('Identifiant', { exact: true });
  await name.focus();
  await offer(page);
  await type(name, 'particulier');
  await page.getByRole('button', { name: 'Urgence' }).click();
  await expect(page.getByText('Assistance habitation')).toBeVisible();
  await offer(page);
  // Closes one modal only.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
