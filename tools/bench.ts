// `npm run bench` measures the speed and the memory of the app. It builds for production first, and isn't part of the tests.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type CDPSession, type Page, chromium } from '@playwright/test';
import { takeUp } from '../e2e/declarations.ts';
import { type ClaimsDocument, type Question, type Rubric, rubric } from '../simulator/claims/document.ts';
import { ask } from '../simulator/claims/script.ts';
import { findChromium } from './chromium.js';

const MAX_BYTES = 240_000;
const MAX_REQUESTS = 24;
const MAX_ROW_COST = 2;
/** A slow 4G network: the latency in milliseconds, the throughput in bytes per second. */
const PHONE = { latency: 150, downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8, offline: false };
const PHONE_SLOWNESS = 4;
const CONTRACT = 'Formule Tous Risques';
const VISITS = 50;
/**
 * The limits allow for what the browser itself keeps for a while, such as the listeners of the last page. A page that isn't released has
 * thousands of nodes.
 */
const MAX_NODES_LEFT = 500;
const MAX_LISTENERS_LEFT = 200;
const MAX_BYTES_LEFT = 100_000;
const QUESTIONS = [10, 200] as const;
const MAX_KEY_COST = 1.5;
const KEYS = 250;
const WARM_UP_KEYS = 50;
const TEXT_TABLE = /\/assets\/i18n\//;

const ports = { SITE_PORT: '4310', BACK_ENDS_PORT: '4311', PHONE_PORT: '4312' };
const site = `http://localhost:${ports.SITE_PORT}`;

const simulator = spawn(process.execPath, ['simulator/server.ts'], {
  env: { ...process.env, ...ports },
  stdio: ['ignore', 'pipe', 'ignore'],
});
await once(simulator.stdout, 'data');
const executablePath = findChromium();
const browser = await chromium.launch({ executablePath });
try {
  await measureStart();
  await measureStartOnPhone();
  await measureRows();
  await measureLogin();
  await measureVisits();
  await measureQuestions();
} finally {
  await browser.close();
  simulator.kill();
}

/** Opens the site, and waits until name and password can be typed and the login button can be used. */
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

/**
 * Measures what is loaded for the login page. Takes the smallest of three starts: on a busy machine, files that load after the login page
 * may be counted, too.
 */
async function measureStart(): Promise<void> {
  const starts = [await receive(), await receive(), await receive()];
  const [{ texts, app }] = starts.sort((a, b) => total(a.app) - total(b.app));
  console.log('Loaded until the login page can be used, with an empty cache');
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
  console.log('Rendering 1,000 rows of a list element, compared with 1,000 plain rows');
  print('  times as long', element / plain, MAX_ROW_COST, (times) => times.toFixed(2));
}

/** Returns the time from the tap on the login button to the customer's contracts, in milliseconds. */
async function logIn(page: Page): Promise<number> {
  await openLogin(page);
  await page.getByLabel('Mot de passe', { exact: true }).fill('Orvantis-2026');
  const start = performance.now();
  await page.getByRole('button', { name: 'Me connecter' }).click();
  await page.waitForURL('**/accueil');
  await page.getByText(CONTRACT).first().waitFor();
  return performance.now() - start;
}

/** Measures the time from the login button to the home page with its contracts. */
async function measureLogin(): Promise<void> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  console.log(`Time from the login to the list of contracts: ${((await logIn(page)) / 1000).toFixed(1)} s`);
  await page.close();
}

/**
 * Measures what stays in memory after a contract was opened and left many times. Browsers compile code that runs often, some 10 kB at each
 * visit, which would hide what the app leaves behind. So this browser runs without compiling.
 */
async function measureVisits(): Promise<void> {
  const interpreting = await chromium.launch({ executablePath, args: ['--js-flags=--jitless'] });
  try {
    const page = await interpreting.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
    await logIn(page);
    await page.goto(`${site}/contrats`);
    await visitContract(page, 20);
    const before = await memory(page);
    await visitContract(page, VISITS);
    const after = await memory(page);
    console.log(`Still in use after ${VISITS} visits to a contract`);
    print('  nodes', after.Nodes - before.Nodes, MAX_NODES_LEFT);
    print('  listeners', after.JSEventListeners - before.JSEventListeners, MAX_LISTENERS_LEFT);
    print('  memory', after.JSHeapUsedSize - before.JSHeapUsedSize, MAX_BYTES_LEFT, (bytes) => `${Math.round(bytes / 1000)} kB`);
  } finally {
    await interpreting.close();
  }
}

