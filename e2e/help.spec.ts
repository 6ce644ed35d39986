/*
 * Browser tests for the FAQ, the contact page and the callback request, run as a customer or,
 * where `login` is empty, as a visitor. The tests act through roles, labels and visible texts, and
 * check what the page then shows. Where a slow or failing back end is needed, `stage` builds
 * request headers that name a call and its answer. These headers go out with the later requests of
 * the page until they are replaced, so a test sets them just before the step they are for and
 * clears them with an empty object.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { formatPhoneNumber } from '../app/core/formats/string-utils.ts';
import { CUSTOMER_SERVICE_PHONE, HEALTH_RELATIONS_PHONE } from '../app/home/rules/contact-points.ts';
import { expect, test, type } from './customer.ts';
import { expectUsable } from './whole.ts';

// The empty login is falsy, so it selects the title and the start page of a visitor. Both runs
// then follow the same steps, which means that the searched question and the category must exist
// on both FAQ pages.
for (const login of ['particulier', '']) {
  test.describe(() => {
    test.use({ login });

    test(`${login ? 'a customer' : 'a visitor'} finds an answer in the FAQ`, async ({ page }) => {
      await page.goto(login ? '/faq/besoin-d-aide' : '/faq/probleme-de-connexion');
      const field = page.getByRole('searchbox');
      await type(field, 'mot de passe');
      await field.press('Enter');
      await expect(page.getByText('résultat(s) pour votre recherche')).toBeVisible();
      await page.getByRole('button', { name: 'J’ai oublié mon mot de passe' }).click();
      await expect(page.getByText('Vous recevez un mot de passe temporaire')).toBeVisible();

      await page.getByRole('button', { name: 'Catégories' }).click();
      await page.getByRole('button', { name: 'Mon espace client' }).click();
      await page.getByRole('button', { name: 'L’application ne s’ouvre plus' }).click();
      await expect(page.getByText('Redémarrez votre téléphone')).toBeVisible();
    });
  });
}

test('questions and contacts are reset when they are opened again, but not after going back', async ({ page }) => {
  await page.goto('/faq/besoin-d-aide');
  const field = page.getByRole('searchbox');
  await type(field, 'mot de passe');
  await field.press('Enter');
  const results = page.getByText('résultat(s) pour votre recherche');
  await expect(results).toBeVisible();
  // Used twice: first to leave the search results and come back with the browser's button, then to
  // leave them again and reopen the FAQ with its own button. Waiting for the heading makes sure
  // that the contacts are open before the next step navigates.
  const openContacts = async () => {
    await page.getByRole('button', { name: 'Mes contacts' }).click();
    await expect(page.getByRole('heading', { name: 'Mes contacts' })).toBeVisible();
  };
  await openContacts();
  await page.goBack();
  await expect(results).toBeVisible();
  await openContacts();
  // Unlike `goBack`, this button opens the FAQ anew: the results are gone, the search field is
  // empty and "Top 5" is selected again.
  await page.getByRole('button', { name: 'FAQ' }).click();
  await expect(page.getByRole('button', { name: 'Top 5', pressed: true })).toBeVisible();
  await expect(results).toBeHidden();
  await expect(field).toHaveValue('');
});

test('the phone number belongs to the visible contact, also if the contacts change their order', async ({ page }) => {
  await page.goto('/contact?sujet=biens');
  await page.getByRole('button', { name: 'Suivant' }).click();
  const phone = page.getByRole('button', { name: 'Téléphone' });
  // Waits for the contact first, so that the number is compared while this contact is the visible
  // one. The expected text goes through the app's own formatter, so a change of the number or its
  // format needs no change here.
  await expect(page.getByRole('button', { name: 'Service Relation Client' })).toBeVisible();
  await expect(phone).toContainText(formatPhoneNumber(CUSTOMER_SERVICE_PHONE));
  await page.getByRole('button', { name: 'Mes contacts' }).click();
  await expect(page.getByRole('button', { name: 'Orvantis Gestion Santé' })).toBeVisible();
  await expect(phone).toContainText(formatPhoneNumber(HEALTH_RELATIONS_PHONE));
});

test('the map of an office shows where it comes from, and moves nothing when it appears', async ({ page }) => {
  // The delay of one second leaves time to measure the button before the map is there. Without it,
  // the map could already have moved the button, and both measurements would agree.
  await page.setExtraHTTPHeaders(stage({ call: 'GET /map/geocoding/{address}.json', delay: 1000 }));
  await page.goto('/contact');
  const directions = page.getByRole('button', { name: 'Itinéraire dans maps' });
  const place = await directions.boundingBox();
  await expect(page.getByRole('link', { name: '© Cartes' })).toBeVisible();
  // Compares x, y, width and height, so a shift and a change of size both fail.
  expect(await directions.boundingBox()).toEqual(place);
  await expectUsable(page);
});

const SEND = 'POST /oapi/oapi-ws/api/conquete/salesforces/contacts';

test('a customer requests a callback, and the answers are kept when the request fails', async ({ page }) => {
  // Makes the loading of the holidays fail, which the callback form needs, while the opening hours
  // on the contact page must still show.
  await page.setExtraHTTPHeaders(stage({ call: 'GET /calendar/{holidays}', status: 500 }));
  await page.goto('/contact');
  await expect(page.getByText('09:00 - 12:30').first()).toBeVisible();
  // Either text is right, as it depends on the time at which the test runs.
  await expect(page.locator('lx-badge')).toHaveText(/Ouvert|Fermé/);
  await page.getByRole('button', { name: 'Être rappelé' }).click();
  const retry = page.getByRole('button', { name: 'Réessayer' });
  await expect(retry).toBeVisible();
  // Has to come before the click on `retry`, as the next request would otherwise ask for the
  // failure again.
  await page.setExtraHTTPHeaders({});
  await retry.click();
  const days = page.getByRole('radio');
  await expect(days).toHaveCount(3);
  await days.nth(2).check();
  const slot = page.getByRole('combobox', { name: 'Choisissez une plage horaire' });
  await slot.click();
  await page.getByRole('option', { name: 'Matin' }).click();
  // The chosen time is kept, as the other day offers it, too.
  await days.nth(1).check();
  // Read from the page because the offered days change with the date. The request must later
  // contain this same value.
  const day = await days.nth(1).inputValue();
  await type(page.getByLabel('Vos commentaires'), 'Au sujet de ma voiture');

  await page.setExtraHTTPHeaders(stage({ call: SEND, status: 500 }));
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page.getByText('Un problème technique est survenu')).toBeVisible();
  await expect(page.getByLabel('Vos commentaires')).toHaveValue('Au sujet de ma voiture');
  // A 502 gets another message than the 500 before: the app says that no answer has come yet, not
  // that there was a technical problem. The comment must survive both.
  await page.setExtraHTTPHeaders(stage({ call: SEND, status: 502 }));
  await page.getByRole('button', { name: 'Valider' }).click();
  await expect(page.getByText("Nous n'avons pas encore reçu de réponse")).toBeVisible();
  await expect(page.getByLabel('Vos commentaires')).toHaveValue('Au sujet de ma voiture');

  await page.setExtraHTTPHeaders({});
  await page.getByRole('button', { name: 'Valider' }).click();
  // The wait starts before the click that sends the request, as a fast request could otherwise be
  // missed. The two failed attempts were sent by "Valider" alone; after the 502, the app asks for
  // a confirmation first.
  const request = page.waitForRequest(/salesforces/);
  await page.getByRole('button', { name: 'Oui, je confirme' }).click();
  // Further fields in the body are allowed. The option "Matin" is sent as "matin", and the date is
  // that of the second day, not of the third one that was chosen first.
  expect((await request).postDataJSON()).toMatchObject({
    telephone: '0639981204',
    dateRappel: day,
    horaireRappel: 'matin',
    commentaire: 'Au sujet de ma voiture',
  });
  await expect(page.getByRole('heading', { name: 'Mes contacts' })).toBeVisible();

  await expect(page.getByText('Votre demande a bien été prise en compte')).toBeVisible();
  await expect(page.getByText('Un problème technique est survenu')).toBeHidden();
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 } });

  test('the back button of a page in a new tab leads to the start of its area', async ({ page }) => {
    const opened = page.waitForEvent('popup');
    // `void` drops the window that `open` returns, as the result of `evaluate` has to be passed
    // back to the test. The new tab has no earlier page in its history, so "Retour" cannot simply
    // go back.
    await page.evaluate(() => void window.open('/contact/demande-rappel'));
    const tab = await opened;
    await tab.getByRole('button', { name: 'Retour' }).first().click();
    await expect(tab).toHaveURL('/contact');
  });
});

test.describe('a visitor on a phone', () => {
  test.use({ login: '', viewport: { width: 390, height: 844 } });

  test('can go back to the login while the questions are loading', async ({ page }) => {
    await page.goto('/connexion');
    // Set after the login page has loaded, so that it only concerns the questions. A minute is far
    // longer than the steps below take, so the loader is still there when the test goes back.
    await page.setExtraHTTPHeaders(stage({ call: 'GET /{faq}/v1/categories', delay: 60_000 }));
    await page.getByRole('button', { name: 'Un problème de connexion ?' }).first().click();
    await expect(page.getByRole('status')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('status')).toBeHidden();
    await expect(page.getByRole('button', { name: 'Me connecter' })).toBeVisible();
  });
});
