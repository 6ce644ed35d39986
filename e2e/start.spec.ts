/*
 * Checks that the app starts, stays usable and recovers when files are missing, late, hanging or
 * replaced by a new release. Tests on public pages use Playwright's own `test`, while those that
 * need a logged-in customer use the one imported as `customer`. Most tests first wait until
 * `#start` is hidden or a heading is visible, then break the network with routes, act, and remove
 * the routes again. Of several matching routes, the one added last is asked first, which matters
 * where they overlap. Where a clock is installed, this happens before page.goto, so that the app's
 * timers run on the simulated time.
 */
import { type Route, expect, test } from '@playwright/test';
import { test as customer, setOffline, type } from './customer.ts';
import { expectUsable } from './whole.ts';

test('opens the login page, with its texts, for any unknown URL', async ({ page }) => {
  // The first address has the form that Angular's router reads as a named outlet, so it is parsed
  // differently from the second, an ordinary unknown path.
  for (const address of ['/(a:b)', '/nulle-part']) {
    await page.goto(address);
    await expect(page).toHaveURL(/\/connexion$/);
  }
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
  await expectUsable(page);
});

test('leads a customer who is not logged in to the login page, and remembers the wanted page', async ({ page }) => {
  await page.goto('/contrats/12%2FA');
  // The encoded slash must survive the detour. Encoding once more turns `contrats/12%2FA` into
  // `contrats%2F12%252FA`, and decoding that once gives the wanted address back.
  await expect(page).toHaveURL(`/connexion?redirection=${encodeURIComponent('contrats/12%2FA')}`);
});

test('shows a single message when the network is lost, until the customer closes it', async ({ page }) => {
  await page.goto('/connexion');
  const message = page.getByRole('alert').filter({ hasText: 'Vous rencontrez un problème de connexion réseau' });
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
  const close = message.getByRole('button', { name: 'Fermer' });
  // The network is cut after the start is over, as losing it earlier would disturb the start
  // itself.
  await expect(page.locator('#start')).toBeHidden();
  await setOffline(page, true);
  await expect(message).toHaveCount(1);
  await setOffline(page, false);
  // The first message is still open when the network is lost again, so a second one would raise
  // the count to two.
  await setOffline(page, true);
  await expect(message).toHaveCount(1);
  await close.click();
  await expect(message).toHaveCount(0);
});

