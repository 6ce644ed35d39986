/*
 * Covers an individual retirement contract: filtering its operations, searching its funds,
 * starting a deposit and coping with failed calls. The first test reaches the contract through the
 * list, the others open CONTRACT directly. The last two groups each change one setting for their
 * whole group, the login or the headers, so that it applies from the first request on.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, test, type } from './customer.ts';

const CONTRACT = '/contrats/retraite-individuelle/448%2F310%2F2295';
const BACK_END = 'GET /apigee/vunret/api/user/contrats/retraite/{numero}/v1';

test("a customer finds last year's payments and the fact sheet of a fund", async ({ page }) => {
  await page.goto('/contrats');
  await page.getByText('Plan Retraite Avenir').click();
  await page.getByRole('button', { name: 'Opérations' }).click();
  await page.getByText('Appliquer un filtre').click();
  const filter = page.locator('ecl-modal');
  // Each date has three boxes, so the second date starts at box 3.
  for (const [at, day] of ['01012025', '31122025'].entries()) await type(filter.locator('lx-input-date input').nth(3 * at), day);
  await filter.getByText('Versement périodique').click();
  // The comma is the decimal sign, so payments of 150,00 € just pass this minimum.
  await type(filter.getByLabel('Montant minimum'), '149,5');
  // A sign without digits is no limit.
  await type(filter.getByLabel('Montant maximum'), '-');
  await filter.getByRole('button', { name: 'Appliquer' }).click();

  const payments = page.locator('ecl-operations').getByText('+150,00 €');
  await expect(payments).toHaveCount(10);
  await page.getByText('Voir toutes les opérations').click();
  // The short list stops at ten, the full list has all twelve of the year.
  await expect(payments).toHaveCount(12);
  await page.getByRole('button', { name: '05/12/2025' }).click();
  await expect(page.getByText('Montant net: 146,25 €')).toBeVisible();
  await page.getByRole('button', { name: 'Au 31/12/2025' }).click();
  // Without the date limit, payments from outside the year count too: 24 instead of 12.
  await expect(payments).toHaveCount(24);

  await page.getByRole('button', { name: 'Fonds', exact: true }).click();
  const search = page.getByPlaceholder('Rechercher par nom ou code ISIN');
  await type(search, 'divers');
  await page.getByRole('option', { name: 'Avenir Diversifié' }).click();
  await expect(page.getByText('Avenir Obligations')).toBeHidden();
  // Listens on the whole context, so that a response in a new tab counts too, and before the
  // click, so that an early one isn't missed.
  const factSheet = page.context().waitForEvent('response', (response) => response.url().endsWith('/VEZIR/XX0004480029.pdf'));
  await page.getByRole('button', { name: 'Avenir Diversifié' }).click();
  expect((await factSheet).ok()).toBe(true);
  // Emptying the search must bring back the funds that the chosen option had hidden.
  await search.press('ControlOrMeta+a');
  await search.press('Backspace');
  await expect(page.getByText('Avenir Obligations')).toBeVisible();
});

test('a deposit can be started if the contract allows one', async ({ page }) => {
  await page.goto(CONTRACT);
  await page.locator('lx-quick-action-bar').getByText('Faire un versement exceptionnel').click();
  await expect(page).toHaveURL(/\/retraite-individuelle\/versement-exceptionnel\/448%2F310%2F2295/);
});

test.describe(() => {
  test.use({ login: 'sans-mobile' });

  test('a customer who cannot make a deposit is told why', async ({ page }) => {
    await page.goto(CONTRACT);
    await page.locator('ecl-manage-block').getByText('Faire un versement exceptionnel').click();
    await expect(page.locator('ecl-modal')).toContainText('numéro de téléphone mobile');
    await expect(page.getByRole('status')).toBeHidden();
  });
});

test.describe(() => {
  test.use({
    extraHTTPHeaders: stage({ call: `${BACK_END}/repartion-epargne`, status: 500 }, { call: `${BACK_END}/projection-rente`, status: 500 }),
  });

  test('parts that cannot be loaded show a message, and the rest of the page stays', async ({ page }) => {
    await page.goto(CONTRACT);
    const funds = page.locator('ecl-fund-shares');
    await expect(funds).toContainText('Un problème technique temporaire');
    await expect(funds.getByRole('button', { name: 'Réessayer' })).toBeVisible();
    // One button for each of the two failing calls; a third would mean that another part had
    // failed too.
    await expect(page.getByRole('button', { name: 'Réessayer' })).toHaveCount(2);
    await expect(page.getByText('Clause bénéficiaire')).toBeVisible();
    await expect(page.getByText('Gérer mon contrat')).toBeVisible();
  });
});
