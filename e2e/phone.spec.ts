/*
 * Runs the phone app against a simulated phone, from the login to settings, links, requests and
 * cards. Each test logs in by itself, then usually declines the fingerprint login to reach the
 * home page. Links are delivered as events, as the phone would do it, and the calls that the app
 * makes to the phone are read from a list in the page. Where time matters, the browser's clock is
 * replaced before the app starts, so that minutes pass at once.
 */
import { type Page, expect, test } from '@playwright/test';
import { PHONE } from '../simulator/addresses.ts';
import { stage } from '../simulator/http/staged-answers.ts';
import { declareCollision } from './claim-steps.ts';
import { logIn, setOffline, type } from './customer.ts';

// The phone app on a simulated phone: the hidden browser and the keychain respond as if the customer agreed to everything.
test.use({
  baseURL: PHONE,
  viewport: { width: 390, height: 844 },
  // Delays the answer to the log of logins, as no login may wait for it.
  extraHTTPHeaders: stage({ call: 'POST /oapi/oapi-ws/api/private/connexion/v1/logs-connexion', delay: 60_000 }),
});

async function logOut(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Mon profil' }).click();
  await page.getByRole('button', { name: 'Me déconnecter' }).click();
}

/** Returns everything in the app's web storage, except who has already rated the app. */
const kept = (page: Page) =>
  page.evaluate(() => {
    const entries = [localStorage, sessionStorage].flatMap((storage) => Object.entries(storage));
    return JSON.stringify(entries.filter(([name]) => !name.includes('EVALUATION_DATA')));
  });

/**
 * Returns as soon as the event is sent, not when a page has opened. Callers therefore need a check
 * that waits, such as the one for the address.
 */
const openLink = (page: Page, link: string) =>
  page.evaluate((detail) => void dispatchEvent(new CustomEvent('appUrlOpen', { detail })), link);

/** Lets the session expire without a logout, then opens a page that requires a new login. */
async function runOutOfTime(page: Page): Promise<void> {
  // An expiry time of 0 is long past. The app notices it when the link asks for a page that needs
  // a login.
  await page.evaluate(() => sessionStorage.setItem('id_token_expires_at', '0'));
  await openLink(page, 'orvantis://goToPage?pagePath=contrats');
}

test('a customer logs in by fingerprint from the second time on, and can hand the phone to another customer', async ({ page }) => {
  // Without a listener, Playwright would dismiss the browser's dialogs, which amounts to a
  // refusal.
  page.on('dialog', (prompt) => prompt.accept());
  await page.goto('/');
  await logIn(page);
  await page.getByRole('switch', { name: 'Connexion biométrique' }).click();
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page).toHaveURL('/accueil');
  // The choice must outlast a restart of the app, not just the logout.
  await page.reload();

  await logOut(page);
  await expect(page.getByRole('heading', { name: 'Bonjour Camille' })).toBeVisible();
  await page.getByRole('button', { name: 'Connexion biométrique' }).click();
  await expect(page).toHaveURL('/accueil');

  await logOut(page);
  const fingerprint = page.getByRole('button', { name: 'Connexion biométrique' });
  await expect(fingerprint).toBeVisible();
  // Passed as text because the variable belongs to the simulated phone and is unknown to
  // TypeScript here.
  await page.evaluate('hasNoFingerprint = true');
  await fingerprint.click();
  await expect(page.getByText('Biométrie non reconnue')).toBeVisible();
  // Acts as if the customer came back to the app. After the failed attempt, the fingerprint button
  // must then be gone.
  await page.evaluate("document.dispatchEvent(new Event('visibilitychange'))");
  await expect(fingerprint).toBeHidden();
  await page.evaluate('hasNoFingerprint = false');
  await page.getByRole('button', { name: "Changer d'utilisateur" }).click();
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
  await logIn(page, 'professionnel');
  // The second customer is asked about the fingerprint login again, so the choice of the first one
  // doesn't apply to them.
  await expect(page).toHaveURL('/connexion/connexion-biometrique');
  // Neither the name nor the login of the first customer may remain in the storage, and the files
  // of the app must have been cleared.
  expect(await kept(page)).not.toMatch(/Aubertin|particulier/i);
  expect(await page.evaluate("phoneCalls.some(({ call }) => call === 'files.clear')")).toBe(true);
});

