const CHECK_EVERY_MS = 50;
/** An element whose code hasn't come by then has failed. */
const LIMIT_MS = 15_000;

const isDrawn = (element: Element) => !customElements.get(element.localName) || element.classList.contains('hydrated');

/** Waits until the first page stands with all of its elements and its letters. Fails when one of the elements can't be drawn. */
export async function wholePage(): Promise<void> {
  const end = Date.now() + LIMIT_MS;
  for (;;) {
    const page = document.querySelector('ion-router-outlet > .ion-page');
    const elements = Array.from(page?.querySelectorAll('*') ?? []).filter(({ localName }) => localName.startsWith('lx-'));
    if (page && elements.every(isDrawn) && document.fonts.status === 'loaded') return;
    if (Date.now() > end) {
      if (page && !elements.every(isDrawn)) throw new Error('An element cannot be drawn');
      return;
    }
    await new Promise((resolve) => setTimeout(resolve, CHECK_EVERY_MS));
  }
}
