/*
 * Follows an existing claim from the list to its details, and checks what customers see when data
 * can't be loaded or when they have no active contract. Errors come about in two ways: headers
 * from `stage()` ask the simulator for them, and `page.route()` changes or aborts requests in the
 * browser. The test of the menu is about the focus when two layers open together.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, test } from './customer.ts';

test('a customer sees the progress of a claim and whom to call', async ({ page, context }) => {
  await context.setExtraHTTPHeaders(stage({ call: 'GET /oapi/oapi-eci-ws/api/user/me/v2/visionClient', status: 500 }));
  await page.goto('/sinistres');
  const retry = page.getByRole('button', { name: 'Réessayer' });
  await expect(retry).toBeVisible();
  // Takes the staged error away. Otherwise the retry would get status 500 again.
  await context.setExtraHTTPHeaders({});
  await retry.click();
  await page.locator('lx-contract-card-first-level', { hasText: 'Sinistre n° 0026118734' }).getByText('En cours').click();
  await expect(page.getByRole('heading', { name: 'Historique de votre sinistre' })).toBeVisible();
  await expect(page.getByText('Un expert est désigné')).toBeVisible();
  await expect(page.getByRole('link', { name: '0199000645' })).toHaveAttribute('href', 'tel:0199000645');
  const guide = page.getByText("Comprendre le déroulement d'un sinistre");
  await expect(guide).toBeVisible();

  // The guarantee has no guide, and the contact for the claim can't be loaded.
  await page.route('**/workflow/v3/**', async (route) => {
    const response = await route.fetch();
    // Keeps the status and headers of the real reply and only changes the first DDEMRH in its
    // text.
    await route.fulfill({ response, body: (await response.text()).replace('DDEMRH', 'INCONNU') });
  });
  await page.route('**/calculpouvoirsintermediaire?*', (route) => route.abort());
  await page.reload();
  await expect(page.getByText('Un expert est désigné')).toBeVisible();
  // Comes after the text about the expert, as a guide is also hidden while the page is still
  // loading.
  await expect(guide).toBeHidden();
  await page.getByText('Vous avez des questions ?').click();
  // Without the contact for the claim, the question leads to the general contact page.
  await expect(page).toHaveURL('/contact?sujet=biens');
  await page.goBack();
  await expect(page).toHaveURL('/sinistres/detail/0026118734');
});

test('a menu that opens at the same moment as the choice of a claim leaves it the focus', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/sinistres');
  const buttons = page.getByRole('button', { name: /^(Menu|Déclarer un sinistre)$/ });
  await expect(buttons).toHaveCount(2);
  // `evaluateAll()` doesn't wait, hence the count before it. It passes the buttons in document
  // order, menu first. Both clicks happen in one go, which two calls of Playwright's `click()`
  // couldn't do, and the claim's button is clicked first.
  await buttons.evaluateAll(([menu, declare]: HTMLElement[]) => [declare, menu].forEach((button) => button.click()));
  await expect(page.locator('ecl-menu-panel')).toBeVisible();
  // If the menu was faster, the focus comes back to the modal itself, and not to the dialog inside.
  await expect(page.locator('ion-modal')).toBeFocused();
  // The next stop of the Tab key shows that the focus really is in the modal and not in the menu.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Fermer' })).toBeFocused();
});

test.describe('without an active contract', () => {
  test.use({ login: 'contrats-termines' });

  test('a customer can open the list of claims, but not declare one', async ({ page }) => {
    await page.goto('/sinistres');
    await expect(page.getByText("Vous n'avez aucun sinistre consultable")).toBeVisible();
    await expect(page.getByRole('button', { name: 'Déclarer un sinistre' })).toBeHidden();
  });
});
