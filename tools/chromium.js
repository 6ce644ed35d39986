import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Returns the browser for the tests: CHROME_BIN, else one on the PATH. If there is none, Playwright uses the headless shell that it has installed. */
export function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  // The tests take half the time in the headless shell.
  const installed = ['chromium-headless-shell', 'chromium', 'google-chrome'].flatMap((name) => folders.map((folder) => join(folder, name)));
  return process.env.CHROME_BIN || installed.find(isExecutable);
}

function isExecutable(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
