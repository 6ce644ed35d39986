// Runs before every start, build and test, even before any package is installed or with a Node version that is too old. So it may only
// import built-in modules at its start.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createServer } from 'node:net';

const INSTALLING = 4299;
const isWindows = process.platform === 'win32';

const read = (file) => (existsSync(file) ? readFileSync(file, 'utf8') : '');

// With other Node versions, npm leaves out packages that the builds need.
const [, major, minor] = /node\/v(\d+)\.(\d+)/.exec(process.env.npm_config_user_agent ?? `node/${process.version}`).map(Number);
const isSupported = major >= 24 || (!isWindows && ((major === 22 && minor >= 13) || (major === 20 && minor >= 19)));
if (!isSupported) fail(`This needs Node ${isWindows ? '24' : '20.19, 22.13, 24'} or later, and found ${major}.${minor}.`);

if (process.cwd().includes("'")) fail("The elements can't be built in a folder with an apostrophe in its path: rename it.");

// If `npm start` and `npm test` run at the same time, the second one waits until the first has installed the packages. The lock is a port, as the
// system frees it however the process ends.
for (let tries = 0; !(await isFirst()); tries++) {
  if (!tries) console.log(`Waiting for another installation, which holds port ${INSTALLING}.`);
  await new Promise((resolve) => setTimeout(resolve, 500));
}

const packages = (file) => JSON.parse(read(file) || '{"packages":{}}').packages;

const installed = packages('node_modules/.package-lock.json');
const isInstalled = ([path, { version, optional }]) => path === '' || (installed[path] ? installed[path].version === version : optional);

if (!Object.entries(packages('package-lock.json')).every(isInstalled)) {
  npm('ci', '--ignore-scripts', '--include=dev', '--include=optional', '--loglevel=error');
}
// Restores the link to the Node in `node_modules`, with which the scripts run, as npm 10 removes it. Windows has no Node there, as it can't
// replace a running program.
if (!isWindows && !existsSync('node_modules/.bin/node')) npm('rebuild', '--ignore-scripts', '--silent');

if (process.argv[2] === 'browser') {
  const { findChromium } = await import('./chromium.js');
  const browser = findChromium();
  if (browser && !existsSync(browser)) fail(`CHROME_BIN has to be the full path of a Chromium, and is "${browser}".`);
  if (!browser && /^ID=debian$/m.test(read('/etc/os-release')) && process.getuid?.() === 0) {
    console.log('Installing Chromium for the tests.');
    runSilently('apt-get', 'update');
    runSilently('apt-get', 'install', '-y', 'chromium-headless-shell');
  } else if (!browser) {
    // Ends at once if the browser is already there.
    const { status } = spawnSync(process.execPath, ['node_modules/playwright-core/cli.js', 'install', '--only-shell', 'chromium'], {
      stdio: 'inherit',
    });
    if (status !== 0) fail('No browser for the tests: install Chromium, or set CHROME_BIN to its full path.');
  }
}

function isFirst() {
  return new Promise((resolve) => {
    const server = createServer().unref();
    server.once('error', ({ code }) => resolve(code !== 'EADDRINUSE'));
    server.listen(INSTALLING, '127.0.0.1', () => resolve(true));
  });
}

function npm(...args) {
  run(process.env.npm_node_execpath, process.env.npm_execpath, ...args);
}

function run(command, ...args) {
  if (spawnSync(command, args, { stdio: 'inherit' }).status !== 0) fail(`Failed: ${command} ${args.join(' ')}`);
}

/** Shows what the command prints only if it fails. */
function runSilently(command, ...args) {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const { status, stdout, stderr } = spawnSync(command, args, { env, encoding: 'utf8', maxBuffer: Infinity });
  if (status !== 0) fail(`${stdout}${stderr}\nFailed: ${command} ${args.join(' ')}`);
}

function fail(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}
