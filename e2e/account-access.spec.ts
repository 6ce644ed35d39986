/*
 * Plays the ways to an account as a customer would: creating one, asking for a lost identifier or
 * password, and activating a prepared one. The typed names, numbers and logins decide how the
 * simulator answers, while failures and delays are staged through headers of the browser context.
 * These headers stay until they are set again, so a test has to replace them before it expects a
 * normal answer. Many checks concern the browser's own buttons: which entries survive going back,
 * and which steps can still be reached.
 */
import { PHONE, SITE } from '../simulator/addresses.ts';
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, setOffline, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

test.use({ login: '' });

/**
 * Creating an account, recovering an identifier and getting a password end in this same call.
 * Staging it leaves the answers to the other calls as they are.
 */
const REQUEST = 'POST /oapi/oapi-eci-ws/api/users/accounts/activation/v6/demande';

// The two tests inside run once for each place, so six times in total. `isOldSafari` is undefined
// where the fourth value is left out.
for (const [place, baseURL, width, isOldSafari] of [
  ['on a large window', SITE, 1280],
  ['on a small window of the oldest Safari', SITE, 390, true],
  ['on the phone', PHONE, 390],
] as const) {
  test.describe(place, () => {
    test.use({ baseURL, viewport: { width, height: 844 } });

    // Checks a page on the web site only. The phone app shows the same pages, with an additional note for its testers.
    const checkPage = baseURL === SITE ? expectWhole : () => undefined;

    test('a customer creates an account, and the password is stored nowhere', async ({ page }) => {
      // Safari got `checkVisibility` late. The init script removes it before the page's own
      // scripts run, so they have to manage without it.
      if (isOldSafari) await page.addInitScript(() => Reflect.deleteProperty(Element.prototype, 'checkVisibility'));
      const addresses: string[] = [];
      // Listens before the first navigation, so that the check at the end covers the address of
      // each request from the start.
      page.on('request', (request) => addresses.push(request.url()));
      await page.goto('/connexion');
      await page.getByRole('button', { name: 'Créer mon compte' }).click();
      const next = page.getByRole('button', { name: 'Étape suivante' });
      const name = page.getByLabel('Nom de famille*');
      const number = page.getByLabel(/^Renseignez votre numéro/);
      // The wrong ending is intended: with "Marchant" the check of name and number fails, with
      // "Marchand" it passes.
      await type(name, 'Marchant');
      await name.press('Enter');
      await page.keyboard.press('Enter');
      await expect(number).toBeFocused();
      await type(number, '0061840275');
      await number.press('Enter');
      await expect(page.getByText('Merci de corriger votre saisie')).toBeVisible();
      await expect(name).toBeFocused();
      // After a refusal, the button is off until an entry changes. Playwright waits for a button
      // to be enabled, so the double click below works once the name is corrected.
      await expect(next).toBeDisabled();

      // The typed contract number is kept if the customer decides not to leave.
      await page.getByRole('button', { name: width > 1000 ? 'Quitter' : 'Annuler' }).click();
      await page.locator('ecl-modal').getByRole('button', { name: 'Fermer' }).click();
      // Only the name is typed again. The number in the request body below therefore comes from
      // the first attempt.
      await type(name, 'Marchand');
      // A hasty double click must lead one step further, not two.
      await next.dblclick();
      await expect(page.getByRole('heading', { name: 'Comment souhaitez vous recevoir' })).toBeFocused();
      await checkPage(page);
      // The choice of the postal address is what makes `canalEnvoiLogin` "COURRIER" in the
      // request.
      await page.getByRole('radio', { name: '12 RUE DES TILLEULS' }).click();
      await next.click();
      const password = page.getByLabel('Choisissez votre mot de passe');
      await type(password, 'Sésame-ouvre-toi-6');
      await checkPage(page);
      await next.click();
      // The password that was typed last is used, also if the customer goes on with the browser's "forward" button.
      const terms = page.getByRole('button', { name: 'Lire la suite' });
      await expect(terms).toBeVisible();
      await page.goBack();
      // Waits until the step with the terms has gone, so that the new password goes into the step
      // before it.
      await expect(terms).toBeHidden();
      await type(password, 'Sésame-ouvre-toi-7');
      await page.goForward();
      await terms.press('Enter');
      await checkPage(page);
      // A single Tab has to lead from the opened terms to the button that accepts them, for
      // customers who use the keyboard.
      await page.keyboard.press('Tab');
      const accept = page.getByRole('button', { name: 'Valider' });
      await expect(accept).toBeFocused();
      // The wait starts before the click, as a request that is sent earlier than the wait would be
      // missed.
      const sent = page.waitForRequest(/activation\/v6\/demande/);
      await accept.click();
      // Compares the whole body, so an additional field fails the test, too. The password has to
      // end in 7, the one typed after going back, not in 6.
      expect((await sent).postDataJSON()).toEqual({
        identifiant: '0061840275',
        nom: 'Marchand',
        canalEnvoiLogin: 'COURRIER',
        canalEnvoiMdp: 'NA',
        majMdp: true,
        mdp: 'Sésame-ouvre-toi-7',
        typeDemandeEtape: 'CREATION',
      });
      await expect(page.getByRole('heading', { name: 'Votre espace client a bien été créé.' })).toBeFocused();
      await expect(page.getByText('par courrier')).toBeVisible();
      await checkPage(page);
      // Spreading turns each storage into a plain object with its entries, which JSON can show.
      const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state]));
      // Both typed passwords contain "ouvre-toi". This part has no accent, so it would look the
      // same in an encoded URL, where "é" becomes "%C3%A9".
      expect(kept + addresses.join()).not.toMatch(/ouvre-toi/);
      // The finished steps must not open again: Back leads from the confirmation straight to the
      // login page.
      await page.goBack();
      await expect(page).toHaveURL('/connexion');
    });

    test('a customer requests a lost identifier, with wrong data and a failure at first', async ({ page, context }) => {
      await page.goto('/connexion');
      await page.getByText('Identifiant oublié ?').click();
      const next = page.getByRole('button', { name: 'Étape suivante' });
      // A locator looks for its element at each use, so it can be made before the choice of a
      // company brings up this field.
      const name = page.getByLabel('Raison sociale*');
      const number = page.getByLabel('Renseignez votre numéro de contrat*');
      await page.getByText('Une entreprise').click();
      await type(name, 'Menuiserie Kerbrat');
      await type(number, '0061840275');
      await next.click();
      await expect(name).toHaveAccessibleDescription('Merci de corriger votre saisie');
      // The name was refused, but the customer can correct the number instead: the name may be right for another contract.
      await type(number, '12');
      await next.click();
      await expect(page.getByRole('alert').filter({ hasText: "n'est pas reconnu" })).toBeVisible();
      await type(number, '0458203319');
      await next.click();
      await expect(page.getByRole('heading', { name: 'Comment souhaitez vous recevoir' })).toBeVisible();
      // The browser sends these headers with each request from now on, until the empty set below
      // replaces them.
      await context.setExtraHTTPHeaders(stage({ call: REQUEST, status: 500 }));
      await next.click();
      await expect(page.getByRole('heading', { name: 'Un problème est survenu' })).toBeVisible();
      await context.setExtraHTTPHeaders({});
      await page.goBack();
      await expect(page.getByRole('heading', { name: 'Comment souhaitez vous recevoir' })).toBeVisible();
      await page.goBack();
      // Neither the failure nor going back twice may cost the customer the entries. The number is
      // the one typed last, as `type` replaces what a field contains.
      await expect(name).toHaveValue('Menuiserie Kerbrat');
      await expect(number).toHaveValue('0458203319');
      await next.click();
      await expect(page.getByRole('heading', { name: 'Comment souhaitez vous recevoir' })).toBeVisible();
      await next.click();
      // No channel was chosen in this test, so the preselected one is used, which is SMS for this
      // contract.
      await expect(page.getByRole('heading', { name: 'Votre identifiant de connexion a été envoyé par SMS' })).toBeVisible();
      await page.getByRole('button', { name: "Revenir à l'accueil" }).click();
      await expect(page).toHaveURL('/connexion');
    });
  });
}

