/*
 * Guards two promises of the page header: a click in it leaves the mouse wheel working, and a menu
 * opened from it stays attached to its lower edge when the window changes size.
 */
import { expect, test } from './customer.ts';

test('after a click in the header, the mouse wheel scrolls the page', async ({ page }) => {
  await page.goto('/accueil');
  await page.getByRole('button', { name: 'Mes contrats', exact: true }).click();
  const title = page.getByRole('heading', { name: 'Mes contrats', level: 1 });
  await expect(title).toBeInViewport();
  await expect(page.locator('ecl-home-page')).toBeHidden();
  await page.mouse.wheel(0, 500);
  await expect(title).not.toBeInViewport();
});

test('an open menu stays below the header when a tablet is turned', async ({ page }) => {
  const bottom = () => page.locator('ecl-navigation-header').evaluate((header) => header.getBoundingClientRect().bottom);
  const menu = page.locator('ecl-menu-panel');
  await page.setViewportSize({ width: 820, height: 1180 });
  await page.goto('/contrats');
  await page.getByRole('button', { name: 'Mon profil' }).click();
  await expect(menu).toBeVisible();
  const former = await bottom();
  await page.setViewportSize({ width: 1180, height: 820 });
  // Polls because the layout follows the new size with a delay. Reading the edge too early would
  // compare the menu with the former position.
  await expect.poll(bottom).toBeGreaterThan(former);
  await expect(menu).toHaveCSS('top', `${await bottom()}px`);
});
