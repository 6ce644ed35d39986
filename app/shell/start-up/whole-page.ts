const CHECK_EVERY_MS = 50;
/** Letters, and a page that is still on its way, are waited for no longer. */
const PATIENCE_MS = 15_000;

/** Where the elements' registry can't be had, nothing draws them. */
const isDrawn = (element: Element) =>
  element.classList.contains('hydrated') || !(globalThis.lxOtherElements || customElements.get(element.localName));

/** Waits until the first page stands with all of its elements, however late that is, and its letters. */
export async function wholePage(): Promise<void> {
  const end = Date.now() + PATIENCE_MS;
  for (;;) {
    const page = document.querySelector('ion-router-outlet > .ion-page');
    const elements = Array.from(page?.querySelectorAll('*') ?? []).filter(({ localName }) => localName.startsWith('lx-'));
    const isWhole = elements.every(isDrawn);
    if (isWhole && ((page && document.fonts.status === 'loaded') || Date.now() > end)) return;
    await new Promise((resolve) => setTimeout(resolve, CHECK_EVERY_MS));
  }
}