// Uses the name and number with which the first test creates an account. As both are known by
// then, the customer arrives at step 2 of 5 and needn't identify again.
test('a customer who asks for a lost identifier, but has no account, is led to a new one', async ({ page }) => {
  await page.goto('/compte/identifiant-oublie/identification');
  await type(page.getByLabel('Nom de famille*'), 'Marchand');
  await type(page.getByLabel(/^Renseignez votre numéro/), '0061840275');
  await page.getByRole('button', { name: 'Étape suivante' }).click();
  await expect(page).toHaveURL('/compte/activation/identifiant');
  await expect(page.getByText('2/5 Votre identifiant')).toBeVisible();
});

test('a customer gets a temporary password, and is told if it is uncertain whether it was sent', async ({ page, context }) => {
  await page.goto('/connexion');
  await page.getByText('Mot de passe oublié ?').click();
  const next = page.getByRole('button', { name: 'Étape suivante' });
  await type(page.getByLabel('Renseignez votre identifiant de connexion*'), 'LOST_PWD_LOGIN_A_ACTIVER');
  await next.click();
  await page.getByRole('link', { name: 'créer votre espace client' }).click();
  await expect(page).toHaveURL('/compte/activation/identification');
  await page.goBack();
  await page.goBack();
  await type(page.getByLabel('Renseignez votre identifiant de connexion*'), 'particulier');
  // Without a connection, the customer stays on the page.
  const message = page.getByRole('alert').filter({ hasText: 'problème de connexion réseau' });
  await setOffline(page, true);
  // The message already appears when the connection is lost. It is closed first, so that its
  // return proves that the click on the button was answered.
  await message.getByRole('button', { name: 'Fermer' }).click();
  await next.click();
  await expect(message).toBeVisible();
  await setOffline(page, false);
  await next.click();
  await page.getByRole('radio', { name: 'courriel.example' }).click();
  // After a 504 nobody knows whether the request was carried out, so the message may only say that
  // the password has perhaps been sent.
  await context.setExtraHTTPHeaders(stage({ call: REQUEST, status: 504 }));
  await next.click();
  await expect(page.getByRole('alert').filter({ hasText: 'peut-être' })).toBeVisible();
  // Replaces the staged 504 by a slow success. The customer can repeat the request from the same
  // page.
  await context.setExtraHTTPHeaders(stage({ call: REQUEST, delay: 1000 }));
  await next.click();
  await expect(page.getByRole('heading', { name: 'Votre mot de passe temporaire vous a bien été envoyé par email' })).toBeVisible();
});

