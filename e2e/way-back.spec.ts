/*
 * Drives the app at phone size in a browser that poses as a native app, and checks where the
 * phone's back button leads. `shell` has to run before the first page loads, because it plants
 * what Ionic reads while it starts. Most tests then go through `start`, which waits until Ionic
 * listens and opens the wanted page by a deep link; from there they walk forward, press back and
 * compare addresses or headings. Flows without special cases share one test driven by `FLOWS`,
 * while end pages, open dialogs, new accounts and expired sessions have their own.
 */
import type { Page } from '@playwright/test';
import { PHONE } from '../simulator/addresses.ts';
import { stage } from '../simulator/http/staged-answers.ts';
import { chooseFamily, declare, goOn, section, tellWhenAndWhere } from './claim-steps.ts';
import { expect, logIn, test, type } from './customer.ts';
import { answered, declaration, submit as submitAnswers, takeUp } from './declarations.ts';

// Simulates the phone's back button with the event of the native app. Ionic only listens to the event in a native app.
test.use({ baseURL: PHONE, viewport: { width: 390, height: 844 } });

/**
 * Resolves once the event is dispatched, not once the app has changed page, so each press is
 * followed by an expectation that retries.
 */
const pressBack = (page: Page) => page.evaluate(() => void document.dispatchEvent(new Event('backbutton')));
/**
 * Returns the action instead of performing it, so that it fits as a step in `FLOWS`; elsewhere it
 * is called at once, as in `tap('Annuler')(page)`.
 */
const tap = (name: string | RegExp) => (page: Page) => page.getByRole('button', { name }).first().click();
const submit = tap('Valider');
/**
 * Copies the names of the calls out of the browser at that moment. A call that comes later is
 * missing from the copy, so waiting for one means polling this function.
 */
const phoneCalls = (page: Page) =>
  page.evaluate(() => (window as unknown as { phoneCalls: { call: string }[] }).phoneCalls.map(({ call }) => call));

const openLink = (page: Page, path: string) =>
  page.evaluate((detail) => void dispatchEvent(new CustomEvent('appUrlOpen', { detail })), `orvantis://goToPage?pagePath=${path}`);

const CONTRACT = '/contrats/auto-moto/0041729380/detail';

async function typeIban(page: Page) {
  await type(page.getByRole('textbox', { name: /^IBAN/ }), 'FR76 9905 8012 2000 3105 5208 152');
  await submit(page);
}

async function beginDeposit(page: Page) {
  await page.locator('lx-quick-action-bar').getByText('Faire un versement exceptionnel').click();
  await tap('Démarrer')(page);
}

async function typeAmount(page: Page) {
  await type(page.getByLabel('Saisissez le montant du versement'), '500');
  await page.getByRole('radio', { name: 'Ne pas déduire' }).check();
  await tap('Étape suivante')(page);
}

async function agree(page: Page) {
  // The two sentences start alike and differ only in the last word given here, so shorter texts
  // would match both and the click would fail.
  for (const text of ['Je reconnais avoir reçu les', 'Je reconnais avoir reçu une']) await page.getByText(text).click();
  await tap('Étape suivante')(page);
}

const shell = (page: Page) =>
  page.addInitScript(() => {
    // Makes Ionic take the browser for a native app. New values of the property are ignored, as the plugins would overwrite it.
    const Capacitor = Object.defineProperty({ isPluginAvailable: () => false }, 'isNativePlatform', {
      // The getter returns a function, because the property is called as `isNativePlatform()`.
      get: () => () => true,
      // Without a setter, an assignment from a module would throw, as modules run in strict mode.
      set: () => undefined,
    });
    Object.assign(window, { Capacitor });
    // In this setup, the app asks the browser for the network status, and the machine may be offline.
    Object.defineProperty(navigator, 'onLine', { value: true });
    // Notes when Ionic starts to listen to the back button, which it only does once the browser is idle.
    const listen = document.addEventListener.bind(document);
    // Sets the flag and then passes the call on, so listeners still work. `listen` is bound to the
    // document, because the browser's method fails when called without it.
    document.addEventListener = (type: string, ...more: [EventListener]) => {
      if (type === 'backbutton') Object.assign(window, { hearsBackButton: true });
      listen(type, ...more);
    };
  });

