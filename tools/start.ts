// `npm start` runs the elements' build, the app and the simulated back ends in one terminal. Each restarts by its own watcher.
import { createConnection } from 'node:net';
import { Transform } from 'node:stream';
import concurrently, { type Command, type ConcurrentlyCommandInput } from 'concurrently';

const APP = 4200;
const SITE = 4300;
const BACK_ENDS = 4301;
const PHONE = 4302;

for (const port of [APP, SITE, BACK_ENDS, PHONE]) {
  if (await isTaken(port)) {
    console.error(`\nPort ${port} is taken by another program: stop it (perhaps an earlier "npm start"), then start again.\n`);
    process.exit(1);
  }
}

/** The terminal without the long list of files that each build of the app prints: it would push the URLs and the login out of sight. */
const terminal = new Transform({
  transform: (text, _encoding, done) => done(null, String(text).replace(/^.*chunk-\w+\.js[^|\n]*\|.*\n/gm, '')),
});
// `concurrently` stops all programs when the terminal is gone.
terminal.pipe(process.stdout).on('error', (error) => terminal.destroy(error));

const running: Command[] = [];

// Stops everything when npm is killed. That only ends the shell between npm and this script, so this checks whether the shell still runs.
const shell = process.ppid;
setInterval(() => process.ppid !== shell && process.kill(process.pid, 'SIGTERM'), 1000).unref();

const [, elements] = run([
  { name: 'simulator', command: 'node --watch-path=simulator --watch-preserve-output simulator/server.ts' },
  { name: 'elements', command: 'stencil build --dev --watch --config design-system/stencil.config.ts' },
]);
// The app needs the types and files of the elements from the beginning, as its own watcher doesn't notice files that are added later.
await new Promise<void>((resolve) => elements.stdout.subscribe((text) => text.includes('watching for changes') && resolve()));
run([{ name: 'app', command: `ng serve --port ${APP}` }]);

await Promise.all([APP, BACK_ENDS].map(answers));
console.log(`
  Mon Orvantis      http://localhost:${APP}
  The elements      http://localhost:${APP}/elements/

  Log in as "famille" with the password "Orvantis-2026". Codes by SMS are always "123456".
  simulator/README.md lists more logins.
`);

/** Starts programs. As soon as one of them ends, all are stopped. */
function run(programs: ConcurrentlyCommandInput[]): Command[] {
  const { commands, result } = concurrently(programs, {
    killOthersOn: ['failure', 'success'],
    outputStream: terminal,
    prefixColors: ['green', 'yellow', 'cyan'],
  });
  running.push(...commands);
  const end = () => {
    // Also after Ctrl+C: without an exit code, Node would print a warning about the `await` that can't end any more.
    process.exitCode = 1;
    running.forEach((command) => command.kill());
  };
  result.then(end, end);
  return commands;
}

async function answers(port: number): Promise<void> {
  while (!(await isTaken(port))) await new Promise((resolve) => setTimeout(resolve, 200).unref());
}

function isTaken(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const socket = createConnection({ port, host: 'localhost' });
    socket.once('connect', () => resolve(true));
    socket.once('error', () => resolve(false));
    socket.once('close', () => socket.destroy());
    socket.once('connect', () => socket.end());
  });
}
