import { LOGIN_ROUTE } from 'app/core/app-constants';
import { later, renewReplacedPage } from 'app/core/platform/later';

type Test = () => boolean;

const URL_KEEPS_ENCODING: Test = () => {
  const url = new URL('b', 'http://a');
  url.pathname = 'c%20d';
  return url.href === 'http://a/c%20d' && !!url.searchParams;
};

/**
 * What the elements need of the browser, and what makes up for it where it is missing. No browser that can read the app's own code lacks any of
 * it: these can go once nobody asks for them.
 */
const FEATURES: { isThere: Test; load: () => Promise<unknown> }[] = [
  {
    isThere: () => 'customElements' in window && ['closest', 'matches', 'remove'].every((method) => method in Element.prototype),
    load: later(() => import('./polyfills/elements')),
  },
  {
    isThere: () =>
      typeof Object.assign === 'function' &&
      'entries' in Object &&
      ['find', 'includes'].every((method) => method in Array.prototype) &&
      ['startsWith', 'endsWith'].every((method) => method in String.prototype) &&
      'forEach' in NodeList.prototype &&
      'fetch' in window &&
      URL_KEEPS_ENCODING() &&
      'WeakMap' in window,
    load: later(() => import('./polyfills/language')),
  },
  { isThere: () => CSS.supports('color', 'var(--c)'), load: later(() => import('./polyfills/css-variables')) },
];

const isThere = ({ isThere }: { isThere: Test }): boolean => {
  try {
    return isThere();
  } catch {
    return false;
  }
};

/** Loads what an old browser lacks; nothing in a browser of today. */
export async function loadDesignSystemPolyfills(): Promise<void> {
  await Promise.all(FEATURES.filter((feature) => !isThere(feature)).map(({ load }) => load()));
}

declare global {
  /** The elements' script leaves out the tags that the login page does without. A development build knows all from the start. */
  var lxLoginFirst: boolean | undefined;
  /** Makes them known. */
  var lxOtherElements: (() => Promise<unknown>) | undefined;

  interface WindowEventMap {
    lxCodeMissing: CustomEvent<{ error: unknown; file: string }>;
  }
}

/** Where a login leads back to the login page, the address is cleaned before the elements are registered. */
const { hash } = location;

/** How long the login page has the network for itself, and how long a lost connection has to come back, in milliseconds. */
const HEAD_START = 1000;
const RETRY_AFTER = 3000;

/**
 * Makes the design-system tags known; an element's code comes when it is first used. An element waits for code that can't be had, unless
 * the site has been delivered anew: then only the page loaded again has it.
 */
export async function registerDesignSystemComponents(): Promise<void> {
  addEventListener('lxCodeMissing', ({ detail }) => void renewReplacedPage(detail.error, detail.file));
  globalThis.lxLoginFirst = true;
  await later(() => import(/* @vite-ignore */ new URL('lx/orvantis.esm.js', document.baseURI).href))();
  const isLoginPage = location.pathname.endsWith(`/${LOGIN_ROUTE}`) && !hash;
  setTimeout(registerOtherElements, isLoginPage ? HEAD_START : 0);
}

function registerOtherElements(): void {
  globalThis.lxOtherElements?.().catch(() => setTimeout(registerOtherElements, RETRY_AFTER));
}

/** Fetches the code of elements that must show without a network too. */
export function loadElements(...tags: string[]): void {
  for (const tag of tags) {
    const element = document.createElement(tag) as HTMLElement & { componentOnReady?: () => Promise<unknown> };
    element.hidden = true;
    document.body.append(element);
    void customElements
      .whenDefined(tag)
      .then(() => element.componentOnReady?.())
      .then(() => element.remove());
  }
}
