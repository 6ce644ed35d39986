import { Router } from '@angular/router';
import { appInjector } from './app-injector';

/** The browsers' error messages for code that can't be loaded. */
const MISSING_CODE = /dynamically imported module|module script failed/i;
const CHECK_LIMIT_MS = 5000;

/**
 * Session storage key for a list of missing files. The page is reloaded only once for each of them, as a cache or another server may still
 * deliver the old release. Before the first page is shown, it is reloaded twice.
 */
const MISSED_KEY = 'missed_files';
const missed = (): string[] => JSON.parse(sessionStorage.getItem(MISSED_KEY) ?? '[]') as string[];
const missedBefore = missed();

/** Lists of the design system's files. Their names are the same in each release, so the browser may have cached old ones. */
const REGISTRY = ['lx/orvantis.esm.js', 'lx/others.json'];
let renewal: Promise<void> | undefined;

/**
 * Reloads the page if a new release has replaced the files that it hasn't loaded yet. During a navigation, opens the wanted page instead.
 * In both cases, the promise never settles. `file`: the missing file, if known. `isStart`: whether the page can be reloaded for any missing
 * file, as nothing is typed yet.
 */
export async function renewReplacedPage(error: unknown, file?: string, isStart?: boolean): Promise<void> {
  if (await isReplaced(error, file, isStart)) await (renewal ??= renew());
}

async function renew(): Promise<void> {
  await Promise.all(REGISTRY.map((each) => fetched(each, 'reload').then((answer) => answer?.text()))).catch(() => undefined);
  const router = appInjector()?.get(Router);
  // Until the first page is open, its URL is still in the address bar. If it has a "#", assigning it would load nothing.
  const wanted = router?.navigated && router.currentNavigation()?.extractedUrl;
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
  isStart = false,
): Promise<boolean> {
  // If reloads haven't helped before, the page would reload again and again.
  const reloads = missedBefore.filter((each) => each === file).length;
  if (!isMissingCode(error) || !file || reloads > (isStart ? 1 : 0)) return false;
  const [answer, page] = await Promise.all([file, './'].map((each) => fetched(each, 'no-store')));
  void answer?.body?.cancel();
  const isSite = page?.ok && (await page.text().catch(() => '')).includes('<app-root');
  // If the site is unreachable for a moment or a proxy answers with a page of its own, a reload would lose the page and what the customer
  // has typed.
  if (!isSite) return false;
  if (!isStart && answer?.status !== 404 && !(answer?.ok && isPage(answer))) return false;
  try {
    sessionStorage.setItem(MISSED_KEY, JSON.stringify([...missed(), file]));
    return true;
  } catch {
    // If the file can't be remembered, the reloads might go on forever.
    return false;
  }
}
