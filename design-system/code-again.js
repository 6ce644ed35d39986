/** Where the elements' runtime gives up on an element whose code could not be loaded. */
const GIVES_UP = /(failedLoadAttempts\.set\(bundleId, retryCount \+ 1\);\s*consoleError\(e, hostRef\.\$hostElement\$\);)/;

/** Tells the page which file is missing, then waits for the network, or for a time that grows from try to try: once for all elements of the file. */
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

/** Elements wait for their code: what a customer has chosen while the network was down shows once it is back. */
export const loadsCodeAgain = {
  name: 'code-again',
  transform(code, id) {
    if (!/@stencil.core.internal.client/.test(id) || !code.includes('var loadModule =')) return undefined;
    if (!GIVES_UP.test(code)) throw new Error("Stencil's runtime has changed: code-again.js can't patch how it loads code.");
    const loadAgain = 'return codeAgain(e, bundleId, retryCount).then(() => loadModule(cmpMeta, hostRef, hmrVersionId));';
    return { code: `${code.replace(GIVES_UP, (givesUp) => `${givesUp}\n      ${loadAgain}`)}\n${codeAgain}`, map: null };
  },
};
