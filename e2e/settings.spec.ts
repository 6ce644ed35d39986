import { stage } from '../simulator/http/staged-answers.ts';
import { expect, test } from './customer.ts';

const SEND = 'POST /oapi/oapi-ws/api/private/donnees-personnelles/v1/adresse-postale';

test('a customer moves house, and sends the address again when that fails', async ({ page }) => {
  await page.goto('/parametres/modification-adresse');
  const street = page.getByRole('combobox', { name: 'Adresse' });
  const submit = page.getByRole('button', { name: 'Valider' });

  await street.pressSequentially('12 rue des tilleuls');
  await page.getByRole('option', { name: '12 RUE DES TILLEULS 69003 LYON' }).click();
  await page.getByLabel('Appartement').fill('Porte 4');

  await page.setExtraHTTPHeaders(stage({ call: SEND, status: 500 }));
  await submit.click();
  await expect(page.getByText('Un problème technique nous empêche')).toBeVisible();
  await page.setExtraHTTPHeaders({});

  const sent: unknown[] = [];
  page.on(
    'request',
    (request) => request.url().endsWith('/adresse-postale') && request.method() === 'POST' && sent.push(request.postDataJSON()),
  );
  await submit.dblclick();
  await expect(page.getByText('Votre adresse postale a bien été mise à jour.')).toBeVisible();
  await expect(page).toHaveURL(/\/parametres$/);
  expect(sent).toEqual([
    {
      adressePostale: {
        nomRue: '12 RUE DES TILLEULS',
        codePostal: '69003',
        localite: 'LYON',
        pays: 'FR',
        complementIdentite: 'Porte 4',
        ligne3: '',
        ligne5: '',
      },
    },
  ]);
});
