/*
 * Tests the way into the app and out of it: login, refused logins and tokens, passwords, missing
 * contact details, reloads and logout. Tests made with `test` start logged out and call `logIn`
 * themselves, while those made with `customer` open their page directly. To stop the app at a
 * certain moment, many tests intercept a request, keep its route in `calls` and continue it later.
 * Others move the page's clock or stage an answer of the back end. Such preparations must come
 * before the step that triggers the request or timer, or the moment is missed.
 */
import { setTimeout as moment } from 'node:timers/promises';
import { type Page, type Route, expect, test } from '@playwright/test';
import { stage } from '../simulator/http/staged-answers.ts';
import { logIn, test as customer, type } from './customer.ts';
import { expectUsable } from './whole.ts';

/**
 * Besides being typed in, it is searched for in what remains after a logout, so it must stay
 * distinctive enough not to occur there by chance.
 */
const PASSWORD = 'Orvantis-2026';
const DISCOVERY = '**/openid-configuration';

/**
 * Opens the profile menu and chooses the logout in it. It returns after the click without waiting
 * for the logout to finish, so a caller that depends on the end has to wait for it.
 */
async function logOut(page: Page): Promise<void> {
  const profile = page.getByRole('button', { name: 'Mon profil' });
  // A click during which the mouse moves a little.
  await profile.dragTo(profile, { targetPosition: { x: 6, y: 6 } });
  // Also shows that the slightly moved click has opened the menu, as this button would not be
  // found otherwise.
  await page.getByRole('button', { name: 'Me déconnecter' }).click();
}