test('the question whether the customer likes the app waits until nothing else is open', async ({ page }) => {
  // A plain file from the same origin gives access to the app's storage without starting the app.
  // The record must be there before the app first reads it.
  await page.goto('/manifest.webmanifest');
  await page.evaluate(() => {
    const evaluation = { nbConnectionBeforeShowing: 1, nbOfDisplays: 0, hasRated: false, hasSentSuggestion: false };
    localStorage.setItem('orvantis.ORVANTIS_APP_EVALUATION_DATA_particulier', JSON.stringify(evaluation));
  });
  // Must come before the app is loaded, or its timers would run on the real clock.
  await page.clock.install();
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await page.getByRole('button', { name: 'Menu' }).click();
  await expect(page.getByRole('dialog', { name: 'Menu' })).toBeFocused();
  const question = page.getByRole('dialog', { name: 'Aimez-vous Mon Orvantis ?' });
  // Ten seconds pass with the menu open. The question must not take the focus from it, and may
  // appear only after the menu has been closed.
  await page.clock.runFor(10_000);
  await expect(page.getByRole('dialog', { name: 'Menu' })).toBeFocused();
  await page.keyboard.press('Escape');
  await page.clock.runFor(4000);
  await expect(question).toBeVisible();
});

test('the home page shows its greeting below the notch and the header, and reports each visit', async ({ page, context }) => {
  const devtools = await context.newCDPSession(page);
  // Reserves 59 pixels at the top, as a phone with a notch does. Playwright has no option of its
  // own for this, hence the direct command to the browser.
  await devtools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59 } });
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  const [header, greeting] = [page.getByRole('banner'), page.getByRole('heading', { name: 'Bonjour Camille' })];
  await expect(greeting).toBeVisible();
  const bottom = await header.evaluate((bar) => bar.getBoundingClientRect().bottom);
  expect((await greeting.boundingBox())!.y).toBeGreaterThanOrEqual(bottom);
  await openLink(page, 'orvantis://goToPage?pagePath=contrats');
  await expect(page).toHaveURL('/contrats');
  await openLink(page, 'orvantis://goToPage?pagePath=accueil');
  const greetings = () => page.evaluate("phoneCalls.filter(({ call }) => call === 'marketingCloud.track').length");
  // One report for the visit after the login and one for the return by link. The visit to the
  // contracts in between must not add any.
  await expect.poll(greetings).toBe(2);
});

test('settings made in the demo do not apply to other customers', async ({ page }) => {
  await page.goto('/');
  await logIn(page, 'DEMO2026');
  await page.getByRole('switch', { name: 'Connexion biométrique' }).click();
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page).toHaveURL('/accueil');
  await logOut(page);
  expect(await kept(page)).not.toContain('Aubertin');
  await logIn(page, 'professionnel');
  // The demo customer switched this on, so it would be checked here if the setting had been kept
  // for everyone.
  await expect(page.getByRole('switch', { name: 'Connexion biométrique' })).not.toBeChecked();
});

test('a password that has expired since the last login must be changed first', async ({ page, context }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/accueil');
  await runOutOfTime(page);
  const call = 'GET /oapi/oapi-eci-ws/private/connexion/v4/redirection';
  // Staged only after the first login, which must still find a valid password. The next login gets
  // the changed answer.
  await context.setExtraHTTPHeaders(stage({ call, body: { isCodeConfidentielExpire: true } }));
  // The app still knows who the customer is, so the password alone is asked for.
  await type(page.getByLabel('Mot de passe', { exact: true }), 'Orvantis-2026');
  await page.getByRole('button', { name: 'Me connecter' }).click();
  await expect(page).toHaveURL('/connexion/changement-code');
});

test('after an expired session, no data is left for the next customer', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/accueil');
  await runOutOfTime(page);
  await page.getByRole('button', { name: "Changer d'utilisateur" }).click();
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
  // Nobody has logged out here: the change of user itself has to remove the data.
  expect(await kept(page)).not.toMatch(/Aubertin|particulier/i);
});

test('a login for a page that does not exist leads home', async ({ page }) => {
  await page.goto('/connexion?redirection=nulle-part');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/accueil');
});

test('five inactive minutes log the customer out, and a corrected clock does not prevent a change of user', async ({ page }) => {
  await page.clock.install();
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/accueil');
  // One second more than the five minutes after which the app logs out.
  await page.clock.fastForward('05:01');
  await expect(page).toHaveURL('/connexion');
  const password = page.getByLabel('Mot de passe', { exact: true });
  await type(password, 'Orvantis-2026');
  await page.clock.fastForward('05:01');
  // The login page doesn't keep a typed password for longer than that either.
  await expect(password).toHaveValue('');
  // Sets the clock back by 86,400,000 milliseconds, which is one day. Times that the app noted
  // earlier now lie in the future, and the button must work all the same.
  await page.clock.setSystemTime(Date.now() - 86_400_000);
  await page.getByRole('button', { name: "Changer d'utilisateur" }).click();
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
});

