/** Some titles are drawn by an element, as that of the home page is. */
const titleIn = (element: HTMLElement) => (element.localName === 'h1' ? element : element.shadowRoot?.querySelector('h1'));

const isShown = (element?: Element | null): element is HTMLElement => !!element?.checkVisibility({ visibilityProperty: true });

/** A screen reader tells of a new page by its title, unless the focus is on something already. */
export function focusTitle(container: HTMLElement): void {
  // Former pages stay in the document, hidden, and the focus may still be on what was tapped there.
  const hasFocus = document.activeElement !== document.body && isShown(document.activeElement);
  // The header of a request in steps only names the request.
  const title = ['ion-content', 'ion-header']
    .flatMap((part) => Array.from(container.querySelectorAll<HTMLElement>(`${part} :is(h1, .hydrated)`), titleIn))
    .find(isShown);
  if (!title || hasFocus) return;
  title.tabIndex = -1;
  // A page that is shown again keeps its place.
  title.focus({ preventScroll: true });
}
