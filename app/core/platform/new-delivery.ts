/** How the browsers say that code can't be loaded. */
const MISSING_CODE = /dynamically imported module|module script failed/i;

/**
 * Whether the site has been delivered anew under the open page: its own code is gone then, and what it has not loaded yet can't be had.
 * Only loading the page again helps.
 */
export async function isReplaced(error: unknown): Promise<boolean> {
  if (!MISSING_CODE.test(String((error as Error | undefined)?.message))) return false;
  const own = document.querySelector<HTMLScriptElement>('script[type=module][src]');
  const answer = own && (await fetch(own.src, { cache: 'no-store' }).catch(() => undefined));
  return answer?.status === 404;
}
