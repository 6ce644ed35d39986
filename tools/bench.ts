// `npm run bench`: what the start costs, and what a list row costs. Builds for production first; not part of the tests.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type Page, chromium } from '@playwright/test';
import { findChromium } from './chromium.js';

const MAX_BYTES = 240_000;
const MAX_REQUESTS = 24;
const MAX_ROW_COST = 2;
/** A phone of the middle class on a slow 4G network. */
const PHONE = { latency: 150, downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8, offline: false };
const PHONE_SLOWNESS = 4;
const CONTRACT = 'Formule Tous Risques';
const VISITS = 50;
/** What the browser itself keeps for a while; a page that stays behind has thousands of nodes. */
const MAX_NODES_LEFT = 500;
const MAX_LISTENERS_LEFT = 50;
const MAX_BYTES_LEFT = 2_000_000;
const TEXT_TABLE = /\/assets\/i18n\//;

const ports = { SITE_PORT: '4310', BACK_ENDS_PORT: '4311', PHONE_PORT: '4312' };
const site = `http://localhost:${ports.SITE_PORT}`;

const simulator = spawn(process.execPath, ['simulator/server.ts'], {
  env: { ...process.env, ...ports },
  stdio: ['ignore', 'pipe', 'ignore'],
});
await once(simulator.stdout, 'data');
const browser = await chromium.launch({ executablePath: await findChromium() });
try {
  await measureStart();
  await measureStartOnPhone();
  await measureRows();
  await measureCustomer();
} finally {
  await browser.close();
  simulator.kill();
}

/** Opens the site in an empty browser, until name and password can be typed. */
async function openLogin(page: Page): Promise<void> {
  await page.goto(site, { waitUntil: 'commit' });
  await page.getByLabel('Identifiant', { exact: true }).fill('particulier');
  await page.getByLabel('Mot de passe', { exact: true }).fill('secret');
  await page.getByRole('button', { name: 'Me connecter' }).click({ trial: true });
}

interface Received {
  url: string;
  bytes: number;
}

/** The smallest of three starts: on a busy machine, what loads after the login page gets in before the measure ends. */
async function measureStart(): Promise<void> {
  const starts = [await receive(), await receive(), await receive()];
  const [{ texts, app }] = starts.sort((a, b) => total(a.app) - total(b.app));
  console.log('Until the login can be used, from an empty cache');
  print('  received', total(app), MAX_BYTES, (bytes) => `${Math.round(bytes / 1000)} kB`);
  print('  requests', app.length, MAX_REQUESTS);
  console.log(`  text tables       ${texts.length} files, ${Math.round(total(texts) / 1000)} kB more`);
}

function total(files: Received[]): number {
  return files.reduce((sum, { bytes }) => sum + bytes, 0);
}

async function receive(): Promise<{ texts: Received[]; app: Received[] }> {
  const page = await browser.newPage();
  const sizes: Promise<Received>[] = [];
  page.on('requestfinished', (request) =>
    sizes.push(
      request
        .sizes()
        .then(({ responseBodySize, responseHeadersSize }) => ({ url: request.url(), bytes: responseBodySize + responseHeadersSize })),
    ),
  );
  await openLogin(page);
  const received = await Promise.all([...sizes]);
  await page.close();
  return {
    texts: received.filter(({ url }) => TEXT_TABLE.test(url)),
    app: received.filter(({ url }) => !TEXT_TABLE.test(url)),
  };
}

async function measureStartOnPhone(): Promise<void> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Network.emulateNetworkConditions', PHONE);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: PHONE_SLOWNESS });
  const start = performance.now();
  await openLogin(page);
  console.log(`  on a slow phone   ${((performance.now() - start) / 1000).toFixed(1)} s`);
  await page.close();
}

async function measureRows(): Promise<void> {
  const page = await browser.newPage();
  await page.goto(`${site}/elements/`);
  const { element, plain } = await page.evaluate<{ element: number; plain: number }>(
    `import('./rows.bench.js').then(({ benchRows }) => benchRows())`,
  );
  console.log('1,000 rows of a list element, against 1,000 plain rows');
  print('  times as long', element / plain, MAX_ROW_COST, (times) => times.toFixed(2));
}

/** From the login button to the home page with its contracts, and what stays behind when a contract is opened and left many times. */
async function measureCustomer(): Promise<void> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  await openLogin(page);
  await page.getByLabel('Mot de passe', { exact: true }).fill('Orvantis-2026');
  const start = performance.now();
  await page.getByRole('button', { name: 'Me connecter' }).click();
  await page.waitForURL('**/accueil');
  await page.getByText(CONTRACT).first().waitFor();
  console.log(`From the login to the customer's contracts: ${((performance.now() - start) / 1000).toFixed(1)} s`);

  await page.goto(`${site}/contrats`);
  await visitContract(page, 20);
  const before = await memory(page);
  await visitContract(page, VISITS);
  const after = await memory(page);
  console.log(`Left behind by ${VISITS} visits of a contract`);
  print('  nodes', after.Nodes - before.Nodes, MAX_NODES_LEFT);
  print('  listeners', after.JSEventListeners - before.JSEventListeners, MAX_LISTENERS_LEFT);
  print('  memory', after.JSHeapUsedSize - before.JSHeapUsedSize, MAX_BYTES_LEFT, (bytes) => `${Math.round(bytes / 1000)} kB`);
  await page.close();
}

async function visitContract(page: Page, times: number): Promise<void> {
  for (let visit = 0; visit < times; visit++) {
    await page.getByRole('button', { name: CONTRACT }).click();
    await page.getByText('Rechercher un garage agréé').waitFor();
    await page.getByRole('button', { name: 'Retour' }).click();
    await page.waitForURL('**/contrats');
  }
}

async function memory(page: Page): Promise<Record<string, number>> {
  // What the simulated partners noted down is none of the app's.
  await page.evaluate('tagRecords.length = telemetryRecords.length = 0');
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  await devTools.send('Performance.enable');
  const { metrics } = await devTools.send('Performance.getMetrics');
  await devTools.detach();
  return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
}

function print(what: string, value: number, bar: number, format: (value: number) => string = String): void {
  console.log(`${what.padEnd(20)}${format(value)} (at most ${format(bar)})${value > bar ? '  TOO MUCH' : ''}`);
}