test('after the login, a customer gets to the page of a link, and the logout leaves no data behind', async ({ page }) => {
  // Collects what the app writes to the console, which is searched for personal data at the end,
  // together with the storage.
  const addresses: string[] = [];
  page.on('console', (message) => addresses.push(message.text()));
  // The encoded slashes and both parameters must come through the login unchanged, so the same
  // text is expected as the URL afterwards.
  await page.goto('/contrats/9101%2F552%2F0837?onglet=a&b=1');
  // Phone keyboards add a space after a suggested word.
  await logIn(page, 'particulier ');
  await expect(page).toHaveURL('/contrats/9101%2F552%2F0837?onglet=a&b=1');
  await expect(page.getByRole('heading', { name: 'Épargne Horizon Multisupport' })).toBeFocused();
  await expectUsable(page);
  // A page also opens if its URL ends like the one after a refused login.
  await page.goto('/contrats/9101%2F552%2F0837#error=access_denied');
  await expect(page.getByRole('heading', { name: 'Épargne Horizon Multisupport' })).toBeVisible();
  // The logout also reaches an identity provider that was unavailable when the page was loaded.
  await page.route(DISCOVERY, (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Épargne Horizon Multisupport' })).toBeVisible();
  await page.getByRole('button', { name: 'Mes sinistres' }).click();
  await expect(page.getByRole('heading', { name: 'Mes sinistres' })).toBeFocused();
  await expect(page).toHaveTitle('Mes sinistres – Espace client Orvantis');

  // From here on, the identity provider can be reached again. The app was loaded without it, so it
  // has to fetch the configuration now to find out where to end the session.
  await page.unroute(DISCOVERY);
  const end = page.waitForRequest(/session\/end/);
  await logOut(page);
  await end;
  await expect(page).toHaveURL('/connexion');
  // Going back must not bring the contracts back on the screen.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
  // Spreading copies the entries of each storage into a plain object. The check covers the
  // password, the names of token fields and `eyJ`, with which JSON Web Tokens usually begin.
  const kept = await page.evaluate(() => JSON.stringify([{ ...sessionStorage }, { ...localStorage }]));
  expect(kept + addresses.join()).not.toMatch(new RegExp(`${PASSWORD}|id_token|eyJ|Aubertin`));
});

test('the wanted page opens even if a slow login shows the login page first', async ({ page }) => {
  const calls: Route[] = [];
  // `push` returns the new length, so the first request gives 1 and goes through. The second one,
  // after the login, gives 2 and stays open until `calls[1].continue()`.
  await page.route(DISCOVERY, (route) => (calls.push(route) === 1 ? route.continue() : undefined));
  // Installed before the page loads, so that the timers of the app run on this clock and can be
  // moved forward.
  await page.clock.install();
  await page.goto('/contrats');
  await logIn(page);
  await expect.poll(() => calls.length).toBe(2);
  // Five seconds pass for the page while the request is still held, which makes the app show the
  // login page. The answer that follows must still lead to the contracts.
  await page.clock.fastForward(5000);
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
  await calls[1].continue();
  await expect(page.getByRole('heading', { name: 'Mes contrats' })).toBeVisible();

  // On the web site, inactive customers aren't logged out.
  await page.clock.fastForward('10:00');
  await page.getByRole('button', { name: 'Mes sinistres' }).click();
  await expect(page.getByRole('heading', { name: 'Mes sinistres' })).toBeVisible();
});

// In the first case, `navigator.onLine` is false and no event is sent. In the second, it is true,
// but the page has received "offline" with no "online" after it. An app that trusts either sign
// would refuse the login in one of the cases.
for (const { when, onLine, told } of [
  { when: 'from the start', onLine: false, told: [] },
  { when: 'as it has not told the page that the network is back', onLine: true, told: ['offline'] },
]) {
  test(`customers can log in although the browser wrongly says "offline": ${when}`, async ({ page }) => {
    // Runs before the scripts of the page, so the app never sees the real value. The property on
    // the object itself hides the one that `navigator` inherits.
    await page.addInitScript((value) => Object.defineProperty(navigator, 'onLine', { value }), onLine);
    await page.goto('/connexion');
    await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
    // Sent after the heading is visible, so that the app is running and can receive the event.
    await page.evaluate((events) => events.forEach((event) => dispatchEvent(new Event(event))), told);
    await logIn(page);
    await expect(page.getByRole('heading', { name: 'Mes contrats' })).toBeVisible();
  });
}

test('customers can log in although the browser has no permanent storage', async ({ page }) => {
  // With null in its place, any unguarded access such as `localStorage.getItem` throws an error
  // and would stop the login.
  await page.addInitScript(() => Object.defineProperty(window, 'localStorage', { value: null }));
  await page.goto('/connexion');
  await logIn(page);
  await expect(page.getByRole('heading', { name: 'Mes contrats' })).toBeVisible();
});

test('a login that is submitted several times sends one request', async ({ page }) => {
  const calls: Route[] = [];
  // The handler neither continues nor aborts the request, so the login is still running when Enter
  // is pressed twice more.
  await page.route('**/jeton-acces', (route) => void calls.push(route));
  await page.goto('/connexion');
  await logIn(page, 'particulier', 'faux');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await expect.poll(() => calls.length).toBe(1);
  await calls[0].continue();
  await expect(page.getByRole('alert')).toBeVisible();
  // Counted again after the alert, as a second request could also have been queued and sent once
  // the first was answered.
  expect(calls).toHaveLength(1);
});

test('a login that the browser has filled in can be sent, although Chrome keeps the texts until the first click', async ({ page }) => {
  await page.goto('/connexion');
  const button = page.getByRole('button', { name: 'Me connecter' });
  await expect(button).toBeDisabled();
  // The DevTools protocol is available in Chromium only, so this test cannot run in other
  // browsers.
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('DOM.enable');
  await devTools.send('CSS.enable');
  const { root } = await devTools.send('DOM.getDocument');
  const { nodeId } = await devTools.send('DOM.querySelector', { nodeId: root.nodeId, selector: 'input[autocomplete=username]' });
  // Puts the field into the state `:autofill` without giving it a text. The button can therefore
  // only become enabled because the app notices this state, not because it reads a value.
  await devTools.send('CSS.forcePseudoState', { nodeId, forcedPseudoClasses: ['autofill'] });
  await expect(button).toBeEnabled();
});

test('a chat that lies over the app can be used while the loader shows or a menu is open', async ({ page }) => {
  // The script runs before the document has a body, so the field is added on `DOMContentLoaded`.
  await page.addInitScript(() =>
    addEventListener('DOMContentLoaded', () => {
      const chat = document.body.appendChild(document.createElement('input'));
      chat.ariaLabel = 'Chat';
      // The highest `z-index` that browsers accept, so the chat lies above the layers of the app.
      chat.style.cssText = 'position: fixed; right: 0; bottom: 0; z-index: 2147483647';
      chat.onclick = () => (chat.value = 'Bonjour');
    }),
  );
  const chat = page.getByLabel('Chat');
  const calls: Route[] = [];
  await page.route('**/jeton-acces', (route) => void calls.push(route));
  await page.goto('/connexion');
  await logIn(page);
  await expect.poll(() => calls.length).toBe(1);
  // Playwright clicks only if the element itself would receive the click, so this fails if the
  // loader lies over the chat. The held login request keeps the loader there.
  await chat.click();
  await expect(chat).toHaveValue('Bonjour');
  await calls[0].continue();
  await page.getByRole('button', { name: 'Mon profil' }).click();
  await expect(page.getByRole('dialog', { name: 'Mon profil' })).toBeFocused();
  // The open menu has the focus and must not take it back when the customer moves into the chat.
  await chat.focus();
  await expect(chat).toBeFocused();
});

/**
 * Each `message` is a part of the expected text, chosen to tell the refusals apart. Only the first
 * account is refused for its password; the others use the right one.
 */
const refusals = [
  { login: 'particulier', password: 'faux', message: "n'est pas reconnu" },
  { login: 'compte-bloque', password: PASSWORD, message: 'verrouillé pendant 15 minutes' },
  { login: 'refus-sans-code', password: PASSWORD, message: 'Un problème technique est survenu' },
  { login: 'sans-contrat', password: PASSWORD, message: 'contrat' },
];
for (const { login, password, message } of refusals) {
  test(`tells why ${login} can't log in`, async ({ page }) => {
    await page.goto('/connexion');
    await logIn(page, login, password);
    await expect(page.getByRole('alert').filter({ hasText: message })).toBeVisible();
    await expect(page).toHaveURL('/connexion');
  });
}

test("a message closes when the customer goes on to another page, by a tap or by the browser's buttons", async ({ page }) => {
  const message = page.getByRole('alert').filter({ hasText: "n'est pas reconnu" });
  await page.clock.install();
  await page.goto('/connexion');
  await logIn(page, 'particulier', 'faux');
  await expect(message).toBeVisible();
  await page.getByText('Mot de passe oublié ?').click();
  await expect(page).not.toHaveURL('/connexion');
  await expect(message).toBeHidden({ timeout: 5000 });
  await page.goBack();
  // A refused login must add no entry to the history, or `goForward` below would have nowhere to
  // go. The page it leads to is the one opened by the tap above.
  await logIn(page, 'particulier', 'faux');
  await expect(message).toBeVisible();
  // Runs the page's clock for two seconds, including the timers that are due meanwhile, before the
  // customer moves on.
  await page.clock.runFor('00:02');
  await page.goForward();
  await expect(page).not.toHaveURL('/connexion');
  await expect(message).toBeHidden({ timeout: 5000 });
});

/**
 * Maps the login that yields a faulty token to a part of the message. An expired token gets a
 * message of its own, which points to the clock of the device.
 */
const wrongTokens = {
  'jeton-signature': 'problème',
  'jeton-audience': 'problème',
  'jeton-nonce': 'problème',
  'jeton-expire': "l'heure de votre appareil",
};
for (const [login, message] of Object.entries(wrongTokens)) {
  test(`refuses a login with an invalid token: ${login}`, async ({ page }) => {
    // The back ends refuse some of these tokens, too, but the app must not use them at all.
    const sent: string[] = [];
    // Records each request that carries an `authorization` header. The list must stay empty to the
    // end, which proves that the token was not used even once.
    page.on('request', (request) => request.headers()['authorization'] && sent.push(request.url()));
    await page.setViewportSize({ width: 390, height: 844 });
    await page.goto('/contrats');
    await logIn(page, login);
    await expect(page.getByRole('alert')).toContainText(message);
    // The message doesn't cover the title.
    await page.getByRole('heading', { name: 'Mon espace client' }).click({ trial: true, position: { x: 60, y: 4 } });
    // Opens the wanted page again, in case the refused token was stored and would be accepted on
    // the next start.
    await page.goto('/contrats');
    await expect(page).toHaveURL(/\/connexion/);
    expect(sent).toEqual([]);
  });
}

test('an expired password must be changed first', async ({ page }) => {
  await page.goto('/connexion');
  await logIn(page, 'mot-de-passe-expire');
  await page.getByRole('button', { name: 'Modifier mon mot de passe' }).click();
  await type(page.getByPlaceholder('Saisissez votre mot de passe actuel'), 'faux');
  await type(page.getByPlaceholder('Saisissez votre nouveau mot de passe'), 'Nouveau-2027');
  const submit = page.getByRole('button', { name: 'Renouveler le mot de passe' });
  await submit.click();
  await expect(page.getByRole('alert').filter({ hasText: 'Votre mot de passe actuel est erroné' })).toBeVisible();
  // Only the current password is entered again, so the new one must still be in its field after
  // the error.
  await type(page.getByPlaceholder('Saisissez votre mot de passe actuel'), PASSWORD);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('status').filter({ hasText: 'Votre mot de passe a bien été changé' })).toBeVisible();
  await expect(page).toHaveURL('/accueil');
  await logOut(page);
  // Shows that the new password is really in force, not just that the success message appeared.
  await logIn(page, 'mot-de-passe-expire', 'Nouveau-2027');
  await expect(page).toHaveURL('/accueil');

  // If the customer changes the password again and goes back before the answer, the settings stay open.
  await page.getByRole('button', { name: 'Mon profil' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Mon profil' }).click();
  await page.getByText('Mes identifiants', { exact: true }).click();
  await page.getByText('Mot de passe', { exact: true }).click();
  await type(page.getByPlaceholder('Saisissez votre mot de passe actuel'), 'Nouveau-2027');
  await type(page.getByPlaceholder('Saisissez votre nouveau mot de passe'), 'Nouveau-2028');
  // Holds the answer back for 1.5 seconds, so that `goBack` happens while the change is still
  // running. When the success arrives, it must not take the customer away from the settings.
  await page.setExtraHTTPHeaders(stage({ call: 'POST /oapi/{a}/code-confidentiel', delay: 1500 }));
  await submit.click();
  await page.goBack();
  await expect(page.getByRole('status').filter({ hasText: 'Votre mot de passe a bien été changé' })).toBeVisible();
  await expect(page).toHaveURL('/parametres');
});

test('a customer who has forgotten the expired password can request a new one', async ({ page }) => {
  await page.goto('/connexion');
  await logIn(page, 'mot-de-passe-expire');
  // The start screen stays until the page is complete.
  const isWhole = await page.waitForFunction(() => {
    const isShown = location.pathname.endsWith('/changement-code') && document.documentElement.classList.contains('hydrated');
    return isShown && (customElements.get('lx-input-password') ? 'whole' : 'in parts');
  });
  expect(await isWhole.jsonValue()).toBe('whole');
  await page.getByRole('button', { name: 'Modifier mon mot de passe' }).click();
  await page.getByText('Mot de passe oublié ?').click();
  await expect(page).toHaveURL('/compte/mot-de-passe-oublie/identification');
});

test('missing contact details are requested one after the other before the wanted page opens', async ({ page }) => {
  const sent: string[] = [];
  // Keeps the bodies of the requests that may change data, with an empty text for those without a
  // body.
  page.on('request', (request) => request.method() !== 'GET' && sent.push(request.postData() ?? ''));
  await page.goto('/contrats');
  await logIn(page, 'sans-email-ni-mobile');
  await type(page.getByLabel('N° de téléphone mobile*', { exact: true }), '0639980002');
  await type(page.getByLabel('Confirmez votre n° de téléphone mobile*'), '0639980002');
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page.getByRole('heading', { name: 'Renseignez votre adresse email' })).toBeFocused();
  await type(page.getByLabel('Email*', { exact: true }), 'camille@courriel.example');
  // Ends differently from the first entry ("exemple" instead of "example"), which must bring up
  // the message about different addresses.
  await type(page.getByLabel('Confirmez votre Email*'), 'camille@courriel.exemple');
  await expect(page.getByText('Les deux emails indiqués ne sont pas identiques')).toBeVisible();
  await type(page.getByLabel('Confirmez votre Email*'), 'camille@courriel.example');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/contrats');
  for (const typed of ['0639980002', 'camille@courriel.example']) expect(sent.join()).toContain(typed);
  // Going back doesn't lead to the pages for the contact details.
  await page.goBack();
  await expect(page).not.toHaveURL(/collecte/);
});

test('the demo needs no back end, and leaves no data for the next customer', async ({ page }) => {
  await page.goto('/connexion');
  const calls: string[] = [];
  // Matches a port followed by one of the back-end paths. The listener is added after the page has
  // loaded, so that it only sees what the demo login causes.
  page.on('request', (request) => /:\d+\/(oapi|apigee|orbox|vuna)\//.test(request.url()) && calls.push(request.url()));
  await logIn(page, 'DEMO2026', 'x');
  await expect(page).toHaveURL('/accueil');
  expect(calls).toEqual([]);
  await logOut(page);
  // Logs in on the same page without a reload, so data of the demo that is still in memory would
  // show up in the profile, too.
  await logIn(page, 'professionnel');
  await expect(page).toHaveURL('/accueil');
  await page.getByRole('button', { name: 'Mon profil' }).click();
  await expect(page.getByText('Aubertin')).toHaveCount(0);
});

test.describe('when the contracts cannot be loaded', () => {
  // Set for the whole context rather than with `setExtraHTTPHeaders`, so it applies from the first
  // request on.
  test.use({ extraHTTPHeaders: stage({ call: 'GET /oapi/oapi-eci-ws/api/user/me/v2/visionClient', status: 500 }) });

  test('the customer is logged out and sees a message', async ({ page }) => {
    await page.goto('/contrats');
    await logIn(page);
    await expect(page.getByRole('alert')).toContainText('problème technique');
    await expect(page).toHaveURL('/connexion');
  });
});

customer('a customer who reloads a page while the contracts are loading stays logged in', async ({ page }) => {
  const calls: Route[] = [];
  // Keeps the contracts loading, so that the reload below interrupts them.
  await page.route('**/visionClient', (route) => void calls.push(route));
  await page.goto('/contrats');
  await expect.poll(() => calls.length).toBe(1);
  // Behaves like Safari, which aborts the running requests at once on a reload, while the old page keeps running until the new one answers.
  await page.route('/contrats', async (route) => {
    // The order matters: the old page first sees its request fail, then has half a second to react
    // before the new page arrives. If it took this for a real failure of the contracts, it would
    // log the customer out, as in the test above.
    await calls[0].abort();
    await moment(500);
    await route.continue();
  });
  await page.reload();
  // Needed before the second reload: the contracts would otherwise be held again, and the handler
  // of the page would try to abort a route that is already handled.
  await page.unrouteAll();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Mes contrats' })).toBeVisible();
});

test('a reload needs no code of the login, and ends at the login page if another tab logs out meanwhile', async ({ page, context }) => {
  await page.goto('/contrats');
  await logIn(page);
  const title = page.getByRole('heading', { name: 'Mes contrats' });
  await expect(title).toBeVisible();
  // Finds the script with the login code by a method name in its text, as the file names are not
  // known here. It looks through the scripts that the page has loaded so far, so it has to run
  // after a login.
  const client = await page.evaluate(async () => {
    const files = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    const codes = await Promise.all(files.map(async ({ name }) => ({ name, text: await (await fetch(name)).text() })));
    return codes.find(({ text }) => text.includes('initImplicitFlow'))!.name;
  });
  const calls: Route[] = [];
  // Counts and blocks the login code. The reload must show the contracts without asking for it.
  await page.route(client, (route) => (calls.push(route), route.abort()));
  await page.reload();
  await expect(title).toBeVisible();
  expect(calls.length).toBe(0);

  const other = await context.newPage();
  // A file of the same origin that doesn't start the app. This way, the session can be copied into
  // the new tab, which has a `sessionStorage` of its own, before the app runs there and finds
  // itself logged out.
  await other.goto('/manifest.webmanifest');
  await other.evaluate((entries) => Object.assign(sessionStorage, entries), await page.evaluate(() => ({ ...sessionStorage })));
  await other.goto('/accueil');
  // Stops the reloaded page early in its start, until the other tab has logged out.
  await page.route('**/environment.json', (route) => void calls.push(route));
  // Waits only until the new document begins to arrive, as the held request could keep the page
  // from finishing its load.
  await page.reload({ waitUntil: 'commit' });
  await expect.poll(() => calls.length).toBe(1);
  await logOut(other);
  await expect(other).toHaveURL('/connexion');
  // The page still has its own copy of the session in `sessionStorage`, but must notice that it
  // has ended and show the login.
  await calls[0].continue();
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
});

customer.describe('a customer who sees the notice about codes by SMS', () => {
  customer.use({ login: 'annonce-sms' });

  customer('can go back to the notice from the contacts', async ({ page }) => {
    await page.goto('/accueil');
    const contacts = page.getByRole('button', { name: 'contactez votre interlocuteur habituel.' });
    // Leaves the notice for the contacts. Going back must show the notice again, with the same
    // button, instead of skipping it.
    await contacts.click();
    await expect(page).toHaveURL('/contact');
    await page.goBack();
    await expect(contacts).toBeVisible();
  });
});

test('when the home page cannot be loaded, the customer sees a message and can try again', async ({ page }) => {
  // Blocks the code of the home page, which is loaded after the response that lets the customer in.
  let isLetIn = false;
  // Stays true once the response has been seen, because `||=` assigns only while the value is
  // false. Scripts requested before it load normally, so the login itself works; later ones are
  // aborted.
  page.on('response', (response) => (isLetIn ||= response.url().endsWith('/v4/redirection')));
  await page.route('**/chunk-*.js', (route) => (isLetIn ? route.abort() : route.continue()));
  await page.clock.install();
  await page.goto('/connexion');
  await logIn(page);
  const retry = page.getByRole('alert').getByRole('link', { name: 'Réessayer' });
  await expect(retry).toBeVisible();
  // Lets twenty seconds pass for the page. The message must not close by itself, as it holds the
  // only link to try again that the test looks for.
  await page.clock.runFor('00:20');
  await expect(retry).toBeVisible();
});
