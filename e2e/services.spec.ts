/*
 * Drives the services area in a browser, from a service card to the popup of its portal, and
 * checks what appears when partners, data or a video are missing. Special answers are requested
 * through the HTTP headers that `stage` builds. Playwright sends these headers with the requests
 * of the page or context until others are set, so a test that needs the normal answer back must
 * clear them first.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, test } from './customer.ts';

const TELECONSULTATION = 'MES SERVICES QUELVIA';

test('a customer opens the medical service from the home page and from the services, and then its portal', async ({ page }) => {
  await page.goto('/accueil');
  const card = page.locator('ecl-home-header').getByText('Téléconsultation médicale').first();
  await card.click();
  const title = page.getByRole('heading', { name: TELECONSULTATION });
  await expect(title).toBeVisible();

  await page
    .getByRole('button', { name: 'Mes services' })
    .or(page.getByRole('tab', { name: 'Mes services' }))
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Mes services', exact: true })).toBeFocused();
  // Starts listening before the click, because a request sent before anyone waits for it would be
  // missed and the test would time out.
  const logged = page.waitForRequest((request) => request.url().endsWith('/vunclient/logbox/ngx-logger') && request.method() === 'POST');
  await page.getByRole('button', { name: 'Téléconsultation médicale' }).click();
  expect(((await logged).postDataJSON() as { message: string }).message).toContain('téléconsultation_individuel');
  await expect(title).toBeVisible();

  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: "J'accède au portail Quelvia" }).click();
  await opened;
});

test.describe(() => {
  // This is JSON text inside a JSON body, so it is encoded twice, and its flags are the strings
  // 'false', not booleans.
  const maintenance = JSON.stringify({ message: '', activated: 'false', verisure: 'false' });
  const configuration = { maintenance, maintenance_mobile: '', maintenance_desktop: '', minimumVersion: '4.0.0' };
  test.use({ login: 'salarie', extraHTTPHeaders: stage({ call: 'GET /remote-configuration.json', body: configuration }) });

  test('the heading above the partners is hidden if they are switched off', async ({ page }) => {
    await page.goto('/services');
    await expect(page.getByRole('button', { name: 'Service auto Jovira' })).toBeVisible();
    // A count of zero also holds on a page that is still empty, so the visible button above has to
    // be awaited first.
    await expect(page.getByRole('button', { name: 'Télésurveillance' })).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'Négociés auprès de nos partenaires' })).toHaveCount(0);
  });
});

test('the wellness programme can be loaded again after a failure', async ({ context, page }) => {
  await context.setExtraHTTPHeaders(stage({ call: 'GET /oapi/oapi-ws/api/private/pulsaria/v1/affilie', status: 500 }));
  await page.goto('/services/pulsaria');
  const retry = page.getByRole('button', { name: 'Réessayer' });
  await expect(retry).toBeVisible();
  await context.setExtraHTTPHeaders({});
  await retry.click();
  await expect(page.getByText('Programme Orvantis Pulsaria activé')).toBeVisible();
});

test('a video that cannot be loaded shows a message', async ({ page }) => {
  await page.route('**/videos/player.js', (route) => route.abort());
  await page.goto('/services/teleconsultation-individuelle');
  await expect(page.getByText("La vidéo ne peut pas s'afficher")).toBeVisible();
});
