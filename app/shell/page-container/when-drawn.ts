/** Who has a slow connection doesn't wait long for what is left. */
const PATIENCE_MS = 800;
/** Who taps sees soon that something comes, if only placeholders or the loader, which covers the page by then. */
const LOOKS_FOR_DATA = 12;
const LOOK_MS = 30;

type Element = HTMLElement & { componentOnReady?(): Promise<unknown> };

/** Placeholders and the loader, as long as they wait for data. */
const isWaiting = (page: ParentNode) =>
  !!(page.querySelector('[aria-busy="true"], lx-loader-2') ?? document.querySelector('lx-loader.waits'));
const pause = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/**
 * The page has its data, if they come quickly: placeholders that flash, and are longer or shorter than what follows, would make it jump. The
 * design system's elements that stand on it have been drawn; their code comes with their first use.
 */
export async function whenDrawn(page: ParentNode): Promise<void> {
  let looks = 0;
  // A page begins to load when it is opened, and says so a moment later.
  do await pause(LOOK_MS);
  while (isWaiting(page) && ++looks < LOOKS_FOR_DATA);
  const elements = Array.from(page.querySelectorAll<Element>(':not(.hydrated)')).filter(({ localName }) => localName.startsWith('lx-'));
  const drawn = elements.map((element) => customElements.whenDefined(element.localName).then(() => element.componentOnReady?.()));
  await Promise.race([Promise.allSettled(drawn), pause(PATIENCE_MS)]);
}
