/*
 * Follows the claim files, payments and receipts of a collective contract on a phone-sized screen,
 * first as a company and then as an employee. Each test opens its own address, so the tests don't
 * need each other. Within a test the order matters: waiting for a popup or a response starts
 * before the click that causes it, and a staged failure is set only after the first page of the
 * list has loaded.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { expect, setOffline, test, type } from './customer.ts';

/**
 * The contract number contains slashes, written as %2F so that they stay within one part of the
 * path.
 */
const CONTRACT = '/contrats/prevoyance/7410%2F05120%2F02';

test.use({ login: 'groupe', viewport: { width: 390, height: 844 } });

test('a company finds one employee among its 5,000 claim files and opens an unchanged receipt', async ({ page }) => {
  // Not every browser shows a PDF, so the test checks the file that the tab receives.
  await page.addInitScript(() => {
    // The original function is kept first, because the replacement would otherwise call itself.
    // Object.assign returns window, so the same file is both stored there and passed on. The
    // script is added before goto, to be in place when the page's own code runs.
    const addressOf = URL.createObjectURL;
    URL.createObjectURL = (file) => addressOf(Object.assign(window, { shownFile: file }).shownFile);
  });
  await page.goto(CONTRACT);
  await page.getByRole('button', { name: 'Dossiers', exact: true }).click();
  // With ten files to a page, 5,000 files fill 500 pages, so this opens the last one.
  await page.getByRole('button', { name: '500', exact: true }).click();
  await expect(page.getByText('Affilié(e) : GUILLOU ERWAN 357')).toBeVisible();

  await page.getByRole('button', { name: 'Appliquer un filtre' }).click();
  await page.getByLabel('Filtrer par').click();
  await page.getByRole('option', { name: 'Affilié' }).click();
  // Without a name, there is nothing to apply.
  await page.getByLabel('Nom*').press('Enter');
  await expect(page.getByRole('button', { name: 'Appliquer', exact: true })).toBeDisabled();
  // Phone keyboards add a space after a suggested word.
  await type(page.getByLabel('Nom*'), 'Tanguy Anne 214 ');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Affilié(e) :')).toHaveText([/TANGUY ANNE 214$/, /TANGUY ANNE 214$/]);
  // A click takes the filter away; after a quick second click, the list must still come back with
  // its ten rows.
  await page.getByRole('button', { name: 'Affilié: Tanguy Anne 214' }).dblclick();
  await expect(page.getByText('Affilié(e) :')).toHaveCount(10);

  await page.getByRole('button', { name: 'Dossier : 2026012153' }).click();
  await page
    .getByRole('button', { name: /Date du règlement/ })
    .first()
    .click();
  await expect(page.getByText('645,00 € / mois').first()).toBeVisible();
  // Both waits are listed before the click, because a response or popup that comes before its wait
  // has started is missed.
  const [answer] = await Promise.all([
    page.waitForResponse(/decompte/),
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Décompte' }).first().click(),
  ]);
  // The response can arrive before the page has made a file of it, so the bytes are read only once
  // shownFile exists.
  await page.waitForFunction(() => 'shownFile' in window);
  // The bytes become a plain array of numbers, which can be handed from the browser to the test.
  const bytes = await page.evaluate('shownFile.arrayBuffer().then((content) => [...new Uint8Array(content)])');
  expect(Buffer.from(bytes as number[])).toEqual(await answer.body());
  await page.getByRole('button', { name: 'Liste des dossiers' }).click();
  await expect(page).toHaveURL(`${CONTRACT}/dossiers`);
  // The button went back in the history, so "forward" opens the claim file again.
  await page.goForward();
  await expect(page).toHaveURL(/dossier\//);
});

test('payments can be filtered by date on a phone, where the low window hides no choice', async ({ page }) => {
  await page.goto(`${CONTRACT}/reglements`);
  await page.getByRole('button', { name: 'Appliquer un filtre' }).click();
  await page.getByLabel('Filtrer par').click();
  await page.getByRole('option', { name: 'Date de règlement' }).click();
  const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toLocaleDateString('fr-FR');
  // The older day comes first. The payments of 32 days ago, checked below, fall between the two.
  const [from, to] = [40, 30].map(daysAgo);
  const boxes = page.locator('ecl-date-range').getByRole('textbox');
  // Each date has three boxes, so the dates start at box 0 and box 3. 05/12/2025 is typed as
  // 05122025.
  for (const [at, day] of [from, to].entries()) await type(boxes.nth(3 * at), day.replaceAll('/', ''));
  await page.getByRole('button', { name: 'Appliquer', exact: true }).click();
  await expect(page.getByRole('button', { name: `Date de règlement: du ${from} au ${to}` })).toBeVisible();
  await expect(page.getByText(`Date du règlement : ${daysAgo(32)}`)).toHaveCount(10);

  // An opened payment is scrolled to the top, together with the name of the employee.
  const payment = page.locator('ecl-section').nth(2);
  const row = payment.getByRole('button', { name: /Date du règlement/ });
  await row.click();
  await expect(row).toHaveAttribute('aria-expanded', 'true');
  await expect(payment.getByText('Affilié(e)')).toBeInViewport();
});

test('five quick taps on the next page go five pages forward', async ({ page }) => {
  await page.goto(`${CONTRACT}/reglements`);
  const next = page.getByRole('button', { name: 'Page suivante' });
  await next.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await next.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  // Raw mouse events hit the same point each time, without the waiting and scrolling that click()
  // does, so the arrow has to stay in place. Five taps from page 1 lead to page 6.
  for (let tap = 0; tap < 5; tap++) {
    await page.mouse.down();
    // Lets the page react to the previous tap while the mouse button is down.
    await page.evaluate(() => new Promise(requestAnimationFrame));
    await page.mouse.up();
  }
  await expect(page.getByRole('button', { name: '6', exact: true })).toHaveAttribute('aria-current', 'page');
  await expect(page.getByText('Affilié(e):').first()).toBeInViewport();
  // At the last page, the arrow can't be used any more, but keeps the keyboard focus.
  await page.getByRole('button', { name: /^\d+$/ }).last().click();
  // One page back enables the arrow again, so that Enter on it leads to the last page while it
  // holds the focus.
  await page.getByRole('button', { name: 'Page précédente' }).click();
  await expect(next).toBeEnabled();
  await next.press('Enter');
  await expect(next).toBeDisabled();
  await expect(next).toBeFocused();
});

test('if a page of payments cannot be loaded, the list stays as it was and a message is shown', async ({ context, page }) => {
  await page.goto(`${CONTRACT}/reglements`);
  await expect(page.getByText('Affilié(e):')).toHaveCount(10);
  const call = 'GET /apigee/vuna/prevoyance-sante/v1/private/contrat/{numero}/reglements';
  // Set after the ten rows are shown, so that only later requests get the 500 and there is a list
  // to keep.
  await context.setExtraHTTPHeaders(stage({ call, status: 500 }));
  await page.getByRole('button', { name: '2', exact: true }).click();
  await expect(page.getByText('Un problème technique est survenu')).toBeVisible();
  await expect(page.getByRole('button', { name: '1', exact: true })).toHaveAttribute('aria-current', 'page');
  await expect(page.getByText('Affilié(e):')).toHaveCount(10);

  // Without a connection, the request fails at once.
  await context.setExtraHTTPHeaders({});
  await setOffline(page, true);
  await page.getByRole('button', { name: '2', exact: true }).click();
  await expect(page.getByRole('button', { name: '1', exact: true })).toHaveAttribute('aria-current', 'page');
  await setOffline(page, false);
  await page.getByRole('button', { name: '2', exact: true }).click();
  await expect(page.getByRole('button', { name: '2', exact: true })).toHaveAttribute('aria-current', 'page');
});

test.describe('an employee', () => {
  test.use({ login: 'salarie' });

  test('finds their own claim files and the receipts of their payments', async ({ page }) => {
    await page.goto('/contrats/prevoyance-salarie/7410%2F04417%2F02%2F118');
    await expect(page.getByText('MENUISERIE KERBRAT')).toBeVisible();
    await page.getByRole('button', { name: 'Dossiers', exact: true }).click();
    await page.getByRole('button', { name: 'Dossier : 2026011527' }).click();
    await expect(page.getByText("Réglé à l'entreprise").first()).toBeVisible();
    const opened = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Décompte' }).first().click();
    await (await opened).close();
  });
});
