/*
 * Looks at the reimbursements of pet contracts, once for a dog that has some and once for an
 * animal that has none. Both tests open a contract by its address and go to its reimbursements.
 * The second also visits the dog's contract in between, to check that data of one contract doesn't
 * appear in another.
 */
import { expect, test } from './customer.ts';

test.use({ login: 'toutes-familles', viewport: { width: 390, height: 844 } });

test('a customer sees what was reimbursed for the dog, and what they had to pay themselves', async ({ page }) => {
  await page.goto('/contrats/assurance-animaux-compagnie/0070011644');
  await expect(page.getByText('Berger australien')).toBeVisible();
  await page.getByRole('button', { name: 'Remboursements' }).click();
  await expect(page.getByRole('heading', { name: 'Liste des remboursements pour Oslo' })).toBeVisible();
  await page.getByRole('button', { name: 'Dépense : Consultation' }).first().click();
  const modal = page.locator('ecl-pets-claims-reimbursement-modal');
  await expect(modal).toContainText('Animal : Oslo');
  await expect(modal).toContainText(/Reste à charge\s*6,20/);
  await modal.getByRole('button', { name: 'OK' }).click();
  await expect(modal).toBeHidden();
  // Earlier years are collapsed at first.
  await expect(page.getByText('Dépense : Vaccins').filter({ visible: true })).toHaveCount(1);
  await page.getByText('Période du 04/06/2025 au 03/06/2026').click();
  // One vaccination was visible before; opening the earlier period must add the second without
  // closing the first.
  await expect(page.getByText('Dépense : Vaccins').filter({ visible: true })).toHaveCount(2);
});

test('an animal without reimbursements shows that there are none, and no error', async ({ page }) => {
  // The number contains a slash, written as %2F so that it stays one part of the path.
  await page.goto('/contrats/assurance-animaux-compagnie/0070%2F09004');
  await page.getByRole('button', { name: 'Remboursements' }).click();
  const none = page.getByText("Vous n'avez aucun remboursement pour le moment");
  await expect(none).toBeVisible();
  // The reimbursements of another animal, whose contract was opened in between, aren't shown either.
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.getByRole('button', { name: 'Mes contrats' }).click();
  await page.getByText('0070011644').click();
  await page.getByRole('button', { name: 'Remboursements' }).click();
  await expect(page.getByRole('heading', { name: 'Liste des remboursements pour Oslo' })).toBeVisible();
  // Two steps back lead over the list to the first contract, which must again show its own empty
  // state.
  await page.goBack();
  await page.goBack();
  await expect(none).toBeVisible();
});
