/*
 * Compares what the page reports to the tag containers and the telemetry with complete lists of
 * expected records, so a missing, repeated or additional report fails. Reports may arrive late,
 * which is why the lists are polled. The first and last test use Playwright's plain `test`, the
 * middle one the customer's.
 */
import { expect, test } from '@playwright/test';
import { test as customer } from './customer.ts';

test('the tag containers receive the page and a click on it, but no query of the URL', async ({ page }) => {
  await page.goto('/contrats/12');
  await page.getByRole('button', { name: 'Voir plus' }).first().click();
  const told = () =>
    page.evaluate(() =>
      window
        .tagRecords!.filter(({ container }) => container === '1')
        .map(({ event, record, variables }) => ({ event, record, page: variables['page_name'], address: variables['page_uri'] })),
    );
  // The first record has no page name; `toEqual` treats an undefined property like a missing one.
  await expect.poll(told).toEqual([
    { event: 'page', address: '/contrats/12' },
    // The login page is reported twice: by itself and by the change of the URL.
    { event: 'page', page: 'connexion', address: '/connexion' },
    { event: 'page', page: 'connexion', address: '/connexion' },
    {
      event: 'gaevent',
      record: { category: 'ec_footer_non_connecte', action: 'clic', label: 'en_savoir_plus', value: '1' },
      page: 'connexion',
      address: '/connexion',
    },
  ]);
});

customer('a page is reported once each time it opens, also after going back', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 844 });
  await page.goto('/contrats');
  // The records may not exist yet when polling starts. `flatMap` filters and maps at once: an
  // empty array drops a record.
  const views = () =>
    page.evaluate(() =>
      (window.tagRecords ?? []).flatMap(({ container, event, variables }) =>
        container === '1' && event === 'page' ? [variables['page_name']] : [],
      ),
    );
  const [list, contract] = ['mes_contrats', 'mon_assurance_auto_moto_mon_contrat'];
  const told: string[] = [];
  const tell = async (name: string) => {
    told.push(name);
    // Leaves out the first report, from before the list of contracts. After the first click on the
    // car, for example, exactly `mes_contrats` and the contract's page must remain. A late
    // duplicate shows up at the next call at the latest.
    await expect.poll(async () => (await views()).slice(1)).toEqual(told);
  };
  const car = page.locator('ecl-contracts').getByRole('button', { name: 'AUTO Formule Tous Risques' });
  await tell(list);
  await car.click();
  await tell(contract);
  await page.getByRole('button', { name: 'Mes contrats' }).first().click();
  await tell(list);
  await car.click();
  await tell(contract);
  await page.goBack();
  await tell(list);
});

test('the telemetry receives unexpected errors once, and without personal data', async ({ page }) => {
  await page.goto('/connexion');
  await page.getByRole('button', { name: 'Mentions légales' }).click();
  const back = page.getByRole('button', { name: 'Retour' });
  await expect(back).toBeVisible();
  const told = () =>
    page.evaluate("telemetryRecords.filter(({ name }) => name === 'TrackError').map(({ arguments: [, , message] }) => message)");
  // Makes the page's own click handler throw, with a mail address in the message that has to
  // arrive as `***`.
  await page.evaluate(() => {
    history.back = () => {
      throw new Error('tap of lea.durand@mail.example');
    };
  });
  await back.click();
  await expect.poll(told).toEqual(['Uncaught Error: tap of ***']);

  // If the telemetry script itself fails at each error, it must not receive its own failures endlessly.
  await page.evaluate(`
    const { TrackError } = Telemetry;
    Telemetry.TrackError = async (...error) => {
      TrackError(...error);
      throw new Error('telemetry');
    };
    void Promise.reject(new Error('promise to lea.durand@mail.example'));
  `);
  // The rejected promise adds one message in the same form. The wrapper's own error, "telemetry",
  // must not be among them.
  await expect.poll(told).toEqual(['Uncaught Error: tap of ***', 'Uncaught Error: promise to ***']);
});
