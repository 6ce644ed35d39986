import type { Page } from '@playwright/test';
import { expect, test } from './customer.ts';

test.use({ viewport: { width: 390, height: 844 } });

async function readExcessAndDocument(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'AUTO Formule Tous Risques' }).click();
  await expect(page.getByRole('heading', { name: 'Informations contrat' })).toBeVisible();
  await page.getByRole('button', { name: 'Garanties' }).click();
  await page.getByRole('button', { name: 'Bris de glace' }).click();
  await expect(page.getByText('Franchise de 75 €')).toBeVisible();
  await page.getByRole('button', { name: 'Documents' }).click();
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Avis d’échéance' }).first().click();
  await (await opened).close();
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(page.getByRole('heading', { name: 'Mes contrats' }).last()).toBeVisible();
  await expect(page).toHaveURL('/contrats');
}

test('what a claim costs stands with the guarantee, a document opens, and the way back leads to the list', async ({ page }) => {
  await page.goto('/contrats');
  await readExcessAndDocument(page);
});

test.describe(() => {
  test.use({ login: '' });

  test('the demo shows the same', async ({ page }) => {
    await page.goto('/connexion');
    await page.getByLabel('Identifiant', { exact: true }).fill('DEMO2026');
    await page.getByLabel('Mot de passe', { exact: true }).fill('Orvantis-2026');
    await page.getByRole('button', { name: 'Me connecter' }).click();
    await page.getByRole('button', { name: 'Accéder à mon espace client' }).click();
    await expect(page).toHaveURL('/accueil');
    await page.getByRole('button', { name: 'Menu' }).last().click();
    await page.getByRole('dialog', { name: 'Menu' }).getByText('Mes contrats', { exact: true }).click();
    // The home page has the same list, and goes last.
    await expect(page.getByRole('heading', { name: 'BONJOUR' })).toBeHidden();
    await readExcessAndDocument(page);
  });
});
