/**
 * Whether the site has been delivered anew under the open page: its own code is gone then, and what it has not loaded yet can't be had.
 * Only loading the page again helps.
 */
export async function isReplaced(): Promise<boolean> {
  const own = document.querySelector<HTMLScriptElement>('script[type=module][src]');
  const answer = own && (await fetch(own.src, { method: 'HEAD', cache: 'no-store' }).catch(() => undefined));
  return answer?.status === 404;
}
