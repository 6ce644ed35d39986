import { isStill } from './motion';

/**
 * Scrolls an element to the middle of the window, or to the bottom with "end". The scrolling is animated unless the customer prefers
 * reduced motion.
 */
export function scrollToCentre(element: Element, block: ScrollLogicalPosition = 'center') {
  element.scrollIntoView({ behavior: isStill() ? 'instant' : 'smooth', block, inline: 'center' });
}