test('a request that fails while the phone is put away is mentioned on coming back or, after a logout, after the next login', async ({
  page,
}) => {
  await page.clock.install();
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/accueil');
  await openLink(page, 'orvantis://goToPage?pagePath=sante/demande-remboursement/0038114207/etape-1');
  const next = page.getByRole('button', { name: 'Étape suivante' });
  await page.getByRole('radio', { name: /Camille/i }).click();
  await next.click();
  await page.getByRole('radio', { name: 'Optique' }).click();
  await next.click();
  for (const slot of [0, 1]) {
    await page.locator(`#document-type_${slot}`).setInputFiles({ name: 'photo.png', mimeType: 'image/png', buffer: Buffer.from('photo') });
  }

  // Playwright can't put a phone away, so this overrides what the page reads as hidden and reports
  // the change. The property must be configurable, or the second call couldn't define it again.
  const putAway = (isAway: boolean) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'hidden', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, isAway);
  // The delay leaves time to put the phone away after the request has started but before its
  // failure arrives.
  await page.setExtraHTTPHeaders(stage({ call: 'POST /oapi/oapi-ws/api/eai/demande', status: 500, delay: 1000 }));
  // Sends the request, hides the app before the answer and waits until the failure is noted in the
  // hidden page. Only then does the time pass and the app come back.
  const failWhileAway = async (time: string) => {
    const request = page.waitForRequest((sent) => sent.url().endsWith('/eai/demande') && sent.method() === 'POST');
    await page.getByRole('button', { name: 'Envoyer la demande' }).click();
    await request;
    await putAway(true);
    await expect(page.locator('lx-sticky-box')).toContainText('Un problème');
    // A connection that is lost for a moment must not be mentioned instead.
    await setOffline(page, true);
    await setOffline(page, false);
    await page.clock.fastForward(time);
    await putAway(false);
  };
  const failure = page.getByText("Un problème temporaire a empêché l'envoi");
  // Four minutes are within the limit, so the customer is still logged in and sees the failure at
  // once.
  await failWhileAway('04:00');
  await expect(failure).toBeVisible();
  // Six minutes exceed the limit: coming back ends at the login, where the failure isn't shown.
  // After the login, a more general message stands for it.
  await failWhileAway('06:00');
  await expect(page).toHaveURL('/connexion');
  await expect(failure).toBeHidden();
  // Just after a logout, the app ignores taps.
  await page.clock.fastForward('00:02');
  await type(page.getByLabel('Mot de passe', { exact: true }), 'Orvantis-2026');
  await page.getByRole('button', { name: 'Me connecter' }).click();
  await expect(page.getByText("Nous n'avons pas encore reçu de réponse")).toBeVisible();
});

test('links open pages of the app, after the login if needed, and can only change to known servers', async ({ page }) => {
  const contracts = 'orvantis://goToPage?pagePath=contrats';
  await page.goto('/');
  await openLink(page, contracts);
  // Nobody is logged in yet, so the target of the link is kept in the address until the login is
  // done.
  await expect(page).toHaveURL('/connexion?redirection=contrats');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/contrats');
  await logOut(page);
  await expect(page).toHaveURL('/connexion');
  await expect(page.getByLabel('Mot de passe', { exact: true })).toHaveValue('');
  await type(page.getByLabel('Mot de passe', { exact: true }), 'Orvantis-2026');
  await page.getByRole('button', { name: 'Me connecter' }).click();
  // Arrives while the login may still be under way. The target must be reached in either case.
  await openLink(page, contracts);
  await expect(page).toHaveURL('/contrats');
  // This link leads to the confirmation of a reimbursement request. The confirmation doesn't open, as no request was sent.
  const confirmation = 'orvantis://goToPage?pagePath=sante/demande-remboursement/0038114207/etape-4';
  await openLink(page, confirmation);
  await expect(page).toHaveURL(/contrats\/sante/);
  // Nor does it after a login.
  await page.evaluate(() => sessionStorage.setItem('id_token_expires_at', '0'));
  await openLink(page, confirmation);
  await type(page.getByLabel('Mot de passe', { exact: true }), 'Orvantis-2026');
  await page.getByRole('button', { name: 'Me connecter' }).click();
  await expect(page).toHaveURL(/contrats\/sante/);
  // A server that isn't known is ignored without a question: the next link works at once and the
  // customer remains logged in.
  await openLink(page, 'orvantis://setenv?env=https://evil.example');
  await openLink(page, 'orvantis://goToPage?pagePath=accueil');
  await expect(page).toHaveURL('/accueil');
  // A link only changes the servers if the customer confirms.
  await openLink(page, 'orvantis://setenv?env=rec');
  await page.getByRole('button', { name: 'Rester ici' }).click();
  // After the refusal, a page that needs a login still opens, which shows that the session was
  // left alone.
  await openLink(page, 'orvantis://goToPage?pagePath=contrats');
  await expect(page).toHaveURL('/contrats');
  await openLink(page, 'orvantis://setenv?env=rec');
  await page.getByRole('button', { name: 'Changer de serveurs' }).click();
  // Changing the servers ends the session and also forgets the customer, as the heading is the one
  // for an unknown user.
  await expect(page).toHaveURL('/connexion');
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
  await expect(page.getByText('(ENV: rec)')).toBeVisible();
});

