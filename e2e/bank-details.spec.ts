/*
 * Follows a change of bank account through its steps: the IBAN, the contracts concerned, the code
 * and the confirmation. `typeCode` and `typeCodeFromHere` walk through them but leave the last
 * click to the caller, so that a test can first let the session expire. `endSession` has an effect
 * only when the page next looks at the stored time, so a click, a reload or a navigation follows
 * it. The last tests cover contracts whose account can't be changed online and which lead to a
 * request form instead.
 */
import type { Locator, Page, Request } from '@playwright/test';
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, logIn, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

/**
 * Method and path of the call that finally sends the change, in the form that `stage` is given to
 * single out one call.
 */
const ASSIGNMENT = 'POST /oapi/oapi-eci-ws/api/user/coordonnees-bancaires/v1/affecte-iban';

test('a customer changes the bank account of all contracts, confirmed by a code, and cannot send the change again', async ({ page }) => {
  await page.goto('/contrats/auto-moto/0041729380');
  await page.getByRole('button', { name: 'Modifier mon IBAN' }).first().click();
  const iban = page.getByRole('textbox', { name: /^IBAN/ });
  // A locator is looked up again at each use, so this one serves for the button of whichever step
  // is open.
  const submit = page.getByRole('button', { name: 'Valider' });
  const contracts = page.getByRole('heading', { name: 'Contrats concernés' });

  // A wrong IBAN is refused with the message of the back end, and can be corrected.
  await type(iban, 'FR8799041006930417293800778');
  await submit.click();
  await expect(page.getByRole('alert').filter({ hasText: 'Clé IBAN incorrecte' })).toBeVisible();
  await type(iban, 'FR33 9906 3007 1200 0417 2938 062');
  await submit.click();
  await expect(contracts).toBeVisible();

  // The customer can go back and paste another IBAN, even with a label in front of it.
  await page.goBack();
  await expect(iban).toHaveValue('FR33 9906 3007 1200 0417 2938 062');
  // Selects the old IBAN, so that the inserted text replaces it instead of being added to it.
  await iban.press('Control+a');
  // `insertText` causes an input event without key presses, which comes close to pasting. The
  // spaces and the label in front must not keep the IBAN from being accepted.
  await page.keyboard.insertText(' IBAN : FR76 9905 8012 2000 3105 5208 152');
  await submit.click();

  // Once another IBAN is typed, the accepted one can't be used any more, not even with the browser's "forward" button.
  await expect(contracts).toBeVisible();
  await page.goBack();
  await type(iban, 'FR33 9906 3007');
  await page.goForward();
  await expect(contracts).toBeHidden();
  await type(iban, 'FR76 9905 8012 2000 3105 5208 152');
  await submit.click();

  // The choice not to use the IBAN for refunds is kept when the customer goes back.
  await expect(contracts).toBeVisible();
  // Former pages stay in the document, so only a visible match proves that the annuity is listed
  // on this step.
  await expect(page.getByText('Contrat de rente').filter({ visible: true }).first()).toBeVisible();
  const forRefunds = page.getByRole('checkbox', { name: 'utiliser cet IBAN pour les remboursements' });
  await page.getByText('utiliser cet IBAN pour les remboursements').click();
  await expect(forRefunds).not.toBeChecked();
  await submit.click();
  await expect(page.getByRole('heading', { name: 'Validez votre demande' })).toBeVisible();
  await page.goBack();
  await expect(forRefunds).not.toBeChecked();
  // From here the choice goes from off to on, is submitted, and is switched off again after going
  // back. The last state is the one expected in the request.
  await page.getByText('utiliser cet IBAN pour les remboursements').click();
  await submit.click();
  await expect(page.getByRole('heading', { name: 'Validez votre demande' })).toBeVisible();
  await page.goBack();
  await expect(forRefunds).toBeChecked();
  await page.getByText('utiliser cet IBAN pour les remboursements').click();
  await expect(forRefunds).not.toBeChecked();
  // The forward button reaches the code without another `Valider`. The request must still contain
  // the choice made just now, not the one submitted last, hence `typeRemboursement: false` below.
  await page.goForward();
  await page.getByRole('button', { name: 'Envoyer le code' }).click();
  const sent: Request[] = [];
  // Collects the requests from before the submission until after the confirmation, so that a
  // second one would be noticed. The check of the method leaves out other calls to the same
  // address.
  page.on('request', (request) => request.url().includes('/affecte-iban') && request.method() === 'POST' && sent.push(request));
  // The delay of three seconds keeps the answer outstanding while the back button is tried. It is
  // set only now, so the earlier steps aren't affected.
  await page.setExtraHTTPHeaders(stage({ call: ASSIGNMENT, delay: 3000 }));
  await type(page.getByRole('textbox').first(), '123456');
  await submit.click();
  // The change must be on its way before going back, otherwise the next step would test a form
  // that hasn't been sent.
  await expect.poll(() => sent.length).toBe(1);
  // Until the answer, the back button stays on the page, so that the change can't be corrected and sent once more.
  await page.goBack();
  await expect(page).toHaveURL(/\/auth\/saisie-code$/);
  const { iban: sentIban, contratsAffectes } = sent[0].postDataJSON() as { iban: string; contratsAffectes: object[] };
  // The IBAN was typed in groups of four, but is sent without spaces.
  expect(sentIban).toBe('FR7699058012200031055208152');
  expect(contratsAffectes[0]).toMatchObject({ typePrelevement: true, typeRemboursement: false });
  await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeVisible();
  expect(sent).toHaveLength(1);
  await page.reload();
  await expect(page.getByRole('link', { name: 'Modifier mes coordonnées bancaires' })).toBeVisible();

  // Two steps back from the confirmation lead to the contracts, and a step forward from there must
  // not open the finished change again.
  await page.evaluate(() => history.go(-2));
  await expect(page).toHaveURL(/contrats/);
  await page.goForward();
  await expect(page).toHaveURL(/contrats/);
  await expect(page.getByText('Caisse du Val d’Ardière, Lyon')).toBeVisible();

  // The annuity doesn't wait for this change, as its account needs a form.
  await page.goto('/contrats/rente/R7410037');
  await page.getByRole('button', { name: 'Modifier mon IBAN' }).click();
  await expect(page.getByRole('button', { name: 'Mes demandes en ligne' })).toBeVisible();
});

