/*
 * Checks the pages about contracts and the home page, above all when an answer is slow, fails or
 * makes no sense. `stage()` describes such answers in headers that the browser sends along with
 * its requests. Where they hold for a whole test, they are set with `test.use()`, and where the
 * trouble has to end midway, the test sets and clears them itself. Many checks go back in the
 * history, because earlier pages can stay in the document and need the right state when they are
 * shown again.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, test } from './customer.ts';

test('a document opens from the page of its contract, and going back leads to the list', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/contrats');
  await page.getByText('Garantie Famille').click();
  await expect(page.getByRole('heading', { name: 'Informations contrat' })).toBeVisible();
  await page.getByRole('button', { name: 'Documents' }).click();
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Avis d’échéance' }).click();
  await (await opened).close();
  await page.getByRole('button', { name: 'Retour' }).click();
  // More than one such title can be in the document, and `last()` picks one, as an ambiguous
  // locator would fail.
  await expect(page.getByRole('heading', { name: 'Mes contrats' }).last()).toBeVisible();
  await expect(page).toHaveURL('/contrats');
});

test('at the end of a long contract, the tabs are still in sight, and another one begins at its top', async ({ page }) => {
  await page.goto('/contrats/auto-moto/0041729380/detail');
  await page.getByText('Rechercher un garage agréé').scrollIntoViewIfNeeded();
  const documents = page.getByRole('button', { name: 'Documents', exact: true });
  // With a ratio of 1, the whole button has to be in sight, not just an edge of it.
  await expect(documents).toBeInViewport({ ratio: 1 });
  await documents.click();
  // The title would be out of sight if the new tab kept the scroll position of the old one.
  await expect(page.getByRole('heading', { name: 'Documents et attestations' })).toBeInViewport({ ratio: 1 });
});

// The first answer is an error by its status. The second has a body that can't be read as JSON, so
// it only fails when it is parsed.
for (const [what, answer] of [
  ['fails', { status: 500 }],
  ['makes no sense', { body: '<html>' }],
] as const) {
  test.describe(() => {
    test.use({ extraHTTPHeaders: stage({ call: 'GET /oapi/oapi-eci-ws/api/user/contrats/{numero}/reduit', ...answer }) });

    test(`an answer about a contract that ${what} keeps the customer in the list and shows a message`, async ({ page }) => {
      await page.goto('/contrats');
      await page.getByText('Garantie Famille').click();
      await expect(page.locator('lx-sticky-box')).toContainText('technique');
      // This is the sign of loading that the tests of slow contracts wait for. It must not stay
      // after a failure.
      await expect(page.getByRole('status')).toBeHidden();
      await expect(page.getByRole('heading', { name: 'Mes contrats' }).last()).toBeVisible();
    });
  });
}

test.describe(() => {
  const [delay, contracts] = [30_000, '/oapi/oapi-eci-ws/api/user/contrats'];
  // Both calls are delayed by 30 seconds in both tests, so it doesn't matter which of them a
  // contract needs.
  const slow = [`GET ${contracts}/{numero}/reduit`, `GET ${contracts}/mrh/{numero}/details`].map((call) => ({ call, delay }));
  test.use({ extraHTTPHeaders: stage(...slow), viewport: { width: 390, height: 844 } });

  for (const contract of ['Garantie Famille', 'Appartement, 12 rue des Tilleuls']) {
    test(`a customer can go back while a slow contract is loading (${contract})`, async ({ page }) => {
      await page.goto('/accueil');
      await page.getByRole('button', { name: 'Menu' }).last().click();
      // The second click must not add another entry to the history, as a single step back has to
      // reach the home page.
      await page.locator('ecl-side-menu').getByText('Mes contrats').dblclick();
      await expect(page).toHaveURL('/contrats');
      await page.getByText(contract).last().click();
      // Makes sure that the contract is still loading when the customer goes back.
      await expect(page.getByRole('status')).toBeVisible();
      await page.goBack();
      await expect(page.getByRole('heading', { name: 'BONJOUR CAMILLE' })).toBeVisible();
      // The delayed answer may still be on its way, but the sign of loading has to be gone
      // already.
      await expect(page.getByRole('status')).toBeHidden();
    });
  }
});

test('data that the home page could not load is there when the customer comes back', async ({ page }) => {
  // The delay of 60 seconds is longer than the 30 seconds that the click below may take, so the
  // click fails if the page waits for this answer.
  const ofAnnuities = { call: 'GET /apigee/vunclient/api/private/clients/v1/documents', delay: 60_000 };
  const ofRetirement = { call: 'GET /apigee/vunret/{contract}/infos-generales', delay: 60_000 };
  const documents = { call: 'GET /oapi/oapi-eci-ws/api/user/contrats/documents', status: 500 };
  await page.setExtraHTTPHeaders(stage(documents, ofAnnuities, ofRetirement));
  await page.goto('/accueil');
  // The page doesn't wait for slow requests.
  await page.getByRole('button', { name: 'Voir toutes mes demandes' }).click({ timeout: 30_000 });
  // The home page stays in the document and also has a list of requests.
  const request = page.locator('ecl-demandes-page ecl-fast-tracking');
  await request.getByRole('button').first().click();
  await expect(request.getByRole('heading', { level: 3 }).first()).toBeVisible();
  // From here on the calls are answered normally. The page isn't reloaded, so the home page has to
  // ask again by itself when it is shown.
  await page.setExtraHTTPHeaders({});
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Derniers documents' })).toBeVisible();
});

test('the home page shows the news about all contracts, wherever the customer comes from', async ({ page }) => {
  // The home page only asks for the payments of the last two years.
  await page.clock.setFixedTime('2026-12-15');
  // The number of the contract contains slashes. As %2F they stay within one part of the path.
  await page.goto('/contrats/sante/6300%2F08125%2F01%2F001/remboursements');
  // Enters the home page from within the app, after a page that only concerns one contract. The
  // reload below enters it directly, and both ways have to give the same list, newest payment
  // first.
  await page.getByRole('button', { name: 'Accueil', exact: true }).click();
  const last = page.locator('ecl-home-reimboursement-list').getByRole('button');
  await expect(last).toContainText(['09/12/2026', '03/12/2026', '12/11/2026']);
  await page.reload();
  await expect(last).toContainText(['09/12/2026', '03/12/2026', '12/11/2026']);
  await expect(page.getByText("Nouvelle proposition d'arbitrage")).toBeVisible();
});

test.describe(() => {
  test.use({ login: 'toutes-familles' });

  for (const [link, contract, fields] of [
    ['Gérer mes salariés', '6300/04417/01', ['method']],
    ['Suivre la performance des fonds', '0070016165', ['appelant', 'jetonId', 'transitionId', 'appliIvo', 'siteCode', 'donneesXML']],
  ] as const) {
    test(`"${link}" opens the partner's site with the required data`, async ({ page }) => {
      // Turns 6300/04417/01 into 6300%2F04417%2F01, so that the slashes don't split the path.
      await page.goto(`/contrats/${encodeURIComponent(contract)}`);
      const opened = page.waitForEvent('popup');
      await page.getByRole('button', { name: link }).click();
      // The names have to match exactly, and the same window is used for all of them, as a promise
      // can be awaited repeatedly.
      for (const field of fields) await expect((await opened).getByText(field, { exact: true })).toBeVisible();
    });
  }
});
