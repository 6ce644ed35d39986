import { expect, test } from '@playwright/test';
import { findChromium } from '../tools/chromium.js';
import { test as customer } from './customer.ts';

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

customer.describe('where pages fade in', () => {
  customer.use({ contextOptions: { reducedMotion: 'no-preference' } });

  customer('the home page shows again on the way back', async ({ page }) => {
    await page.goto('/accueil');
    const contract = page.getByText('Formule Tous Risques').first();
    await contract.click();
    await expect(page).toHaveURL(/detail$/);
    await expect(contract).toBeHidden();
    await page.goBack();
    await expect(contract).toBeVisible();
  });
});
