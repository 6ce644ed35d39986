// Polyfills for the oldest browsers in `.browserslistrc`, loaded before everything else. Lint reads their names from this file.

/** Supported by Safari from 17.4 on. */
Element.prototype.checkVisibility ??= function (this: Element, options) {
  const isHidden = options?.visibilityProperty && getComputedStyle(this).visibility !== 'visible';
  return this.getClientRects().length > 0 && !isHidden;
};

export {};