/**
 * The flag belongs to the window: it stays while the app changes pages by itself, and has to be
 * awaited again after a new document has loaded.
 */
const hears = (page: Page) => page.waitForFunction(() => 'hearsBackButton' in window);

/**
 * Takes an address with its leading slash and ends on that page, with the home page before it.
 */
async function start(page: Page, address: string) {
  await shell(page);
  await page.goto('/');
  await tap('Annuler')(page);
  await expect(page).toHaveURL('/accueil');
  await hears(page);
  // The link goes to the page that is already loaded, whereas `page.goto` would load a new
  // document, in which Ionic might not listen yet.
  await openLink(page, address.slice(1));
  await expect(page).toHaveURL(address);
}

/**
 * Each flow with its first page. A step has the action that opens the next page, and a part of that page's title; "" stands for any title.
 */
const FLOWS: { flow: string; from: string; steps: [(page: Page) => Promise<void>, title: string][] }[] = [
  {
    flow: 'the bank details',
    from: CONTRACT,
    steps: [
      [tap('Modifier mon IBAN'), ''],
      [typeIban, 'Contrats concernés'],
      [submit, 'Validez votre demande'],
      [tap('Envoyer le code'), 'Validez votre demande'],
    ],
  },
  {
    flow: 'a claim',
    from: '/sinistres',
    steps: [
      [(page) => chooseFamily(page, 'Auto'), 'Sélectionnez le bien'],
      [tap('Formule Tous Risques'), 'Confirmez vos informations'],
      [goOn, 'Sélectionnez le type'],
    ],
  },
  {
    flow: 'a deposit',
    from: '/contrats',
    steps: [
      [(page) => page.getByText('Plan Retraite Avenir').last().click(), 'Estimation de votre rente'],
      [beginDeposit, 'Montant'],
      [typeAmount, 'Répartition'],
      [tap('Etape suivante'), 'Récapitulatif'],
      [agree, 'Validez votre demande'],
      [tap('Envoyer le code'), 'Validez votre demande'],
    ],
  },
  { flow: 'a call', from: '/contact', steps: [[tap('Être rappelé'), '']] },
];

for (const { flow, from, steps } of FLOWS) {
  test(`the phone's back button leads back through ${flow} step by step`, async ({ page }) => {
    await start(page, from);
    const addresses = [from];
    for (const [goOn, title] of steps) {
      await goOn(page);
      // Waits for the address to change before it is noted below. Some neighbouring steps share a
      // title, such as the two named "Validez votre demande", so the title alone wouldn't prove
      // that the page has changed.
      await expect(page).not.toHaveURL(addresses.at(-1)!);
      if (title) await expect(page.getByRole('heading', { name: title }).first()).toBeVisible();
      addresses.push(page.url());
    }
    // Leaves out the last address, as it is the page on show. With three steps, four addresses are
    // noted, and three presses lead to the third, the second and the first.
    for (const address of addresses.slice(0, -1).reverse()) {
      await pressBack(page);
      await expect(page).toHaveURL(address);
    }
  });
}

test("the phone's back button leads from each form of the profile to the profile", async ({ page }) => {
  await start(page, '/parametres');
  for (const [section, names] of Object.entries({
    'Mes identifiants': ['Mot de passe'],
    'Mes coordonnées': ['Email', 'Téléphone mobile', 'Téléphone fixe', 'Adresse'],
  })) {
    await tap(section)(page);
    // The section is tapped only once, so after going back from "Email", "Téléphone mobile" must
    // still be within reach.
    for (const name of names) {
      await tap(name)(page);
      // Makes sure that the form has opened. Otherwise the last check could pass without the back
      // button having done anything.
      await expect(page).not.toHaveURL('/parametres');
      await pressBack(page);
      await expect(page).toHaveURL('/parametres');
    }
  }
});

