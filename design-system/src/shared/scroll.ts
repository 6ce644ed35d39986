import { isStill } from './motion';

/** Brings an element into the middle of the window, at once where the customer wants no motion. */
export function scrollToCentre(element: Element) {
  element.scrollIntoView({ behavior: isStill() ? 'instant' : 'smooth', block: 'center', inline: 'center' });
}
