/*
 * Drives the claim questionnaire in the browser up to the request that declares the claim, and
 * checks which answers and files survive on the way. The steps come from shared helpers, and
 * `section()` waits for the title of the next page, so that an action doesn't hit the page before
 * it. In the long test, later steps rely on what was typed earlier, and its last checks read the
 * body of the request instead of the page. The two groups at the end change the starting
 * conditions: one makes uploads fail, the other logs in as another customer.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { choosePhotos, declare, declareCollision, goOn, section, tellWhenAndWhere } from './claim-steps.ts';
import { expect, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

// Also runs before the tests in the groups below. `declare()` relies on it, as it begins with the
// button "Déclarer un sinistre" on this page.
test.beforeEach(({ page }) => page.goto('/sinistres'));

// `expectWhole` runs once on the way, on the page "Justificatifs", when both photos are listed but
// not yet sent on.
test('a collision is declared with two photos', ({ page }) => declareCollision(page, expectWhole));

test('the answers are kept after going back and after a reload, and the latest corrections are declared', async ({ page }) => {
  await declare(page, 'Incendie');
  await tellWhenAndWhere(page);
  await goOn(page);
  await section(page, 'Dommages');
  const story = page.getByLabel('Que s’est-il passé');
  await type(story, 'Le moteur a pris feu.');
  await page.goBack();
  await section(page, 'Circonstances');
  // `tellWhenAndWhere()` typed 20122026 into this field, which keeps the first two digits as the
  // day.
  await expect(page.getByRole('textbox', { name: 'jour' })).toHaveValue('20');
  // Like the browser's translator, replaces the text of each title as soon as it is there.
  await page.addInitScript(() => {
    // Replacing a text is a change that the observer sees again. This ends there, because the
    // first child is then a font element and no longer a `Text`.
    new MutationObserver(() => {
      for (const { firstChild: text } of document.querySelectorAll('h1'))
        if (text instanceof Text) text.replaceWith(Object.assign(document.createElement('font'), { textContent: text.data }));
    }).observe(document, { subtree: true, childList: true });
  });
  // An init script only runs in documents loaded after it was added, so this reload also starts
  // the imitated translator.
  await page.reload();
  await section(page, 'Circonstances');
  await goOn(page);
  await section(page, 'Dommages');
  await expect(story).toHaveValue('Le moteur a pris feu.');
  await type(story, 'Le moteur a pris feu en roulant.');
  // There is no "Continuer" between the correction and this reload, so the text has to be kept
  // without it.
  await page.reload();
  await expect(story).toHaveValue('Le moteur a pris feu en roulant.');

  await page.getByRole('radio', { name: 'Oui' }).check();
  await goOn(page);
  await section(page, 'Justificatifs');
  await choosePhotos(page, 'avant.png', 'arriere.png');
  await expect(page.getByText('arriere.png')).toBeVisible();
  await goOn(page);
  await section(page, 'Récapitulatif');
  await type(page.getByRole('textbox', { name: 'Email' }), 'autre@courriel.example');
  const phone = page.getByRole('textbox', { name: 'Téléphone' });
  await type(phone, '06 39');
  // The customer looks up the rest in another app.
  await page.evaluate(async () => {
    document.dispatchEvent(new Event('visibilitychange'));
    // `requestAnimationFrame` calls the promise's resolve function at the next frame. Three frames
    // give the page time to react to the event before the field is checked.
    for (let frames = 0; frames < 3; frames++) await new Promise(requestAnimationFrame);
  });
  await expect(phone).toHaveValue('06 39');
  // This loads a new document, so the answers can't come from the memory of the page when the
  // customer returns.
  await page.goto('/parametres/modification-adresse');
  await type(page.getByRole('combobox', { name: 'Adresse' }), '5 rue du moulin');
  await page.getByRole('option', { name: '5 RUE DU MOULIN BLANC 35200 RENNES' }).click();
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page).toHaveURL('/parametres');
  await page.evaluate(() => history.back());
  await expect(page.getByText('5 RUE DU MOULIN BLANC')).toBeVisible();
  await page.goBack();
  await section(page, 'Justificatifs');
  await page.getByRole('button', { name: 'Supprimer avant.png' }).click();
  await expect(page.getByText('avant.png')).toBeHidden();
  // Without the reload, the test wouldn't notice a removed photo that comes back from the stored
  // answers.
  await page.reload();
  await section(page, 'Justificatifs');
  await goOn(page);
  await section(page, 'Récapitulatif');
  await page.getByText('Je certifie que les informations').click();
  // The wait begins before the click, as a request sent in the meantime would be missed.
  const post = page.waitForRequest(/parcoursIndemnisation/);
  await page.getByRole('button', { name: 'Finaliser ma déclaration' }).click();
  const declared = (await post).postDataJSON();
  // Only the listed fields are compared. The phone number was left unfinished at "06 39", so it
  // must not count as changed, unlike the e-mail address.
  expect(declared.parcoursIndemnisation).toMatchObject({
    ...{ emailAssure: 'autre@courriel.example', majEmail: 'OUI', majTelephone: 'NON' },
    adresseAssure: { adresseData: '5 RUE DU MOULIN BLANC' },
  });
  expect(JSON.stringify(declared)).toContain('arriere.png');
  expect(JSON.stringify(declared)).not.toContain('avant.png');
});

test.describe('a file whose upload fails', () => {
  test.use({ extraHTTPHeaders: stage({ call: 'POST /oapi/oapi-ws/api/orbox/v1/upload', status: 500 }) });

  test('is kept with the answers', async ({ page }) => {
    await declare(page, 'Incendie');
    await tellWhenAndWhere(page);
    await goOn(page);
    await section(page, 'Dommages');
    await page.getByRole('radio', { name: 'Oui' }).check();
    await goOn(page);
    await section(page, 'Justificatifs');
    await choosePhotos(page, 'sol.png');
    // The key press removes the very button that has the focus, so the page has to move the focus.
    // Without files it goes to the next button, and otherwise to the file that is left.
    await page.getByRole('button', { name: 'Supprimer sol.png' }).press('Enter');
    await expect(page.getByRole('button', { name: 'Constat amiable' })).toBeFocused();
    await choosePhotos(page, 'porte.png', 'toit.png');
    await page.getByRole('button', { name: 'Supprimer porte.png' }).press('Enter');
    // "Supprimer toit.png" contains this name as well, hence `first()`.
    await expect(page.getByRole('button', { name: 'toit.png' }).first()).toBeFocused();
    // A trial waits until the button could be clicked but doesn't click it, so the file stays for
    // the next steps.
    await page.getByRole('button', { name: 'Supprimer toit.png' }).click({ trial: true });
    await goOn(page);
    await expect(page.getByRole('heading', { name: 'Un problème technique' })).toBeFocused();
    await page.getByRole('button', { name: 'Retour' }).last().click();
    await expect(page.getByText('toit.png')).toBeVisible();
  });
});

test.describe('for property other than homes and vehicles', () => {
  test.use({ login: 'professionnel' });

  test('a restaurant owner declares a damaged item', async ({ page }) => {
    await page.goto('/sinistres/declaration-sinistre/bien');
    await page.locator('lx-contract-card-first-level', { hasText: 'La Table de Karim' }).locator('img').click();
    await section(page, 'Confirmez vos informations');
    await goOn(page);
    await page.getByRole('button', { name: 'Dommage ou perte' }).click();
    await section(page, 'Circonstances');
    await type(page.getByRole('textbox', { name: 'jour' }), '20122026');
    await type(page.getByLabel('Que s’est-il passé ?'), 'Le four est tombé en panne.');
    await goOn(page);
    await section(page, 'Dommages');
    await type(page.getByLabel('Quel bien est endommagé ou perdu ?'), 'Un four');
    // The customer writes a point for thousands and a comma for decimals. The summary shows
    // 1120,50 and the request contains 1120.50.
    await type(page.getByLabel('Prix d’achat'), '1.120,50');
    await goOn(page);
    await section(page, 'Récapitulatif');
    await expect(page.getByText('1120,50', { exact: true })).toBeVisible();
    await page.getByText('Je certifie que les informations').click();
    const post = page.waitForRequest(/parcoursIndemnisation/);
    await page.getByRole('button', { name: 'Finaliser ma déclaration' }).click();
    // The quotes make each text match from its beginning to its end in the JSON, so a longer
    // number such as 11120.50 wouldn't pass.
    for (const typed of ['2026-12-20', 'Le four est tombé en panne.', 'Un four', '1120.50'])
      expect((await post).postData()).toContain(`"${typed}"`);
    await section(page, 'Votre déclaration de sinistre a bien été prise en compte.');
  });
});
