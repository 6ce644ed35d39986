/** Maximum wait for the design system's elements, so that a slow connection doesn't delay the page for long. */
const PATIENCE_MS = 800;
/**
 * Maximum number of checks for data. After that, the page is shown with its placeholders or under the loader, so that the customer soon
 * sees a reaction to the tap.
 */
const LOOKS_FOR_DATA = 12;
const LOOK_MS = 30;

type Element = HTMLElement & { componentOnReady?(): Promise<unknown> };

/** Whether placeholders or the loader are still waiting for data. */
const isWaiting = (page: ParentNode) =>
  !!(page.querySelector('[aria-busy="true"], lx-loader-2') ?? document.querySelector('lx-loader.waits'));
const pause = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/**
 * Resolves when the data of a page have arrived and the design system's elements on it are drawn, or when they take too long. Placeholders
 * that are visible only for a moment would make the page jump.
 */
export async function whenDrawn(page: ParentNode): Promise<void> {
  let looks = 0;
  // A page starts to load its data when it is opened, but its placeholders or the loader only appear a moment later.
  do await pause(LOOK_MS);
  while (isWaiting(page) && ++looks < LOOKS_FOR_DATA);
  const elements = Array.from(page.querySelectorAll<Element>(':not(.hydrated)')).filter(({ localName }) => localName.startsWith('lx-'));
  const drawn = elements.map((element) => customElements.whenDefined(element.localName).then(() => element.componentOnReady?.()));
  await Promise.race([Promise.allSettled(drawn), pause(PATIENCE_MS)]);
}
