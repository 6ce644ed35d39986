import { expect, test } from '@playwright/test';

test('the tag containers learn of the page and of a click on it, and of no query', async ({ page }) => {
  await page.goto('/contrats/12');
  await page.getByRole('button', { name: 'Voir plus' }).first().click();
  const told = () =>
    page.evaluate(() =>
      window
        .tagRecords!.filter(({ container }) => container === '1')
        .map(({ event, record, variables }) => ({ event, record, page: variables['page_name'], address: variables['page_uri'] })),
    );
  await expect.poll(told).toEqual([
    { event: 'page', address: '/contrats/12' },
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
