/** Some titles are drawn by an element, as that of the home page is. */
const titleIn = (element: HTMLElement) => (element.localName === 'h1' ? element : element.shadowRoot?.querySelector('h1'));

const isShown = (element?: Element | null): element is HTMLElement => !!element?.checkVisibility({ visibilityProperty: true });

let observer: MutationObserver | undefined;

/** A screen reader tells of a new page by its title, which may come with the page's data, unless the focus is on something already. */
export function focusTitle(container: HTMLElement): void {
  observer?.disconnect();
  if (focusNow(container)) return;
  observer = new MutationObserver((_, self) => focusNow(container) && self.disconnect());
  observer.observe(container, { childList: true, subtree: true });
}

/** Tells whether the focus has found its place. */
function focusNow(container: HTMLElement): boolean {
  const { activeElement } = document;
  // Former pages stay in the document, hidden, and the focus may still be on what was tapped there.
  if (activeElement !== document.body && !activeElement?.matches('ion-header h1') && isShown(activeElement)) return true;
  // The header of a request in steps only names the request: the title of the step may still come.
  const title = ['ion-content', 'ion-header']
    .flatMap((part) => Array.from(container.querySelectorAll<HTMLElement>(`${part} :is(h1, .hydrated)`), titleIn))
    .find(isShown);
  if (!title) return false;
  title.tabIndex = -1;
  // A page that is shown again keeps its place.
  title.focus({ preventScroll: true });
  return !title.closest('ion-header');
}