test("the phone's back button closes what is open, then leads home, and from there out of the app", async ({ page }) => {
  await start(page, '/contrats');
  const profile = page.getByRole('dialog', { name: 'Mon profil' });
  await page.getByRole('button', { name: 'Mon profil' }).last().click();
  await expect(profile).toBeVisible();
  // The first press may only close the dialog, so the address must stay the same; the second one
  // leaves the page.
  await pressBack(page);
  await expect(profile).toBeHidden();
  await expect(page).toHaveURL('/contrats');
  await pressBack(page);
  await expect(page).toHaveURL('/accueil');
  // Checks that the press that led home didn't minimize the app as well. Only the next press, on
  // the home page, may do so.
  expect(await phoneCalls(page)).not.toContain('app.minimize');
  await pressBack(page);
  await expect.poll(() => phoneCalls(page)).toContain('app.minimize');
  await expect(page).toHaveURL('/accueil');

  await openLink(page, 'contact/demande-rappel');
  const hours = page.getByRole('combobox', { name: 'Choisissez une plage horaire' });
  await page.getByRole('radio').last().click();
  await hours.click();
  await expect(hours).toHaveAttribute('aria-expanded', 'true');
  // The open list takes the first press, as the dialog did above, and the page itself takes the
  // second.
  await pressBack(page);
  await expect(hours).toHaveAttribute('aria-expanded', 'false');
  await expect(page).toHaveURL('/contact/demande-rappel');
  await pressBack(page);
  await expect(page).toHaveURL('/accueil');
});

test("after a change of the bank account, the phone's back button leads to the contract, and the arrow there to the previous page", async ({
  page,
}) => {
  await start(page, '/contrats');
  // Opens the contract on top of the list, so that the list is the previous page that the arrow
  // must find at the end.
  await openLink(page, CONTRACT.slice(1));
  await tap('Modifier mon IBAN')(page);
  await typeIban(page);
  await expect(page.getByRole('heading', { name: 'Contrats concernés' })).toBeVisible();
  await submit(page);
  await tap('Envoyer le code')(page);
  await type(page.getByRole('textbox').first(), '123456');
  await submit(page);
  await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeVisible();
  // One press must skip all the pages of the finished change and show the contract, not the form
  // for the code.
  await pressBack(page);
  await expect(page.getByRole('heading', { name: 'Informations contrat' })).toBeVisible();
  // The second tap comes before the browser has gone back, and must have no effect.
  const back = page.getByRole('button', { name: 'Retour' }).first();
  // Both clicks run in a single call in the browser; two clicks by Playwright would leave time
  // between them. If the second one counted, the app would go back past the contracts.
  await back.evaluate((button: HTMLElement) => [button, button].forEach((tapped) => tapped.click()));
  await expect(page).toHaveURL('/contrats');
});

test("the phone's back button leads out of a claim that has ended, whether it was declared or not", async ({ page }) => {
  await start(page, '/sinistres');
  // A theft away from home ends the claim on a page of its own, without a declaration. The second
  // half of the test covers the other end, after a finished declaration.
  await takeUp(page, 'MRH', 'VOLMRH', submitAnswers(declaration('MRH', 'Vol ou vandalisme'), { VOL_LIEU: 'Hors de chez moi' }));
  await expect(page.getByRole('heading', { name: 'Ce vol ne se déclare pas en ligne.' })).toBeVisible();
  await hears(page);
  await pressBack(page);
  await expect(page).toHaveURL('/sinistres');

  await takeUp(page, 'MRH', 'DDEMRH', answered('MRH', 'Dégât des eaux', { DDE_DATE: '2026-11-30', DDE_DOMMAGES: 'Oui' }));
  await page.getByText('Je certifie que les informations').click();
  await tap('Finaliser ma déclaration')(page);
  await expect(page.getByRole('heading', { name: /a bien été prise en compte/ })).toBeVisible();
  await hears(page);
  await pressBack(page);
  await expect(page).toHaveURL('/sinistres');
});

