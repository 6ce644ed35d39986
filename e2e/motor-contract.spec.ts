import { expect, test } from './customer.ts';

test('what a claim costs the customer stands with the guarantee, a document opens, and the way back leads to the list', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/contrats');
  await page.getByText('DA-393-MK RENAULT').click();
  await page.getByRole('button', { name: 'Garanties' }).click();
  await page.getByText('Bris de glace', { exact: true }).first().click();
  await expect(page.getByText('Franchise de 75 €')).toBeVisible();
  await page.getByRole('button', { name: 'Documents' }).click();
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Avis d’échéance' }).first().click();
  await (await opened).close();
  await page.getByRole('button', { name: 'Retour' }).click();
  await expect(page).toHaveURL('/contrats');
});
