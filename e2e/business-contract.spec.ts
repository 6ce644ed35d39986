/*
 * Walks through a company's contract in a narrow window, from its insured sites and the
 * explanation of an amount to the guarantees and the contact for a claim. The steps share one
 * page, so each starts from what the previous one left open.
 */
import { expect, test } from './customer.ts';

test.use({ login: 'entreprise', viewport: { width: 390, height: 844 } });

test('a company sees how each of its sites is insured, and the explanation of an amount', async ({ page }) => {
  await page.goto('/contrats/biens-professionnels/0458203319');
  for (const site of ['14 rue des Artisans', '9 route de Vitré']) await page.getByRole('button', { name: site }).click();
  await expect(page.getByText('1400 m²')).toBeVisible();
  await page.getByRole('button', { name: "Valeur assurée en cas d'incendie 240 000,00 €" }).click();
  const explanation = page.locator('ecl-text-modal');
  await expect(explanation.getByText('Cette valeur est le total')).toBeVisible();
  await explanation.getByRole('button', { name: 'Fermer' }).click();
  await expect(explanation).toBeHidden();

  await page.getByRole('button', { name: 'Garanties' }).click();
  // Counts the contact buttons that can be seen. As an open guarantee shows one, a count of 1
  // means that only one guarantee is open.
  const contact = page.getByRole('button', { name: 'Contacter' }).filter({ visible: true });
  // The same guarantees are listed for several premises, so `last` and, further down, `first` pick
  // them from different lists.
  await page.getByRole('button', { name: 'Dégats des eaux' }).last().click();
  await expect(contact).toHaveCount(1);
  // The open guarantee closes when the customer opens a guarantee for other premises.
  await page.getByRole('button', { name: 'Incendie' }).first().click();
  await expect(page.getByRole('button', { name: 'Dégats des eaux' }).last()).toHaveAttribute('aria-expanded', 'false');
  await expect(contact).toHaveCount(1);

  // For damage to a workshop, the contact must not be the one for health contracts.
  await page.getByRole('button', { name: 'Contrat', exact: true }).click();
  await page.getByRole('button', { name: "Déclaration d'un sinistre" }).click();
  await expect(page.getByText('contact@courtage-armor.example')).toBeVisible();
});
