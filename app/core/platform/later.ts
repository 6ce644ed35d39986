import { Injector, type Type, inject } from '@angular/core';
import { Router } from '@angular/router';
import { appInjector } from '../demo/app-injector';

/** How the browsers say that code can't be loaded. */
const MISSING_CODE = /dynamically imported module|module script failed/i;
const CHECK_LIMIT_MS = 5000;

/** The delivery that the page before this one was loaded anew to leave. It may come back, from a cache or from another server. */
const LEFT_DELIVERY_KEY = 'left_delivery';
const leftDelivery = sessionStorage.getItem(LEFT_DELIVERY_KEY);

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
  const needed = async () => {
    try {
      return await load();
    } catch (error) {
      await renewReplacedPage(error);
      throw error;
    }
  };
  return Object.assign(needed, { ahead: () => load().catch(() => undefined) });
}

/** A service whose code comes with its first use: `api = laterService(later(() => import('./x').then((m) => m.X)))`, then `await this.api()`. */
export function laterService<Service>(load: () => Promise<Type<Service>>): () => Promise<Service> {
  const injector = inject(Injector);
  return async () => injector.get(await load());
}

/**
 * Where the site has been delivered anew under the open page, what the page has not loaded yet is gone, and only loading it again helps: it
 * opens at the address that the customer is on the way to, and nothing goes on here.
 */
export async function renewReplacedPage(error: unknown): Promise<void> {
  if (!(await isReplaced(error))) return;
  const router = appInjector()?.get(Router);
  const wanted = router?.currentNavigation()?.extractedUrl;
  if (wanted) location.assign(router.serializeUrl(wanted));
  else location.reload();
  await new Promise(() => undefined);
}

export const isMissingCode = (error: unknown): boolean => MISSING_CODE.test(String((error as Error | undefined)?.message));

async function isReplaced(error: unknown): Promise<boolean> {
  if (!isMissingCode(error)) return false;
  const own = document.querySelector<HTMLScriptElement>('script[type=module][src]')?.src;
  // Loading it again has not helped, and would never end.
  if (!own || own === leftDelivery) return false;
  const check = { cache: 'no-store', signal: AbortSignal.timeout(CHECK_LIMIT_MS) } as const;
  const answer = await fetch(own, check).catch(() => undefined);
  if (answer?.status !== 404) return false;
  sessionStorage.setItem(LEFT_DELIVERY_KEY, own);
  return true;
}
