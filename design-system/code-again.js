/** Matches the code of the elements' runtime that gives up an element because its file couldn't be loaded. */
const GIVES_UP = /(failedLoadAttempts\.set\(bundleId, retryCount \+ 1\);\s*consoleError\(e, hostRef\.\$hostElement\$\);)/;

/**
 * Reports the missing file to the page, then waits until the connection is back or a delay is over, which doubles with each try up to 30
 * seconds. All elements in the file share one wait.
 */
function codeAgain(error, bundleId, tries) {
  const waits = (codeAgain.waits ??= new Map());
  if (waits.has(bundleId)) return waits.get(bundleId);
  const file = new URL(`./${bundleId}.entry.js`, import.meta.url).href;
  dispatchEvent(new CustomEvent('lxCodeMissing', { detail: { error, file } }));
  const wait = new Promise((goOn) => {
    const again = () => {
      clearTimeout(timer);
      removeEventListener('online', again);
      waits.delete(bundleId);
      goOn();
    };
    const timer = setTimeout(again, Math.min(30000, 1000 * 2 ** tries));
    addEventListener('online', again);
  });
  waits.set(bundleId, wait);
  return wait;
}

/**
 * Build plugin that makes the elements' runtime load the code of an element again after a failure: what a customer has opened while offline
 * appears once the connection is back.
 */
export const loadsCodeAgain = {
  name: 'code-again',
  transform(code, id) {
    if (!/@stencil.core.internal.client/.test(id) || !code.includes('var loadModule =')) return undefined;
    if (!GIVES_UP.test(code)) throw new Error("Stencil's runtime has changed: code-again.js can't patch how it loads code.");
    const loadAgain = 'return codeAgain(e, bundleId, retryCount).then(() => loadModule(cmpMeta, hostRef, hmrVersionId));';
    return { code: `${code.replace(GIVES_UP, (givesUp) => `${givesUp}\n      ${loadAgain}`)}\n${codeAgain}`, map: null };
  },
};
