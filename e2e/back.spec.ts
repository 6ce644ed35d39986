import { expect, test } from '@playwright/test';
import { findChromium } from '../tools/chromium.js';

// Like a customer's browser, this one keeps the pages that are left as they are.
test.use({ launchOptions: { executablePath: await findChromium(), ignoreDefaultArgs: ['--disable-back-forward-cache'] } });

test('the way back from the identity provider leads to an empty login page', async ({ page }) => {
  await page.route('**/auth?*', (route) => route.fulfill({ body: 'Panne' }));
  await page.goto('/connexion');
  const password = page.getByLabel('Mot de passe', { exact: true });
  await page.getByLabel('Identifiant', { exact: true }).fill('particulier');
  await password.fill('Orvantis-2026');
  await page.getByRole('button', { name: 'Me connecter' }).click();
  await expect(page.getByText('Panne')).toBeVisible();
  await page.goBack();
  await expect(password).toHaveValue('');
  await expect(page.getByRole('status')).toHaveCount(0);
});
