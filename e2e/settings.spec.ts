/*
 * Changes personal data through the settings forms and compares the request bodies, the messages
 * and the values shown afterwards. Failures, delays and data changed elsewhere are simulated by
 * headers from `stage`, which apply to later requests of the page until they are replaced. The
 * moment when they are set therefore decides which request is affected. Waits and listeners for
 * requests are registered before the click that triggers them. The small helper `open` serves both
 * to unfold a section and to enter the form of a detail.
 */
import type { Page } from '@playwright/test';
import { stage } from '../simulator/http/staged-answers.ts';
import { chooseFamily } from './claim-steps.ts';
import { expect, test, type } from './customer.ts';
import { expectUsable } from './whole.ts';

test.use({ viewport: { width: 2560, height: 1440 } });

const SEND = 'POST /oapi/oapi-ws/api/private/donnees-personnelles/v1/adresse-postale';

/** Opens a section, or the page of a detail. */
const open = (page: Page, detail: string) => page.getByText(detail, { exact: true }).click();

test('a customer changes the address, and the answers are kept when the request fails', async ({ page }) => {
  await page.goto('/parametres');
  await open(page, 'Mes coordonnées');
  await open(page, 'Adresse');
  await expect(page.getByRole('button', { name: 'France', pressed: true })).toBeVisible();
  await type(page.getByRole('combobox', { name: 'Adresse' }), '5 rue du moulin');
  await page.getByRole('option', { name: '5 RUE DU MOULIN BLANC 35200 RENNES' }).click();
  await type(page.getByLabel('Appartement'), 'Porte 4');

  const submit = page.getByRole('button', { name: 'Valider' });
  // Set only after the page and the address search have had their normal answers. The stage names
  // the POST, so this first submit fails while the typed values are still in the form.
  await page.setExtraHTTPHeaders(stage({ call: SEND, status: 500 }));
  await submit.click();
  await expect(page.getByText('Un problème technique nous empêche')).toBeVisible();
  await page.setExtraHTTPHeaders({});

  // The listener is added after the failed attempt, so the list holds just what the second submit
  // sends.
  const sent: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/adresse-postale') && request.method() === 'POST') sent.push(request.postDataJSON());
  });
  // A form that accepted both clicks would send the address twice. The comparison with a
  // one-element array below would then fail.
  await submit.dblclick();
  await expect(page.getByText('Votre adresse postale a bien été mise à jour.')).toBeVisible();
  await expect(page.getByText('Porte 4 5 RUE DU MOULIN BLANC 35200 RENNES')).toBeVisible();
  const address = { nomRue: '5 RUE DU MOULIN BLANC', codePostal: '35200', localite: 'RENNES', pays: 'FR' };
  // toEqual compares the whole body, so the unused lines must be sent as empty strings and no
  // further field may appear.
  expect(sent).toEqual([{ adressePostale: { ...address, complementIdentite: 'Porte 4', ligne3: '', ligne5: '' } }]);

  // Goes to another area by clicking, not with page.goto, which would start the app afresh and
  // could hide an outdated address still held in memory.
  await page.getByRole('button', { name: 'Mes sinistres' }).click();
  await chooseFamily(page, 'Auto');
  await page.getByRole('button', { name: 'Formule Deux-Roues' }).click();
  await expect(page.getByText('5 RUE DU MOULIN BLANC, Porte 4 35200 RENNES FR')).toBeVisible();
});

test('a customer can use an address that the search does not find, also if the search fails', async ({ page }) => {
  // The 200 is just a marker for staging nothing: the search then answers normally, without a
  // match. With 500 the search itself fails, and the way out must be the same.
  for (const status of [200, 500]) {
    await page.setExtraHTTPHeaders(status === 200 ? {} : stage({ call: 'GET /apigee/refpostal/{a}', status }));
    await page.goto('/parametres/modification-adresse');
    await type(page.getByRole('combobox', { name: 'Adresse' }), '5 rue introuvable 75011 paris');
    await page.getByRole('option', { name: "Mon adresse n'est pas proposée" }).click();
    await page.getByRole('button', { name: 'Oui, je confirme' }).click();
    await expect(page.getByRole('button', { name: 'Valider' })).toBeEnabled();
  }
});

