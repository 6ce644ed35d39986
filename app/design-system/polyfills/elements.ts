/*
 * Adds custom elements and three DOM methods to browsers that lack them. Existing methods are
 * kept.
 */
import '@webcomponents/custom-elements';

type Method<T> = (this: Element, selectors: string) => T;

const prototype = Element.prototype as { matches?: Method<boolean>; closest?: Method<Element | null>; remove?: (this: Element) => void };

prototype.matches ??= function (selectors) {
  return Array.from(this.ownerDocument.querySelectorAll(selectors)).includes(this);
};

// Tests the element itself first, then climbs by recursion; null means that no ancestor matches.
prototype.closest ??= function (selectors) {
  return this.matches(selectors) ? this : (this.parentElement?.closest(selectors) ?? null);
};

prototype.remove ??= function () {
  this.parentNode?.removeChild(this);
};
