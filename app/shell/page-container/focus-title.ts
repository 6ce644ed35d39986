import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';

const SEARCH_EVERY_MS = 100;

/**
 * Returns the element if it is a title, or else the title in its shadow root: on the home page, for example, an element of the design
 * system draws the title.
 */
const titleIn = (element: HTMLElement) => (element.localName === 'h1' ? element : element.shadowRoot?.querySelector('h1'));

const isShown = (element?: Element | null): element is HTMLElement => !!element?.checkVisibility({ visibilityProperty: true });

let search: ReturnType<typeof setInterval> | undefined;
let lastTitle: HTMLElement | undefined;

/**
 * Moves the focus to the title of a new page, so that a screen reader announces it. The title may come later, with the page's data. Does
 * nothing if a visible element other than the header's title already has the focus.
 */
export function focusTitle(container: HTMLElement): void {
  clearInterval(search);
  lastTitle = undefined;
  if (focusNow(container)) return;
  // A MutationObserver wouldn't notice a title that is drawn in a shadow root.
  search = setInterval(() => {
    // While the mouse button is held down, moving the focus would end the selection of a text.
    if (!document.querySelector(':active') && focusNow(container)) clearInterval(search);
  }, SEARCH_EVERY_MS);
  // Some pages have no other title than the header's. While data are missing, the page may still get its own.
  const own = search;
  const missing = 'ecl-state-box :is([aria-busy], [role=alert]):not(.ion-page-hidden *)';
  setTimeout(() => container.querySelector(missing) ?? clearInterval(own), ANSWER_TIMEOUT_MS);
}

/**
 * Moves the focus to the best title that is there so far, unless a visible element other than the header's title already has the focus.
 * Returns whether the focus has found its final place.
 */
function focusNow(container: HTMLElement): boolean {
  const { activeElement } = document;
  // Previous pages stay hidden in the document, and the focus may still be on what was tapped there.
  if (activeElement !== document.body && !activeElement?.matches('ion-header h1') && isShown(activeElement)) return true;
  // Prefers the title in the content. The one in the header may only name the request to which this step belongs, so the search continues
  // until the step's own title is there.
  const title = ['ion-content', 'ion-header']
    .flatMap((part) => Array.from(container.querySelectorAll<HTMLElement>(`${part} :is(h1, .hydrated)`), titleIn))
    .find(isShown);
  // The header's title must not take the focus back after each tap.
  if (!title || title === lastTitle) return false;
  lastTitle = title;
  title.tabIndex = -1;
  // A page that is shown again keeps its scroll position.
  title.focus({ preventScroll: true });
  return !title.closest('ion-header');
}