test('the next customer on the same computer finds nothing of a request that was left', async ({ page, context }) => {
  const name = page.getByLabel('Nom de famille*');
  const number = page.getByLabel(/^Renseignez votre numéro/);
  await page.goto('/connexion');
  await page.getByText('Identifiant oublié ?').click();
  await type(name, 'Marchant');
  await page.goBack();
  await page.getByText('Identifiant oublié ?').click();
  await expect(name).toHaveValue('');

  // If the request is already on its way, the customer still learns of its end.
  await type(name, 'Aubertin');
  await type(number, '0041729380');
  await page.getByRole('button', { name: 'Étape suivante' }).click();
  await page.getByRole('radio', { name: 'courriel.example' }).click();
  // The delay leaves time to go back twice before the answer arrives.
  await context.setExtraHTTPHeaders(stage({ call: REQUEST, delay: 2500 }));
  const sent = page.waitForRequest(/activation\/v6\/demande/);
  await page.getByRole('button', { name: 'Étape suivante' }).click();
  // Without this wait, the customer could leave before the request has started, and the test would
  // no longer cover an answer that arrives afterwards.
  await sent;
  await page.goBack();
  await page.goBack();
  await expect(page).toHaveURL('/connexion');
  await expect(page.getByRole('heading', { name: 'a été envoyé par email' })).toBeVisible();
});

// Forward may return to the choice of the channel as long as the login is the checked one,
// "particulier". Once "retraite" is typed without a new check, the same button has to end at the
// login page, as the offered channels belong to someone else.
test('a password is only sent for the login that was checked', async ({ page }) => {
  await page.goto('/compte/mot-de-passe-oublie/identification');
  const login = page.getByLabel('Renseignez votre identifiant de connexion*');
  const channels = page.getByRole('heading', { name: 'Comment souhaitez-vous recevoir' });
  await type(login, 'particulier');
  await page.getByRole('button', { name: 'Étape suivante' }).click();
  await expect(channels).toBeVisible();
  await page.goBack();
  await expect(login).toHaveValue('particulier');
  await page.goForward();
  await expect(channels).toBeVisible();
  await page.goBack();
  await type(login, 'retraite');
  await page.goForward();
  await expect(page).toHaveURL('/connexion');
});

test('the password of a prepared account comes by SMS', async ({ page, context }) => {
  // Notes whether a button shows its example text, as it does if it is rendered before the page has set its text.
  await page.addInitScript(() => {
    const attach = Element.prototype.attachShadow;
    Element.prototype.attachShadow = function (options) {
      const root = attach.call(this, options);
      const tell = () => root.textContent?.includes('Action Button') && Object.assign(window, { hasShownExample: true });
      // The observer is called after the running script has ended, so an example text that is
      // replaced at once isn't noted. Each shadow root needs its own observer, as neither
      // `subtree` nor `textContent` reaches into nested ones.
      new MutationObserver(tell).observe(root, { childList: true, subtree: true });
      return root;
    };
  });
  await page.goto('/compte/activation-automatique/identification');
  const next = page.getByRole('button', { name: 'Étape suivante' });
  await type(page.getByLabel('Votre identifiant*'), 'particulier');
  await next.click();
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page.getByText('au 06 ** ** ** 04')).toBeVisible();
  await expectWhole(page);
  // Here a failure shows a message and keeps the customer on the page, so the same button can try
  // again.
  await context.setExtraHTTPHeaders(stage({ call: REQUEST, status: 500 }));
  await next.click();
  await expect(page.getByRole('alert').filter({ hasText: 'problème technique' })).toBeVisible();
  await context.setExtraHTTPHeaders({});
  await next.click();
  await expect(page.getByRole('heading', { name: 'Votre espace client a bien été activé.' })).toBeVisible();
  // The note is kept on `window`, which a full page load would replace, so it covers the steps
  // since the page was opened.
  expect(await page.evaluate(() => 'hasShownExample' in window)).toBe(false);
  await page.getByRole('button', { name: 'Se connecter' }).click();
  await expect(page).toHaveURL('/connexion');
});

test('a later step opened by its URL leads to the login', async ({ page }) => {
  // Each `goto` loads the application anew, so no entries of earlier steps exist. "/nulle-part"
  // stands for an address that belongs to no step.
  for (const step of ['/activation/mot-de-passe', '/identifiant-oublie/confirmation', '/nulle-part', '']) {
    await page.goto(`/compte${step}`);
    await expect(page).toHaveURL('/connexion');
  }
});
