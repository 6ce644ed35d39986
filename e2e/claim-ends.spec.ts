/*
 * Checks how a claim can end: with a confirmation, with a contact instead of a declaration, or at
 * a repair partner. Instead of answering in the browser, the tests build a claims document with
 * `declaration()`, `submit()` or `answered()`, and `takeUp()` opens the site with it. From there
 * they follow the page, its history and the windows it opens. Lost connections are made in the
 * browser with `page.route()`, so a test can decide which request fails.
 */
import { CLAIMS_WINDSCREEN_PARTNERS } from '../app/claims/rules/windscreen-partners.ts';
import type { ClaimsDocument } from '../simulator/claims/document.ts';
import { expect, test, type } from './customer.ts';
import { answered, declaration, submit, takeUp } from './declarations.ts';
import { expectWhole } from './whole.ts';

const ENGINE = '**/parcoursIndemnisation?*';

test('a claim is only confirmed after the insurer has received it', async ({ page }) => {
  // The document holds the date as 2026-11-30, and the summary has to show it as 30/11/2026.
  await takeUp(page, 'MRH', 'DDEMRH', answered('MRH', 'Dégât des eaux', { DDE_DATE: '2026-11-30', DDE_DOMMAGES: 'Oui' }));
  await expect(page.getByRole('heading', { name: 'Récapitulatif' })).toBeVisible();
  await expect(page.getByText('30/11/2026')).toBeVisible();
  const confirm = page.getByRole('button', { name: 'Finaliser ma déclaration' });
  // The button stays disabled until the customer certifies the information, which happens further
  // down.
  await expect(confirm).toBeDisabled();
  await type(page.getByRole('textbox', { name: 'Email' }), 'autre@courriel.example');
  // The new e-mail address is kept after going back to the questions.
  await page.getByText('Retour', { exact: true }).click();
  await page.getByRole('button', { name: 'Continuer' }).click();
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('autre@courriel.example');
  await page.getByText('Je certifie que les informations').click();

  // With `times: 1` only the next request is lost. The route is then gone, and the second attempt
  // gets through.
  await page.route(ENGINE, (route) => route.abort(), { times: 1 });
  await confirm.click();
  await expect(page.getByText('votre demande a peut-être été prise en compte')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('autre@courriel.example');

  // Waits for a POST in particular, and from before the click, so that the second attempt is the
  // one examined.
  const post = page.waitForRequest((request) => request.method() === 'POST' && request.url().includes('parcoursIndemnisation'));
  await confirm.click();
  // It is unknown whether the first attempt has arrived, so the customer has to confirm the second one.
  await page.getByRole('button', { name: 'Oui, je confirme' }).click();
  // The e-mail address was changed and is marked OUI. The phone number wasn't touched, so it is
  // sent with NON.
  expect(((await post).postDataJSON() as ClaimsDocument).parcoursIndemnisation).toMatchObject({
    emailAssure: 'autre@courriel.example',
    majEmail: 'OUI',
    telephoneAssure: '0639981204',
    majTelephone: 'NON',
  });
  await expect(page.getByRole('heading', { name: 'Votre déclaration de sinistre a bien été prise en compte.' })).toBeVisible();
  // The advice has to be there after a reload too, when the page has lost its memory.
  await page.reload();
  await expect(page.getByText('Gardez les biens endommagés jusqu’à notre accord.')).toBeVisible();
  await expectWhole(page);

  // Going back doesn't lead into the finished declaration, so it can't be sent again.
  await page.goBack();
  await expect(page).toHaveURL('/sinistres');

  // The advice for this claim isn't shown for another one.
  await page.goto('/sinistres/declaration-sinistre/bien/confirmation?famille=MRH&evenement=BDGMRH&contrat=0041729380');
  // Family and contract are the same as before, and only the event differs. Waiting for the title
  // first matters, because `toBeHidden()` would also pass on a page that is still empty.
  await expect(page.getByRole('heading', { name: 'Votre déclaration de sinistre a bien été prise en compte.' })).toBeVisible();
  await expect(page.getByText('Gardez les biens endommagés jusqu’à notre accord.')).toBeHidden();
});

test('a customer who can’t declare a theft online finds a contact', async ({ page }) => {
  // This answer makes the engine end the declaration at once, so there is no summary to confirm.
  const document = submit(declaration('MRH', 'Vol ou vandalisme'), { VOL_LIEU: 'Hors de chez moi' });
  await takeUp(page, 'MRH', 'VOLMRH', document);
  await expect(page.getByRole('heading', { name: 'Ce vol ne se déclare pas en ligne.' })).toBeVisible();
  await page.getByRole('button', { name: 'Afficher le contact' }).click();
  await expect(page.getByRole('heading', { name: 'Votre contact sinistre' })).toBeVisible();
  await expect(page.getByRole('link', { name: /prix d'un appel local/ })).toHaveAttribute('href', /^tel:/);

  // The first request lets the page open. The second one, from the page itself, fails.
  let calls = 0;
  // `calls++` gives the count before the increase: 0 for the first request, which continues, then
  // 1 and more, which are aborted. The route is added after the first visit to the contact, so
  // that visit doesn't count.
  await page.route('**/calculpouvoirsintermediaire?*', (route) => (calls++ ? route.abort() : route.continue()));
  await page.goBack();
  await page.getByRole('button', { name: 'Afficher le contact' }).click();
  await expect(page.getByRole('heading', { name: 'Un problème technique est survenu' })).toBeVisible();
  await expect(page.locator('lx-loader')).toBeHidden();
});

test('a broken windscreen is repaired without a declaration, or after it for another kind of vehicle', async ({ page, context }) => {
  // For a vehicle with four wheels the engine ends the declaration early. The one with two wheels
  // below goes through to the summary.
  await takeUp(page, 'AUTO', 'BDGAUTO', submit(declaration('AUTO', 'Bris de glace', { bienAssure: 'vehiculeQuatreRoues' })));
  await expect(page.getByRole('heading', { name: 'Vous souhaitez déclarer un bris de glace' })).toBeVisible();
  await page.getByRole('button', { name: 'Continuer' }).click();
  await page.getByText('Oui', { exact: true }).click();
  await expect(page.getByRole('heading', { name: /partenaires agréés ci-dessous/ })).toBeVisible();

  await takeUp(page, 'AUTO', 'BDGAUTO', answered('AUTO', 'Bris de glace', {}, { bienAssure: 'vehiculeDeuxRoues' }));
  await page.getByText('Je certifie que les informations').click();
  await page.getByRole('button', { name: 'Finaliser ma déclaration' }).click();
  // The partner opens as another page of the same context, so the context is watched, from before
  // the click.
  const opened = context.waitForEvent('page');
  // The name comes from the app's own list, so a new name needs no change here. The order does
  // matter: the partner at index 2 must be the one whose address is checked below.
  await page.getByRole('button', { name: CLAIMS_WINDSCREEN_PARTNERS[2].name }).click();
  await expect(await opened).toHaveURL(/partners\/parevio/);
  await page.goBack();
  await expect(page).toHaveURL('/sinistres');
});

test('a customer who comes back from the repair partner can choose again', async ({ page }) => {
  // With this answer the site leaves for the partner in the same window. The next test expects a
  // new window on a phone.
  await takeUp(page, 'MRH', 'DEMRH', answered('MRH', 'Dommage électrique', { DOE_PARTENAIRE: 'Oui' }));
  await expect(page).toHaveURL(/partners\/reparation-appareils/);
  // Opens the questionnaire of the same claim again, as a returning customer would. The question
  // has to appear instead of another jump to the partner.
  await page.goto('/sinistres/declaration-sinistre/bien/questionnaire?famille=MRH&evenement=DEMRH&contrat=0041729380');
  await expect(page.getByText('Voulez-vous faire réparer l’appareil par notre partenaire ?')).toBeVisible();
});

test.describe('on a phone', () => {
  test.use({ userAgent: 'Mozilla/5.0 (Linux; Android 15; Pixel 9) AppleWebKit/537.36 Chrome/140.0 Mobile Safari/537.36', hasTouch: true });

  test('the partner that repairs an appliance opens in a new window', async ({ page, context }) => {
    // The window opens while `takeUp()` is still at work, without a click in this test, so the
    // wait has to begin before it.
    const opened = context.waitForEvent('page');
    await takeUp(page, 'MRH', 'DEMRH', answered('MRH', 'Dommage électrique', { DOE_PARTENAIRE: 'Oui' }));
    await expect(await opened).toHaveURL(/partners\/reparation-appareils/);
    await expect(page).toHaveURL('/accueil');
  });
});
