/*
 * Walks through requests for a reimbursement or a quotation up to their confirmation, and shows
 * the health card without a network. Small helpers go to the next step and put files into a
 * numbered slot; the tests combine them with staged answers, held routes and moves through the
 * browser's history. Routes, listeners and waits must be in place before the click that triggers
 * the call, or the call is missed. Several tests depend on the exact history entries they create,
 * so one more visit to a page shifts the later moves back and forward.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { type Page } from '@playwright/test';
import { expect, logIn, setOffline, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

const PHOTO = { name: 'facture.png', mimeType: 'image/png' };
/**
 * The content is just the bytes of the word "photo", not a real picture. Tests that need another
 * type of file pass their own object.
 */
const photo = (buffer = Buffer.from('photo')) => ({ ...PHOTO, buffer });
const next = (page: Page) => page.getByRole('button', { name: 'Étape suivante' }).click();
/**
 * Sets the files on the input directly, so no file dialog opens.
 */
const add = (page: Page, slot: number, ...files: ReturnType<typeof photo>[]) => page.locator(`#document-type_${slot}`).setInputFiles(files);

test('a customer requests a reimbursement with two photos, which is sent once', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/contrats/sante/0038114207/detail');
  await page.getByRole('button', { name: 'Demander un remboursement' }).first().click();
  // Waits until the email address has been filled in, so that the form is ready before the first
  // key.
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue(/@/);
  // The first key loads the app's code for the keyboard.
  await page.keyboard.press('Tab');
  await page.getByRole('radio', { name: /Camille/i }).click();
  await expectWhole(page);
  await next(page);
  await page.getByRole('radio', { name: 'Optique' }).click();
  const told = await page.evaluate(() => window.tagRecords!.filter(({ container }) => container === '1').map(({ record }) => record));
  // The choice of a person must be recorded exactly once, even after the customer has moved on to
  // the next step. A record can be undefined, in which case stringify gives undefined too, hence
  // the question mark.
  expect(told.filter((record) => JSON.stringify(record)?.includes('choix_beneficiaire'))).toHaveLength(1);
  await expectWhole(page);
  await next(page);

  const send = page.getByRole('button', { name: 'Envoyer la demande' });
  // A file in slot 3 is not enough to send the request. Slot 0 is the required one.
  await add(page, 3, photo());
  await expect(send).toBeDisabled();
  await add(page, 0, photo());
  await expect(send).toBeEnabled();
  // After a file is removed with the keyboard, the focus is on the button that adds a new one.
  await page.getByRole('button', { name: 'Supprimer facture.png' }).first().press('Enter');
  await expect(page.getByRole('button', { name: 'Facture avec mention acquittée *', exact: true })).toBeFocused();
  await add(page, 0, photo());
  // A text file is refused with a message. The list of documents checked after sending shows that
  // it was not added to the request.
  await add(page, 0, { name: 'note.txt', mimeType: 'text/plain', buffer: Buffer.from('x') });
  await expect(page.locator('lx-sticky-box')).toContainText("n'est pas valide");
  await expectWhole(page);

  // After a failure, the request stays on the page and can be sent again.
  await page.setExtraHTTPHeaders(stage({ call: 'POST /oapi/oapi-ws/api/eai/demande', status: 500 }));
  await send.click();
  await expect(page.getByText("Un problème temporaire a empêché l'envoi")).toBeVisible();
  // If the request may have been sent, the customer has to confirm the next attempt. Some firewalls refuse requests with a page.
  const refusal = { headers: { 'content-type': 'text/html' }, body: '<html>Request Rejected</html>' };
  await page.setExtraHTTPHeaders(stage({ call: 'POST /oapi/oapi-ws/api/eai/demande', ...refusal }));
  await send.click();
  await expect(page.getByText("Nous n'avons pas encore reçu de réponse")).toBeVisible();
  await page.setExtraHTTPHeaders({});
  await send.click();
  await expect(page.getByRole('button', { name: 'Oui, je confirme' })).toBeVisible();
  await page.getByRole('button', { name: 'Annuler' }).last().click();
  // Recording starts only here, so the two failed attempts above are not counted.
  const sent: { orboxPieces: { typeDocument: string }[] }[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/eai/demande') && request.method() === 'POST') sent.push(request.postDataJSON());
  });
  // A double click must not send the request twice, and it still has to be confirmed.
  await send.dblclick();
  await page.getByRole('button', { name: 'Oui, je confirme' }).click();
  await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeFocused();
  // One inner list means one request. It holds the file from slot 3 and the one added again to
  // slot 0, but neither the removed photo nor the text file.
  expect(sent.map(({ orboxPieces }) => orboxPieces.map(({ typeDocument }) => typeDocument))).toEqual([
    ['Autre', 'Feuille de soin et facture'],
  ]);
  await expectWhole(page);
  await page.goBack();
  // Going back from the confirmation skips the steps of the form and returns to the contract.
  await expect(page).toHaveURL(/contrats\/sante/);
});