// Registers one test for a narrow and one for a wide window, as the layout can differ between
// them.
for (const width of [390, 1280]) {
  test(`every step of the change is complete and accessible at ${width} px`, async ({ page }) => {
    await page.setViewportSize({ width, height: 844 });
    await page.goto('/contrats/auto-moto/0041729380');
    await page.getByRole('button', { name: 'Modifier mon IBAN' }).first().click();
    const submit = page.getByRole('button', { name: 'Valider' });
    await type(page.getByRole('textbox', { name: /^IBAN/ }), 'FR76 9905 8012 2000 3105 5208 152');
    await expectWhole(page);
    await submit.click();
    await expect(page.getByRole('heading', { name: 'Contrats concernés' })).toBeVisible();
    await expectWhole(page);
    await submit.click();
    // The step's heading has to receive the focus when the step opens, which also shows that the
    // page is ready to be examined.
    await expect(page.getByRole('heading', { name: 'Validez votre demande' })).toBeFocused();
    await expectWhole(page);
    await page.getByRole('button', { name: 'Envoyer le code' }).click();
    await type(page.getByRole('textbox').first(), '123456');
    // The code step is examined a second time, because it now contains the field and the typed
    // code.
    await expectWhole(page);
    await submit.click();
    await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeVisible();
    await expectWhole(page);
  });
}

/** Changes the bank account of a contract, up to the typed code. */
async function typeCode(page: Page): Promise<Locator> {
  await page.goto('/contrats/auto-moto/0041729380');
  return typeCodeFromHere(page);
}

/**
 * Needs an open page with a button `Modifier mon IBAN`, whether that of a contract or of the
 * profile. It stops with the code typed and returns the button that would send the change, so
 * nothing has been sent yet.
 */
async function typeCodeFromHere(page: Page): Promise<Locator> {
  await page.getByRole('button', { name: 'Modifier mon IBAN' }).first().click();
  const submit = page.getByRole('button', { name: 'Valider' });
  await type(page.getByRole('textbox', { name: /^IBAN/ }), 'FR76 9905 8012 2000 3105 5208 152');
  await submit.click();
  await expect(page.getByRole('heading', { name: 'Contrats concernés' })).toBeVisible();
  await submit.click();
  await page.getByRole('button', { name: 'Envoyer le code' }).click();
  await type(page.getByRole('textbox').first(), '123456');
  return submit;
}

test('after a change of the bank account from the profile, the profile shows its top', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/parametres');
  await page.getByRole('button', { name: 'Mes coordonnées bancaires' }).click();
  // The inner `await` gets the button after all steps are done, the outer one waits for the click
  // on it.
  await (await typeCodeFromHere(page)).click();
  await page.getByRole('button', { name: "Revenir à l'accueil" }).click();
  // Waits until the profile shows the pending change, so that its position is checked with this
  // entry on the page.
  await expect(page.getByText('En Attente').first()).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Camille Aubertin' })).toBeInViewport();
});

