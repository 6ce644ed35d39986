/*
 * Runs the app's code for files alone in a small page, without the rest of the app. The code is
 * bundled in memory for each test, and routes serve the page, the script and the document. The web
 * build is checked through the tabs it opens, the phone build through the calls it records.
 */
import { readFile } from 'node:fs/promises';
import { type Page, expect, test } from '@playwright/test';
import { build } from 'esbuild';
import { PHONE } from '../simulator/addresses.ts';

const document = await readFile('assets/img/favicon.png');

/** Opens a page with only the app's code for files, built for the web site or for the phone. */
async function openPage(page: Page, buildEnvironment: string): Promise<void> {
  // The alias swaps the build environment, so the same entry point yields either the web or the
  // phone behaviour. Nothing is written to disk.
  const { outputFiles } = await build({
    entryPoints: ['e2e/pages/files.ts'],
    alias: { 'app/core/environment/build-environment': `./app/core/environment/${buildEnvironment}` },
    tsconfig: 'tsconfig.json',
    bundle: true,
    format: 'esm',
    write: false,
  });
  await page.route('/files', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<script type="module" src="/files.js"></script>' }),
  );
  await page.route('/files.js', (route) => route.fulfill({ contentType: 'text/javascript', body: outputFiles[0].text }));
  await page.route('/document', (route) => route.fulfill({ body: document }));
  await page.goto('/files');
}

test('a document opens unchanged in a new tab', async ({ page }) => {
  await openPage(page, 'build-environment.ts');
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Ouvrir' }).click();
  const tab = await opened;
  await tab.waitForURL(/^blob:/);
  // The blob is fetched in the page that made it, and its bytes return as a plain array because
  // evaluate passes on only serialisable values.
  const bytes = await page.evaluate(async (address) => [...new Uint8Array(await (await fetch(address)).arrayBuffer())], tab.url());
  expect(Buffer.from(bytes)).toEqual(document);
});

test('when the page is left, only the tab that still waits for its document closes', async ({ page }) => {
  await openPage(page, 'build-environment.ts');
  const openTab = async () => {
    const opened = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Ouvrir' }).click();
    return opened;
  };
  const others = [await openTab(), await openTab()];
  for (const tab of others) await tab.waitForURL(/^blob:/);
  // One tab has moved on to another address, and it must stay open as well.
  await others[1].goto(PHONE);
  // This newer route takes precedence over the first and never answers, so the third tab keeps
  // waiting.
  await page.route('/document', () => undefined);
  const waiting = await openTab();
  const closed = waiting.waitForEvent('close');
  await page.reload();
  await closed;
  expect(others.map((tab) => tab.isClosed())).toEqual([false, false]);
});

test("a document opens unchanged in the phone's viewer", async ({ page }) => {
  await openPage(page, 'build-environment.simulated-app.ts');
  await page.getByRole('button', { name: 'Ouvrir' }).click();
  const calls = () => page.evaluate("phoneCalls.filter(({ call }) => call.startsWith('files.'))");
  // Polls because the click returns before the calls are recorded. The file must be written before
  // it is opened.
  await expect.poll(calls).toEqual([
    { call: 'files.write', arguments: ['Relevé 12-2026.png', document.toString('base64')] },
    { call: 'files.open', arguments: ['file:///cache/Relevé 12-2026.png', 'image/png'] },
  ]);
});
