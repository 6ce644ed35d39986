/*
 * Checks where the browser's back and forward buttons lead and what the customer finds there:
 * emptied fields, a covered page, or the former place and focus. The first two tests use
 * Playwright's plain `test` and call `logIn` themselves, as the login belongs to the history they
 * examine; the others run with the `customer` test and open customer pages directly. Their steps
 * build on each other, since each `goBack` depends on the entries that earlier navigations left.
 */
import { expect, test } from '@playwright/test';
import { BACK_ENDS_PORT, SITE } from '../simulator/addresses.ts';
import { findChromium } from '../tools/chromium.js';
import { logIn, test as customer, type } from './customer.ts';

// Turns on the back/forward cache, as in a customer's browser.
test.use({ launchOptions: { executablePath: findChromium(), ignoreDefaultArgs: ['--disable-back-forward-cache'] } });

test('going back from the identity provider shows an empty login page', async ({ page }) => {
  // The login ends on this substitute page, whose text proves that the login page was really left
  // before going back.
  await page.route('**/auth?*', (route) => route.fulfill({ body: 'Panne' }));
  await page.goto('/connexion');
  // Without `exact`, a longer label containing these words would match too, and Playwright refuses
  // to read a value from several elements.
  const password = page.getByLabel('Mot de passe', { exact: true });
  await logIn(page);
  await expect(page.getByText('Panne')).toBeVisible();
  await page.goBack();
  await expect(password).toHaveValue('');
  await expect(page.getByRole('status')).toHaveCount(0);
});

test('a customer who comes from another site and logs in requests one callback, sees its confirmation and can go back to that site', async ({
  page,
}) => {
  const site = `http://localhost:${BACK_ENDS_PORT}/partners/site`;
  await page.goto(site);
  // The document itself navigates, as with a followed link, while `page.goto` would act like a
  // typed address.
  await page.evaluate((address) => location.assign(address), `${SITE}/contact/demande-rappel`);
  await logIn(page);
  await page.getByRole('radio').nth(1).check();
  await page.getByRole('combobox', { name: 'Choisissez une plage horaire' }).click();
  await page.getByRole('option', { name: 'Matin' }).click();
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page.getByText('Votre demande a bien été prise en compte')).toBeVisible();
  await expect(page).toHaveURL('/contact');
  // One step back from the confirmation has to reach the other site, so neither the login nor the
  // form may remain as an entry in between.
  await page.goBack();
  await expect(page).toHaveURL(site);
});

customer("after the session's end, going back covers the former page until it is loaded again", async ({ page }) => {
  await page.goto('/accueil');
  await expect(page.getByRole('heading', { name: 'BONJOUR CAMILLE' })).toBeVisible();
  // With this answer, the browser stays on the page, as it does while it waits for one.
  await page.route('/accueil', (route) => route.fulfill({ status: 204 }));
  await page.evaluate(() => {
    // This time lies at the start of 1970, so the session is long over. It has to be stored before
    // the event, because `dispatchEvent` runs the listeners at once.
    sessionStorage.setItem('id_token_expires_at', '1');
    // What the browser sends when it restores a page.
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  });
  // `isVisible` doesn't wait, unlike the `expect` calls on locators: the cover must already be
  // there when the event has been handled.
  expect(await page.locator('#start').isVisible()).toBe(true);
});

customer.describe('when pages fade in', () => {
  customer.use({ contextOptions: { reducedMotion: 'no-preference' } });

  customer('going back shows the previous page at the same place, also after several quick steps', async ({ page }) => {
    await page.goto('/accueil');
    const contract = page.getByRole('button', { name: 'Formule Tous Risques' }).first();
    const title = page.getByRole('heading', { name: 'Informations contrat' });
    // Opening the contract with the keyboard puts the focus on its button, where it is expected
    // again after going back.
    await contract.press('Enter');
    await expect(title).toBeVisible();
    await expect(contract).toBeHidden();
    await page.goBack();
    await expect(contract).toBeFocused();
    await expect(title).toBeHidden();

    // Waits after each step in the history: the browser drops a step if it hasn't taken the previous one yet.
    await page.evaluate(async () => {
      // Starting from the home page, these steps lead to the contract, home and to the contract
      // again, which is why the contract's title is expected afterwards.
      for (const step of [1, -1, 1]) {
        history.go(step);
        // `history.go` returns before the step is taken, so the listener is still added in time.
        await new Promise((taken) => addEventListener('popstate', taken, { once: true }));
      }
    });
    await expect(title).toBeInViewport();
    await expect(contract).toBeHidden();
    await page.getByRole('button', { name: 'Accueil', exact: true }).press('Enter');
    const greeting = page.getByRole('heading', { name: 'BONJOUR CAMILLE' });
    // A newly opened page puts the focus on its heading, whereas going back returned it to the
    // button. The focused heading must not show an outline.
    await expect(greeting).toBeFocused();
    await expect(greeting).toHaveCSS('outline-style', 'none');
  });
});

customer('going back keeps the place on the page, and opening the page again starts at its top', async ({ page }) => {
  const change = page.getByRole('button', { name: 'Modifier mon IBAN' });
  const iban = page.getByRole('textbox', { name: /^IBAN/ });
  await page.goto('/accueil');
  const contract = page.getByText('Contrat : 0041730016').first();
  await contract.click();
  await change.click();
  await type(iban, 'FR76 9905');
  // The previous pages are kept, but react to neither taps nor keys.
  await expect(page.locator('ecl-page-container ion-router-outlet > .ion-page:not([inert])')).toHaveCount(1);
  await page.goBack();
  await expect(change).toBeInViewport();
  // Going forward and back once more shows that the place survives a second return, too.
  await page.goForward();
  await page.goBack();
  await expect(change).toBeInViewport();
  await page.goBack();
  await expect(contract).toBeInViewport();

  await page.getByRole('button', { name: 'Mentions légales' }).click();
  await expect(contract).toBeHidden();
  await page.getByRole('button', { name: 'Accueil', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'BONJOUR CAMILLE' })).toBeInViewport();

  // A page that is open to visitors, too, still knows the customer after a reload.
  await page.getByRole('button', { name: 'Mentions légales' }).click();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Mon profil' })).toBeVisible();
});