/**
 * Moves the stored end of the session to 1970. The open page isn't told, so it behaves as before
 * until it reads the value again.
 */
const endSession = (page: Page) => page.evaluate(() => sessionStorage.setItem('id_token_expires_at', '0'));

test('if the session expires during the change, the next customer does not see the confirmation', async ({ page }) => {
  const submit = await typeCode(page);
  await endSession(page);
  await submit.click();
  // The login that appears after the click is used by a different customer, who must arrive on the
  // home page and not where the first customer was.
  await logIn(page, 'professionnel');
  await expect(page).toHaveURL('/accueil');
  await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeHidden();
});

test.describe('after a login', () => {
  test.use({ login: '' });

  // Each entry turns the path of the confirmation into an address to type. The second drops the
  // leading slash and encodes the rest, so `/a/b` becomes `/connexion?redirection=a%2Fb`.
  for (const [what, typed] of [
    ['its typed URL', (path: string) => path],
    ['a typed URL of the login that leads there', (path: string) => `/connexion?redirection=${encodeURIComponent(path.slice(1))}`],
  ] as const) {
    test(`the confirmation is still there after a reload and a new login, but ${what} confirms nothing`, async ({ page }) => {
      await page.goto('/connexion');
      await logIn(page);
      await expect(page).toHaveURL('/accueil');
      const submit = await typeCode(page);
      await submit.click();
      const confirmation = page.getByRole('heading', { name: 'Demande transmise' });
      await expect(confirmation).toBeVisible();
      // Kept for two purposes: the reload must lead back to exactly this address, and later its
      // path is typed by hand.
      const url = page.url();
      await endSession(page);
      await page.reload();
      // The answer to the first login can't be checked, not even at the second try.
      let calls = 0;
      // The counter rises with each request for the configuration: the first passes, the second
      // and third are aborted, and from the fourth on they pass again. So one login fails and the
      // next one succeeds.
      await page.route('**/openid-configuration', (route) => ([2, 3].includes(++calls) ? route.abort() : route.continue()));
      await logIn(page);
      await expect(page.getByText('Un problème technique')).toBeVisible();
      await logIn(page);
      // The failed login in between must not make the app forget where the customer wanted to
      // return.
      await expect(confirmation).toBeVisible();
      await expect(page).toHaveURL(url);

      await page.goto('/accueil');
      await endSession(page);
      // `page.goto` counts as a typed address, unlike the reload above. The same path now leads to
      // the profile after the login, since no change was made on the way.
      await page.goto(typed(new URL(url).pathname));
      await logIn(page);
      await expect(page).toHaveURL('/parametres');
    });
  }
});

// The contract is written as in the address, so `448%2F310%2F2295` stands for `448/310/2295`, the
// number expected in the form. For the annuity, the two numbers are different.
for (const { login, contract, form, number } of [
  { login: 'particulier', contract: 'retraite-individuelle/448%2F310%2F2295', form: 'Changement de coordonnées', number: '448/310/2295' },
  // Requests about an annuity contain the number of the annuitant.
  { login: 'retraite', contract: 'rente/S0910003', form: "Demande d'attestation", number: '80011946' },
]) {
  // `use` applies to a group and can't be called inside a test, so each entry needs its own group
  // to have its own login.
  test.describe(() => {
    test.use({ login });

    test(`if the account can't be changed online, the request form is filled in with the right number: ${contract}`, async ({ page }) => {
      await page.goto(`/contrats/${contract}`);
      await page.getByRole('button', { name: 'Modifier mon IBAN' }).first().click();
      await page.getByRole('button', { name: 'Mes demandes en ligne' }).click();
      const list = page.getByRole('heading', { name: 'Toutes les demandes' });
      await expect(list).toBeVisible();
      // Only looks for a visible button, as previous pages stay in the document.
      await page.getByRole('button', { name: form }).filter({ visible: true }).click();
      await expect(page.getByLabel('Numéro de contrat')).toHaveValue(number);
      // The page's own button has to retrace the way step by step, from the form to the list and
      // from there to the contract.
      await page.getByRole('button', { name: 'Retour' }).click();
      await expect(list).toBeVisible();
      await page.getByRole('button', { name: 'Retour' }).click();
      // The slashes in the number stay encoded in the address, so the pattern uses `contract` and
      // not `number`. As a pattern, it also allows for something after it.
      await expect(page).toHaveURL(new RegExp(`/contrats/${contract}`));
    });
  });
}