test('a request keeps its photos and comments after going back, and is confirmed wherever the customer is', async ({ page }) => {
  await page.goto('/accueil');
  await page.getByRole('button', { name: 'Demander un remboursement' }).first().click();
  // This address differs from the one filled in, so the data sent at the end shows that the change
  // was kept.
  await type(page.getByRole('textbox', { name: 'Email' }), 'autre@courriel.example');
  await page.getByRole('radio', { name: /Camille/i }).click();
  await next(page);
  await page.getByRole('radio', { name: 'Cure' }).click();
  await type(page.getByRole('textbox', { name: 'Vos commentaires' }), 'Cure à Vichy');
  await next(page);
  await add(page, 1, photo());
  // A photo can be removed once it has been read. Also counts those on a page that is still closing.
  const photos = page.getByRole('button', { name: 'Supprimer facture.png', includeHidden: true });
  await expect(photos).toHaveCount(1);
  // Two steps back lead from the files to the choice of the person.
  await page.goBack();
  await page.goBack();
  // The customer can choose another person and go on with the browser's "forward" button.
  await page.getByRole('radio', { name: /Mathieu/i }).click();
  await page.goForward();
  await expect(page.getByRole('textbox', { name: 'Vos commentaires' })).toHaveValue('Cure à Vichy');
  // Another kind of care needs other documents.
  await page.getByRole('radio', { name: 'Maternité' }).click();
  await next(page);
  // The photo was added to slot 1 for a cure. It is kept for maternity care, but now appears under
  // another document.
  await expect(page.getByRole('button', { name: 'Autre document facture.png' })).toBeVisible();
  await add(page, 0, photo());
  await expect(photos).toHaveCount(2);
  // A look at the home page changes nothing.
  await page.getByRole('banner').getByRole('button', { name: 'Orvantis, accueil' }).click();
  await expect(page).toHaveURL('/accueil');
  // Hidden buttons count too, so this waits until the page with the files is really gone before
  // going back to it.
  await expect(photos).toHaveCount(0);
  await page.goBack();

  let isAway = () => {};
  const away = new Promise<void>((resolve) => (isAway = resolve));
  // Holds the upload until isAway is called, so the request stays under way while the customer
  // moves around.
  await page.route('**/orbox/v1/upload', (route) => away.then(() => route.continue()));
  const uploading = page.waitForRequest('**/orbox/v1/upload');
  const sent: (string | null)[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/eai/demande') && request.method() === 'POST') sent.push(request.postData());
  });
  await page.getByRole('button', { name: 'Envoyer la demande' }).click();
  await uploading;
  // The customer leaves the last step during the upload, returns and sends again. This must join
  // the request under way: the list of sent requests holds a single one at the end.
  await page.goBack();
  await next(page);
  await page.getByRole('button', { name: 'Envoyer la demande' }).click();
  for (const address of [/etape-2$/, /etape-1$/, /accueil$/]) {
    await page.goBack();
    await expect(page).toHaveURL(address);
  }
  // The home page doesn't load the list of requests yet, as the back end may need some seconds to list this one.
  let isListLoaded = false;
  page.on('request', (request) => (isListLoaded ||= request.url().endsWith('/DEMANDE_FAST')));
  isAway();
  await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeVisible();
  // The listener was added while the upload was still held, so a call for the list at any moment
  // up to the confirmation would be noticed.
  expect(isListLoaded).toBe(false);
  // After a reload, the request is still shown as sent.
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeVisible();
  // The pattern also checks the order of the fields: the kind of care, the changed address, the
  // second person chosen, then the comment.
  expect(sent).toEqual([expect.stringMatching(/maternité.*autre@courriel.*MATHIEU.*Cure à Vichy/i)]);
  await page.getByRole('button', { name: "Revenir à l'accueil" }).click();
  await expect(page.getByText('Remboursement maternité')).toBeVisible();

  // The next request starts empty. After it is cancelled, going back skips it.
  const place = () => page.evaluate(() => (history.state as { ɵrouterPageId: number }).ɵrouterPageId);
  const home = await place();
  await page.getByRole('button', { name: 'Demander un remboursement' }).first().click();
  await expect(page.getByRole('radio', { name: /Camille/i })).not.toBeChecked();
  await page.getByRole('radio', { name: /Camille/i }).click();
  await next(page);
  await page.getByRole('button', { name: 'QUITTER' }).click();
  await page.getByRole('button', { name: 'Annuler et quitter' }).click();
  await expect(page).toHaveURL('/accueil');
  await page.goBack();
  // The address is /accueil before going back as well, so only the id shows that the customer
  // reached the entry from before the cancelled request. One more step back then leads to the
  // confirmation of the first request.
  await expect.poll(place).toBe(home);
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeVisible();
});

