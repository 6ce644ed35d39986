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
