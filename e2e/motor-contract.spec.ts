/*
 * Follows a customer through the pages of a motor contract in a window as narrow as a phone. The
 * common path from the list to an excess, a document and back is one helper, which is given the
 * way a document opens: as a new tab on the web site, or in the viewer of the phone app. The same
 * steps thus run for a normal customer, for the demo and for the phone app. The other tests open a
 * contract by its address and check single states of it.
 */
import type { Page } from '@playwright/test';
import { PHONE } from '../simulator/addresses.ts';
import { expect, logIn, test } from './customer.ts';

test.use({ viewport: { width: 390, height: 844 } });

/** Goes from the list of contracts to an excess and a document, and back. `opening` waits for the document that the tap opens. */
async function readExcessAndDocument(page: Page, opening: (page: Page) => Promise<unknown>): Promise<void> {
  // If the test comes from the home page, that page is still in the document and has the same list.
  await page.locator('ecl-contracts').getByRole('button', { name: 'AUTO Formule Tous Risques' }).click();
  await expect(page.getByRole('heading', { name: 'Informations contrat' })).toBeVisible();
  await page.getByRole('button', { name: 'Garanties' }).click();
  await page.getByRole('button', { name: 'Bris de glace' }).click();
  await expect(page.getByText('Franchise de 75 €')).toBeVisible();
  await page.getByRole('button', { name: 'Documents' }).click();
  // Starts waiting before the tap, since a popup that opens before anyone listens would be missed.
  // The promise is awaited only after the tap that fulfils it.
  const opened = opening(page);
  await page.getByRole('button', { name: 'Avis d’échéance' }).first().click();
  await opened;
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(page.getByRole('heading', { name: 'Mes contrats' }).last()).toBeVisible();
  await expect(page).toHaveURL('/contrats');
}

async function tab(page: Page): Promise<void> {
  const opened = await page.waitForEvent('popup');
  await opened.close();
}

/** Checks that the phone's viewer opens the PDF that was written to the cache. */
async function viewer(page: Page): Promise<void> {
  const calls = () => page.evaluate("phoneCalls.filter(({ call }) => ['files.write', 'files.open'].includes(call))");
  // The comparison covers the whole filtered list, so a second write, a missing open or the
  // reverse order fails. Polling is needed because the app makes these calls some time after the
  // tap.
  await expect.poll(calls).toEqual([
    { call: 'files.write', arguments: [expect.stringMatching(/^Avis d’échéance.*\.pdf$/), expect.stringMatching(/^JVBERi/)] },
    { call: 'files.open', arguments: [expect.stringMatching(/\.pdf$/), 'application/pdf'] },
  ]);
}

async function openContractsFromHome(page: Page): Promise<void> {
  await expect(page).toHaveURL('/accueil');
  await page.getByRole('button', { name: 'Menu' }).last().click();
  await page.getByRole('dialog', { name: 'Menu' }).getByText('Mes contrats', { exact: true }).click();
  // Waits until the home page is gone, as it has the same list.
  await expect(page.getByRole('heading', { name: 'BONJOUR' })).toBeHidden();
}

test('the guarantee shows the excess, a document opens, and going back leads to the list', async ({ page }) => {
  await page.goto('/contrats');
  await readExcessAndDocument(page, tab);
});

test('a customer who has opened the address page can go back to the request for a statement', async ({ page }) => {
  await page.goto('/contrats/auto-moto/0041729380');
  await page.getByRole('button', { name: "Demander un relevé d'information" }).click();
  await page.getByText('Non', { exact: true }).click();
  await page.getByRole('button', { name: 'Je déclare mon déménagement' }).click();
  await expect(page).toHaveURL('/parametres/modification-adresse');
  await page.goBack();
  // The button is enabled only if the answer "Non" outlasted the visit to the address page. The
  // reload then checks that it doesn't live in memory alone.
  await expect(page.getByRole('button', { name: 'Recevoir mon relevé' })).toBeEnabled();
  await page.reload();
  await expect(page.getByText('RENAULT')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Recevoir mon relevé' })).toBeEnabled();
});

test('an ended contract shows that it no longer applies', async ({ page }) => {
  await page.goto('/contrats/auto-moto/0029305561');
  await expect(page.getByRole('heading', { name: 'Informations contrat' })).toBeVisible();
  await page.getByRole('button', { name: 'Garanties' }).click();
  await page.getByRole('button', { name: 'Assistance 0 km' }).click();
  await expect(page.getByText("Ce contrat n'est pas en vigueur").filter({ visible: true })).toHaveCount(1);
});

test.describe(() => {
  test.use({ login: '' });

  test('the demo shows the excess and opens a document, too', async ({ page }) => {
    await page.goto('/connexion');
    await logIn(page, 'DEMO2026');
    await openContractsFromHome(page);
    await readExcessAndDocument(page, tab);
  });

  test.describe(() => {
    // Applies to this inner group only, so the demo test above still runs on the web site.
    test.use({ baseURL: PHONE });

    test('the phone app shows the excess, and opens a document in its viewer', async ({ page }) => {
      await page.goto('/connexion');
      await logIn(page);
      // Declines the fingerprint login, which the phone app offers between the login and the home
      // page.
      await page.getByRole('button', { name: 'Annuler' }).click();
      await openContractsFromHome(page);
      await readExcessAndDocument(page, viewer);
    });
  });
});
