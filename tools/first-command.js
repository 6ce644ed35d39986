// Tests the first steps in the README: runs `npm start`, opens the URL that is printed, and logs in as described. No package is installed
// when this starts, so packages are only imported after `npm start` has installed them.
import { spawn, spawnSync } from 'node:child_process';

const LIMIT = 1_200_000;

const start = spawn('npm', ['start'], { detached: true, stdio: ['ignore', 'pipe', 'inherit'] });
const ended = new Promise((resolve) => start.once('exit', resolve));
const [, address, login, password] = await printed(/Mon Orvantis\s+(\S+)[^]*Log in as "(.+?)" with the password "(.+?)"/);
spawnSync('npm', ['exec', '--', 'node', 'tools/setup.js', 'browser'], { stdio: 'inherit' });

const { chromium } = await import('playwright-core');
const { findChromium } = await import('./chromium.js');
const browser = await chromium.launch({ executablePath: findChromium() });
try {
  const page = await browser.newPage({ locale: 'fr-FR' });
  page.setDefaultTimeout(60_000);
  await page.goto(address);
  await page.getByLabel('Identifiant', { exact: true }).fill(login);
  await page.getByLabel('Mot de passe', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Me connecter' }).click();
  await page.waitForURL('**/accueil');
  await page.getByRole('heading', { name: 'Mes contrats' }).waitFor();
  console.log(`\nnpm start: ${login} is logged in at ${page.url()}\n`);
} finally {
  await browser.close();
  process.kill(-start.pid, 'SIGINT');
  await ended;
}

function printed(pattern) {
  let output = '';
  return new Promise((resolve, reject) => {
    const fail = (why) => reject(new Error(`npm start ${why} before it printed the address and the login.`));
    const timer = setTimeout(() => {
      process.kill(-start.pid, 'SIGINT');
      fail(`took more than ${LIMIT / 60_000} minutes`);
    }, LIMIT);
    start.once('exit', () => fail('ended'));
    start.stdout.on('data', (text) => {
      process.stdout.write(text);
      output += text;
      const match = output.match(pattern);
      if (!match) return;
      clearTimeout(timer);
      resolve(match);
    });
  });
}
