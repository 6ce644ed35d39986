/*
 * Takes the online request forms from the first answer to the confirmation, in a window as narrow
 * as a phone. The tests combine sending with what can disturb it: steps through the browser's
 * history, reloads, failed or lost answers, and changes during an upload. Small helpers find
 * fields by their visible labels, and the body of the caught request is searched as text. Failures
 * are either staged through request headers, which stay in force until they are reset, or made by
 * intercepting requests in the browser.
 */
import { unlinkSync, writeFileSync } from 'node:fs';
import type { Locator, Page, Request } from '@playwright/test';
import { stage } from '../simulator/http/staged-answers.ts';
import { PIXEL } from './claim-steps.ts';
import { expect, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

test.use({ viewport: { width: 390, height: 844 } });

const DEMAND = '**/eai/demande';

/** Only finds visible buttons, as previous pages stay in the document. */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

/**
 * Leads to the hidden or visible file input of one question, so files can be set without the
 * system's file dialog.
 */
const filesFor = (page: Page, question: string) => page.getByRole('group', { name: question }).locator('input[type=file]');

/**
 * As text, the body can be searched for an answer without knowing where in the structure it
 * stands.
 */
const answersOf = (request: Request): string => JSON.stringify(request.postDataJSON());

const dateOf = (page: Page, label: string) => page.locator('lx-input-date', { hasText: label }).locator('input').first();

/**
 * The options are looked up in the whole page, not inside the combobox, and only after the click
 * that opens the list.
 */
async function choose(page: Page, list: string, choice: string): Promise<void> {
  await page.getByRole('combobox', { name: list }).click();
  await page.getByRole('option', { name: choice }).click();
}

const isSent = (page: Page) => expect(page.getByText('Votre demande a bien été transmise').filter({ visible: true })).toBeVisible();

test('a customer changes the payments of a motor contract: the last typed text is sent, and going back does not lead to the form', async ({
  page,
}) => {
  await page.goto('/contrats/auto-moto/0041729380/detail');
  await button(page, 'Modification modalités/périodicité de paiement').click();
  await expect(page.getByLabel('Numéro de contrat')).toHaveValue('0041729380');
  // The contract number is already filled in, but the required answers are still missing.
  await expect(button(page, 'ENVOYER LA DEMANDE')).toBeDisabled();
  await choose(page, 'Nouvelle périodicité', 'Mensuelle');
  await page.getByRole('radio', { name: 'Le 15' }).check();
  await type(dateOf(page, 'À partir du'), '01022027');
  const comment = page.getByLabel('Souhaitez-vous ajouter quelque chose ?');
  await type(comment, 'Merci');
  // After a look at the contract, the form still has its answers.
  await page.goBack();
  await expect(page).toHaveURL(/contrats\/auto-moto\/0041729380/);
  await page.goForward();
  await expect(comment).toHaveValue('Merci');
  await expect(page.getByRole('radio', { name: 'Le 15' })).toBeChecked();
  // Must be set up before the tap, or a fast request would go unnoticed.
  const sent = page.waitForRequest(DEMAND);
  // From here on, no more code of the site can be loaded.
  await page.route('**/*.js', (route) => route.abort());
  await button(page, 'ENVOYER LA DEMANDE').dblclick();
  // An answer is sent as an array with a single text, so the brackets and quotes rule out a longer
  // or cut text. The digits typed as 01022027 arrive as 01/02/2027.
  for (const answer of ['Mensuelle', 'Le 15', '01/02/2027', 'Merci']) expect(answersOf(await sent)).toContain(`["${answer}"]`);
  await isSent(page);
  // The pages that follow need code that may not be loaded yet.
  await page.unroute('**/*.js');
  await expectWhole(page);
  await button(page, 'Mon profil').click();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Mes demandes' })).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, "Retour à l'accueil").click();
  // A request that was only started isn't shown as sent.
  await page.getByText('Contrat : 0041729380').filter({ visible: true }).first().click();
  await button(page, 'Résiliation').click();
  await expect(page.getByRole('combobox', { name: 'Motif de la résiliation' })).toBeVisible();
  // Goes back over the started cancellation one step at a time: first the contract, then the home
  // page, then the confirmation of the first request. The sent form must not turn up among them.
  for (const address of [/contrats\/auto-moto\/0041729380/, '/accueil', /confirmation$/]) {
    await page.goBack();
    await expect(page).toHaveURL(address);
  }
  await isSent(page);
  await expect(page.getByText('Résiliation').filter({ visible: true })).toHaveCount(0);
  // The confirmation must survive a reload, and one step back from it must still skip the form and
  // lead to the contract.
  await page.reload();
  await isSent(page);
  await expect(page.getByRole('heading', { name: 'Demande transmise' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/contrats\/auto-moto\/0041729380/);
});

test('"Retour au contrat" leads to the contract, and the arrow there does not lead to the sent form again', async ({ page }) => {
  // Expects an open, unsent form. Escape closes the list of documents, which would otherwise stay
  // open over the button. The double click at the end checks that a second tap doesn't lead one
  // page too far; the callers check the address that is reached.
  const send = async () => {
    await page.getByRole('group', { name: 'Documents souhaités' }).getByRole('button').click();
    await page.getByRole('checkbox').first().check();
    await page.keyboard.press('Escape');
    await button(page, 'ENVOYER LA DEMANDE').click();
    await button(page, 'Retour au contrat').dblclick();
  };
  // Uses the arrow of the page, not the browser's history. Whatever way led to the form, the list
  // of contracts must come next.
  const goBack = async () => {
    await button(page, 'Retour').click();
    await expect(page).toHaveURL('/contrats');
  };
  await page.goto('/contrats');
  await page.getByText('0041729380').click();
  await button(page, 'Documents').click();
  await button(page, 'Demande de duplicata de contrat').click();
  await send();
  // The form was opened from the documents of the contract, so the button leads back there. In the
  // two other cases below it leads to the details.
  await expect(page).toHaveURL('/contrats/auto-moto/0041729380/documents');
  await goBack();

  // Nor to the list in which the form was chosen.
  await page.getByText('0041729380').click();
  await button(page, 'Faire une autre demande').click();
  await page.getByRole('main').getByText('Demande de duplicata de contrat').click();
  await send();
  await expect(page).toHaveURL('/contrats/auto-moto/0041729380/detail');
  await goBack();

  // The form can also be opened from other pages than the contract.
  await page.goto('/demande-en-ligne/auto-moto/demande de duplicata de contrat/0041729380');
  await send();
  await expect(page).toHaveURL('/contrats/auto-moto/0041729380/detail');
  await goBack();
});

test('two files are uploaded only once if the request fails at first', async ({ page, context }) => {
  await page.goto('/demande-en-ligne/auto-moto/remboursement de cotisation');
  await type(page.getByLabel('Numéro de contrat'), '0041729380');
  await type(page.getByLabel('Montant demandé'), '25,50');
  await expect(page.getByLabel('Montant demandé')).toHaveValue('25,50');
  const bill = test.info().outputPath('facture.pdf');
  writeFileSync(bill, 'facture');
  await filesFor(page, 'Vos justificatifs').setInputFiles(bill);
  // A DataTransfer can only be created inside the page. The handle keeps it there, so that the
  // drop event below can carry the same object.
  const dataTransfer = await page.evaluateHandle(() => {
    const dragged = new DataTransfer();
    dragged.items.add(new File(['rib'], 'rib.pdf', { type: 'application/pdf' }));
    return dragged;
  });
  await page.getByRole('button', { name: /^Ajouter/ }).dispatchEvent('drop', { dataTransfer });
  await expect(button(page, 'rib.pdf')).toBeVisible();
  // The chosen file is sent although it is deleted from the disk.
  unlinkSync(bill);
  // Only the button sends a form, not the Enter key.
  await page.getByLabel('Montant demandé').press('Enter');
  // The app fails to shrink this photo, but only after the button that sends the form has been tapped.
  await page.evaluate(() => {
    // Keeps the function that rejects the promise on the window, where a later call can reach it.
    // Until then, the replaced createImageBitmap leaves the photo waiting.
    const refused = new Promise<never>((_, refuse) => Object.assign(window, { refuse }));
    window.createImageBitmap = () => refused;
  });
  // 11 × 1024 × 1024 bytes are 11,534,336, which is above the limit of 10 Mo, so the app has to
  // shrink the photo before it can send it.
  const photo = { name: 'photo.png', mimeType: 'image/png', buffer: Buffer.alloc(11 * 1024 * 1024) };
  await filesFor(page, 'Vos justificatifs').setInputFiles(photo);
  // Shows that the preparation has begun. Only then does the tap fall into the time in which the
  // photo is still pending.
  await expect(page.getByText('photo.png : en cours de préparation')).toBeVisible();
  await button(page, 'ENVOYER LA DEMANDE').click();
  await page.evaluate(() => (window as unknown as { refuse: () => void }).refuse());
  await expect(page.getByText('Un problème technique est survenu')).toBeVisible();

  const uploads: string[] = [];
  // Counts from here on, so the attempt with the photo isn't included. The method is checked
  // because other kinds of requests can go to the same address.
  page.on('request', (request) => request.url().endsWith('/upload') && request.method() === 'POST' && uploads.push(request.url()));
  // Only the final request is made to fail. The uploads before it succeed, which gives the next
  // attempt something to reuse.
  await context.setExtraHTTPHeaders(stage({ call: 'POST /oapi/oapi-ws/api/eai/demande', status: 500 }));
  await button(page, 'ENVOYER LA DEMANDE').click();
  await expect(page.getByText("n'a pas pu être transmise")).toBeVisible();
  // Without this reset, the second attempt would get the staged error as well.
  await context.setExtraHTTPHeaders({});
  const sent = page.waitForRequest(DEMAND);
  await button(page, 'ENVOYER LA DEMANDE').click();
  // The array must have exactly these two entries in this order, so the photo that couldn't be
  // prepared isn't among them.
  expect((await sent).postDataJSON().orboxPieces).toMatchObject([{ originalName: 'facture.pdf' }, { originalName: 'rib.pdf' }]);
  await expect(page.getByText('Votre demande a bien été transmise')).toBeVisible();
  // Two attempts with two files make two uploads if the second attempt reuses them, but four if it
  // starts afresh.
  expect(uploads).toHaveLength(2);
  await button(page, "Retour à l'accueil").click();
  await expect(page).toHaveURL('/accueil');
  // The router gives this newly loaded page the same number as the sent form, which can't be entered again. The page must open all the
  // same.
  await page.goto('/demandes');
  await expect(page.getByRole('heading', { name: 'Dernières demandes' })).toBeVisible();
});

test('a photo that is too big is made smaller, unless the browser falsifies what pages draw', async ({ page }) => {
  await page.goto('/demande-en-ligne/auto-moto/remboursement de cotisation');
  // The bytes of PIXEL come first, so the zeros behind them only add weight. The file exceeds 10
  // Mo although it contains next to no picture.
  const buffer = Buffer.concat([Buffer.from(PIXEL, 'base64'), Buffer.alloc(11 * 1024 * 1024)]);
  const add = (name: string) => filesFor(page, 'Vos justificatifs').setInputFiles({ name, mimeType: 'image/png', buffer });
  await add('devis.png');
  await expect(button(page, 'devis.png')).toBeVisible();
  await page.evaluate(() => {
    // Whatever was drawn, the page now reads back the same single pixel, made of four colour
    // values. The first file was added before this change, so it shows the normal case.
    CanvasRenderingContext2D.prototype.getImageData = () => new ImageData(new Uint8ClampedArray([90, 12, 201, 255]), 1);
  });
  await add('facture.png');
  await expect(page.getByText('ne respecte pas la taille limite de 10Mo')).toBeVisible();
  // The file must be refused, not listed next to the error message.
  await expect(button(page, 'facture.png')).toHaveCount(0);
});

test('a request waits for the questions that follow from its last answer, and is sent without them if they cannot be loaded', async ({
  page,
  context,
}) => {
  const rules = 'questionnairefastreglesJson';
  // Fills in the form up to the answer that leads to more questions, and makes the loading of
  // these fail. The staged error is set late, so that it meets only what the last answer asks for.
  // It remains in force afterwards: the callers decide when the rules service works again.
  const fill = async () => {
    await type(page.getByLabel('Numéro de contrat'), '0041729380');
    await choose(page, 'Nouvelle périodicité', 'Annuelle');
    await type(dateOf(page, 'À partir du'), '01022027');
    await expect(button(page, 'ENVOYER LA DEMANDE')).toBeEnabled();
    await context.setExtraHTTPHeaders(stage({ call: `POST /oapi/oapi-ws/api/odm/v2/${rules}`, status: 500 }));
    // Starts before the answer is given and also checks the status, so an earlier successful
    // response from the same address doesn't count.
    const refused = page.waitForResponse((response) => response.url().endsWith(rules) && response.status() === 500);
    await page.getByRole('radio', { name: 'Oui' }).check();
    await refused;
  };
  await page.goto('/demande-en-ligne/auto-moto/Modification modalités%2Fpériodicité de paiement');
  await fill();
  await context.setExtraHTTPHeaders({});
  // Even an optional question must be seen first.
  await page.route(`**/${rules}`, async (route) => {
    // Lets the real service answer and changes one detail: the new questions become optional. A
    // disabled button then can't be what holds the request back.
    const response = await route.fetch();
    const body = (await response.text()).replaceAll('"obligatoire":true', '"obligatoire":false');
    return route.fulfill({ response, body });
  });
  await button(page, 'ENVOYER LA DEMANDE').click();
  // The tap has loaded the missing questions and brought them into view instead of sending the
  // form.
  await expect(page.getByLabel('Nouvel IBAN')).toBeInViewport();
  await expect(button(page, 'ENVOYER LA DEMANDE')).toBeEnabled();
  await page.unroute(`**/${rules}`);
  await page.reload();
  await expect(page.getByText("Vos réponses n'ont pas pu être conservées")).toBeVisible();
  // The error is staged again by this call and not reset before the tap, so the request goes out
  // without the questions that couldn't be loaded.
  await fill();
  // The page is reloaded before the answer, so the request may have been sent.
  const request = '**/eai/demande';
  // A handler that neither continues nor aborts leaves the request without an answer. The browser
  // still reports it as started, which the next wait relies on.
  await page.route(request, () => undefined);
  const isOnItsWay = page.waitForRequest(request);
  await button(page, 'ENVOYER LA DEMANDE').click();
  await isOnItsWay;
  await context.setExtraHTTPHeaders({});
  await page.reload();
  // The address must be free again before the last attempt, or that one would hang too.
  await page.unroute(request);
  await fill();
  // The app has remembered the attempt across the reload. As its outcome is unknown, another one
  // needs a confirmation, which the double click must not skip.
  await expect(page.getByText("Nous n'avons pas encore reçu de réponse")).toBeVisible();
  await button(page, 'ENVOYER LA DEMANDE').dblclick();
  await button(page, 'Oui, je confirme').click();
  await isSent(page);
});

test('a cancellation has a summary: going back keeps the answers and files, and the customer must confirm to leave', async ({ page }) => {
  await page.goto('/resilier-contrat');
  await button(page, 'Automobile').click();
  await type(page.getByLabel('Numéro de contrat'), '0041729380');
  await choose(page, 'Motif de la résiliation', 'Vente du bien');
  await type(dateOf(page, 'Date de la vente'), '02012027');
  const certificate = { name: 'cession.pdf', mimeType: 'application/pdf', buffer: Buffer.from('a') };
  await filesFor(page, 'Certificat de cession').setInputFiles(certificate);
  await button(page, 'CONTINUER').click();
  await expect(page.getByText('02/01/2027')).toBeVisible();
  await expectWhole(page);
  // Checks the summary in a wide window too, where it has a button to leave, then returns to the
  // narrow one for the rest.
  await page.setViewportSize({ width: 1280, height: 844 });
  await expect(button(page, 'QUITTER')).toBeVisible();
  await expectWhole(page);
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goBack();
  await expect(page.getByRole('combobox', { name: 'Motif de la résiliation' })).toContainText('Vente du bien');
  await expect(button(page, 'cession.pdf')).toBeVisible();
  await choose(page, 'Motif de la résiliation', 'Échéance principale');
  // The certificate belongs to the former reason, so its file goes with the question. The summary
  // further down must not mention it either.
  await expect(button(page, 'cession.pdf')).toBeHidden();
  // The changed answers have no summary yet, so the browser's "forward" button doesn't open one.
  await page.goForward();
  await expect(page).toHaveURL(/siliation$/);
  await button(page, 'CONTINUER').click();
  await expect(page.getByRole('paragraph').filter({ hasText: 'Échéance principale' })).toBeVisible();
  await expect(page.getByText('cession.pdf').filter({ visible: true })).toBeHidden();
  await button(page, 'MODIFIER LA DEMANDE').click();
  await button(page, 'CONTINUER').click();
  // If the answer is lost, the customer must confirm the next attempt.
  await page.route('**/eai/demande', (route) => route.abort());
  await button(page, 'CONFIRMER ET ENVOYER LA DEMANDE').click();
  await expect(page.getByText("Nous n'avons pas encore reçu de réponse")).toBeVisible();
  await button(page, 'CONFIRMER ET ENVOYER LA DEMANDE').click();
  await button(page, 'Oui, je confirme').click();
  // The second attempt is aborted as well, since the route is still in place. The test waits until
  // the question has closed, then leaves by the button behind it.
  await expect(button(page, 'Oui, je confirme')).toBeHidden();
  await button(page, 'Annuler').click();
  await button(page, 'Confirmer').click();
  await expect(page).toHaveURL('/resilier-contrat');
});

test('a request is sent as it was at the tap, whatever the customer opens or changes during the upload', async ({ page }) => {
  // Holds back uploads until the returned function is called. The route stays registered, but lets
  // everything pass once its promise is resolved. A second call adds a newer route, which
  // Playwright asks before the older one.
  const hold = async () => {
    let release = () => {};
    const released = new Promise<void>((resolve) => (release = resolve));
    await page.route('**/orbox/v1/upload', (route) => released.then(() => route.continue()));
    return release;
  };
  const pdf = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from(name) });
  // Collects the sent requests of the whole test in their order: the refund is at 0, the
  // cancellation at 1.
  const requests: Request[] = [];
  page.on('request', (request) => request.url().endsWith('/eai/demande') && request.method() === 'POST' && requests.push(request));

  await page.goto('/contrats/auto-moto/0041729380/detail');
  await button(page, 'Remboursement de cotisation').click();
  await type(page.getByLabel('Montant demandé'), '1.025,50');
  await filesFor(page, 'Vos justificatifs').setInputFiles(pdf('facture.pdf'));
  let release = await hold();
  let upload = page.waitForRequest('**/orbox/v1/upload');
  await button(page, 'ENVOYER LA DEMANDE').click();
  // From here on, the request is known to be under way and stuck in its upload, so the steps that
  // follow really happen in between.
  await upload;
  await page.goBack();
  await button(page, 'Résiliation').click();
  await choose(page, 'Motif de la résiliation', 'Vente du bien');
  release();
  await isSent(page);
  // The first request reports its success without taking the customer away from the second form or
  // clearing its answer.
  await expect(page.getByRole('combobox', { name: 'Motif de la résiliation' })).toContainText('Vente du bien');
  // The amount typed as 1.025,50 is sent as 1025.50: the dot between the thousands is dropped and
  // the decimal comma becomes a dot.
  expect(answersOf(requests[0])).toMatch(/facture\.pdf.*"1025\.50"/);

  await type(dateOf(page, 'Date de la vente'), '02012027');
  await filesFor(page, 'Certificat de cession').setInputFiles(pdf('p1.pdf'));
  await button(page, 'CONTINUER').click();
  release = await hold();
  upload = page.waitForRequest('**/orbox/v1/upload');
  await button(page, 'CONFIRMER ET ENVOYER LA DEMANDE').click();
  await upload;
  await page.goBack();
  // Replaces the file while its upload is held back. The request must still name p1.pdf, the file
  // at the time of the tap.
  await button(page, 'Supprimer p1.pdf').click();
  await filesFor(page, 'Certificat de cession').setInputFiles(pdf('p2.pdf'));
  release();
  await expect(page).toHaveURL(/confirmation$/);
  // Neither leaving the form nor changing it may cause another request.
  expect(requests).toHaveLength(2);
  expect(answersOf(requests[1])).toContain('p1.pdf');
  expect(answersOf(requests[1])).not.toContain('p2.pdf');
});

test('the summary of a cancellation belongs to its contract, and is gone after the customer has cancelled the request', async ({
  page,
}) => {
  // Expects the home page, and leads through the contract and the form to the summary. That adds
  // three entries to the browser's history.
  const summarize = async (number: string) => {
    await page.getByText(`Contrat : ${number}`).filter({ visible: true }).first().click();
    await button(page, 'Résiliation').click();
    await choose(page, 'Motif de la résiliation', 'Échéance principale');
    await button(page, 'CONTINUER').click();
    await expect(page.getByText(number).filter({ visible: true })).toBeVisible();
  };
  const steps = (count: number) => page.evaluate((by) => history.go(by), count);
  await page.goto('/accueil');
  await summarize('0041729380');
  await page.getByRole('button', { name: 'Orvantis, accueil' }).filter({ visible: true }).click();
  await summarize('0048815273');
  // Between the two summaries lie four steps: home, contract, form and summary. Going back by four
  // thus reaches the place of the first summary. As the latest summary belongs to the other
  // contract, the form of the first contract must appear there instead.
  await steps(-4);
  await expect(page).toHaveURL(/siliation\/0041729380$/);
  await expect(page.getByLabel('Numéro de contrat').filter({ visible: true })).toHaveValue('0041729380');

  await choose(page, 'Motif de la résiliation', 'Échéance principale');
  await button(page, 'CONTINUER').click();
  await expect(button(page, 'CONFIRMER ET ENVOYER LA DEMANDE')).toBeVisible();
  // A reload loses the answers, but not the contract.
  await page.reload();
  await expect(page.getByLabel('Numéro de contrat')).toHaveValue('0041729380');
  await choose(page, 'Motif de la résiliation', 'Échéance principale');
  await button(page, 'CONTINUER').click();
  await button(page, 'Annuler').click();
  await button(page, 'Confirmer').click();
  await expect(page).toHaveURL('/resilier-contrat');
  // The form and its summary must be gone from the way back, so one step leads to the contract.
  await page.goBack();
  await expect(page).toHaveURL(/contrats\/auto-moto\/0041729380/);
});

test.describe('the bar of the home page', () => {
  test.use({ login: 'famille' });

  test('covers neither an opened request nor what has the focus', async ({ page }) => {
    await page.goto('/accueil');
    const bar = (await page.getByRole('banner').boundingBox())!;
    // The bar is at the top of the window, so its height is also its lower edge. Polls because the
    // page may still be scrolling.
    const isBelow = (part: Locator) => expect.poll(async () => (await part.boundingBox())!.y).toBeGreaterThanOrEqual(bar.height);
    const request = page.getByRole('button', { name: 'Demande attestation' });
    await request.click();
    await expect(request).toHaveAttribute('aria-expanded', 'true');
    await isBelow(request);
    // Shift+Tab moves backwards, so the names are in reverse page order. The browser scrolls up to
    // what gets the focus, which could put it under the bar.
    for (const former of ['Rééditer une carte', 'Modification de périodicité']) {
      await page.keyboard.press('Shift+Tab');
      await expect(page.getByRole('button', { name: former })).toBeFocused();
      await isBelow(page.getByRole('button', { name: former }));
    }
  });
});
