import { Injector, type Type, inject } from '@angular/core';
import { Router } from '@angular/router';
import { appInjector } from './app-injector';
import { unlessLeft } from './unless-left';

/** How the browsers say that code can't be loaded. */
const MISSING_CODE = /dynamically imported module|module script failed/i;
const CHECK_LIMIT_MS = 5000;

/** Files that were missing when the page was loaded anew for their sake. An old delivery may come back, from a cache or from another server. */
const MISSED_KEY = 'missed_files';
const missed = (): string[] => JSON.parse(sessionStorage.getItem(MISSED_KEY) ?? '[]') as string[];
const missedBefore = missed();

/** They name the elements' files, and have the same names in each delivery: the browser may have kept old ones. */
const REGISTRY = ['lx/orvantis.esm.js', 'lx/others.json'];
let renewal: Promise<void> | undefined;

/** Module files that have been fetched. */
const isThere = new Set<string>();

export interface Later<Code> {
  (): Promise<Code>;
  /** Fetches it before it is needed, while the customer does something else: where it can't be had, nothing happens. */
  ahead: () => Promise<Code | undefined>;
}

/**
 * Code that comes only when it is needed: `loadComponent: later(() => import('./x.page').then((m) => m.XPage))`, or
 * `const { Library } = await later(() => import('library'))()`. It fails as `import()` does, unless the site has been delivered anew.
 */
export function later<Code>(load: () => Promise<Code>): Later<Code> {
  const fetchAndLoad = () => fetchFirst(load).then(load);
  const needed = async () => {
    try {
      return await fetchAndLoad();
    } catch (error) {
      await renewReplacedPage(error);
      return unlessLeft(error);
    }
  };
  return Object.assign(needed, { ahead: () => fetchAndLoad().catch(() => undefined) });
}

/**
 * Fetches a module's file before its import. Firefox, and Chrome before version 156, remember a failed `import()` as long as the page lives,
 * while a failed request can be repeated. The import then finds the file in the HTTP cache.
 */
async function fetchFirst(load: () => Promise<unknown>): Promise<void> {
  const file = /import\(\W(\.\/[\w-]+\.js)/.exec(String(load))?.[1];
  if (!file || isThere.has(file)) return;
  const code = await fetch(file)
    .then((answer) => (answer.ok && !isPage(answer) ? answer.text() : ''))
    .catch(() => '');
  if (!code) throw new TypeError(`Failed to fetch dynamically imported module: ${file}`);
  isThere.add(file);
}

/** A service whose code comes with its first use: `api = laterService(later(() => import('./x').then((m) => m.X)))`, then `await this.api()`. */
export function laterService<Service>(load: () => Promise<Type<Service>>): () => Promise<Service> {
  const injector = inject(Injector);
  return async () => injector.get(await load());
}

/**
 * Where the site has been delivered anew under the open page, what the page has not loaded yet is gone, and only loading it again helps: it
 * opens at the address that the customer is on the way to, and nothing goes on here. `file` is what is missing, where that is known.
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

/** Some servers send the page instead of a missing file. */
const isPage = ({ headers }: Response): boolean => !!headers.get('content-type')?.startsWith('text/html');

/** Each delivery gives the app's own script another name when it changes anything of the app. */
async function isReplaced(
  error: unknown,
  file = document.querySelector<HTMLScriptElement>('script[type=module][src]')?.src,
): Promise<boolean> {
  // Where loading the page again has not helped, it would never end.
  if (!isMissingCode(error) || !file || missedBefore.includes(file)) return false;
  const [answer, page] = await Promise.all([file, './'].map((each) => fetched(each, 'no-store')));
  for (const each of [answer, page]) void each?.body?.cancel();
  // A site that is out of reach for a moment, or a proxy's own error page: loading the page again would lose it, and what is typed there.
  if (!page?.ok) return false;
  if (answer?.status !== 404 && !(answer?.ok && isPage(answer))) return false;
  try {
    sessionStorage.setItem(MISSED_KEY, JSON.stringify([...missed(), file]));
    return true;
  } catch {
    // What can't be remembered might never end either.
    return false;
  }
}
