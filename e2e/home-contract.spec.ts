/*
 * Follows a customer from the list of contracts to the guarantees of a home contract, on a screen
 * of phone size. Besides the normal path, the tests cover printing, details that fail to load, and
 * a contract that has ended. Failures are requested with staged headers, which stay in force for
 * the page until they are cleared.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, test } from './customer.ts';

test.use({ viewport: { width: 390, height: 844 } });

const HOME = '/contrats/habitation/0041730016';

test('a customer sees what the home insurance covers, and up to which amount', async ({ page }) => {
  await page.goto('/contrats');
  await page.getByText('Appartement, 12 rue des Tilleuls').click();
  await expect(page.getByText('Copropriétaire Occupant')).toBeVisible();
  await page.getByRole('button', { name: 'Garanties' }).click();
  await expect(page).toHaveTitle('Garanties – Contrat habitation – Espace client Orvantis');
  await page.getByRole('button', { name: 'Dégât des eaux' }).click();
  // Counts visible buttons only, so copies in closed parts of the page don't matter, but a second
  // open one would fail the test.
  await expect(page.getByRole('button', { name: 'Contacter' }).filter({ visible: true })).toHaveCount(1);
  // The printed page is not cut off, and has no buttons that lead to other pages.
  const ways = page.getByRole('button', { name: 'Modification de garantie' });
  // Proves that the button is there on the screen. Otherwise the check for print below would also
  // pass if it were missing altogether.
  await expect(ways).toBeVisible();
  await page.emulateMedia({ media: 'print' });
  await expect(ways).toBeHidden();
  await expect(page.getByRole('button', { name: 'Retour' })).toBeHidden();
  // The window is 844 pixels high. If the content scrolled inside a box of that height, the
  // document would be no higher than the window and the print would end there.
  expect(await page.evaluate(() => document.documentElement.scrollHeight)).toBeGreaterThan(1200);
  // "Retour" is hidden in print, so the click below needs the screen styles back.
  await page.emulateMedia({ media: 'screen' });
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(page).toHaveURL('/contrats');
  await expect(page).toHaveTitle('Mes contrats – Espace client Orvantis');
});

test('details can be loaded again after a failure', async ({ page }) => {
  await page.setExtraHTTPHeaders(stage({ call: 'GET /oapi/oapi-eci-ws/api/user/contrats/mrh/{numero}/details', status: 500 }));
  await page.goto(`${HOME}/garanties`);
  const retry = page.getByRole('button', { name: 'Réessayer' });
  await expect(retry).toBeVisible();
  await page.setExtraHTTPHeaders({});
  await retry.click();
  await expect(page.getByRole('button', { name: 'Dégât des eaux' })).toBeVisible();
});

test('a contract whose details cannot be loaded shows a message', async ({ page }) => {
  // Never cleared in this test, so the details also fail when the page of the contract is opened
  // directly below.
  await page.setExtraHTTPHeaders(stage({ call: 'GET /oapi/oapi-eci-ws/api/user/contrats/auto/{numero}/details', status: 500 }));
  await page.goto('/contrats');
  await page.getByText('Formule Tous Risques').click();
  await expect(page.locator('lx-sticky-box')).toContainText('technique');
  // The page of the contract still offers everything that doesn't need the details.
  await page.goto('/contrats/auto-moto/0041729380');
  await expect(page.getByRole('button', { name: 'Faire une autre demande' })).toBeVisible();
});

test.describe(() => {
  test.use({ login: 'toutes-familles' });

  test('an ended home contract shows that it no longer applies', async ({ page }) => {
    // The number of this contract contains a slash. Encoded as `%2F`, it stays within one segment
    // of the path instead of starting a new one.
    await page.goto('/contrats/habitation/0070%2F09005');
    await expect(page.getByText('Locataire')).toBeVisible();
    await page.getByRole('button', { name: 'Garanties' }).click();
    await page.getByRole('button', { name: 'Dégât des eaux' }).click();
    await expect(page.getByText("Ce contrat n'est pas en vigueur").filter({ visible: true })).toHaveCount(1);
  });
});
