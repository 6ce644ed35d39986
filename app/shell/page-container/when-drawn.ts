/** Who has a slow connection doesn't wait long for what is left. */
const PATIENCE_MS = 800;

type Element = HTMLElement & { componentOnReady?(): Promise<unknown> };

/** The design system's elements that stand on the page have been drawn; their code comes with their first use. Before, they would be seen jumping. */
export function whenDrawn(page: ParentNode): Promise<unknown> {
  const elements = Array.from(page.querySelectorAll<Element>(':not(.hydrated)')).filter(({ localName }) => localName.startsWith('lx-'));
  return Promise.race([
    Promise.allSettled(elements.map((element) => customElements.whenDefined(element.localName).then(() => element.componentOnReady?.()))),
    new Promise((resolve) => setTimeout(resolve, PATIENCE_MS)),
  ]);
}
