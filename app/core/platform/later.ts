import { Injector, type Type, inject } from '@angular/core';
import { isPage, renewReplacedPage } from './new-release';
import { unlessLeft } from './unless-left';

const LOAD_LIMIT_MS = 120_000;
const PATIENCE_MS = 10_000;

/** The module files that are in the browser's cache, or on their way there. Each has a list of the files that it imports. */
const cached = new Map<string, Promise<string[]>>();

export interface Later<Code> {
  (): Promise<Code>;
  /** Preloads the code while the customer does something else. Ignores a failure. */
  ahead: () => Promise<Code | undefined>;
  /** Loads the code's files into the browser's cache, without running them. Ignores a failure. */
  cache: () => Promise<void>;
}

/**
 * Lazy-loads code: `loadComponent: later(() => import('./x.page').then((m) => m.XPage))`, or `const { Library } = await later(() =>
 * import('library'))()`. Fails as `import()` does, unless there is a new release: then the page is reloaded.
 */
export function later<Code>(load: () => Promise<Code>): Later<Code> {
  const needed = async () => {
    try {
      return await fetchAndLoad(load);
    } catch (error) {
      const lost = isPageShown() ? undefined : fileOf(load);
      await renewReplacedPage(error, lost, !!lost);
      return unlessLeft(error);
    }
  };
  return Object.assign(needed, {
    ahead: () => fetchAndLoad(load).catch(() => undefined),
    cache: () => cacheFiles(fileOf(load)).catch(() => undefined),
  });
}

/** The same error as that of a browser's `import()`. */
const missing = (file = '') => new TypeError(`Failed to fetch dynamically imported module: ${file}`);

const isPageShown = (): boolean => document.documentElement.classList.contains('hydrated');

/** Returns the name of a module's file, which can only be read from the built code. Without one, the module is imported at once. */
const fileOf = (load: () => unknown): string | undefined => /import\(\W(\.\/[\w-]+\.js)/.exec(String(load))?.[1];

/**
 * Fetches all files of a module before its import, so that a failed attempt can be repeated. After a failed `import()`, Firefox, and Chrome
 * before version 156, don't request a file again as long as the page is open.
 * Before the first page is shown, only fetches the module's own file, as each start would otherwise load the others twice. If one of them
 * is lost, the page is reloaded: nothing is typed yet.
 * Fails after two minutes, as the loader may cover the page meanwhile. The download continues, so the next attempt can use the files.
 * The script of the design system isn't fetched first. So its import is repeated, which only helps in newer Chromes.
 */
function fetchAndLoad<Code>(load: () => Promise<Code>): Promise<Code> {
  const file = fileOf(load);
  let limit: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => (limit = setTimeout(() => reject(missing(file)), LOAD_LIMIT_MS)));
  return Promise.race([cacheFiles(file, isPageShown()).then(() => load().catch(load)), late]).finally(() => clearTimeout(limit));
}

/** Loads a module's file, and all that it imports, into the browser's cache. `seen`: the files that this call has already dealt with. */
async function cacheFiles(file?: string, withImports = true, seen = new Set<string>()): Promise<void> {
  if (!file || seen.has(file)) return;
  seen.add(file);
  if (!cached.has(file)) cached.set(file, fetchFile(file));
  const imports = await cached.get(file)!;
  if (withImports) await Promise.all(imports.map((each) => cacheFiles(each, true, seen)));
}

/**
 * Fetches a module's file, and returns the files that it imports. The main script isn't among them, as the page has already loaded it.
 * The request is repeated once, as the browser cancels all open requests when a device changes its network, but the next ones succeed.
 */
async function fetchFile(file: string): Promise<string[]> {
  const read = () => fetch(file).then((answer) => (answer.ok && !isPage(answer) ? answer.text() : ''));
  // If the request hangs, sends a second one. Later attempts then don't wait for these two, but send their own.
  let patience: ReturnType<typeof setTimeout> | undefined;
  const hangs = new Promise<void>((resolve) => (patience = setTimeout(resolve, PATIENCE_MS)));
  const second = hangs.then(() => cached.delete(file)).then(read);
  const code = await Promise.race([read().catch(read), second]).catch(() => '');
  clearTimeout(patience);
  if (!code) {
    cached.delete(file);
    throw missing(file);
  }
  return Array.from(code.matchAll(/(?:from|import)"(\.\/chunk-[\w-]+\.js)"/g), ([, each]) => each);
}

/** Lazy-loads a service at its first use: `api = laterService(later(() => import('./x').then((m) => m.X)))`, then `await this.api()`. */
export function laterService<Service>(load: () => Promise<Type<Service>>): () => Promise<Service> {
  const injector = inject(Injector);
  return async () => injector.get(await load());
}
