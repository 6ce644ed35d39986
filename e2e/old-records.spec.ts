/*
 * Checks that customers whose records are old can still send requests. The tests fill in a form as
 * far as needed, catch the request that the app sends and look in its body for the stored contact
 * data or the choices made. The wait for a request begins before the tap that causes it.
 */
import { declare } from './claim-steps.ts';
import { expect, test, type } from './customer.ts';

test.use({ login: 'donnees-anciennes' });

test('a claim takes over the stored phone number and e-mail address', async ({ page }) => {
  await page.goto('/sinistres');
  // The phone number is part of the condition, so a request to the same path without it is passed
  // over. If the number is missing, the test fails by running out of time here.
  const sent = page.waitForRequest(
    (request) => /parcoursIndemnisation/.test(request.url()) && !!request.postData()?.includes('0639981204'),
  );
  await declare(page, 'Accident');
  expect((await sent).postData()).toContain('"camille.aubertin@courriel.example"');
});

test('a callback request takes over the stored phone number', async ({ page }) => {
  await page.goto('/contact/demande-rappel');
  await expect(page.getByLabel('Numéro de téléphone')).toHaveValue('06 39 98 12 04');
  await page.getByRole('radio').last().check();
  await page.getByRole('combobox', { name: 'Choisissez une plage horaire' }).click();
  await page.getByRole('option', { name: 'Matin' }).click();
  const sent = page.waitForRequest(/salesforces/);
  await page.getByRole('button', { name: 'Valider' }).click();
  // The field shows the number in pairs, but the request must carry it without spaces.
  expect((await sent).postDataJSON()).toMatchObject({ telephone: '0639981204' });
});

test('a customer without contact preferences can choose them', async ({ page }) => {
  await page.goto('/parametres/modification-preferences-contact');
  await page.getByRole('checkbox').first().check();
  const sent = page.waitForRequest(/consentements/);
  await page.getByRole('button', { name: 'Valider' }).click();
  const { consentements } = (await sent).postDataJSON();
  // Sorting puts false before true, so this expects exactly one consent among seven without
  // depending on which key belongs to the first checkbox.
  expect(Object.values(consentements).sort()).toEqual([false, false, false, false, false, false, true]);
});

test('an online form is sent for a contract with slashes in its number', async ({ page }) => {
  const form = ['epargne', 'modification des modalités de périodicité', '9101/552/0837'];
  // Encoding turns the slashes of the number into %2F. Otherwise 9101/552/0837 would become three
  // parts of the path instead of one.
  await page.goto(`/demande-en-ligne/${form.map(encodeURIComponent).join('/')}`);
  // The rules service has already answered this question.
  await expect(page.getByRole('radio', { name: 'Non' })).toBeChecked();
  await page.getByRole('combobox', { name: 'Nouvelle périodicité' }).click();
  await page.getByRole('option', { name: 'Annuelle' }).click();
  await type(page.locator('lx-input-date input').first(), '01022027');
  const sent = page.waitForRequest('**/eai/demande');
  await page.getByRole('button', { name: 'ENVOYER LA DEMANDE' }).click();
  const request = JSON.stringify((await sent).postDataJSON());
  for (const text of ['9101/552/0837', '0639981204', 'camille.aubertin@courriel.example']) expect(request).toContain(`["${text}"]`);
  expect(request).not.toContain('civility');
  await expect(page.getByText('Votre demande a bien été transmise')).toBeVisible();
});