test.describe('before a login', () => {
  test.use({ login: '' });

  test("the phone's back button leads back through a new account step by step, and from its end to the login", async ({ page }) => {
    await shell(page);
    await page.goto('/');
    await hears(page);
    const next = tap('Étape suivante');
    await tap('Créer mon compte')(page);
    await type(page.getByLabel('Nom de famille*'), 'Marchand');
    await type(page.getByLabel(/^Renseignez votre numéro/), '0061840275');
    const password = page.getByLabel('Choisissez votre mot de passe');
    // Runs twice. The second time, the name and the number aren't typed again, so the first form
    // must still accept them after the customer has come back to it.
    const forward = async () => {
      await next(page);
      await expect(page).toHaveURL(/identifiant$/);
      await next(page);
      await type(password, 'Sésame-ouvre-toi-7');
      await next(page);
      await expect(page).toHaveURL(/conditions-utilisation$/);
    };
    await forward();
    for (const step of [/mot-de-passe$/, /identifiant$/, /identification$/]) {
      await pressBack(page);
      await expect(page).toHaveURL(step);
    }
    await forward();
    await submit(page);
    await expect(page).toHaveURL(/confirmation$/);
    // The account now exists, so the press must lead to the login and not back to the terms of
    // use.
    await pressBack(page);
    await expect(page).toHaveURL('/connexion');
  });
});

test.describe('with a regulatory file to update', () => {
  test.use({ login: 'dossier-a-actualiser' });

  test("the phone's back button leads back through the update step by step, and then to the contracts", async ({ page }) => {
    await start(page, '/contrats');
    await page.getByText('9101/552/0837').last().click();
    await tap('Démarrer')(page);
    await expect(page).toHaveURL(/civilite/);
    await tap('Étape suivante')(page);
    await expect(page).toHaveURL(/situation/);
    // From the page of the situation, three presses pass the civil status and the start of the
    // update, and end at the contracts.
    for (const address of [/civilite/, /reglementaires\/accueil/, '/contrats']) {
      await pressBack(page);
      await expect(page).toHaveURL(address);
    }
  });
});

test.describe('after a login', () => {
  test.use({ login: '' });

  test('going back from the wanted page leads to the start of its area, and never to the login', async ({ page }) => {
    await shell(page);
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Me connecter' })).toBeVisible();
    await openLink(page, CONTRACT.slice(1));
    // The wanted page needs a login, so the link first leads to the redirection; after the login,
    // the contract must open without a second link.
    await expect(page).toHaveURL(/redirection/);
    await logIn(page);
    await tap('Annuler')(page);
    await expect(page).toHaveURL(CONTRACT);
    await hears(page);
    // This test never opened the list of contracts, so the arrow can't find it among the visited
    // pages and must lead to the start of the area.
    await page.getByRole('button', { name: 'Retour' }).first().click();
    await expect(page).toHaveURL('/contrats');
    await pressBack(page);
    await expect(page).toHaveURL('/accueil');
  });

  test('a claim continues where the session has expired, with all answers', async ({ page, context }) => {
    await shell(page);
    await page.goto('/');
    await logIn(page);
    await tap('Annuler')(page);
    await expect(page).toHaveURL('/accueil');
    await declare(page, 'Incendie');
    await tellWhenAndWhere(page);
    // Lets the session expire on both sides: the app finds a token that is out of date, and the
    // simulator is told to answer the claim's call with 401.
    await page.evaluate(() => sessionStorage.setItem('id_token_expires_at', '0'));
    await context.setExtraHTTPHeaders(stage({ call: 'POST /apigee/kemo-api/parcoursIndemnisation', status: 401 }));
    await goOn(page);
    await expect(page).toHaveURL(/redirection/);
    // Removes the staged answer before the new login, as the claim's call would otherwise be
    // refused again.
    await context.setExtraHTTPHeaders({});
    await type(page.getByLabel('Mot de passe', { exact: true }), 'Orvantis-2026');
    await tap('Me connecter')(page);
    await section(page, 'Circonstances');
    // Nothing is typed here after the login, so the day can only come from the answers given
    // before the session expired.
    await expect(page.getByRole('textbox', { name: 'jour' })).toHaveValue('20');
  });
});