test('if the answer to a request is lost, the home page lists the request all the same', async ({ page }) => {
  await page.goto('/accueil');
  await page.getByRole('button', { name: 'Demander un remboursement' }).first().click();
  await page.getByRole('radio', { name: /Camille/i }).click();
  await next(page);
  await page.getByRole('radio', { name: 'Médecines douces' }).click();
  await next(page);
  await add(page, 0, photo());
  let loseAnswer = () => {};
  const isLost = new Promise<void>((resolve) => (loseAnswer = resolve));
  await page.route('**/eai/demande', async (route) => {
    // The request really reaches the server here. The page gets no answer until loseAnswer is
    // called, and then a network failure, so it cannot know that the request arrived.
    await route.fetch();
    await isLost;
    await route.abort();
  });
  const sent = page.waitForRequest('**/eai/demande');
  await page.getByRole('button', { name: 'Envoyer la demande' }).click();
  await sent;
  for (const address of [/etape-2$/, /etape-1$/, /accueil$/]) {
    await page.goBack();
    await expect(page).toHaveURL(address);
  }
  // Waits for the list before the answer is lost, so the failure comes while the customer is on
  // the home page.
  await expect(page.getByText('Demande du').first()).toBeVisible();
  loseAnswer();
  await expect(page.getByText("Nous n'avons pas encore reçu de réponse")).toBeVisible();
  await expect(page.getByText('Remboursement médecine douce')).toBeVisible();
});