test('shows a message when code of the app cannot be loaded, and tries again at the next tap', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/connexion');
  const button = page.getByRole('button', { name: "Numéros d'urgence" });
  await expect(page.locator('#start')).toBeHidden();
  const message = page.getByRole('alert').filter({ hasText: 'Vous rencontrez un problème de connexion réseau' });
  // Opens a modal first, to load the code that all modals share.
  await page.getByRole('button', { name: 'Aide' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Behaves like Firefox and older Chromes, which never request a script again after a failed import.
  const missed = new Set<string>();
  // This event is for requests that fail on the network. A 503 is an answer and is not noted here,
  // but the requests aborted further down are.
  page.on('requestfailed', (request) => request.resourceType() === 'script' && missed.add(request.url()));
  await page.route(
    ({ href }) => missed.has(href),
    (route) => route.abort(),
  );
  // The site is unavailable for a moment and a proxy answers instead. The page must stay, with everything that was typed there.
  for (const status of [503, 200]) {
    // Being newer, this route answers before the one for missed files. With status 200 the script
    // request seems to succeed, but browsers refuse to run a module that is delivered as
    // text/html.
    await page.route('**/*', (route) => route.fulfill({ status, contentType: 'text/html' }));
    await button.click();
    await expect(message).toBeVisible();
    await message.getByRole('button', { name: 'Fermer' }).click();
    await page.unroute('**/*');
  }
  await page.route('**/*.js', (route) => route.abort());
  await button.click();
  await expect(message).toBeVisible();
  // Removes this pattern alone. The route for missed files stays, so a script that was aborted can
  // now only come from an address that differs from the first.
  await page.unroute('**/*.js');
  await button.click();
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('the login page loads the code of the first page ahead, and a failure meanwhile does not block other pages', async ({ page }) => {
  await page.goto('/connexion');
  await expect(page.locator('#start')).toBeHidden();
  // Behaves like Firefox and older Chromes, which never request a script again after a failed import.
  const ahead = new Set<string>();
  const missed = new Set<string>();
  let isDown = true;
  // Requests of type fetch are those that load code ahead, and they are counted. Other requests
  // made while `isDown` is true are noted as missed and stay blocked afterwards, even though the
  // network is back.
  await page.route('**/chunk-*.js', (route) => {
    const url = route.request().url();
    if (route.request().resourceType() === 'fetch') ahead.add(url);
    else if (isDown) missed.add(url);
    return missed.has(url) ? route.abort() : route.continue();
  });
  // Waits until loading ahead is well under way, so that the click below happens after files may
  // have been missed.
  await expect.poll(() => ahead.size).toBeGreaterThan(20);
  isDown = false;
  await page.getByText('Mot de passe oublié ?').click();
  await expect(page).toHaveURL(/mot-de-passe-oublie/);
});

test.describe('when a file cannot be loaded, the page is never blank', () => {
  const failures = [
    { what: 'the environment', address: '**/environments/environment.json', shown: 'Votre espace client est momentanément indisponible.' },
    { what: 'a text table', address: '**/i18n/pets.fr.json', shown: 'Mon espace client' },
    { what: 'the general text table, at the first try', address: '**/i18n/fr.json', tries: 1, shown: 'Mon espace client' },
    { what: 'the environment, at the first try', address: '**/environments/environment.json', tries: 1, shown: 'Me connecter' },
    { what: "the app's own code, at the first try", address: '**/main-*.js', tries: 1, shown: 'Me connecter' },
    { what: "the elements' own code, at the first try", address: /\/lx\/p-[^.]+\.js$/, tries: 1, shown: 'Me connecter' },
    { what: "the app's own code", address: '**/main-*.js', shown: 'Votre espace client est momentanément indisponible.' },
    { what: "the elements' registry", address: '**/lx/orvantis.esm.js', shown: 'Votre espace client est momentanément indisponible.' },
  ];
  // Without `tries` the file fails at each request, as no count reaches Infinity. With `tries` the
  // page must recover and show its normal content.
  for (const { what, address, shown, tries = Infinity } of failures) {
    test(what, async ({ page }) => {
      const errors: string[] = [];
      page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
      let count = 0;
      // The count is compared before it is raised. With `tries` of 1, the first request compares 0
      // and is aborted, the second compares 1 and goes through.
      await page.route(address, (route) => (count++ < tries ? route.abort() : route.continue()));
      await page.goto('/connexion');
      await expect(page.getByText(shown)).toBeVisible();
      // A pattern that matched no file would go unnoticed in the rows that expect the normal page.
      // The console error shows that something did fail.
      expect(errors.length).toBeGreaterThan(0);
    });
  }
});

test('a page opens although each file of its code is lost once', async ({ page }) => {
  await page.goto('/connexion');
  await expect(page.locator('#start')).toBeHidden();
  // Behaves like Firefox and older Chromes, which never request a script again after a failed import.
  const lost = new Map<string, string>();
  // Stores how a file was requested when it was lost. If that was a fetch, the second request
  // succeeds. If it was a script, the address stays blocked for good, and the app has to get the
  // code in another way.
  await page.route('**/chunk-*.js', (route) => {
    const url = route.request().url();
    const isFirst = !lost.has(url);
    if (isFirst) lost.set(url, route.request().resourceType());
    return isFirst || lost.get(url) === 'script' ? route.abort() : route.continue();
  });
  await page.getByRole('button', { name: 'Mentions légales' }).click();
  await expect(page).toHaveURL(/mentions-legales/);
  // More than one file must have been lost, otherwise the test would say nothing about files that
  // import others.
  expect(lost.size).toBeGreaterThan(1);
});

test("a chat's script that cannot be loaded does not reload the page, so typed texts stay", async ({ page }) => {
  await page.goto('/connexion');
  const username = page.getByLabel('Identifiant', { exact: true });
  await type(username, 'particulier');
  await page.evaluate(async () => {
    // The domain ending `.example` is reserved and leads to no server, so the script is certain to
    // fail.
    const script = Object.assign(document.createElement('script'), { type: 'module', src: 'https://chat.example/main.js' });
    // Despite its name, the parameter is the function that resolves the promise. The test goes on
    // once the error event has fired, and the handler is set before the script is added so that
    // the event can't be missed.
    await new Promise((failed) => {
      script.onerror = failed;
      document.head.append(script);
    });
    // Gives a reload the time to happen.
    for (let requests = 0; requests < 3; requests++) await fetch('');
  });
  // A reload would have emptied the field.
  await expect(username).toHaveValue('particulier');
});

test('any page that loads the script of the design system has all its elements', async ({ page }) => {
  await page.goto('/elements/');
  // The promise stays pending if the element is never registered, and the test then times out. The
  // element's class is dropped, as it belongs to the browser and is of no use in the test.
  await page.evaluate(() => customElements.whenDefined('lx-badge').then(() => undefined));
});

test('a slow start still opens the page', async ({ page }) => {
  await page.clock.install();
  let letGo = () => {};
  // The promise runs its function at once, so `letGo` is the real resolver before the first file
  // is requested. Until it is called, the files of the elements are held back.
  const late = new Promise<void>((resolve) => (letGo = resolve));
  await page.route('**/lx/*.entry.js', (route) => late.then(() => route.continue()));
  await page.goto('/connexion');
  // Attached is enough here: the app has rendered its heading although the code of the elements is
  // still held back.
  await expect(page.locator('app-root h1')).toBeAttached();
  // Half a minute and one second pass at once in simulated time, by which the message must have
  // appeared.
  await page.clock.runFor('00:31');
  await expect(page.getByText('Votre espace client est momentanément indisponible.')).toBeVisible();
  letGo();
  // The page must replace the message by itself when the files arrive, since the test doesn't
  // reload it.
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
});

test('code that does not arrive covers the page for two minutes at most, and can still be used later', async ({ page }) => {
  await page.clock.install();
  await page.goto('/connexion');
  const link = page.getByRole('button', { name: 'Mentions légales' });
  await expect(page.locator('#start')).toBeHidden();
  const requested: string[] = [];
  // Once the file itself is there, the files that it imports can still be missing.
  for (const isMissing of [() => true, (file: string) => file !== requested[0]]) {
    await page.route('**/chunk-*.js', (route) => {
      const file = route.request().url();
      requested.push(file);
      // Returning without an answer leaves the request hanging, which is different from a failure:
      // the browser reports no error, so the app has to limit the wait itself.
      return isMissing(file) ? undefined : route.continue();
    });
    await link.click();
    await expect(page.getByRole('status')).toBeVisible();
    await page.clock.runFor('02:00');
    await expect(page.getByRole('status')).toBeHidden();
    await expect(page.getByText('Un problème technique est survenu')).toBeVisible();
    // Lets the waiting file go.
    await page.unroute('**/chunk-*.js');
  }
  // The routes are gone now, and the same button must work although its two earlier attempts ran
  // out of time.
  await link.click();
  await expect(page).toHaveURL(/mentions-legales/);
});

test('files whose requests hang are requested once more', async ({ page }) => {
  await page.clock.install();
  await page.goto('/connexion');
  await expect(page.locator('#start')).toBeHidden();
  const requested = new Set<string>();
  await page.route('**/chunk-*.js', (route) => {
    const file = route.request().url();
    // The first request for a file is noted and left without an answer, and a later one goes
    // through. `void` discards the set that `add` returns.
    return requested.has(file) ? route.continue() : void requested.add(file);
  });
  await page.getByRole('button', { name: 'Mentions légales' }).click();
  // A file can ask for further files once it has arrived, and these hang in turn, so a single jump
  // in time might not be enough. Each attempt moves the clock by ten seconds and then gives the
  // page half a real second, for ten real seconds in total.
  await expect(async () => {
    await page.clock.runFor('00:10');
    await expect(page).toHaveURL(/mentions-legales/, { timeout: 500 });
  }).toPass({ timeout: 10_000 });
});

test('a page that is open during a new release reloads when the customer opens another page', async ({ page }) => {
  await page.goto('/connexion');
  await expect(page.getByRole('heading', { name: 'Mon espace client' })).toBeVisible();
  const gone = (route: Route) => route.fulfill({ status: 404 });
  await page.route('**/*.js', gone);
  // Changing the page inside the app sends no navigation request, so this one can only come from a
  // real load of a document.
  const reload = page.waitForRequest((request) => request.isNavigationRequest());
  await page.getByText('Mentions légales', { exact: true }).first().click();
  await reload;
  await page.unroute('**/*.js');
});

test('a login page that is open during a new release reloads at the login', async ({ page }) => {
  await page.goto('/connexion');
  await type(page.getByLabel('Identifiant', { exact: true }), 'particulier');
  await type(page.getByLabel('Mot de passe', { exact: true }), 'Orvantis-2026');
  // The scripts disappear after both fields are filled in, so the code that is missing is what the
  // login itself asks for.
  await page.route('**/*.js', (route) => route.fulfill({ status: 404 }));
  const reload = page.waitForRequest((request) => request.isNavigationRequest());
  await page.getByRole('button', { name: 'Me connecter' }).click();
  // The page that is loaded again is the login page, not the one that would follow a successful
  // login.
  expect((await reload).url()).toMatch(/\/connexion$/);
  await page.unroute('**/*.js');
});

customer.describe('a new release', () => {
  /** The app's own files, without those of the design system's elements. */
  const CODE = '**/{main,chunk}-*.js';
  const gone = (route: Route) => route.fulfill({ status: 404 });

  customer('reloads the page when the customer opens another area', async ({ page }) => {
    await page.goto('/accueil');
    await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
    await page.route(CODE, gone);
    const reload = page.waitForRequest((request) => request.isNavigationRequest());
    await page
      .getByRole('link', { name: 'Mes sinistres' })
      .or(page.getByRole('button', { name: 'Mes sinistres' }))
      .first()
      .click();
    // The reload goes straight to the area that was chosen, so the customer needn't click again.
    expect((await reload).url()).toMatch(/\/sinistres$/);
    await page.unroute(CODE);

    // A cache has brought back the old release. Reloading the page each time would never end.
    await page.goto('/accueil');
    await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
    // The code is missing again after the reload above. This time a message must appear in place
    // of another reload.
    await page.route(CODE, gone);
    await page.getByRole('button', { name: 'Mes sinistres' }).first().click();
    await expect(page.getByText('Un problème technique est survenu')).toBeVisible();
    await page.unroute(CODE);
  });

  customer('reloads the page after each release that has renamed the file of an element', async ({ page }) => {
    // Each entry pairs a file name with the elements it contains, and an element's tag is the
    // second item of its own array.
    const registry = (await (await page.request.get('/lx/others.json')).json()) as [file: string, elements: [unknown, tag: string][]][];
    // Looks the file up by tag, as its name can change with a release. A tag that isn't listed
    // makes this throw, so an outdated test fails here and not in a later wait.
    const fileOf = (element: string) => registry.find(([, elements]) => elements.some(([, tag]) => tag === element))![0];
    await page.goto('/accueil');
    const deliveries = [
      { element: 'lx-slider', answer: { status: 404 } },
      // Some servers send the start page instead of a missing file.
      { element: 'lx-calendar-picker', answer: { contentType: 'text/html', body: '<!doctype html>' } },
    ];
    // Both passes must lead to a reload, so one that has just happened must not prevent the next
    // when another file is gone.
    for (const { element, answer } of deliveries) {
      await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
      await page.route(`**/lx/${fileOf(element)}.entry.js*`, (route) => route.fulfill(answer));
      const reload = page.waitForRequest((request) => request.isNavigationRequest());
      // Adding an element makes the design system request its code, which the route above answers
      // wrongly.
      await page.evaluate((tag) => document.body.append(document.createElement(tag)), element);
      await reload;
      // The reloaded page needs its files back, or the heading awaited by the next pass might not
      // appear.
      await page.unrouteAll();
    }
  });
});

customer('a start that has lost a file begins again, as most browsers never request it again', async ({ page }) => {
  let starts = 0;
  let pageFile = '';
  // The first visit counts as well, so the value is 1 while the first start is running.
  page.on('request', (request) => (starts += request.isNavigationRequest() ? 1 : 0));
  await page.route('**/chunk-*.js', async (route) => {
    const url = route.request().url();
    // The import of the page's file fails during the first two starts and succeeds in the third.
    // Other scripts are let through.
    if (route.request().resourceType() === 'script') return url === pageFile && starts < 3 ? route.abort() : route.continue();
    const response = await route.fetch();
    // Recognises the file by its content, as its name isn't fixed. The dots beside the tag stand
    // for any character, so the kind of quotation marks doesn't matter.
    if (/\[\[.ecl-contracts.\]\]/.test(await response.text())) pageFile = url;
    return route.fulfill({ response });
  });
  await page.goto('/contrats#mail');
  await expect(page.getByRole('heading', { name: 'Mes contrats' })).toBeVisible();
  // Two starts lose the file and the third gets it. A higher number would mean a needless reload.
  expect(starts).toBe(3);
  // Handlers may still be waiting for a file when the test ends, and their errors must not make it
  // fail.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

customer('a start loads hardly any file ahead of its import, as that would load it twice', async ({ page }) => {
  let count = 0;
  page.on('request', (request) => (count += request.resourceType() === 'fetch' && request.url().includes('/chunk-') ? 1 : 0));
  await page.goto('/accueil');
  await expect(page.locator('#start')).toBeHidden();
  // Some files may be loaded ahead, but the number must stay below the one that the login page is
  // expected to exceed.
  expect(count).toBeLessThan(20);
});

customer('the title of the home page gets the focus, even if the data for it come late', async ({ page }) => {
  const calls: Route[] = [];
  // The request is kept without an answer until the test continues it, so the page is up while its
  // data are still missing.
  await page.route('**/visionClient', (route) => void calls.push(route));
  await page.goto('/accueil');
  await expect(page.locator('#start')).toBeHidden();
  // Makes sure that there is a call to release below, and that the page has asked just once.
  await expect.poll(() => calls.length).toBe(1);
  // An impatient tap changes nothing.
  await page.mouse.click(200, 300);
  await calls[0].continue();
  await expect(page.getByRole('heading', { level: 1 })).toBeFocused();
});

customer('a page whose only title is in the header does not take the focus back, so texts can be selected', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.clock.install();
  await page.goto('/resilier-contrat');
  const title = page.getByRole('heading', { name: 'Résilier un contrat' });
  await expect(title).toBeFocused();
  // Clicking on plain text takes the focus away from the title, as happens when a customer starts
  // to select text.
  await page.getByText('Les modalités de résiliation').click();
  // Lets one simulated second pass, so that a timer that put the focus back within it would be
  // noticed.
  await page.clock.runFor(1000);
  await expect(title).not.toBeFocused();
});

customer('an element whose code could not be loaded appears when the network is back', async ({ page }) => {
  await page.goto('/accueil');
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  // The network is cut before the element is created, so the request for its code must fail.
  await setOffline(page, true);
  await page.evaluate(() => {
    const field = Object.assign(document.createElement('lx-slider'), { id: 'late' });
    document.body.append(field);
  });
  const late = page.locator('#late');
  await expect(late).not.toHaveClass(/hydrated/);
  await setOffline(page, false);
  // Stencil sets the class `hydrated` once an element has rendered. It must appear here without a
  // reload and without adding the element again.
  await expect(late).toHaveClass(/hydrated/);
});

test('the first click below an empty field still works when the field shows its error message', async ({ page }) => {
  await page.goto('/connexion');
  // Puts the focus into the empty field, so that the next click takes it away and can bring up the
  // error message.
  await page.getByLabel('Identifiant', { exact: true }).click();
  // The delay separates pressing from releasing the mouse button. A message that appeared in
  // between could move the link, and a browser reports no click on it if the button is released
  // elsewhere.
  await page.getByText('Mot de passe oublié ?').click({ delay: 100 });
  await expect(page).toHaveURL(/mot-de-passe-oublie/);
});
