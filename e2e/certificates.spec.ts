/*
 * Requests certificates and vehicle statements, and checks what is sent, what the customer sees
 * afterwards and where going back leads. Requests are observed from before the click that causes
 * them, because one that has already gone out can't be caught any more. Failures are staged
 * through extra headers, while the last test holds an answer back in the browser until the
 * customer has moved on.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { day, expect, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

const SEND = 'POST /oapi/oapi-ws/api/eai/demande';

test('a customer requests a certificate for a stay, with valid dates only', async ({ page }) => {
  await page.goto('/demandes');
  const requests = page.getByText('Demande du').filter({ visible: true });
  await expect(requests.first()).toBeVisible();
  // `count` doesn't wait, so the line above first makes sure that the list is loaded. The number
  // is compared at the end, when there must be exactly one request more.
  const earlier = await requests.count();
  // Opens a request, so that the last check can tell whether the list is shown closed again after
  // the new one was added.
  await requests.first().click();
  await page.getByRole('banner').getByRole('button', { name: 'Mes contrats' }).click();
  await page.getByRole('button', { name: 'Appartement, 12 rue des Tilleuls' }).click();
  await page.getByRole('button', { name: 'Documents' }).click();
  // The list of documents moves the certificates below it.
  await expect(page.getByText('Accusé de réception').first()).toBeInViewport();
  await page.getByText('Attestation Voyage et villégiature').click();
  const dialog = page.locator('ion-modal');
  const send = dialog.getByRole('button', { name: 'Envoyer' });
  // Finds the date field by the text of its component and types digits only, so `05/03/2027` is
  // entered as `05032027`.
  const typeDate = (field: string, date: string) =>
    type(dialog.locator('lx-input-date', { hasText: field }).getByRole('textbox').first(), date.replaceAll('/', ''));
  await type(dialog.getByRole('textbox', { name: 'Adresse du lieu de séjour' }), '3 quai des Brumes');
  await type(dialog.getByRole('textbox', { name: 'Code postal' }), '56170');
  await type(dialog.getByRole('textbox', { name: 'Ville' }), 'Quiberon');
  await typeDate('Date de début', day(10));
  // From `day(10)` to `day(101)` it is 91 days, one too many. With `day(100)` it is exactly 90,
  // which is still allowed.
  await typeDate('Date de fin', day(101));
  await expect(dialog.getByText('La date de fin ne doit pas excéder 90 jours')).toBeVisible();
  await expect(send).toBeDisabled();
  await typeDate('Date de fin', day(100));
  await expectWhole(page);

  const sent: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/eai/demande') && request.method() === 'POST') sent.push(request.postData()!);
  });
  // A double click must not request the certificate twice, hence the single entry expected in
  // `sent`.
  await send.dblclick();
  await expect(page.getByText('Vous recevrez votre attestation par mail')).toBeVisible();
  expect(sent).toHaveLength(1);
  // The body is compared as text: each answer has to appear in it as a list with one entry, such
  // as `["56170"]`.
  for (const answer of [day(10), day(100), '3 quai des Brumes', '56170', 'Quiberon']) expect(sent[0]).toContain(`["${answer}"]`);
  await page.getByRole('banner').getByRole('button', { name: 'Mon profil' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Mes demandes' }).click();
  await expect(requests).toHaveCount(earlier + 1);
  await expect(page.getByRole('button', { name: 'Demande du' }).first()).toHaveAttribute('aria-expanded', 'false');
});

test('a certificate can be requested again after a failure', async ({ page }) => {
  await page.setExtraHTTPHeaders(stage({ call: SEND, status: 500 }));
  await page.goto('/contrats/0047260918');
  await page.getByRole('button', { name: 'Documents' }).click();
  // Used for both attempts, so the second one starts from the same page without a reload.
  const ask = async () => {
    await page.getByText('Attestation Garantie des Accidents de la Vie').click();
    await page.getByRole('button', { name: 'Envoyer' }).click();
  };
  await ask();
  await expect(page.locator('lx-sticky-box')).toContainText(/problème|réessayer|ultérieurement/i);
  // Replaces the headers with none, which ends the staged failure. Otherwise the second attempt
  // would fail as well.
  await page.setExtraHTTPHeaders({});
  await ask();
  await expect(page.getByText('Vous recevrez votre attestation par mail')).toBeVisible();
});

test('a customer requests the statement of a vehicle, and going back does not lead into the request', async ({ page }) => {
  await page.goto('/contrats/auto-moto/0041729380/detail');
  await page.getByText("Demander un relevé d'information").click();
  await expect(page.getByText('12 RUE DES TILLEULS')).toBeVisible();
  // With `Non`, the customer is offered to declare a move. The answer is then changed back, as the
  // statement is requested with `Oui`.
  await page.getByRole('radio', { name: 'Non' }).click();
  await expect(page.getByRole('button', { name: 'Je déclare mon déménagement' })).toBeVisible();
  await page.getByRole('radio', { name: 'Oui' }).click();
  // Starts waiting before the click and is only awaited after it, so a quick request isn't missed.
  const sent = page.waitForRequest(/releveInformations/);
  await page.getByRole('button', { name: 'Recevoir mon relevé' }).click();
  expect((await sent).postDataJSON()).toMatchObject({
    vehicules: [{ immatriculation: 'DA-393-MK' }],
    motif: '',
    numerocontrat: '0041729380',
  });
  await expect(page.getByRole('heading', { name: 'Votre demande a bien été transmise' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/0041729380\/detail/);
});

test('after the late answer to a request, going back leads to the form that was opened meanwhile', async ({ page }) => {
  let answer = () => {};
  // The function given to a promise runs at once, so `answer` is already the one that releases the
  // request when the route below is set up.
  const held = new Promise<void>((resolve) => (answer = resolve));
  await page.route(/releveInformations/, (route) => held.then(() => route.continue()));
  await page.goto('/contrats/auto-moto/0041729380/detail');
  await page.getByText("Demander un relevé d'information").click();
  const sent = page.waitForRequest(/releveInformations/);
  await page.getByRole('button', { name: 'Recevoir mon relevé' }).click();
  // The customer may leave the form only after the request has gone out, otherwise there would be
  // no late answer.
  await sent;
  await page.goBack();
  await page.getByText('Remboursement de cotisation').click();
  await expect(page).toHaveURL(/demande-en-ligne/);
  const form = page.url();
  answer();
  await expect(page.getByRole('heading', { name: 'Votre demande a bien été transmise' })).toBeVisible();
  // The confirmation opens over the refund form, so one step back must lead to that form and not
  // to the page where the first request began.
  await page.goBack();
  await expect(page).toHaveURL(form);
});
