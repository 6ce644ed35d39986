import { expect, test, type Page } from '@playwright/test';

/** Opens a page of another site, which loads the elements as the showcase does. */
async function openOtherPage(page: Page, content: string): Promise<void> {
  const showcase = await (await page.request.get('/elements/')).text();
  const body = showcase.replace(/<script.*showcase.js.*/, '').replace(/<body>[^]*<\/body>/, () => `<body>${content}</body>`);
  await page.route('**/elements/other', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto('/elements/other');
}

test('on another page, an element passes its values to the elements inside it, even if their list comes late', async ({ page }) => {
  await page.route('**/lx/others.json', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.continue();
  });
  await openOtherPage(page, '<lx-input label="Ville" is-tooltip-present tooltip-text="Où vous habitez"></lx-input>');
  await page.getByRole('button', { name: 'Aide' }).click();
  await expect(page.getByText('Où vous habitez')).toBeVisible();
});
