// What the oldest browsers of `.browserslistrc` lack. It is loaded before all else; lint reads the names here.

/** Safari has it from 17.4 on. */
Element.prototype.checkVisibility ??= function (this: Element, options) {
  const isHidden = options?.visibilityProperty && getComputedStyle(this).visibility !== 'visible';
  return this.getClientRects().length > 0 && !isHidden;
};

export {};