test('going back to the request for one person does not lead into the one for another', async ({ page }) => {
  await page.goto('/accueil');
  for (const person of [/Mathieu/i, /Camille/i]) {
    await page.getByRole('button', { name: 'Demander un remboursement' }).first().click();
    await page.getByRole('radio', { name: person }).click();
    await next(page);
    await page.getByRole('radio', { name: 'Optique' }).click();
    await next(page);
    await expect(page).toHaveURL(/etape-3$/);
    await page.getByRole('banner').getByRole('button', { name: 'Orvantis, accueil' }).click();
    await expect(page).toHaveURL('/accueil');
  }
  // Camille's files, the home page before her request, and Mathieu's files.
  for (const [steps, address] of [
    [-1, /etape-3$/],
    [-3, /accueil$/],
    [-1, /etape-1$/],
  ] as const) {
    // The history holds nine entries: home, Mathieu's steps as 2 to 4, home as 5, Camille's steps
    // as 6 to 8, and home as 9. The moves lead from 9 to 8, then to 5, then to 4. Entry 4 was
    // Mathieu's step 3, but his request is no longer the current one, so the first step opens
    // instead.
    await page.evaluate((by) => history.go(by), steps);
    await expect(page).toHaveURL(address);
  }
  await expect(page.getByRole('radio', { name: /Camille/i })).not.toBeChecked();
});

test.describe('an expired session', () => {
  // An empty login leaves the test to log in by itself, at the moment it needs.
  test.use({ login: '' });

  test('does not lose the confirmation of a quotation, and a later step opened by its URL leads to the first one', async ({ page }) => {
    // Step 2 needs the choices made in step 1. Opened directly, it leads to the first step after
    // the login.
    await page.goto('/sante/demande-devis/0038114207/etape-2');
    await logIn(page);
    await expect(page).toHaveURL(/etape-1$/);

    await page.goto('/contrats/sante/0038114207/detail');
    await page.getByRole('button', { name: 'Envoyer un devis' }).first().click();
    await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue(/@/);
    await page.getByRole('radio', { name: /Camille/i }).click();
    await next(page);
    await add(page, 0, photo());
    // Moves the end of the session into the past only once the photo has been added, so the
    // session expires just before sending.
    await page.evaluate(() => sessionStorage.setItem('id_token_expires_at', '0'));
    await page.getByRole('button', { name: 'Envoyer la demande' }).click();
    await expect(page).toHaveURL(/connexion/);
    await logIn(page);
    await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeVisible();
    // Neither the login page nor the steps of the form may come up when going back.
    await page.goBack();
    await expect(page).toHaveURL(/contrats\/sante/);
  });
});

test.describe('at the chemist', () => {
  test.use({ userAgent: 'Mozilla/5.0 (Linux; Android 15; Pixel 9) AppleWebKit/537.36 Chrome/140.0 Mobile Safari/537.36', hasTouch: true });

  test('a customer can show the card and its QR code without a network', async ({ page }) => {
    await page.setViewportSize({ width: 390, height: 844 });
    // The wait starts before the page is opened, as the icon could otherwise finish loading
    // unnoticed.
    const closeIcon = page.waitForEvent('requestfinished', (request) => request.url().includes('close-circle'));
    await page.goto('/sante/carte-tiers-payant');
    await expect(page.getByText(/0038114207-\d\d/).first()).toBeVisible();
    await expectWhole(page);
    await page.waitForLoadState('networkidle');
    // The icon that closes a message and the footer's pictures are loaded a moment after the page.
    await closeIcon;
    await expect(page.getByRole('img', { name: 'Google Play' })).toBeVisible();
    // An image counts as complete when it has loaded or failed, so this cannot wait forever for a
    // broken one.
    await page.waitForFunction(() => Array.from(document.images).every(({ complete }) => complete));
    // From here on, the QR code has to be made from what the page has already loaded.
    await setOffline(page, true);
    await page.getByRole('button', { name: 'QR Code' }).first().click();
    const code = page.getByRole('img', { name: 'QR Code' });
    // Being visible is not enough: a canvas that was never drawn on still takes up space, by
    // default 300 by 150 pixels.
    await expect(code).toBeVisible();
    // The QR code is square, unlike an empty canvas.
    expect(await code.evaluate((canvas) => canvas.getAttribute('width') === canvas.getAttribute('height'))).toBe(true);
    await expect(page.getByRole('button', { name: 'OK' })).toBeVisible();
    await setOffline(page, false);
    await expectWhole(page);
  });
});