test('a customer changes the fingerprint login and the notifications, and asks to delete the account', async ({ page }) => {
  // Replaces window.open before any code of the app runs. The address is noted on the body instead
  // of being opened, so that the last check can read it.
  await page.addInitScript(() =>
    Object.assign(window, { open: (address: string) => void document.body.setAttribute('data-opened', address) }),
  );
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/accueil');
  await openLink(page, 'orvantis://goToPage?pagePath=parametres');
  await page.getByRole('button', { name: "Réglages de l'application" }).click();
  const biometrics = page.getByRole('switch', { name: 'Connexion biométrique' });
  const notifications = page.getByRole('switch', { name: 'Notifications' });
  await biometrics.click();
  await expect(biometrics).toBeChecked();
  await expect(notifications).toBeChecked();
  await notifications.click();
  await expect(notifications).not.toBeChecked();
  await page.getByRole('button', { name: 'Supprimer mon compte' }).click();
  // The message must already contain the customer's number, so that the customer needn't type it.
  await expect(page.locator('body')).toHaveAttribute('data-opened', /^mailto:.*N° client : \d+/);
});

test('a customer changes the bank account of all contracts, confirmed by a code', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/accueil');
  await openLink(page, 'orvantis://goToPage?pagePath=contrats/auto-moto/0041729380/detail');
  await page.getByRole('button', { name: 'Modifier mon IBAN' }).first().click();
  await type(page.getByRole('textbox', { name: /^IBAN/ }), 'FR76 9905 8012 2000 3105 5208 152');
  // A locator is looked up anew at each click, so this one serves three steps that have a button
  // of the same name.
  const submit = page.getByRole('button', { name: 'Valider' });
  await submit.click();
  // Without this wait, the second click could still hit the button of the first step.
  await expect(page.getByRole('heading', { name: 'Contrats concernés' })).toBeVisible();
  await submit.click();
  await page.getByRole('button', { name: 'Envoyer le code' }).click();
  await type(page.getByRole('textbox').first(), '123456');
  await submit.click();
  await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeVisible();
});

test('a customer declares a collision with two photos', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/accueil');
  await declareCollision(page);
});

test('the health card can be opened and sent', async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Annuler' }).click();
  await expect(page).toHaveURL('/accueil');
  await openLink(page, 'orvantis://goToPage?pagePath=sante/carte-tiers-payant');
  for (const name of ['Télécharger', 'Envoyer']) {
    // Waits before the tap, as the window may open at once. It is closed before the next button is
    // tried, so the app is in front again.
    const opened = page.waitForEvent('popup');
    await page.getByRole('button', { name }).first().click();
    await (await opened).close();
  }
});

test("the screen is bright while a card's QR code is shown", async ({ page }) => {
  await page.goto('/');
  await logIn(page);
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page).toHaveURL('/accueil');
  await openLink(page, 'orvantis://goToPage?pagePath=sante/carte-tiers-payant');
  // Returns the values of all brightness calls in order. Comparing the whole list also rules out
  // extra calls: 1 when the code opens, then 0.4 when it closes.
  const brightness = () => page.evaluate("phoneCalls.filter(({ call }) => call === 'screen.setBrightness').map((set) => set.arguments[0])");
  await page.getByRole('button', { name: 'QR Code' }).first().click();
  await expect.poll(brightness).toEqual([1]);
  await page.getByRole('button', { name: 'OK' }).click();
  await expect.poll(brightness).toEqual([1, 0.4]);
});