interface Section {
  page: Page;
  devTools: CDPSession;
}

/** Measures the cost of a key in the form that declares a claim, in a short section and in a very long one. */
async function measureQuestions(): Promise<void> {
  const sections = [await openSection(QUESTIONS[0]), await openSection(QUESTIONS[1])];
  await typeKeys(sections, WARM_UP_KEYS);
  const before = await Promise.all(sections.map(workingTime));
  await typeKeys(sections, KEYS);
  const after = await Promise.all(sections.map(workingTime));
  const [few, many] = after.map((time, at) => (time - before[at]) / KEYS);
  console.log(`Time of a key press among ${QUESTIONS[1]} and among ${QUESTIONS[0]} questions: ${many.toFixed(1)} and ${few.toFixed(1)} ms`);
  print('  times as long', many / few, MAX_KEY_COST, (times) => times.toFixed(2));
}

/** Types each key in both sections in turn, so that both are measured under the same load of the machine. */
async function typeKeys(sections: Section[], count: number): Promise<void> {
  for (let key = 0; key < count; key++) {
    for (const { page } of sections) {
      await page.keyboard.press(key % 2 ? 'Backspace' : 'b');
      // Waits for two frames: on a busy machine, several keys would share a frame.
      await page.evaluate('new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)))');
    }
  }
}

/**
 * Returns the time that the page has spent on script, style and layout, in milliseconds. Leaves out the browser's search for fields to fill
 * in after each key, which takes longer in any long form.
 */
async function workingTime({ devTools }: Section): Promise<number> {
  const { metrics } = await devTools.send('Performance.getMetrics');
  const work = metrics.filter(({ name }) => /^(Script|Layout|RecalcStyle)Duration$/.test(name));
  return work.reduce((sum, { value }) => sum + value, 0) * 1000;
}

async function openSection(count: number): Promise<Section> {
  const questions = Array.from({ length: count }, (_, at) => ask('saisir_une_chaine', `Q_${at}`, `Question ${at}`));
  const active = (id: string, children: Rubric[], asked: Question[] = []) => ({ ...rubric(id, id, children, asked), actif: true });
  const document: ClaimsDocument = {
    parcoursIndemnisation: { elements: [] },
    questionnaire: {
      complet: false,
      compteurAppel: 1,
      modePrecedent: false,
      rubriques: [active('R', [active('F', [active('G', [], questions)])])],
    },
  };
  // The page needs a window of its own: a page in a background tab draws nothing, so its keys would seem to cost less.
  const page = await browser.newPage({ baseURL: site, viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
  await logIn(page);
  await page.route('**/parcoursIndemnisation*', (route) =>
    route.fulfill({ json: document, headers: { 'Access-Control-Allow-Origin': site, 'Access-Control-Allow-Credentials': 'true' } }),
  );
  await takeUp(page, 'MRH', 'DDEMRH', document);
  await page.getByLabel(`Question ${count / 2}`, { exact: true }).click();
  const devTools = await page.context().newCDPSession(page);
  // Measures processor time instead of clock time, as other programs use the machine, too.
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  return { page, devTools };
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
  // What the simulated analytics and telemetry have recorded doesn't count as memory of the app.
  await page.evaluate('tagRecords.length = telemetryRecords.length = 0');
  const devTools = await page.context().newCDPSession(page);
  // The browser's console entries don't count as memory of the app.
  await devTools.send('Runtime.discardConsoleEntries');
  await devTools.send('HeapProfiler.collectGarbage');
  await devTools.send('Performance.enable');
  const { metrics } = await devTools.send('Performance.getMetrics');
  await devTools.detach();
  return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
}

function print(what: string, value: number, bar: number, format: (value: number) => string = String): void {
  console.log(`${what.padEnd(20)}${format(value)} (limit: ${format(bar)})${value > bar ? '  OVER THE LIMIT' : ''}`);
}
