import { Injector, type Type, inject } from '@angular/core';
import { Router } from '@angular/router';
import { appInjector } from './app-injector';
import { unlessLeft } from './unless-left';

/** The browsers' error messages for code that can't be loaded. */
const MISSING_CODE = /dynamically imported module|module script failed/i;
const CHECK_LIMIT_MS = 5000;
const LOAD_LIMIT_MS = 120_000;

/**
 * Session storage key for a list of missing files. The page is reloaded only once for each of them, as a cache or another server may still
 * deliver the old release.
 */
const MISSED_KEY = 'missed_files';
const missed = (): string[] => JSON.parse(sessionStorage.getItem(MISSED_KEY) ?? '[]') as string[];
const missedBefore = missed();

/** Lists of the design system's files. Their names are the same in each release, so the browser may have cached old ones. */
const REGISTRY = ['lx/orvantis.esm.js', 'lx/others.json'];
let renewal: Promise<void> | undefined;

/** Module files that have been loaded. */
const isThere = new Set<string>();
/** Module files that have been requested for the browser's cache. */
const cached = new Set<string>();

export interface Later<Code> {
  (): Promise<Code>;
  /** Preloads the code while the customer does something else. Ignores a failure. */
  ahead: () => Promise<Code | undefined>;
  /** Loads the code's files into the browser's cache, without running them. Some browsers can't repeat a failed `import()`, but a fetch. */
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
      await renewReplacedPage(error);
      return unlessLeft(error);
    }
  };
  return Object.assign(needed, { ahead: () => fetchAndLoad(load).catch(() => undefined), cache: () => cacheFiles(fileOf(load)) });
}

const fileOf = (load: () => unknown): string | undefined => /import\(\W(\.\/[\w-]+\.js)/.exec(String(load))?.[1];

/** Fetches a module's file and those that it imports, except for those that the page has already loaded. */
async function cacheFiles(file?: string): Promise<void> {
  if (!file || cached.has(file) || performance.getEntriesByName(new URL(file, document.baseURI).href).length) return;
  cached.add(file);
  const code = await fetch(file)
    .then((answer) => answer.text())
    .catch(() => '');
  await Promise.all(Array.from(code.matchAll(/(?:from|import)"(\.\/[\w-]+\.js)"/g), ([, next]) => cacheFiles(next)));
}

/**
 * Fetches a module's file before its import, so that a failed attempt can be repeated. After a failed `import()`, Firefox, and Chrome
 * before version 156, don't request the file again as long as the page is open. After the fetch, the import finds the file in the HTTP
 * cache.
 * Fetch and import are repeated once, as the browser cancels all open requests when a device changes its network, but the next ones
 * succeed. For the import, this only helps in newer Chromes.
 * Fails after two minutes, as the loader may cover the page meanwhile. The download continues, so the next attempt can use the file.
 */
async function fetchAndLoad<Code>(load: () => Promise<Code>): Promise<Code> {
  const file = fileOf(load);
  const loadTwice = () => load().catch(load);
  if (!file || isThere.has(file)) return loadTwice();
  const missing = new TypeError(`Failed to fetch dynamically imported module: ${file}`);
  const read = () => fetch(file).then((answer) => (answer.ok && !isPage(answer) ? answer.text() : ''));
  const content = read()
    .catch(read)
    .catch(() => '');
  const code = await Promise.race([
    content.then((text) => (text ? loadTwice() : Promise.reject(missing))),
    new Promise<never>((_, reject) => setTimeout(reject, LOAD_LIMIT_MS, missing)),
  ]);
  isThere.add(file);
  return code;
}

/** Lazy-loads a service at its first use: `api = laterService(later(() => import('./x').then((m) => m.X)))`, then `await this.api()`. */
export function laterService<Service>(load: () => Promise<Type<Service>>): () => Promise<Service> {
  const injector = inject(Injector);
  return async () => injector.get(await load());
}

/**
 * Reloads the page if a new release has replaced the files that it hasn't loaded yet. During a navigation, opens the wanted page instead.
 * In both cases, the promise never settles. `file`: the missing file, if known.
 */
export async function renewReplacedPage(error: unknown, file?: string): Promise<void> {
  if (await isReplaced(error, file)) await (renewal ??= renew());
}

async function renew(): Promise<void> {
  await Promise.all(REGISTRY.map((each) => fetched(each, 'reload').then((answer) => answer?.text()))).catch(() => undefined);
  const router = appInjector()?.get(Router);
  const wanted = router?.currentNavigation()?.extractedUrl;
  if (wanted) location.assign(router.serializeUrl(wanted));
  else location.reload();
  await new Promise(() => undefined);
}

export const isMissingCode = (error: unknown): boolean => MISSING_CODE.test(String((error as Error | undefined)?.message));

const fetched = (file: string, cache: RequestCache): Promise<Response | undefined> =>
  fetch(file, { cache, signal: AbortSignal.timeout(CHECK_LIMIT_MS) }).catch(() => undefined);

/** Whether an answer is an HTML page. Some servers send one instead of a missing file, and some firewalls when they refuse a request. */
export const isPage = ({ headers }: { headers: Pick<Headers, 'get'> }): boolean => /html/i.test(headers.get('content-type') ?? '');

/**
 * Whether a new release has replaced the missing file. By default, checks the app's main script, which gets a new name whenever the app
 * changes.
 */
async function isReplaced(
  error: unknown,
  file = document.querySelector<HTMLScriptElement>('script[type=module][src]')?.src,
): Promise<boolean> {
  // If a reload hasn't helped before, the page would reload again and again.
  if (!isMissingCode(error) || !file || missedBefore.includes(file)) return false;
  const [answer, page] = await Promise.all([file, './'].map((each) => fetched(each, 'no-store')));
  void answer?.body?.cancel();
  const isSite = page?.ok && (await page.text().catch(() => '')).includes('<app-root');
  // If the site is unreachable for a moment or a proxy answers with a page of its own, a reload would lose the page and what the customer
  // has typed.
  if (!isSite) return false;
  if (answer?.status !== 404 && !(answer?.ok && isPage(answer))) return false;
  try {
    sessionStorage.setItem(MISSED_KEY, JSON.stringify([...missed(), file]));
    return true;
  } catch {
    // If the file can't be remembered, the reloads might go on forever.
    return false;
  }
}
