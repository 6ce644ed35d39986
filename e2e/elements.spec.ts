/*
 * Checks that the elements work outside the showcase. A page at another address is made from the
 * showcase's own HTML with a different body, and the tests put their markup there. Routes that
 * delay something must be set before that page is opened, as opening it starts the loading.
 */
import { expect, test, type Page } from '@playwright/test';
import { type } from './customer.ts';

/** Opens a page of another site, which loads the elements as the showcase does. */
async function openOtherPage(page: Page, content: string): Promise<void> {
  const showcase = await (await page.request.get('/elements/')).text();
  // The new body comes from a function because a replacement string would give sequences such as
  // $& a special meaning.
  const body = showcase.replace(/<script.*showcase.js.*/, '').replace(/<body>[^]*<\/body>/, () => `<body>${content}</body>`);
  await page.route('**/elements/other', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto('/elements/other');
}

test('on another page, an element passes its values to the elements inside it, even if their list comes late', async ({ page }) => {
  // The delay of one second lets the outer element start before this list arrives.
  await page.route('**/lx/others.json', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.continue();
  });
  await openOtherPage(page, '<lx-input label="Ville" is-tooltip-present tooltip-text="Où vous habitez"></lx-input>');
  await page.getByRole('button', { name: 'Aide' }).click();
  await expect(page.getByText('Où vous habitez')).toBeVisible();
});

test('the code that the showcase gives for an element works on another page, also if it is copied twice', async ({ page }) => {
  const question = 'Un "contrat" & des garanties ?';
  // Quotes, an ampersand and a closing script tag would break the copied code if they were not
  // escaped.
  const answer = `L'option </script> "A" & B`;
  await page.goto('/elements/ui-showcase/checkboxes#lx-radio-buttons-list');
  await type(page.getByRole('textbox', { name: 'inputTitle', exact: true }), question);
  const answers = page.getByRole('textbox', { name: 'radioButtonList', exact: true });
  await type(answers, JSON.stringify([{ id: 1, text: answer, checked: true }]));
  await answers.blur();

  const code = page.getByLabel('Code');
  await expect(code).toContainText('contrat');
  await expect(code).toContainText('option');
  await openOtherPage(page, (await code.innerText()).repeat(2));
  for (const at of [0, 1]) {
    await expect(page.getByText(question).nth(at)).toBeVisible();
    await expect(page.getByRole('radio', { name: answer }).nth(at)).toBeChecked();
  }
});
