import { expect, test } from './customer.ts';

for (const login of ['particulier', '']) {
  test.describe(() => {
    test.use({ login });

    test(`${login ? 'a customer' : 'a visitor'} finds an answer in the FAQ`, async ({ page }) => {
      await page.goto(login ? '/faq/besoin-d-aide' : '/faq/probleme-de-connexion');
      const field = page.getByRole('searchbox');
      await field.fill('mot de passe');
      await field.press('Enter');
      await expect(page.getByText('résultat(s) pour votre recherche')).toBeVisible();
      await page.getByRole('button', { name: 'J’ai oublié mon mot de passe' }).click();
      await expect(page.getByText('Vous recevez un code sur votre téléphone mobile')).toBeVisible();

      await page.getByRole('button', { name: 'Catégories' }).click();
      await page.getByRole('button', { name: 'Mon espace client' }).click();
      await page.getByRole('button', { name: 'L’application ne s’ouvre plus' }).click();
      await expect(page.getByText('Redémarrez votre téléphone')).toBeVisible();
    });
  });
}