test('a customer changes the other details, and sees each new value at once', async ({ page }) => {
  const submit = page.getByRole('button', { name: 'Valider' });
  const choose = async (name: string, option: string) => {
    await page.getByRole('combobox', { name }).click();
    await page.getByRole('option', { name: option, exact: true }).click();
  };
  // An empty section means that the detail lies in the section opened by a row before, so the
  // order of the rows matters. The child count, for example, relies on the marital status row to
  // have opened the personal information. The last item is the text expected after the change, as
  // the page formats it: '0199001234' becomes '01 99 00 12 34'.
  const changes: [section: string, detail: string, change: () => Promise<void>, value: string][] = [
    ['Mes informations personnelles', 'Situation maritale', () => choose('Situation maritale', 'Veuf(ve)'), 'Veuf(ve)'],
    [
      '',
      "Nombre d'enfants à charge",
      async () => {
        const count = page.getByLabel("Nombre d'enfants");
        await type(count, '');
        // The Enter key must not send an empty field.
        await count.press('Enter');
        await type(count, '14');
      },
      '14',
    ],
    [
      'Mes coordonnées',
      'Téléphone fixe',
      async () => {
        for (const name of ['Numéro de téléphone fixe', 'Confirmez votre']) await type(page.getByLabel(name).first(), '0199001234');
      },
      '01 99 00 12 34',
    ],
    [
      '',
      'Je souhaite recevoir les offres de Orvantis par:',
      async () => {
        // Two of the four ways are switched off, and the expected text lists the two that stay on.
        for (const way of ['SMS', 'Courrier']) await page.getByRole('checkbox', { name: way }).uncheck();
      },
      'Email, téléphone',
    ],
  ];
  await page.goto('/accueil');
  await page.getByRole('banner').getByRole('button', { name: 'Mon profil' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Mon profil' }).click();
  for (const [section, detail, change, value] of changes) {
    if (section) await open(page, section);
    // The new value must not be there beforehand, or finding it after the submit would prove
    // nothing. A text that doesn't exist also counts as hidden.
    await expect(page.getByText(value, { exact: true })).toBeHidden();
    await open(page, detail);
    await change();
    await submit.click();
    // The previous form also shows the value for a moment.
    await expect(page.getByRole('button', { name: detail }).filter({ hasText: value })).toBeVisible();
  }

  // All preferences are sent together. Those that were changed elsewhere meanwhile must keep their new values.
  const contacts = { contactEmail: false, contactSms: false, contactTel: true, contactCourrier: true };
  // The staged data differ from what the loop has left: email was on and is now off, post was off
  // and is now on. A form that sent its older state would give contactEmail as true and fail the
  // comparison below.
  await page.setExtraHTTPHeaders(stage({ call: 'GET /oapi/{a}/coordonnees', body: { contacts } }));
  await open(page, 'Je souhaite recevoir les offres de Orvantis par:');
  await page.getByRole('checkbox', { name: 'Courrier' }).uncheck();
  // The method is tested first, since a GET has no body: postDataJSON gives null for it, and `in`
  // would throw.
  const sent = page.waitForRequest((request) => request.method() === 'POST' && 'consentements' in (request.postDataJSON() as object));
  await submit.click();
  expect((await sent).postDataJSON()).toMatchObject({ consentements: { ...contacts, contactCourrier: false } });

  // Going back doesn't lead to any of the forms.
  await expect(page).toHaveURL('/parametres');
  // Five forms have been opened and submitted by now. A single step back must still reach the page
  // before the settings, so none of them may leave an entry in the history.
  await page.goBack();
  await expect(page).toHaveURL('/accueil');
});

test('a customer chooses paperless documents, and the choice is kept', async ({ page }) => {
  await page.goto('/parametres');
  await open(page, 'Mes documents 100% en ligne');
  const choice = page.getByRole('switch', { name: 'Votre prévoyance, retraite et rente' });
  await expect(choice).not.toBeChecked();
  // Leaves the settings, so that coming back asks for the choices again and receives the staged
  // ones.
  await page.getByRole('button', { name: 'Accueil', exact: true }).click();
  await expect(page).toHaveURL('/accueil');
  // Another choice was changed elsewhere meanwhile, and must be kept.
  const elsewhere = { dematIARD: false, dematSante: true, dematPrevoyanceRetraite: false, dematFinancier: true };
  await page.setExtraHTTPHeaders(stage({ call: 'GET /oapi/{a}/dematerialisation', body: { dematerialisation: elsewhere } }));
  await page.getByRole('button', { name: 'Mon profil' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Mon profil' }).click();
  await open(page, 'Mes documents 100% en ligne');
  // Waits for the response and not just for the request, so that the save has ended before the
  // headers are cleared and the page is reloaded.
  const saved = page.waitForResponse((response) => response.url().endsWith('/dematerialisation') && response.request().method() === 'POST');
  await choice.click();
  // Three flags must come back as staged and one is flipped. Sending the choices known from the
  // first visit would overwrite what was changed elsewhere.
  expect((await saved).request().postDataJSON()).toEqual({ dematerialisation: { ...elsewhere, dematPrevoyanceRetraite: true } });
  // After the change dematIARD is the one flag that is still false, so the text is expected once.
  await expect(page.getByText('Zéro papier: non')).toHaveCount(1);
  // The staged answer has dematPrevoyanceRetraite as false. If it stayed, the switch would be off
  // after the reload, whatever had been saved.
  await page.setExtraHTTPHeaders({});
  await page.reload();
  await open(page, 'Mes documents 100% en ligne');
  await expect(choice).toBeChecked();
  await expectUsable(page);
});

test('a choice that cannot be saved is undone, and the error replaces an earlier success message', async ({ page }) => {
  await page.goto('/parametres');
  await open(page, 'Mes coordonnées');
  await open(page, 'Téléphone fixe');
  for (const name of ['Numéro de téléphone fixe', 'Confirmez votre']) await type(page.getByLabel(name).first(), '0199001234');
  await page.getByRole('button', { name: 'Valider' }).click();
  // This success message is produced on purpose, so that the later error has something to replace.
  const success = page.getByText('Votre numéro de téléphone fixe a bien été mis à jour.');
  await expect(success).toBeVisible();

  await page.setExtraHTTPHeaders(stage({ call: 'POST /oapi/{a}/dematerialisation', status: 500 }));
  await open(page, 'Mes documents 100% en ligne');
  const choice = page.getByRole('switch', { name: 'Votre prévoyance, retraite et rente' });
  await choice.click();
  // A switch that is off would also fit a click without effect. The error message shows that a
  // save was tried and refused before the switch is checked.
  await expect(page.getByText('Un problème technique est survenu')).toBeVisible();
  await expect(success).toBeHidden();
  await expect(choice).not.toBeChecked();
  await expect(page.getByText('Zéro papier: non')).toBeVisible();
});

test('if the answer to a change is lost, its outcome is shown as unknown, the form is kept, and the settings load the current data', async ({
  page,
}) => {
  await page.goto('/parametres');
  await open(page, 'Mes coordonnées');
  await open(page, 'Téléphone fixe');
  for (const name of ['Numéro de téléphone fixe', 'Confirmez votre']) await type(page.getByLabel(name).first(), '0199001234');
  // A 504 comes from a gateway that got no answer in time, so the change may or may not have been
  // carried out. Both writing methods are staged, while GET requests still get current data.
  await page.setExtraHTTPHeaders(stage({ call: 'PUT /oapi/{a}', status: 504 }, { call: 'POST /oapi/{a}', status: 504 }));
  // Listening starts before the submit but is awaited at the end, so the new request for the data
  // may come at any moment between the two.
  const asked = page.waitForRequest((request) => request.method() === 'GET' && request.url().endsWith('/coordonnees'));
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page.getByText('votre demande a peut-être été prise en compte')).toBeVisible();
  await expect(page.getByLabel('Numéro de téléphone fixe').first()).toHaveValue('01 99 00 12 34');
  await page.getByRole('button', { name: 'Retour' }).first().click();
  await expect(page).toHaveURL('/parametres');
  await asked;
});

test('a change that ends after the customer has gone back is still confirmed', async ({ page }) => {
  await page.goto('/parametres');
  await page.getByText('Mes coordonnées', { exact: true }).click();
  await page.getByText('Téléphone fixe', { exact: true }).click();
  for (const name of ['Numéro de téléphone fixe', 'Confirmez votre']) await type(page.getByLabel(name).first(), '0199001234');
  // The delay of 2.5 seconds leaves time to go back while the request is still under way.
  await page.setExtraHTTPHeaders(stage({ call: 'PUT /oapi/{a}', delay: 2500 }, { call: 'POST /oapi/{a}', delay: 2500 }));
  await page.getByRole('button', { name: 'Valider' }).click();
  await page.goBack();
  await expect(page).toHaveURL('/parametres');
  await expect(page.getByText('Votre numéro de téléphone fixe a bien été mis à jour.')).toBeVisible();
  // The address is checked again once the message is there, because the late end of the change
  // must not lead the customer to another page.
  await expect(page).toHaveURL('/parametres');
  await expect(page.getByText('01 99 00 12 34')).toBeVisible();
});

test('data that could not be loaded shows a message, and can be loaded again', async ({ page }) => {
  const failing = ['/oapi/{a}/coordonnees', '/oapi/{a}/coordonnees-bancaires/{b}', '/oapi/{a}/CSP_2'];
  await page.setExtraHTTPHeaders(stage(...failing.map((path) => ({ call: `GET ${path}`, status: 500 }))));
  await page.goto('/parametres');
  // In each section, `detail` belongs to the failed data and must be absent, while `held` must
  // still be shown. In the second section the phone number is missing but the postal address
  // remains. For the bank details, `held` is merely the section's title.
  for (const [section, detail, held] of [
    ['Mes informations personnelles', 'Artisan', "Nombre d'enfants à charge"],
    ['Mes coordonnées', '04 65 71 08 22', 'RUE DES TILLEULS'],
    ['Mes coordonnées bancaires', 'IBAN DE PRÉLÈVEMENT', 'Mes coordonnées bancaires'],
  ]) {
    await open(page, section);
    // Playwright refuses a locator that matches several elements here, so this also requires that
    // a single alert with a retry button is present.
    await expect(page.getByRole('alert').filter({ has: page.getByRole('button', { name: 'Réessayer' }) })).toBeVisible();
    await expect(page.getByText(detail)).toHaveCount(0);
    await expect(page.getByText(held).first()).toBeVisible();
  }
  await expect(page.getByRole('img', { name: 'Chargement' })).toHaveCount(0);
  await page.setExtraHTTPHeaders({});
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await expect(page.getByText('IBAN DE PRÉLÈVEMENT')).toBeVisible();
  // No second retry is clicked: after the one in the bank section, the phone number must appear as
  // soon as its section is opened.
  await open(page, 'Mes coordonnées');
  await expect(page.getByText('04 65 71 08 22')).toBeVisible();
});

test.describe(() => {
  // The login applies to this group alone; the tests above run with the default customer.
  test.use({ login: 'entreprise' });

  test('a customer who cannot change the mobile number here is told whom to ask', async ({ page }) => {
    await page.goto('/parametres');
    await open(page, 'Mes coordonnées');
    await open(page, 'Téléphone mobile');
    await page.getByRole('button', { name: 'Afficher ses coordonnées' }).click();
    await expect(page).toHaveURL('/contact');
  });
});
