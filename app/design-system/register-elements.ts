import { LOGIN_ROUTE } from 'app/core/app-constants';
import { later } from 'app/core/platform/later';
import { renewReplacedPage } from 'app/core/platform/new-release';

type Test = () => boolean;

const URL_KEEPS_ENCODING: Test = () => {
  const url = new URL('b', 'http://a');
  url.pathname = 'c%20d';
  return url.href === 'http://a/c%20d' && !!url.searchParams;
};

/**
 * Browser features that the design system's elements need, with their polyfills. Every browser that can run the app has these features, so
 * none of the polyfills is ever loaded.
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

/** Loads the polyfills for those `FEATURES` that the browser lacks. */
export async function loadDesignSystemPolyfills(): Promise<void> {
  await Promise.all(FEATURES.filter((feature) => !isThere(feature)).map(({ load }) => load()));
}

declare global {
  /**
   * Makes the elements' script leave out the tags that the login page doesn't need. A development build registers all tags from the start.
   */
  var lxLoginFirst: boolean | undefined;
  /** Registers the tags that were left out at first. */
  var lxOtherElements: (() => Promise<unknown>) | undefined;

  interface WindowEventMap {
    lxCodeMissing: CustomEvent<{ error: unknown; file: string }>;
  }
}

/** The URL's fragment. Read at once, as it is removed later if it holds the answer to a login. */
const { hash } = location;

/** How long the login page has the network for itself, in milliseconds. */
const HEAD_START = 1000;
/** The first and the longest wait before a failed request is repeated, in milliseconds. Each wait is twice as long as the last one. */
const RETRY_AFTER = 3000;
const MAX_WAIT = 30_000;

/**
 * Registers the design system's tags. An element's code is loaded at its first use. If it can't be loaded, the element waits for it, unless
 * there is a new release: then the page is reloaded.
 */
export async function registerDesignSystemComponents(): Promise<void> {
  addEventListener('lxCodeMissing', ({ detail }) => void renewReplacedPage(detail.error, detail.file));
  globalThis.lxLoginFirst = true;
  await later(() => import(/* @vite-ignore */ new URL('lx/orvantis.esm.js', document.baseURI).href))();
  const isLoginPage = location.pathname.endsWith(`/${LOGIN_ROUTE}`) && !hash;
  setTimeout(registerOtherElements, isLoginPage ? HEAD_START : 0);
}

function registerOtherElements(wait = RETRY_AFTER): void {
  globalThis.lxOtherElements?.().catch(() => setTimeout(registerOtherElements, wait, Math.min(2 * wait, MAX_WAIT)));
}

/** Preloads the code of elements that must also work offline, or that would shift the page if their code came late. */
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
