import { test as base } from '@playwright/test';
import { session } from '../simulator/identity-provider/session.ts';

/**
 * A journey of a customer who is logged in: `test.use({ login: 'retraite' })` chooses another one, '' is a visitor.
 * The logins: simulator/README.md.
 */
export const test = base.extend<{ login: string }>({
  login: ['particulier', { option: true }],
  page: async ({ page, login }, use) => {
    if (login) {
      // Any small file of the site lets the storage be filled before the app starts.
      await page.goto('/manifest.webmanifest');
      await page.evaluate((entries) => Object.assign(sessionStorage, entries), await session(login));
    }
    await use(page);
  },
});

export { expect } from '@playwright/test';
