import { isStill } from './motion';

/** Brings an element into the middle of the window, or to its foot with "end"; at once where the customer wants no motion. */
export function scrollToCentre(element: Element, block: ScrollLogicalPosition = 'center') {
  element.scrollIntoView({ behavior: isStill() ? 'instant' : 'smooth', block, inline: 'center' });
}
