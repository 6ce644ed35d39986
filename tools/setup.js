// Runs before every start, build and test, before anything is installed and on a Node that may be too old: built-in modules only.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const read = (file) => (existsSync(file) ? readFileSync(file, 'utf8') : '');

// Under another Node, npm leaves out packages that the builds need.
const [, major, minor] = /node\/v(\d+)\.(\d+)/.exec(process.env.npm_config_user_agent ?? `node/${process.version}`).map(Number);
const isSupported = major >= 24 || (major === 22 && minor >= 13) || (major === 20 && minor >= 19);
if (!isSupported) fail(`This needs Node 20.19, 22.13, 24 or later, and found ${major}.${minor}.`);

const packages = (file) => JSON.parse(read(file) || '{"packages":{}}').packages;

const installed = packages('node_modules/.package-lock.json');
const isInstalled = ([path, { version, optional }]) => path === '' || (installed[path] ? installed[path].version === version : optional);

if (!Object.entries(packages('package-lock.json')).every(isInstalled)) {
  npm('ci', '--loglevel=error');
}
// The scripts run on the Node among the packages. npm 10 drops its link, and without the packages' scripts nothing has brought it back.
if (!existsSync('node_modules/.bin/node')) npm('rebuild', '--ignore-scripts', '--silent');

if (process.argv[2] === 'browser') {
  const { findChromium } = await import('./chromium.js');
  const canInstall = /^ID=debian$/m.test(read('/etc/os-release')) && process.getuid?.() === 0 && !process.env.CHROME_BIN;
  if (!(await findChromium()) && canInstall) {
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', 'chromium');
  }
  if (!(await findChromium())) {
    fail('No browser for the tests: install Chromium, or run "npx playwright install chromium", or set CHROME_BIN to its full path.');
  }
}

function npm(...args) {
  run(process.env.npm_node_execpath, process.env.npm_execpath, ...args);
}

function run(command, ...args) {
  if (spawnSync(command, args, { stdio: 'inherit' }).status !== 0) fail(`Failed: ${command} ${args.join(' ')}`);
}

function fail(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}
