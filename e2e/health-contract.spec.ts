/*
 * Checks what a customer sees of a health contract: payments, guarantees, beneficiaries and the
 * requests that are possible. Most tests open a contract by its URL and differ in the login, which
 * a group can replace for its own tests. Failures come from a staged answer or from cutting the
 * connection. Checks that something is hidden follow a check that something else is visible,
 * because they would also pass on a page that is still empty.
 */
import { stage } from '../simulator/http/staged-answers.ts';
import { day, expect, setOffline, test, type } from './customer.ts';
import { expectWhole } from './whole.ts';

test.use({ login: 'professionnel', viewport: { width: 390, height: 844 } });

test('a payment shows the shares of the state, the insurer, others and the customer, and its statement opens', async ({ page }) => {
  await page.goto('/contrats/sante/0039820416');
  await page.getByRole('button', { name: 'Remboursements', exact: true }).click();
  // The contract first shows 10 payments, and the button below brings all 24. The filter by date
  // then leaves 2 of them.
  await expect(page.getByText('Règlement sur votre compte')).toHaveCount(10);
  await page.getByRole('button', { name: 'Voir tous les remboursements' }).click();
  await expect(page.getByText('Règlement sur votre compte')).toHaveCount(24);

  await page.getByRole('button', { name: 'Filtrer par date' }).click();
  const boxes = page.locator('ecl-date-range').getByRole('textbox');
  // The slashes are taken out because only the digits are typed. Each date is typed from one
  // starting box, the first or the fourth, and has to spread over the boxes that follow. The label
  // checked below shows whether both dates arrived whole.
  await type(boxes.first(), day(-145).replaceAll('/', ''));
  await type(boxes.nth(3), day(-120).replaceAll('/', ''));
  await page.keyboard.press('Enter');
  await expect(page.getByText(`Du ${day(-145)} au ${day(-120)}`)).toBeVisible();
  await expect(page.getByText('Règlement sur votre compte')).toHaveCount(2);

  await page.getByRole('button', { name: '289,91 €' }).click();
  await page.getByRole('button', { name: 'Verres et monture' }).click();
  const shares = page.locator('ecl-reimbursement-details-modal').getByRole('listitem');
  // A list of patterns also checks the number of items and their order. The four amounts add up to
  // 489,00 €, of which 100,00 € is 20.4 % and 99,00 € is 20.2 %, so both round to 20 %. The \s
  // also matches a no-break space.
  await expect(shares).toHaveText([
    /Sécurité Sociale.*0,09\s€/,
    /Complémentaire.*289,91\s€/,
    /100,00\s€ \(20\s%\)/,
    /Reste à charge.*99,00\s€ \(20\s%\)/,
  ]);
  await expectWhole(page);
  await page.getByRole('button', { name: 'OK' }).click();

  const opened = page.waitForEvent('popup');
  // A click fails if several buttons match, so hidden ones are left out.
  await page.getByRole('button', { name: 'Décompte' }).filter({ visible: true }).click();
  await (await opened).close();
});

test('after the end of the contract, the customer sees its payments and can only request reimbursements', async ({ page }) => {
  await page.goto('/contrats/sante/0033%20107267');
  await expect(page.getByRole('button', { name: 'Demander un remboursement' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Envoyer un devis' })).toBeHidden();
  await expect(page.getByText('Mes bénéficiaires')).toBeHidden();
  await page.getByRole('button', { name: 'Remboursements', exact: true }).click();
  await expect(page.getByText('Règlement sur votre compte').first()).toBeVisible();
});

test.describe('an employee who has left the company', () => {
  test.use({ login: 'contrats-termines' });

  test('sees that the guarantees no longer apply', async ({ page }) => {
    // The contract number contains slashes. Written as %2F, they stay within one segment of the
    // path instead of splitting it into four.
    await page.goto('/contrats/sante/6410%2F02946%2F01%2F037/garanties');
    await expect(page.getByRole('button', { name: 'Dentaire' })).toBeVisible();
    await expect(page.getByText("ces garanties ne s'appliquent pas")).toBeVisible();
  });
});

test.describe('an employee whose health cover is managed by another organisation', () => {
  test.use({ login: 'salarie' });

  test('cannot send requests here, not even by their URL', async ({ page }) => {
    await page.goto('/accueil');
    await page.locator('ecl-home-reimboursement-list').getByRole('button').first().click();
    await expect(page.getByText('Règlement sur votre compte').first()).toBeVisible();
    for (const request of ['Demander un remboursement', 'Envoyer un devis'])
      await expect(page.getByRole('button', { name: request })).toBeHidden();
    await page.getByRole('button', { name: 'Contrat', exact: true }).click();
    await expect(page.getByRole('heading', { name: 'Mes bénéficiaires' })).toBeVisible();
    await expect(page.getByText('Changement de statut')).toBeHidden();
    for (const request of ['remboursement', 'devis']) {
      // Opening the address directly goes around the hidden buttons, so the route itself has to
      // lead back to the contract.
      await page.goto(`/sante/demande-${request}/6300%2F04417%2F01%2F118/etape-1`);
      await expect(page).toHaveURL('/contrats/6300%2F04417%2F01%2F118');
    }
  });
});

test('a payment whose details cannot be loaded without a connection opens with a message that says so', async ({ page }) => {
  await page.goto('/contrats/sante/0039820416/remboursements');
  const payment = page.getByRole('button', { name: 'Règlement sur votre compte' }).first();
  // The list has to be there before the connection is cut, so that only the details of the payment
  // are missing.
  await expect(payment).toBeVisible();
  await setOffline(page, true);
  await payment.click();
  await expect(payment).toHaveAttribute('aria-expanded', 'true');
  await expect(page.getByRole('alert').filter({ hasText: 'problème de connexion réseau' })).toBeVisible();
});

test.describe('payments and beneficiaries that cannot be loaded', () => {
  // The headers go with every request of the page, but the staged failure names only the calls
  // below a health contract.
  test.use({ extraHTTPHeaders: stage({ call: 'GET /oapi/oapi-eci-ws/api/user/contrats/sante/{numero}/v1/{rest}', status: 500 }) });

  test('are not shown as if there were none', async ({ page }) => {
    await page.goto('/contrats/sante/0039820416/remboursements');
    await expect(page.getByRole('alert')).toContainText('merci de réessayer ultérieurement');
    await expect(page.getByRole('button', { name: 'Réessayer' })).toBeVisible();
    await expect(page.getByText("Vous n'avez aucun remboursement")).toBeHidden();
    await page.getByRole('button', { name: 'Contrat', exact: true }).click();
    // The parent holds both the label and the value. A dash stands for an unknown number, where a
    // 0 would claim that there are no beneficiaries.
    await expect(page.getByText('Nombre de bénéficiaires').locator('..')).toHaveText(/bénéficiaires\s*-/);
  });
});
